namespace Q9Game;

/// <summary>Debug mode for how views follow the simulation.</summary>
public enum DebugEntityTransformMode
{
    None,
    Smooth, // views are interpolated, as for players
    Sync, // views jump from one simulation step to the next
}
