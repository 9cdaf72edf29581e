namespace Q9Game;

/// <summary>Debug mode for how views follow the simulation.</summary>
public enum DebugEntityTransformMode
{
    None,

    /// <summary>Views are interpolated, as for players.</summary>
    Smooth,

    /// <summary>Views jump from one simulation step to the next.</summary>
    Sync,
}
