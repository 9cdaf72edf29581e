/*
 * Shows the current and the next awakening of the formation, with the cost of the step between
 * them. The state comes from Info on each refresh and again on each click, so the click does not
 * rely on what was drawn. A click names the first unmet condition or sends the request.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Page that awakens a formation, which increases all of its attributes by a percentage.</summary>
public sealed class ZhenFaWakeUpPanelUI : ZhenFaPage
{
    [Child] private ZhenFaEmblem m_emblem;
    [Child] private CostRow m_costs;
    private ZorText m_textNow, m_textNext;
    private Button m_btnWakeUp;
    private SceneObject m_goRed;

    protected override void BindMemberProperty() => m_btnWakeUp.AddSingleClick(OnClickWakeUpBtn);

    protected override void RefreshUI()
    {
        // Without a formation or a current awakening the view stays as it was. A null next is
        // accepted and means that the last level is reached.
        if (Info is not { WakeUp: { } now, NextWakeUp: var next } info)
            return;

        m_emblem.Init(info.Config, isAslant: true);
        m_textNow.Text = FormatAwakening(now);
        m_textNext.Text = next is null ? G.R(TextDefine.ID_TIPS_ZHENFA_FULLY_AWAKENED) : FormatAwakening(next);
        m_costs.ShowCosts(next is null ? [] : [Cost.Item(next.ItemID, next.ItemNum)]);
        m_btnWakeUp.SceneObject.SetActive(next is not null);
        m_goRed.SetActive(info.CanWakeUp);
    }

    private static string FormatAwakening(ZhenFaWakeUpConfig cfg)
    {
        // The ratio is a fraction: 0.125 is shown as 12.5. Rounding to two decimals hides
        // floating-point remainders.
        var rise = G.R(TextDefine.ID_LABEL_ZHENFA_ALL_ATTRIBUTES, MathF.Round(cfg.WakeUpRatio * 100, 2));
        return $"<b>{G.R(TextDefine.ID_LABEL_ZHENFA_AWAKENING, cfg.WakeUpLevel)}</b>\n{rise}";
    }

    private void OnClickWakeUpBtn()
    {
        if (Info is not { NextWakeUp: { } next } info)
            return;

        // The order matters: CanWakeUp comes last, when level and stars are known to suffice, so
        // its failure can be reported as missing materials.
        if (ZhenFaInfo.PlayerLevel < next.NeedLevel)
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_ZHENFA_NEEDS_HERO_LEVEL, next.NeedLevel);
        else if (info.Entry.StarLevel < next.PreStarLevel)
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_ZHENFA_NEEDS_STARS, next.PreStarLevel);
        else if (!info.CanWakeUp)
            UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_ZHENFA_NOT_ENOUGH_MATERIALS);
        else
            ZhenFaNetMgr.Instance.ZhenFaWakeUpReq(info.Id);
    }
}
