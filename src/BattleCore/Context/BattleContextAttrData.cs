namespace BattleCore;

/// <summary>What the battle-wide modifiers add up to.</summary>
public sealed class BattleContextAttrData
{
    public FP m_bulletDecSpeed;
}
