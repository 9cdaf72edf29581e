using System.Numerics;
using BattleCore;
using Engine;
using RandomSkillClasifyType = ResDef.RandomSkillClasifyType;

namespace Q9Game;

/// <summary>The skill choice that stops the battle. Below the cards lies what the hero has learned.</summary>
public sealed class NewLevelUpRandomSkillUI : SkillOfferUI<NewLvUpSkillItem>
{
    private const int c_slots = 6;
    private const float c_entryScale = 0.7f, c_entryTime = 0.2f;

    private readonly List<YiXiDeUISkillItem> m_skillAttackItemList = [], m_skillDefendItemList = [];
    private RectTransform m_tfattackSkillListRoot, m_tfdefendSkillListRoot;
    private SceneObject m_itemSkillIconTemp;
    private ZorText m_reRandomtipsNum;
    private Transform m_scroll;

    public override void Init(LevelEventParam eventData)
    {
        GameEvent.Get<IBattleLogic>().BreakTouchMove();
        base.Init(eventData);
        ShowOwned(m_skillAttackItemList, m_tfattackSkillListRoot, RandomSkillClasifyType.RandomSkillFuncATKType);
        ShowOwned(m_skillDefendItemList, m_tfdefendSkillListRoot, RandomSkillClasifyType.RandomSkillFuncDefType);
        m_scroll.LocalScale = new(c_entryScale);
        Tweens.Scale(m_scroll, Vector3.One, c_entryTime).Eased(Ease.OutBack).Unscaled();
    }

    protected override void BindMemberProperty()
    {
        base.BindMemberProperty();
        m_itemSkillIconTemp.SetActive(false);
    }

    protected override void ShowReRandomLeft(long left) => m_reRandomtipsNum.Text = $"{left}";

    private void ShowOwned(List<YiXiDeUISkillItem> items, RectTransform root, RandomSkillClasifyType type)
    {
        var shown = BattleUIHelper.GetLearnedSkills(type);
        AdjustIconNum(items, c_slots, root, m_itemSkillIconTemp);
        for (var i = 0; i < items.Count; i++)
        {
            items[i].SetResetState();
            if (i < shown.Count) items[i].Init(shown[i]);
        }
    }
}
