namespace Q9Game;

/// <summary>When the player last did some things in a lineup mode.</summary>
public abstract class LineupSaveData : BaseClientData, IRoleSaveData
{
    public abstract ref int Visit();

    public abstract ref int MatchRefresh();

    /// <summary>Tells the season whose best he was shown last.</summary>
    public abstract ref int TopThree();
}
