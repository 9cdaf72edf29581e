namespace Engine;

/// <summary>
/// Anything the engine hands out and can destroy: scene objects, components, textures, materials.
/// A destroyed object compares equal to null, so a kept reference can be tested at any time.
/// </summary>
public abstract class EngineObject
{
    private static int s_lastId;

    /// <summary>Unique while the program runs, and stable for the object's life.</summary>
    [Transient] private readonly int m_instanceId = Interlocked.Increment(ref s_lastId);

    public int InstanceId => m_instanceId;

    public virtual string Name { get; set; } = "";

    public bool IsDestroyed { get; private protected set; }

    /// <summary>Destroys the object when this frame ends, or after <paramref name="delay"/> seconds of scaled time.</summary>
    public static void Destroy(EngineObject? target, float delay = 0)
    {
        if (target != null)
            DestroyQueue.Add(target, delay);
    }

    /// <summary>Destroys the object before the call returns.</summary>
    public static void DestroyNow(EngineObject? target)
    {
        if (target != null)
            target.Release();
    }

    /// <summary>Ends the object. Called once; overrides free what they hold and then call this.</summary>
    protected internal virtual void Release() => IsDestroyed = true;

    public static bool operator ==(EngineObject? a, EngineObject? b) => ReferenceEquals(NullIfDestroyed(a), NullIfDestroyed(b));

    public static bool operator !=(EngineObject? a, EngineObject? b) => !(a == b);

    public override bool Equals(object? other) => other is EngineObject o ? this == o : other is null && IsDestroyed;

    /// <summary>Stays the same when the object is destroyed, so that collections still find it.</summary>
    public override int GetHashCode() => m_instanceId;

    public override string ToString() => $"{Name} ({GetType().Name})";

    private static EngineObject? NullIfDestroyed(EngineObject? o) => o is null || o.IsDestroyed ? null : o;
}

/// <summary>Helps to test for destroyed objects.</summary>
public static class EngineObjectExtensions
{
    /// <summary>The object itself, or null once it is destroyed: makes <c>?.</c> and <c>??</c> see a destroyed object as missing.</summary>
    public static T? OrNull<T>(this T? o) where T : EngineObject => o is null || o.IsDestroyed ? null : o;
}
