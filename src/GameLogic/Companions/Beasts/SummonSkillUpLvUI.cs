/*
 * Shows a skill's present and next level with the price between them. Init runs again on each
 * SummonDataChange, so the dialog moves on to the new level after an upgrade.
 */
namespace Q9Game;

/// <summary>Dialog to upgrade a skill of a summon.</summary>
public sealed class SummonSkillUpLvUI : SkillUpDialog
{
    private uint m_summonID, m_skillType;

    public override ModalType GetModalType() => ModalType.NormalType;

    public void Init(uint summonID, uint skillType)
    {
        m_summonID = summonID;
        m_skillType = skillType;
        if (SummonDataMgr.Instance.GetSummon(summonID) is not { } summon || summon.GetSkill(skillType) is not { } now)
            return;

        // Null for a locked skill or one at its last level, and then the button's action does
        // nothing.
        var price = summon.GetSkillPrice(skillType);
        ShowStep(
            $"{now.SkillName} (Lv.{now.SkillLv})", now.SkillDesc, summon.GetSkill(skillType, 1)?.SkillDesc, price,
            () => price?.RunIfAffordable(() => SummonNetMgr.Instance.SummonSkillUpLvReq(summonID, skillType)));
    }

    protected override void RegisterEvent() => AddUIEvent(ISummonUI_Event.SummonDataChange, () => Init(m_summonID, m_skillType));
}
