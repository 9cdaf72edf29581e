namespace BattleCore;

/// <summary>Element that adds a buff: to the caster, to its owner or to hit actors.</summary>
public sealed class SkillElemBuff : SkillElemData
{
    public SkillBufferObjetType m_objectType;
    public SKillBuffIdSourceType m_buffIdSourceType;
    public int m_buffId;

    /// <summary>Index in the BuffID column of the skill's row, for FromSkillConfig.</summary>
    public int m_buffIndex;

    /// <summary>Each event adds a stack. Otherwise the number of casts is the number of stacks.</summary>
    public bool m_canRepeatAddStack;

    /// <summary>Returns the id of the buff to add; 0: none.</summary>
    public int GetBuffId(SkillBaseConfg? config)
    {
        if (m_buffIdSourceType == SKillBuffIdSourceType.SpecBuffId)
            return m_buffId;

        return config is not null && (uint)m_buffIndex < (uint)config.BuffID.Length ? config.BuffID[m_buffIndex] : 0;
    }
}

public enum SkillBufferObjetType
{
    SKILL_BUFF_OBJECT_CASTER,
    SKILL_BUFF_OBJECT_TARGET,
    SKILL_BUFF_OBJECT_CASTER_OWNER,
    SKILL_BUFF_OBJECT_CASTER_AND_OWNER,
}

public enum SKillBuffIdSourceType
{
    SpecBuffId,
    FromSkillConfig,
}
