/*
 * Keeps a linked list of the running interpolations and steps each one per Update, dropping those
 * that report their target as reached. Each binder owns its list node, so membership is tested and
 * ended without a search.
 */
using Engine;

namespace Q9Game;

/// <summary>Updates all running interpolations.</summary>
public static class EntityTransformBinderPool
{
    private static readonly PerRun<LinkedList<IEntityTransformBinder>> s_listBinder = new(static () => []);

    public static DebugEntityTransformMode DebugEntityTransform { get; private set; }

    public static void AddBinder(IEntityTransformBinder binder)
    {
        // A node that is already in a list stays where it is, as AddLast would throw for it.
        if (binder.PoolNode.List is null)
            s_listBinder.Value.AddLast(binder.PoolNode);
    }

    public static void RmvBinder(IEntityTransformBinder binder) => binder.PoolNode.List?.Remove(binder.PoolNode);

    public static void SetDebugTransform(DebugEntityTransformMode mode) => DebugEntityTransform = mode;

    /// <summary>Moves all views by a frame. Called after the steps of the simulation.</summary>
    public static void Update()
    {
        for (var node = s_listBinder.Value.First; node is not null;)
        {
            // Read before the step, because removing a node clears its Next.
            var next = node.Next;
            if (!node.Value.UpdateTransformPos())
                RmvBinder(node.Value);

            node = next;
        }
    }
}
