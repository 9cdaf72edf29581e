namespace BattleCore;

/// <summary>Damage statistics of one skill or buff.</summary>
public sealed class SkillDamageCache(int skillId)
{
    private CappedDamage m_damage;

    /// <summary>The skill's id, or the buff's id when the damage came from a buff.</summary>
    public int SkillId { get; } = skillId;

    public int Level { get; set; }

    public int RealTotalDamageCnt => m_damage.Count;

    public int RealTotalDamage
    {
        get => m_damage.Remainder;
        set => m_damage.Remainder = value;
    }
}
