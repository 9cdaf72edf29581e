using BattleCore;

namespace Q9Game;

/// <summary>Owns the relay connection of a multiplayer battle.</summary>
public sealed class RelayBattleMgr(IRelayBattleHost host)
{
    /// <summary>Id of the relay's requests to show the waiting indicator.</summary>
    public const uint WaitUIId = WaitId.RelayBattle;

    /// <summary>Seconds between two uploads.</summary>
    private const float c_uploadInterval = 1 / 60f;

    /// <summary>Seconds after which a connection attempt has failed.</summary>
    private const float c_connectTimeout = 2;

    private uint m_relayBattleSeq; // the host's number of the current start
    private Action<RelayBattleStartParam>? m_enterLevel;
    private BattleClient? m_client;
    private RelayFrameDataSet? m_relaySource;

    public RelayBattleStatus Status { get; private set; }

    /// <summary>The relay's newest frame, as far as it is known here. What is sent now comes back in a later one.</summary>
    public uint NewestFrame => m_relaySource?.SvrFrameId ?? 0;

    public bool IsInRelayBattle => Status is RelayBattleStatus.StatusLogining or RelayBattleStatus.StatusLogined;

    /// <summary>Whether a command that hasn't come back from the relay is lost: after three seconds of the battle.</summary>
    /// <param name="sentAt">The newest frame when it was sent.</param>
    public bool IsLost(uint sentAt)
    {
        const int frames = 3 * 30;
        return m_relaySource?.ClientRunFrameId > sentAt + frames;
    }

    /// <param name="battleSeq">The host's number of this start.</param>
    /// <param name="enterLevel">Called when the relay has accepted the player.</param>
    public bool StartRelayLevel(
        uint battleSeq, string serverIp, int port, uint roomId, uint roomSeq, ulong roleId, Action<RelayBattleStartParam> enterLevel)
    {
        Reset();
        m_relayBattleSeq = battleSeq;
        m_enterLevel = enterLevel;
        m_relaySource = new RelayFrameDataSet();
        m_client = new BattleClient();
        m_client.RegEventHandle(OnClientEventHandle);
        if (!m_client.Connect(c_uploadInterval, m_relaySource, serverIp, port, roomId, roomSeq, roleId, c_connectTimeout))
        {
            ShowConnectError((int)TextDefine.ID_ERROR_RELAY_CONNECT_TIMEOUT);
            return false;
        }

        GameEvent.Get<ICommUI>().ShowWaitUI(WaitUIId);
        Status = RelayBattleStatus.StatusLogining;
        return true;
    }

    /// <summary>Updates the connection and the screens about it. Called every frame, after the steps of the simulation.</summary>
    public void Update()
    {
        if (!IsInRelayBattle || m_client is null || host.IsExitingHome)
            return;

        m_client.Update();

        // A failed join has closed the client.
        if (m_client is not null)
            GameEvent.Get<IRelayBattleUI>().UpdateRelayUI(m_client);
    }

    public void OnLateUpdate()
    {
        if (IsInRelayBattle)
            m_client?.LateUpdate();
    }

    public void CancelRelayBattle()
    {
        host.CancelLevelByRelay(m_relayBattleSeq);
        Reset();
    }

    public void Reset()
    {
        m_client?.Close(false);
        m_client?.Destroy();
        m_client = null;
        m_relaySource = null;
        m_enterLevel = null;
        m_relayBattleSeq = 0;
        Status = RelayBattleStatus.StatusInit;
        GameEvent.Get<IRelayBattleUI>().Reset();
    }

    private void OnClientEventHandle(ClientSocketEventType eventType, int errCode)
    {
        switch (eventType)
        {
            case ClientSocketEventType.EventConnected:
                OnConnected();
                break;
            case ClientSocketEventType.EventConnectFail:
                ShowConnectError(errCode);
                break;
            case ClientSocketEventType.EventConnectTimeout:
                ShowConnectError((int)TextDefine.ID_ERROR_RELAY_CONNECT_TIMEOUT);
                break;
        }
    }

    private void OnConnected()
    {
        GameEvent.Get<ICommUI>().FinWaitUI(WaitUIId);
        if (Status != RelayBattleStatus.StatusLogining)
            return;

        Status = RelayBattleStatus.StatusLogined;
        m_enterLevel!(new RelayBattleStartParam(m_client!, m_relaySource!, m_client!.SlowMode));
    }

    /// <summary>Shows the error in a dialog whose only button leaves the level.</summary>
    private void ShowConnectError(int textId)
    {
        Status = RelayBattleStatus.StatusLoadingErr;
        GameEvent.Get<ICommUI>().FinWaitUI(WaitUIId);
        GameEvent.Get<IConfirmUI>().ShowTipTitleConfirmUI(ButtonTipTitleConfirmUIParam.Notice(G.R((TextDefine)textId), CancelRelayBattle));
    }
}
