namespace Q9Game;

/// <summary>Server times that this device remembers for a lineup mode.</summary>
public abstract class LineupSaveData : BaseClientData, IRoleSaveData
{
    public abstract int LastVisitTime { get; set; }

    public abstract int LastRefreshTime { get; set; }

    /// <summary>The last season whose three best were shown.</summary>
    public abstract int LastShownSeason { get; set; }
}
