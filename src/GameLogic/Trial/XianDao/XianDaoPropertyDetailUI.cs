using Engine;
using ResDef;

namespace Q9Game;

/// <summary>What the defence skills of this run add to the hero.</summary>
public sealed class XianDaoPropertyDetailUI : UIWindow
{
    private ZorText m_textAttrs;
    private Button m_btnClose;

    public override ModalType GetModalType() => ModalType.NormalHaveClose;

    /// <summary>Each buff counts once, as often stacked as its skill's level says.</summary>
    public static string DescribeBonuses()
    {
        var sum = new ActorAttrImpactMgr("XianDaoAttr");
        var skills = BattleUIHelper.GetLearnedSkills(RandomSkillClasifyType.RandomSkillFuncDefType).Select(BattleUIHelper.GetOwnSkill).OfType<RandomSkillLibraryConfig>();
        foreach (var skill in skills.DistinctBy(static skill => skill.BuffID))
        {
            foreach (var impact in BuffConfigMgr.Instance.GetBuffAttrConfig(skill.BuffID, skill.Level)?.AttrData ?? []) sum.AddAttrImpact(impact);
        }

        return ImpactText.Sums(sum.listEffect.Select(ImpactText.ToRecord), "\n");
    }

    protected override void BindMemberProperty() => m_btnClose.Clicked.Add(Close);

    protected override void OnCreate() => m_textAttrs.Text = DescribeBonuses();
}
