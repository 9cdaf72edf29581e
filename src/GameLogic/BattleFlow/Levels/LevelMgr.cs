namespace Q9Game;

public enum LevelStatus
{
    StatusInit = 0,
    StatusLoading = 1,
    StatusLoadingErr = 2,
    StatusLoaded = 3,
    StatusWaitFinLevel = 4,
    StatusFinLevel = 5,
    StatusWaitExitHome = 6,
}

/// <summary>The level that is being played.</summary>
public sealed class LevelMgr
{
    public LevelStatus m_status;

    /// <summary>The level stands, whether it is still fought for or not.</summary>
    public bool IsLoadedStatus => m_status is >= LevelStatus.StatusLoaded and <= LevelStatus.StatusFinLevel;
}
