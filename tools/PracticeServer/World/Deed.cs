namespace PracticeServer.World;

/// <summary>What tasks count. Saved by name.</summary>
public enum Deed
{
    /// <summary>Once for each day on which the hero came.</summary>
    Visit,
    LevelUp,
    WinLevel,
    KillMonster,
    SpendGold,
    SpendDiamond,
    SpendStamina,
}
