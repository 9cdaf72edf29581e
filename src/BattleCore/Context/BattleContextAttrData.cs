namespace BattleCore;

/// <summary>Sums of the battle-wide modifiers.</summary>
public sealed class BattleContextAttrData
{
    public FP m_bulletDecSpeed; // fraction by which the monsters' bullets are slowed
}
