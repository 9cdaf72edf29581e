namespace Q9Game;

/// <summary>How developers see the movement of battles.</summary>
public enum DebugEntityTransformMode
{
    None,

    /// <summary>Views glide, as players see them.</summary>
    Smooth,

    /// <summary>Views jump from step to step.</summary>
    Sync,
}
