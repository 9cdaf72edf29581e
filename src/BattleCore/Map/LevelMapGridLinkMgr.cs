namespace BattleCore;

/// <summary>Answers which actors and items are near, by way of the map's cells.</summary>
public sealed class LevelMapGridLinkMgr : BattleSystem;
