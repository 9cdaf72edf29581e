namespace BattleCore;

/// <summary>The stages of a level's life.</summary>
public enum LevelStatus
{
    levelInit = 0, // created
    levelAppear = 1, // builds its map and waves
    levelStart = 2, // creates the players
    levelRunning = 3,
    levelEnd = 4, // won or lost
}
