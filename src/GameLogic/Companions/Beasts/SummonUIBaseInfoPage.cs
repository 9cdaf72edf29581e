/*
 * Shows the selected summon's own attributes and those it gives the role, with one step button
 * that calls it or raises its level. A second button opens the dialog of the fight slots and
 * appears only once the summon has been called.
 */
using Engine;

namespace Q9Game;

/// <summary>Page to call a summon, upgrade its level and put it into a fight slot.</summary>
public sealed class SummonUIBaseInfoPage : SummonUIPageBase
{
    private ZorText m_textTime, m_textFight;
    private Button m_btnFight;
    private SceneObject m_goFightRed;
    [Child] private AttrChangeList m_ownAttrs, m_roleAttrs;
    [Child] private StepBar m_step;

    protected override void BindMemberProperty() => m_btnFight.Clicked.Add(() => GameEvent.Get<ISummonUI>().ShowSummonFightUI(Owner?.Chosen?.ID ?? 0));

    protected override void ShowSummon(SummonInfo summon)
    {
        // An uncalled summon counts as level 1 and is shown without a next level. One at level 5
        // shows row 5 with row 6 as its next; at the last level there is no next row.
        var (now, next) = (summon.GetSummonLevelConfig(), summon.IsActive ? summon.GetSummonNextLevelConfig() : null);
        m_ownAttrs.ShowAttrs(now?.SummonAttrList, next?.SummonAttrList);
        m_roleAttrs.ShowAttrs(now?.RoleAttrList, next?.RoleAttrList);
        m_textTime.Text = G.R(TextDefine.ID_LABEL_SUMMON__CONTINUE_TIME, summon.Config.FightTime) + (summon.IsActive ? "" : $"\n{summon.Config.GetTipDesc}");
        m_btnFight.SceneObject.SetActive(summon.IsActive);
        var fights = SummonDataMgr.Instance.SummonFightList.Contains(summon.ID);
        m_textFight.Text = G.R(fights ? TextDefine.ID_LABEL_BIANSHEN_UNWEAR_BIANSHEN : TextDefine.ID_BTN_DEPLOY);
        m_goFightRed.SetActive(SummonDataMgr.Instance.CheckSummonCanFight(summon));
        var caption = summon.IsActive ? TextDefine.ID_BTN_LEVEL_UP : TextDefine.ID_BTN_SUMMON_CALL;
        m_step.ShowStep(summon.Price, caption, summon.CanGrow, () => CallOrUpgrade(summon));
    }

    /// <summary>
    /// The player's level is checked before the price, so if both fall short, the tip about the
    /// level appears.
    /// </summary>
    private static void CallOrUpgrade(SummonInfo summon)
    {
        if (!summon.IsActive)
            SummonNetMgr.Instance.ActivateSummonReq(summon.ID);
        else if (summon.CheckLvUpNeedLv)
            summon.Price?.RunIfAffordable(() => SummonNetMgr.Instance.SummonUpLvReq(summon.ID));
        else
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_TIANFU_LV_NOT_ENOUGH);
    }
}
