/*
 * Turns the relay client's state, polled each frame through the UpdateRelayUI event, into at most
 * one screen. GetDesiredStatus picks a status, and OnUpdateRelayUI compares it with CurrStatus: if
 * equal, the current screen is updated, otherwise it is left and the one registered for the new
 * status is entered. The Reset event leaves the current screen and returns to idle.
 */
using BattleCore;

namespace Q9Game;

/// <summary>Shows the screen that belongs to the state of the relay connection.</summary>
public sealed class RelayBattleUIController : IUiController
{
    /// <summary>
    /// Indexed by status, 0 to 6. The slot of RelayUiIdle stays null, which is why idle shows
    /// nothing.
    /// </summary>
    private readonly IRelayBattleUIStatusCtrl?[] m_registerCtrl = new IRelayBattleUIStatusCtrl?[(int)RelayBattleUICtrlStatus.RelayUiStatusCount];
    private IRelayBattleUIStatusCtrl? m_currCtrl;

    public RelayBattleUIController()
        : this(BattleSys.Instance)
    {
    }

    public RelayBattleUIController(IRelayBattleHost host)
    {
        void GiveUp() => host.StopBattle(BattleEndReason.Reason_Player_GiveUp);
        Register(RelayBattleUICtrlStatus.RelayWaitOtherReady, new RelayBattleUIWaitOtherReady());
        Register(RelayBattleUICtrlStatus.RelayTraceReady, new RelayBattleUITraceReady());
        Register(RelayBattleUICtrlStatus.RelayOffline, new RelayBattleUIOffline(GiveUp));
        Register(RelayBattleUICtrlStatus.RelayOfflineAutoConnect, new RelayBattleUIWaitTip(TextDefine.ID_LABEL_RELAY_OFFLINE_AUTOCONNECT));
        Register(RelayBattleUICtrlStatus.RelayTryReady, new RelayBattleUIWaitTip(TextDefine.ID_LABEL_RELAY_TRY_READY));
        Register(RelayBattleUICtrlStatus.RelayBattleFinish, new RelayBattleUIFinish(GiveUp));
    }

    public RelayBattleUICtrlStatus CurrStatus { get; private set; }

    public void RegUIMessage()
    {
        GameEvent.AddListener<BattleClient>(IRelayBattleUI_Event.UpdateRelayUI, OnUpdateRelayUI);
        GameEvent.AddListener(IRelayBattleUI_Event.Reset, OnReset);
    }

    private static RelayBattleUICtrlStatus GetDesiredStatus(BattleClient client)
    {
        // The first match wins: a running battle hides every screen, and automatic reconnecting is
        // tested before IsOfflined, so the waiting tip takes precedence over the dialog.
        if (client.Status == BattleClientStatus.StatusBattle)
            return RelayBattleUICtrlStatus.RelayUiIdle;

        if (client.IsOfflineAndAutoConnecting)
            return RelayBattleUICtrlStatus.RelayOfflineAutoConnect;

        if (client.IsWaitOtherReady)
            return RelayBattleUICtrlStatus.RelayWaitOtherReady;

        if (client.IsFirstTryReady)
            return RelayBattleUICtrlStatus.RelayTryReady;

        if (client.IsTraceReady)
            return RelayBattleUICtrlStatus.RelayTraceReady;

        if (client.IsOfflined)
            return RelayBattleUICtrlStatus.RelayOffline;

        return client.Status == BattleClientStatus.StatusFinish ? RelayBattleUICtrlStatus.RelayBattleFinish : RelayBattleUICtrlStatus.RelayUiIdle;
    }

    private void Register(RelayBattleUICtrlStatus status, IRelayBattleUIStatusCtrl ctrl) => m_registerCtrl[(int)status] = ctrl;

    private void OnUpdateRelayUI(BattleClient client)
    {
        var status = GetDesiredStatus(client);
        if (status == CurrStatus)
        {
            m_currCtrl?.Update();
            return;
        }

        // The old screen must be left before the new one is entered. RelayOfflineAutoConnect and
        // RelayTryReady share one wait id, so leaving afterwards would end the indicator just
        // shown.
        Leave(status);
        m_currCtrl = m_registerCtrl[(int)status];
        m_currCtrl?.OnEnter(client);
    }

    private void OnReset() => Leave(RelayBattleUICtrlStatus.RelayUiIdle);

    private void Leave(RelayBattleUICtrlStatus next)
    {
        // Both members are changed before OnLeave runs, so a call that led back here couldn't
        // leave the same screen twice.
        var left = m_currCtrl;
        m_currCtrl = null;
        CurrStatus = next;
        left?.OnLeave();
    }
}
