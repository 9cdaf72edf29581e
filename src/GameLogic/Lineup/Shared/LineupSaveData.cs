namespace Q9Game;

/// <summary>Server times that this device remembers for a lineup mode.</summary>
public abstract class LineupSaveData : BaseClientData, IRoleSaveData
{
    public abstract ref int LastVisitTime();

    public abstract ref int LastRefreshTime();

    /// <summary>The last season whose three best were shown.</summary>
    public abstract ref int LastShownSeason();
}
