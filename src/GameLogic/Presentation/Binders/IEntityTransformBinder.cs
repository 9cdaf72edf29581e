namespace Q9Game;

/// <summary>Interpolates the position of a view.</summary>
public interface IEntityTransformBinder
{
    /// <summary>Node in the pool's list while an interpolation is running.</summary>
    LinkedListNode<IEntityTransformBinder> PoolNode { get; }

    /// <summary>Interpolates by one frame.</summary>
    /// <returns>False when the target is reached.</returns>
    bool UpdateTransformPos();
}
