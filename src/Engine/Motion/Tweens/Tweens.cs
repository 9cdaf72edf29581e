using System.Numerics;

namespace Engine;

/// <summary>
/// Animates objects over time. A tween ends silently when its target is destroyed or it is cancelled. While two tweens change the same
/// value, the newer one decides.
/// </summary>
public static class Tweens
{
    private static readonly TweenKind s_value = new(null, null);

    private static readonly TweenKind s_local = new(
        static t => new Vector4(((Transform)t).LocalPosition, 0), static (t, v) => ((Transform)t).LocalPosition = v.AsVector3());

    private static readonly TweenKind s_world = new(
        static t => new Vector4(((Transform)t).Position, 0), static (t, v) => ((Transform)t).Position = v.AsVector3());

    private static readonly TweenKind s_anchored = new(
        static t => new Vector4(((RectTransform)t).AnchoredPosition, 0, 0), static (t, v) => ((RectTransform)t).AnchoredPosition = v.AsVector2());

    private static readonly TweenKind s_scale = new(
        static t => new Vector4(((Transform)t).LocalScale, 0), static (t, v) => ((Transform)t).LocalScale = v.AsVector3());

    private static readonly TweenKind s_euler = new(null, static (t, v) => ((Transform)t).LocalEuler = v.AsVector3());

    private static readonly TweenKind s_alpha = new(
        static t => new Vector4(((ITinted)t).Color.A, 0, 0, 0),
        static (t, v) => ((ITinted)t).Color = ((ITinted)t).Color with { A = v.X });

    private static readonly List<TweenRun> s_running = [];
    private static readonly Dictionary<int, TweenRun> s_byId = [];
    private static readonly Stack<TweenRun> s_free = new();
    private static int s_lastId;

    static Tweens() => EngineLoop.AddSystem(Phase.Tween, Run);

    /// <summary>Calls the action every frame with a number that changes from the first value to the last.</summary>
    /// <param name="owner">The tween ends with it; null for none.</param>
    public static Tween Value(EngineObject? owner, float from, float to, float seconds, Action<float> step) =>
        Start(owner, s_value, new Vector4(from, 0, 0, 0), new Vector4(to, 0, 0, 0), seconds, step);

    public static Tween MoveLocal(Transform target, Vector3 to, float seconds) => Start(target, s_local, default, new Vector4(to, 0), seconds);

    public static Tween MoveWorld(Transform target, Vector3 to, float seconds) => Start(target, s_world, default, new Vector4(to, 0), seconds);

    public static Tween MoveAnchored(RectTransform target, Vector2 to, float seconds) =>
        Start(target, s_anchored, default, new Vector4(to, 0, 0), seconds);

    public static Tween Scale(Transform target, Vector3 to, float seconds) => Start(target, s_scale, default, new Vector4(to, 0), seconds);

    /// <summary>Adds degrees to the Euler angles, also more than a full turn.</summary>
    public static Tween Rotate(Transform target, Vector3 degrees, float seconds)
    {
        var from = new Vector4(target.LocalEuler, 0);
        return Start(target, s_euler, from, from + new Vector4(degrees, 0), seconds);
    }

    /// <summary>Changes the opacity.</summary>
    /// <param name="target">A component: a graphic, a sprite, a group.</param>
    public static Tween Alpha(ITinted target, float to, float seconds) => Start((Component)target, s_alpha, default, new Vector4(to, 0, 0, 0), seconds);

    /// <summary>Ends a tween where it is, without its last call. An id of no tween does nothing.</summary>
    public static void Cancel(int id)
    {
        if (s_byId.Remove(id, out var run))
            run.Clear();
    }

    /// <summary>Ends all tweens of an object and its components.</summary>
    public static void CancelAll(SceneObject? owner)
    {
        if (owner is null)
            return;

        foreach (var run in s_running)
        {
            if (run.Id != 0 && run.IsOf(owner))
                Cancel(run.Id);
        }
    }

    internal static void Clear()
    {
        foreach (var run in s_running)
            Cancel(run.Id);
    }

    internal static TweenRun? Find(int id) => s_byId.GetValueOrDefault(id);

    private static Tween Start(EngineObject? target, TweenKind kind, Vector4 from, Vector4 to, float seconds, Action<float>? step = null)
    {
        var run = s_free.Count > 0 ? s_free.Pop() : new TweenRun();
        s_lastId = s_lastId == int.MaxValue ? 1 : s_lastId + 1;
        run.Begin(s_lastId, target, kind, from, to, seconds, step);
        s_running.Add(run);
        s_byId[run.Id] = run;
        return new Tween(run.Id);
    }

    private static void Run()
    {
        // What callbacks start gets its first step in the same frame.
        for (var i = 0; i < s_running.Count; i++)
            Step(s_running[i]);

        var kept = 0;
        for (var i = 0; i < s_running.Count; i++)
        {
            if (s_running[i].Id != 0)
                s_running[kept++] = s_running[i];
            else
                s_free.Push(s_running[i]);
        }

        s_running.RemoveRange(kept, s_running.Count - kept);
    }

    /// <summary>Advances a tween. One that has ended is removed before its last call, which may start another.</summary>
    private static void Step(TweenRun run)
    {
        var id = run.Id;
        if (run.Target is { IsDestroyed: true })
        {
            Cancel(id);
            return;
        }

        if (id == 0 || !run.Step() || run.Id != id)
            return;

        var completed = run.Completed;
        Cancel(id);
        if (completed is not null)
            Guard.Run(completed);
    }
}
