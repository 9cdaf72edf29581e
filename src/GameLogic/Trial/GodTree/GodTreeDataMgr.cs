namespace Q9Game;

/// <summary>The tree that players defend together.</summary>
public sealed class GodTreeDataMgr : BaseLogicSys<GodTreeDataMgr>
{
    /// <summary>What the chosen level asks of each who joins.</summary>
    public uint CurSelectLevelMinFightVal { get; set; }

    /// <summary>The player tapped the battle there.</summary>
    public void OnClickScreenHandel(float x, float y, float z)
    {
    }
}
