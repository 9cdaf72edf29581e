namespace Q9Game;

/// <summary>How developers see the movement of battles.</summary>
public enum DebugEntityTransformMode
{
    None,

    /// <summary>Leaves a trace of where things were.</summary>
    Smooth,

    /// <summary>Views jump from step to step.</summary>
    Sync,
}
