namespace BattleCore;

/// <summary>Sums of the battle-wide modifiers.</summary>
public sealed class BattleContextAttrData
{
    public FP m_bulletDecSpeed;
}
