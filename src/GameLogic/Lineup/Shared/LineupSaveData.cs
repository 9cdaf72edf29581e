namespace Q9Game;

/// <summary>Server times that this device remembers for a lineup mode.</summary>
public abstract class LineupSaveData : BaseClientData, IRoleSaveData
{
    public abstract ref int LastVisitTime { get; }

    public abstract ref int LastRefreshTime { get; }

    /// <summary>The last season whose three best were shown.</summary>
    public abstract ref int LastShownSeason { get; }
}
