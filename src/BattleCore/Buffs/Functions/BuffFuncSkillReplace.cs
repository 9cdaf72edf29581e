/*
 * Registers a replacement with the caster's SkillBuffFuncMgr in OnCreate and takes it back in
 * OnDestroy. Active skills need just that entry. For learned skills, ChangeAttachSkill wraps the
 * change: it removes the running skill, changes the entry and starts the library skill again. The
 * fields set in OnCreate must stay unchanged, since OnDestroy uses them to undo the same entry.
 */
namespace BattleCore;

/// <summary>Replaces a skill while the buff lasts. A learned skill that is active is replaced immediately.</summary>
public sealed class BuffFuncSkillReplace : BuffBaseFunc
{
    // Learned skills are identified by library id and level.
    private SkillType m_skillType;
    private uint m_replacedId;
    private int m_replacedLv;
    private uint m_replacedSkillId;
    private uint m_newSkillId;

    protected override void OnCreate()
    {
        var param = m_config.FuncParam;
        m_skillType = (SkillType)param[0];
        m_replacedId = param[1];
        if (m_skillType == SkillType.ACTIVE_SKILL)
        {
            m_newSkillId = param[2];
            m_owner.SkillCaster?.SkillBuffFuncMgr.AddActiveSkillInfo(m_replacedId, m_newSkillId);
        }
        else if (m_skillType == SkillType.ATTACH_SKILL)
        {
            m_replacedLv = (int)param[2];
            m_newSkillId = param[3];
            // Stays 0 if the library has no such id and level. The entry is then still registered,
            // but no running skill is swapped.
            m_replacedSkillId = (uint)(SkillConfigMgr.Instance.GetRandomSkillLibraryConfigById(m_replacedId, m_replacedLv)?.SkillID ?? 0);
            ChangeAttachSkill(m_replacedSkillId, skills => skills.AddAttachSkillInfo(m_replacedId, m_replacedLv, m_newSkillId));
        }
    }

    protected override void OnDestroy()
    {
        if (m_skillType == SkillType.ACTIVE_SKILL)
            m_owner.SkillCaster?.SkillBuffFuncMgr.RvmActiveSkillInfo(m_replacedId);
        else if (m_skillType == SkillType.ATTACH_SKILL)
            ChangeAttachSkill(m_newSkillId, skills => skills.RvmAttachSkillInfo(m_replacedId, m_replacedLv));
    }

    /// <summary>
    /// The running skill is the replaced one at creation and the new one at destruction.
    /// </summary>
    private void ChangeAttachSkill(uint runningSkillId, Action<SkillBuffFuncMgr> change)
    {
        if (m_owner.SkillCaster is not { } caster)
            return;

        var isRunning = m_replacedSkillId != 0 && caster.CheckAttachSkillExist(runningSkillId);
        if (isRunning)
            m_owner.RandomSkillCmpt?.HandelRemoveSkillEvent(m_replacedId, m_replacedLv, needRvmSkillAdd: true);

        // Must lie between removal and restart, as both identify the skill only by library id and
        // level.
        change(caster.SkillBuffFuncMgr);
        if (isRunning && !m_owner.IsDied)
            m_owner.RandomSkillCmpt?.ProcessLibrarySkillEx(m_replacedId, m_replacedLv, needRmvOldSkill: false);
    }
}
