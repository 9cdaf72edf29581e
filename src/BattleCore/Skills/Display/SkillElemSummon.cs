namespace BattleCore;

/// <summary>Element that summons monsters on the caster's side.</summary>
public sealed class SkillElemSummonNpc : SkillElemData
{
    public uint m_npcResID;
    public int m_summonNpcCount;

    /// <summary>Radius in which the monsters appear.</summary>
    public FP m_range;

    /// <summary>Id of the shot whose targets determine the positions. A fixed-point number, as in the skill files.</summary>
    public FP m_shootID;
}

/// <summary>Element that drops items to collect.</summary>
public sealed class SkillElemSummonDropItem : SkillElemData
{
    public uint m_dropPoolID;
    public int m_dropItemCount;
    public SummonDropItemPositionType m_centerPositionType = SummonDropItemPositionType.FromCaster; // nothing reads it: items drop where the event occurs

    /// <summary>Radius in which the items drop.</summary>
    public FP m_range = FP.One;

    /// <inheritdoc cref="SkillElemSummonNpc.m_shootID"/>
    public FP m_shootID;
}

public enum SummonDropItemPositionType
{
    FromCaster = 1,
    FromHitPoint,
}
