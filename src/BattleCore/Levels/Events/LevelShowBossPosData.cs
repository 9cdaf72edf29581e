namespace BattleCore;

/// <summary>Where a boss is about to appear.</summary>
public sealed record LevelShowBossPosData(TSVector Pos, uint ModelId);
