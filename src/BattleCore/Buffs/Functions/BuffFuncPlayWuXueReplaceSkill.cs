/*
 * Counts the owner's special moves while the original skill is attached, and at FuncParam[0] plays
 * the replacement instead. Death removes an attached replacement and clears the count, while the
 * end of the buff also brings the original back. A stack change reloads both skill ids from the
 * new level.
 */
namespace BattleCore;

/// <summary>Replaces an active attached skill by another one after a number of special moves.</summary>
public sealed class BuffFuncPlayWuXueReplaceSkill : BuffBaseFunc
{
    private uint m_curUseCnt;
    private uint m_originSkill;
    private uint m_replaceSkill;
    private SkillType m_skillType;

    protected override void OnCreate()
    {
        AddEventListener<uint, UseActiveSkillEventParam>(ActorEntityEventType.UseActiveSkill, OnUseSkill);
        AddEventListener<ActorStateID, ActorStateID>(ActorEntityEventType.ActorStateChanged, OnStateChanged);
        OnStackChanged();
    }

    protected override void OnStackChanged()
    {
        m_originSkill = m_config.FuncParam[1];
        m_replaceSkill = m_config.FuncParam[2];
        if (SkillConfigMgr.Instance.GetSkillBaseConfig(m_originSkill) is { } config)
            m_skillType = (SkillType)config.SkillType;
    }

    protected override void OnDestroy()
    {
        if (m_owner.SkillCaster is not { } caster || m_skillType != SkillType.ATTACH_SKILL)
            return;

        // Must be read before the removal below, which would make the second check fail. The
        // original is played again only if the replacement was really in its place.
        var isReplaced = !caster.CheckAttachSkillExist(m_originSkill) && caster.CheckAttachSkillExist(m_replaceSkill);
        caster.RemoveAttachSkill(m_replaceSkill);
        m_owner.RandomSkillCmpt?.ChangePlayedSkill(m_replaceSkill, m_originSkill);
        if (isReplaced && !m_owner.IsDied)
            caster.PlaySkill(m_originSkill);
    }

    /// <summary>On death the replacement ends and the count restarts: a revival starts the original skill again.</summary>
    private void OnStateChanged(ActorStateID old, ActorStateID state)
    {
        if (state != ActorStateID.Die || m_skillType != SkillType.ATTACH_SKILL)
            return;

        m_owner.SkillCaster?.RemoveAttachSkill(m_replaceSkill);
        m_curUseCnt = 0;
    }

    private void OnUseSkill(uint skillId, UseActiveSkillEventParam param)
    {
        // The count is raised last, so moves that fail an earlier check don't count. With a
        // parameter of 3, two moves return here and the third replaces the skill.
        if (!param.isZhaoShi || m_owner.IsDied || m_owner.SkillCaster is not { } caster || !caster.CheckAttachSkillExist(m_originSkill)
            || ++m_curUseCnt < m_config.FuncParam[0])
        {
            return;
        }

        if (m_skillType == SkillType.ATTACH_SKILL)
            caster.RemoveAttachSkill(m_originSkill);

        caster.PlaySkill(m_replaceSkill);
        m_owner.RandomSkillCmpt?.ChangePlayedSkill(m_originSkill, m_replaceSkill);
        // Reset before the buff is added again, because that call runs OnStackChanged at once and
        // may change both skill ids.
        m_curUseCnt = 0;
        // Each replacement adds a stack to this buff.
        if (m_buffItem.IsStacking)
            AddBuff((uint)m_buffItem.BuffID);
    }
}
