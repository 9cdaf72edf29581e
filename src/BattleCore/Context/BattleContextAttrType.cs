namespace BattleCore;

/// <summary>What a battle-wide modifier changes.</summary>
public enum BattleContextAttrType
{
    ContextAttrBulletSpeed = 0, // slows the bullets that can hit the players
}
