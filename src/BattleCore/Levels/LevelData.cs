namespace BattleCore;

/// <summary>A level's layout, as the host loads it. Its content comes with the level map.</summary>
public sealed class LevelData;
