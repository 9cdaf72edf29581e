namespace BattleCore;

/// <summary>The stages of a level's life.</summary>
public enum LevelStatus
{
    levelInit = 0,
    levelAppear = 1,
    levelStart = 2,
    levelRunning = 3,
    levelEnd = 4,
}
