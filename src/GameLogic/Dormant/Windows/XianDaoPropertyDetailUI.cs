using ResDef;

namespace Q9Game;

/// <summary>Lists the attributes that the defence skills of this battle add to the hero.</summary>
public sealed class XianDaoPropertyDetailUI : UIWindow
{
    [Child] private AttrChangeList m_attrs;

    /// <summary>Returns the attributes of the learned skills' buffs. Each buff is counted once.</summary>
    /// <param name="byLevel">Whether the values are multiplied by the skill's level.</param>
    public static IEnumerable<ResAttrImpactData> GetBonuses(bool byLevel) =>
        from skill in BattleUIHelper.GetLearnedSkills(RandomSkillClasifyType.RandomSkillFuncDefType).Select(BattleUIHelper.GetOwnSkill)
            .OfType<RandomSkillLibraryConfig>().DistinctBy(static skill => skill.BuffID)
        from impact in BuffConfigMgr.Instance.GetBuffAttrConfig(skill.BuffID, 1)?.AttrData ?? []
        where impact.AddType != 0
        select impact.WithValue(impact.Value * (byLevel ? skill.Level : 1));

    protected override void OnCreate() => m_attrs.ShowTotals(GetBonuses(byLevel: false), inBattle: true);
}
