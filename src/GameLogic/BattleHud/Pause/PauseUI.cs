using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Stops the battle. Shows what the hero has learned in it, and the way home.</summary>
public sealed class PauseUI : BattlePauseUI
{
    /// <summary>Fewer skills leave empty slots.</summary>
    private const int c_leastSlots = 6;

    private readonly List<SkillTile> m_skillAttackItemList = [], m_skillDefendItemList = [];
    private RectTransform m_rectAttackItemRoot, m_rectDefendItemRoot;
    private SceneObject m_itemSkillTemp;

    protected override void ShowProgress()
    {
        m_itemSkillTemp.SetActive(false);
        ShowSkills(m_skillAttackItemList, m_rectAttackItemRoot, RandomSkillClasifyType.RandomSkillFuncATKType);
        ShowSkills(m_skillDefendItemList, m_rectDefendItemRoot, RandomSkillClasifyType.RandomSkillFuncDefType);
        if (!BattleSys.Instance.IsMysticalGrotto()) return;
        foreach (var (item, buff) in m_skillDefendItemList.Zip(MysticalGrottoDataMgr.Instance.GetGridAllBuff().Select(MysticalGrottoDataMgr.FaceOf)))
            item.ShowPicture(buff.Icon, buff.Name ?? "");
    }

    private void ShowSkills(List<SkillTile> items, RectTransform root, RandomSkillClasifyType type)
    {
        var shown = BattleUIHelper.GetLearnedSkills(type).Select(BattleUIHelper.GetOwnSkill).OfType<RandomSkillLibraryConfig>().ToList();
        AdjustIconNum(items, Math.Max(shown.Count, c_leastSlots), root, m_itemSkillTemp);
        for (var i = 0; i < items.Count; i++) items[i].ShowSkill(shown.ElementAtOrDefault(i));
    }
}
