/*
 * Registers a pair of skills with the owner's skill caster for as long as the buff lasts.
 */
namespace BattleCore;

/// <summary>Every cast of one skill also casts another one.</summary>
public sealed class BuffFuncSkillAdditional : BuffBaseFunc
{
    private uint m_skillID;
    private uint m_subSkillID;

    protected override void OnCreate()
    {
        // Both ids are kept from creation, so OnDestroy unregisters the same pair even if a stack
        // change has replaced m_config.
        m_skillID = m_config.FuncParam[0];
        m_subSkillID = m_config.FuncParam[1];
        m_owner.SkillCaster?.SkillBuffFuncMgr.AddSkillAdditional(m_skillID, m_subSkillID);
    }

    protected override void OnDestroy()
    {
        if (m_owner.SkillCaster is not { } caster)
            return;

        caster.SkillBuffFuncMgr.RvmSkillAdditional(m_skillID, m_subSkillID);
        // An additional skill that is active, or has no configuration, is not removed here.
        if (SkillConfigMgr.Instance.GetSkillBaseConfig(m_subSkillID) is { SkillType: not (byte)SkillType.ACTIVE_SKILL })
            caster.RemoveAttachSkill(m_subSkillID);
    }
}
