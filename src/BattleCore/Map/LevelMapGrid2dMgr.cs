namespace BattleCore;

/// <summary>Sorts colliders and items into the cells of the level map.</summary>
public sealed class LevelMapGrid2dMgr : BattleSystem;
