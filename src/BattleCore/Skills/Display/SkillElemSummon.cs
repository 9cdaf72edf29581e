namespace BattleCore;

/// <summary>Calls monsters to the caster's side.</summary>
public sealed class SkillElemSummonNpc : SkillElemData
{
    public uint m_npcResID;
    public int m_summonNpcCount;
    public FP m_range;

    /// <summary>The shot whose targets they appear at.</summary>
    public FP m_shootID;
}

/// <summary>Scatters things to pick up.</summary>
public sealed class SkillElemSummonDropItem : SkillElemData
{
    public uint m_dropPoolID;
    public int m_dropItemCount;
    public SummonDropItemPositionType m_centerPositionType = SummonDropItemPositionType.FromCaster;
    public FP m_range = FP.One;

    /// <inheritdoc cref="SkillElemSummonNpc.m_shootID"/>
    public FP m_shootID;
}

public enum SummonDropItemPositionType
{
    FromCaster = 1,
    FromHitPoint,
}
