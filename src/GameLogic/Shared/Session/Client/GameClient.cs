using Engine;
using ResDef;

namespace Q9Game;

/// <summary>The connection to the game server. All features send and receive through it.</summary>
public sealed partial class GameClient : Singleton<GameClient>
{
    private readonly IGameClient? m_connect;
    private readonly MsgDispatcher m_dispatcher = new();
    private readonly HeartBeat m_heartBeat;
    private readonly ClientConnectWatcher m_connectWatcher;
    private string m_lastHost = "";
    private int m_lastPort;

    public GameClient()
    {
        m_heartBeat = new(this);
        m_connectWatcher = new(this);
        if (ParamConfigMgr.Instance.GetFloatParam(FuncIdDef.GameClientMsgTimeout) is > 0 and var timeout)
            m_dispatcher.m_timeout = timeout;

        m_connect = DGameClientFactory.CreateTcpClient(new() { m_sendBuffSize = c_sendBuffSize, m_recvBuffSize = c_recvBuffSize });
        m_connect?.RegEventConnected(OnEventConnected);
        m_connect?.RegEventConnectFail(OnEventConnectFail);
        m_connect?.RegEventClosed(OnEventClosed);
        m_connect?.RegEventRecvData(OnRecvData);
    }

    public GameClientStatus Status { get; set; }

    public bool IsEntered => Status == GameClientStatus.StatusEnter;

    /// <summary>Why the connection was last closed: a <see cref="GameClientDisconnReason"/>.</summary>
    public int LastNetErrCode { get; private set; }

    /// <summary>Seconds until a request without a reply times out.</summary>
    public float MsgTimeout => m_dispatcher.m_timeout;

    public bool IsAwaitingReply => m_dispatcher.IsWaiting;

    /// <inheritdoc cref="MsgDispatcher.IsTimeoutAfterDisconnect"/>
    public bool IsTimeoutAfterDisconnect => m_dispatcher.IsTimeoutAfterDisconnect;

    /// <summary>Begins to connect, and shows the waiting screen meanwhile.</summary>
    /// <param name="reconnect">Whether a lost connection is restored, which the player is told.</param>
    /// <returns>False if the attempt failed at once.</returns>
    public bool Connect(string host, int port, bool reconnect)
    {
        LastNetErrCode = 0;
        m_heartBeat.Reset();
        if (reconnect)
        {
            GameEvent.Get<ICommUI>().ShowWaitUITip(WaitId.Connect, G.R(TextDefine.ID_TIPS_RECONNECTING));
        }
        else
        {
            SetWatchReconnect(false);
            GameEvent.Get<ICommUI>().ShowWaitUI(WaitId.Connect);
        }

        m_lastHost = host;
        m_lastPort = port;
        Status = reconnect ? GameClientStatus.StatusReconnect : GameClientStatus.StatusInit;
        return m_connect?.Connect(host, port) ?? false;
    }

    /// <summary>Connects to the last server again.</summary>
    public void Reconnect()
    {
        if (m_lastHost.Length == 0 || m_lastPort < 1)
        {
            UISys.Mgr.ShowTipMsg("Invalid reconnect param");
            return;
        }

        m_connectWatcher.OnReConnect();
        Connect(m_lastHost, m_lastPort, reconnect: true);
    }

    public void Shutdown()
    {
        m_connect?.Close();
        Status = GameClientStatus.StatusInit;
    }

    /// <summary>Sets whether the client reconnects automatically after the connection is lost.</summary>
    public void SetWatchReconnect(bool needWatch) => m_connectWatcher.Enable = needWatch;

    public void SetSimpleEncKey(uint key) => m_connect?.SetSimpleEncKey(key);

    public void SetEncryptKey(string key) => m_connect?.SetEncryptKey(key);

    public void OnUpdate()
    {
        m_dispatcher.Update();
        if (IsEntered && !m_heartBeat.Update())
        {
            Shutdown();
            Status = GameClientStatus.StatusClose;
        }

        m_connectWatcher.Update();
    }

    /// <summary>The network type as the server numbers it: 1 for a local network, 2 for a mobile carrier, 0 for none.</summary>
    public static byte GetNetworkType() => App.Network switch
    {
        NetworkKind.Local => 1,
        NetworkKind.Carrier => 2,
        _ => 0,
    };

    public void Destroy() => m_connect?.Close();

    private void OnEventConnected()
    {
        GameEvent.Get<ICommUI>().FinWaitUI(WaitId.Connect);
        var isReconnect = Status == GameClientStatus.StatusReconnect;
        Status = GameClientStatus.StatusLogin;
        DEventLogReport.StartEnterServer();
        DataCenterSys.Instance.OnServerConnected(isReconnect);
    }

    private void OnEventConnectFail(int errCode, string err) => HandleDisconnect(errCode, TextDefine.ID_TIPS_LOGIN_SVR_FAILED, WaitId.Connect);

    private void OnEventClosed(int errCode, string err) => HandleDisconnect(errCode, TextDefine.ID_TIPS_CONNECTED_CLOSE, WaitId.Any);

    private void HandleDisconnect(int errCode, TextDefine tip, uint waitId)
    {
        UISys.Mgr.ShowTipMsg(tip);
        GameEvent.Get<ICommUI>().FinWaitUI(waitId);
        m_dispatcher.OnDisconnected();
        Status = GameClientStatus.StatusClose;
        LastNetErrCode = errCode;
    }
}
