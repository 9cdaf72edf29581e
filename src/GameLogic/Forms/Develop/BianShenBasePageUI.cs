/*
 * Shows level, attributes and costs of the selected transformation, with one button to activate it
 * and another to raise its level. Refresh decides which button is visible; the clicks go to
 * RequestActivation of the base class or to LevelUp.
 */
using Engine;

namespace Q9Game;

/// <summary>The page for activating a transformation and raising its level.</summary>
public sealed class BianShenBasePageUI : BianShenStepPage
{
    [Child] private AttrChangeList m_attrs;
    [Child] private CostRow m_costs;
    private ZorText m_textGetTipDesc;
    private Button m_btnLevelUp, m_btnActive;

    protected override void BindMemberProperty()
    {
        BindClick(m_btnActive, RequestActivation);
        BindClick(m_btnLevelUp, LevelUp);
    }

    protected override void Refresh(BianShenInfo info)
    {
        // The top level counts only once the transformation is active; then costs and the level
        // button disappear.
        var isTop = info is { IsActive: true, IsMaxLv: true };
        ShowStep(info, $"{info.Level}", isTop ? G.R(TextDefine.ID_LABEL_STRONGTHEN_MAX_LEVEL) : null);
        // The next level's attributes are passed only for an active transformation, since before
        // that the step is activation.
        m_attrs.ShowAttrs(info.GetBianShenLevelConfig?.AttrList, info.IsActive ? info.GetNextBianShenLevelConfig?.AttrList : null);
        m_costs.ShowCosts(isTop ? [] : GetCosts(info));
        m_textGetTipDesc.Text = info.IsActive ? "" : info.BianShenGetTipDesc;
        m_btnActive.ShowWithDot(!info.IsActive, BianShenData.CheckBianShenCanActive(info));
        m_btnLevelUp.ShowWithDot(info.IsActive && !isTop, BianShenData.CheckBianShenCanLvUp(info));
    }

    private static Cost[] GetCosts(BianShenInfo info) =>
        [Cost.Item(info.ActiveOrLvUpItemID, info.ActiveOrLvUpItemNum), Cost.Money(info.LvUpItemMoneyType, info.LvUpItemMoneyNum)];

    private static void LevelUp(BianShenInfo info)
    {
        if (!info.CheckLvUpNeedLv)
        {
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_TIANFU_ROLE_NEED_REACH_LV, info.LvUpNeedPlayerLv);
            return;
        }

        // The player's level is checked before the costs. All stops at the first cost that can't
        // be paid, so the later ones are not checked.
        var canPay = GetCosts(info).All(static cost => cost.Check(TextDefine.ID_TIPS_HORSE_NOT_ENOUGH_ITEM));
        if (canPay)
            BianShenNetMgr.Instance.BianShenUpLvReq(info.BianShenType);
    }
}
