namespace BattleCore;

/// <summary>Owns the bullets of a battle.</summary>
public sealed class BulletMgr : BattleSystem;
