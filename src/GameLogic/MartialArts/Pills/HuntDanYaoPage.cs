/*
 * Lists the configured pills and sums up the bonuses of those taken. Refresh redraws all of it on
 * creation and on two events, always from DanYaoDataMgr, so the page keeps no pill data. The
 * button only sends a request; the numbers change when OnDanYaoDataChange arrives.
 */
using Engine;

namespace Q9Game;

/// <summary>Page to take pills, one kind or all, with their total bonuses.</summary>
public sealed class HuntDanYaoPage : ChildPageBase
{
    [Child] private UILoopListViewWidget<HuntDanYaoItem> m_list;
    [Child] private UIActorWidget m_mainActorModel;
    private ZorText m_textSum;
    private Button m_btnTips, m_btnBreak;
    private SceneObject m_goBreakTip;

    private static DanYaoDataMgr Data => DanYaoDataMgr.Instance;

    public void Refresh()
    {
        m_textSum.Text = ImpactText.FormatLinesOrNone(Data.GetAttrDict().Values, "\n", isSum: true);
        var pills = DanYaoConfigMgr.Instance.GetDanYaoCfgList();
        m_list.SetItems(pills.Count, (item, index) => item.Init(pills[index]));
        m_goBreakTip.SetActive(Data.CheckCanEating());
    }

    protected override void BindMemberProperty()
    {
        m_btnTips.Clicked.Add(static () => GameEvent.Get<IWuXueUI>().ShowRuleUI(G.R(TextDefine.ID_TIPS_DAN_YAO_RULE)));
        m_btnBreak.Clicked.Add(static () =>
        {
            // Checked again at the click, because the state may have changed since the last
            // Refresh. If no pill can be taken, nothing is sent.
            if (Data.CheckCanEating())
                DanYaoNetMgr.Instance.DanYaoUseAllReq();
        });
    }

    protected override void RegisterEvent()
    {
        AddUIEvent(IDanYaoUI_Event.OnDanYaoDataChange, Refresh);
        AddUIEvent(IActorLogicEvent_Event.OnMainPlayerEquipChange, Refresh);
    }

    protected override void OnCreate() => Refresh();

    /// <summary>
    /// Kept out of Refresh, so that a change of pills doesn't update the model as well.
    /// </summary>
    protected override void OnVisible() => m_mainActorModel.UpdateMainPlayerModel();
}
