/*
 * Shows the best wave, the saving wave that belongs to it and the tries left, and requests the
 * sweep once the player confirms. InitShow fills the texts on creation and again after a purchase
 * or new data, so a bought try appears without reopening the window.
 */
using Engine;

namespace Q9Game;

/// <summary>Asks before a sweep, which gives the rewards of a run without a battle. It stays open while the player buys a try.</summary>
public sealed class EndlessSweepHintUI : UIWindow
{
    private ZorText m_textHighestHighCount, m_textStartCount, m_textResidueCount;
    private Button m_btnCancel, m_btnSure;

    private static EndlessDataMgr Endless => EndlessDataMgr.Instance;

    public override ModalType GetModalType() => ModalType.NormalType;

    protected override void BindMemberProperty()
    {
        m_btnCancel.Clicked.Add(Close);
        m_btnSure.Clicked.Add(OnClickSureBtn);
    }

    protected override void RegisterEvent() => WatchUIEvents(InitShow, IBattleUI_Event.RefreshBuyEndlessCount, IXiangYangUI_Event.OnNotifyWuJingData);

    protected override void OnCreate() => InitShow();

    private void InitShow()
    {
        // Seeing this window clears the red dot. That raises an event which this window watches,
        // so InitShow can run again; it doesn't go on, because the dot is off by then and the call
        // returns early.
        Endless.HideSweepRedDot();
        var best = Endless.Data.HistoryBestWave;
        m_textHighestHighCount.Text = G.R(TextDefine.ID_TIPS_WUJIN_CKALLENGE_HISTORY2, best);
        // With saving waves 10, 20 and 30 and a best wave of 27, this shows 20.
        m_textStartCount.Text = G.R(TextDefine.ID_TIPS_WUJIN_CKALLENGE_START, EndlessDataMgr.GetCfgCurrEnterWave(best));
        m_textResidueCount.Text = G.R(TextDefine.ID_TIPS_WUJIN_CKALLENGE_RESIDUE, Endless.TriesLeft);
    }

    private void OnClickSureBtn()
    {
        if (Endless.TriesLeft < 1)
        {
            UISys.Mgr.ShowWindowAsync<EndlessBuyCountUI>();
            return;
        }

        Close();
        LevelNetMsgMgr.Instance.SendCSWuJingSaoDangReq();
    }
}
