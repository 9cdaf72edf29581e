/*
 * Drives one client's connection to a relay room as a state machine over BattleClientStatus.
 * Connect opens the socket and sends the join request; once joined, SendReadyBattleData asks for
 * frames, and OnReadyRes moves the client to StatusBattle or, if it is far behind, to
 * StatusWaitTraceReady. Update polls the socket and then handles timeouts, retries and uploads for
 * the present status, while HandleRead passes each unpacked message to the handler of its command.
 * When frames stop, the client falls back to StatusWaitBattle and later to StatusOffline. Close
 * resets it for another Connect.
 */
using System.Net;
using ZorGame;

namespace BattleCore;

/// <summary>
/// The client of a relay room. It joins the room, reports when it is ready, uploads the local commands and passes received frames
/// to the frame store. Runs on the main thread; times are in real seconds of the host.
/// </summary>
public sealed class BattleClient
{
    /// <summary>Text id for joining the wrong room.</summary>
    private const int c_roomErrorTextId = 20040018;

    private readonly RelayPkgCodec m_codec = new();
    /// <summary>
    /// RoomID 0 means no room, and IsStatusIn then fails whatever the status. Connect sets it
    /// before the relay has confirmed the room.
    /// </summary>
    private readonly CSRelayRoomInfo m_roomInfo = new();
    /// <summary>
    /// SendFrameCmdData adds to it only in StatusBattle, and SetStatus empties it on leaving that
    /// status, so commands from before an interruption aren't uploaded after it.
    /// </summary>
    private readonly PendingFrameCmds m_pendingCmds = new();

    /// <summary>Frames received since the last upload. The next one acknowledges them.</summary>
    private readonly List<uint> m_toRelayFrameList = [];

    private Action<ClientSocketEventType, int>? m_eventHandle;
    private IBattleSocket? m_socket;
    private RelayFrameDataSet? m_frameDataSet;
    private ulong m_roleId;
    private float m_statusTime; // start of the present status
    private bool m_onceReadyed; // the relay has accepted the client before
    private bool m_waitOtherReady; // the relay waits for other players
    private float m_connectTimeout = 2;
    private int m_connectRetryCount;
    private float m_lastSendReadyBattleTime;
    private float m_lastRecvFrameTime;
    private float m_lastSendThisFrameTime;
    private float m_syncMinDurTime = 0.03f; // minimum seconds between two uploads

    public BattleClientConfig Config { get; } = new();

    public BattleClientStatus Status { get; private set; }

    public BattleClientFinishReason FinishReason { get; private set; }

    /// <summary>The relay runs at its slow frame rate.</summary>
    public bool SlowMode { get; private set; }

    /// <summary>This player's id in the room.</summary>
    public byte PlayerId { get; private set; }

    /// <summary>
    /// The range checks here rely on the numeric order of BattleClientStatus; a new status placed
    /// between two others changes their answers.
    /// </summary>
    public bool IsConnected => IsStatusIn(BattleClientStatus.StatusConnected, BattleClientStatus.StatusBattle);

    public bool IsReady => IsStatusIn(BattleClientStatus.StatusBattle, BattleClientStatus.StatusBattle);

    public bool IsTraceReady => IsStatusIn(BattleClientStatus.StatusWaitTraceReady, BattleClientStatus.StatusWaitTraceReady);

    public bool CanReReadyStatus => IsStatusIn(BattleClientStatus.StatusConnected, BattleClientStatus.StatusOffline);

    public bool IsOfflined => Status == BattleClientStatus.StatusOffline;

    public bool IsOfflineAndAutoConnecting => Status == BattleClientStatus.StatusWaitBattle && m_onceReadyed;

    public bool IsFirstTryReady => Status == BattleClientStatus.StatusWaitBattle && !m_onceReadyed;

    public bool IsWaitOtherReady => Status == BattleClientStatus.StatusWaitBattle && m_waitOtherReady;

    private static float Now => BattleContext.Driver.GetVexaRealTime();

    private bool IsRunning => Status is BattleClientStatus.StatusWaitTraceReady or BattleClientStatus.StatusBattle;

    private uint ReceivedFrameId => m_frameDataSet?.RecvedRunFrameId ?? 0;

    public uint ClientRunFrameId() => m_frameDataSet?.ClientRunFrameId ?? 0;

    public uint SvrRunFrameId() => m_frameDataSet?.SvrFrameId ?? 0;

    public void RegEventHandle(Action<ClientSocketEventType, int> handler) => m_eventHandle += handler;

    public void Destroy() => m_eventHandle = null;

    /// <summary>Starts to connect to the relay and to join the room. False if that fails at once.</summary>
    /// <param name="syncMinDurTime">Minimum seconds between two uploads.</param>
    /// <param name="timeout">Timeout in seconds for joining.</param>
    public bool Connect(
        float syncMinDurTime, RelayFrameDataSet relaySourceData, string server, int port, uint roomId, uint roomSeq, ulong roleId, float timeout)
    {
        BLogger.Info("start battle connect: {0}:{1}, sync durTime:{2}", server, port, syncMinDurTime);
        // Close clears m_frameDataSet and the room, so it has to come before the assignments
        // below.
        Close(peerClose: false);
        m_frameDataSet = relaySourceData;
        m_syncMinDurTime = syncMinDurTime;
        if (string.IsNullOrEmpty(server))
        {
            BLogger.EditorFatal("invalid server address");
            return false;
        }

        m_connectTimeout = timeout;
        BLogger.Info("connect relay server: {0}:{1}", server, port);
        m_socket = BattleSockectFactory.CreateBattleSocket();
        m_socket.SetHandleRead(HandleRead);
        // OnLoginRes ignores answers outside StatusConnecting, and SendLoginReq reads the role and
        // the room, so all of these are set before the socket gets SendLoginReq as its callback.
        SetStatus(BattleClientStatus.StatusConnecting);
        m_roleId = roleId;
        m_roomInfo.RoomID = roomId;
        m_roomInfo.RoomSeq = roomSeq;
        m_connectRetryCount = 0;
        if (m_socket.Create(server, 0, port, SendLoginReq))
            return true;

        BLogger.Warning("socket create error");
        return false;
    }

    /// <summary>Tells the relay that this client is ready for the frames of the battle.</summary>
    /// <param name="frameId">All frames up to this one have been received.</param>
    public bool SendReadyBattleData(uint frameId)
    {
        if (!CanReReadyStatus)
            return false;

        // A repeat in StatusWaitBattle leaves m_statusTime alone, so retries don't prolong
        // ReReadyTimeout. Coming from another status, the wait starts anew.
        SetStatus(BattleClientStatus.StatusWaitBattle);
        m_lastSendReadyBattleTime = Now;

        var pkg = m_codec.GetCached(RelayCmd.ReadyBattleReq);
        var req = pkg.Body.ReadyBattleReq!;
        CopyRoomInfo(req.RoomInfo);
        req.RoomPlayerID = PlayerId;
        req.ClientFrameId = frameId;
        return Send(pkg);
    }

    /// <summary>Queues a local command for the next upload. It runs when the relay sends it back.</summary>
    public bool SendFrameCmdData(BattleFrameCmd cmd) => IsReady && m_pendingCmds.Add(cmd);

    public void TryReReadyFromOffline()
    {
        // Going back to StatusWaitBattle restarts the wait; without acceptance within
        // ReReadyTimeout the client is offline again.
        if (IsOfflined)
            SendReadyBattleData(ReceivedFrameId);
    }

    /// <summary>Called once per host frame.</summary>
    public void Update()
    {
        // Reading comes first, so a frame that arrived during a long host frame refreshes
        // m_lastRecvFrameTime before the timeout below is checked.
        m_socket?.Update();
        switch (Status)
        {
            case BattleClientStatus.StatusConnecting:
                CheckConnectTimeout();
                break;
            case BattleClientStatus.StatusWaitBattle:
                CheckSendReady();
                break;
            case BattleClientStatus.StatusWaitTraceReady:
            case BattleClientStatus.StatusBattle:
                // While catching up, only acknowledgements go out, since SendFrameCmdData refuses
                // commands before StatusBattle.
                CheckUpload();
                if (Now > m_lastRecvFrameTime + Config.OfflineTimeout)
                    PrepareReReady();

                break;
        }
    }

    /// <summary>Called at the end of the host frame. Data that arrives here is used by the next simulation step.</summary>
    public void LateUpdate() => m_socket?.Update();

    /// <summary>Closes the connection and forgets the room.</summary>
    /// <param name="peerClose">Nothing depends on it.</param>
    public void Close(bool peerClose)
    {
        m_socket?.Close();
        m_socket?.SetHandleRead(null);
        m_socket = null;
        m_roomInfo.RoomID = 0;
        PlayerId = 0;
        SetStatus(BattleClientStatus.StatusInit);
        m_toRelayFrameList.Clear();
        m_frameDataSet = null;
        m_lastSendThisFrameTime = 0;
        m_lastSendReadyBattleTime = 0;
        FinishReason = BattleClientFinishReason.NoReason;
        m_onceReadyed = false;
        m_waitOtherReady = false;
        SlowMode = false;
    }

    private bool IsStatusIn(BattleClientStatus first, BattleClientStatus last) =>
        m_socket is not null && m_roomInfo.RoomID != 0 && Status >= first && Status <= last;

    private void SetStatus(BattleClientStatus status)
    {
        // Returning early keeps m_statusTime at the first entry into the status, on which the
        // timeouts rely.
        if (Status == status)
            return;

        if (Status == BattleClientStatus.StatusBattle)
        {
            m_pendingCmds.Clear();
            m_toRelayFrameList.Clear();
        }

        Status = status;
        m_statusTime = Now;
        BLogger.Info("battle client status: {0}, time:{1}", status, m_statusTime);
    }

    private void Finish(BattleClientFinishReason reason)
    {
        // StatusFinish lies outside the ranges passed to IsStatusIn and has no branch in Update,
        // so the client stays idle until Close or Connect.
        FinishReason = reason;
        SetStatus(BattleClientStatus.StatusFinish);
    }

    private void CheckConnectTimeout()
    {
        var waited = Now - m_statusTime;
        // Each attempt gets the full timeout. With 2 seconds and 3 repeats, the join request goes
        // out 4 times and the timeout event comes after about 8 seconds.
        if (Now <= m_statusTime + m_connectTimeout)
            return;

        BLogger.Note("connect to client timeout: {0}, max timeout:{1}", waited, m_connectTimeout);
        if (m_connectRetryCount < Config.ConnectRetryCount)
        {
            BLogger.Info("resend connect request: {0}", m_connectRetryCount);
            m_statusTime = Now;
            m_connectRetryCount++;
            SendLoginReq();
            return;
        }

        m_eventHandle?.Invoke(ClientSocketEventType.EventConnectTimeout, 0);
        Close(peerClose: false);
    }

    private void CheckSendReady()
    {
        // A client that was never accepted doesn't go offline here but repeats its request without
        // limit. One that was accepted before gives up after ReReadyTimeout: with 2 seconds and an
        // interval of 0.2, after roughly 10 requests.
        if (m_onceReadyed && Now > m_statusTime + Config.ReReadyTimeout)
            SetStatus(BattleClientStatus.StatusOffline);
        else if (Now > m_lastSendReadyBattleTime + Config.SendReadyIntervalTime)
            SendReadyBattleData(ReceivedFrameId);
    }

    private void PrepareReReady()
    {
        SetStatus(BattleClientStatus.StatusWaitBattle);
        // SetStatus has done this only for a client that leaves StatusBattle, not for one that was
        // catching up.
        m_toRelayFrameList.Clear();
        // Makes the last request look old, so the next Update asks at once instead of waiting out
        // the interval.
        m_lastSendReadyBattleTime = 0;
        m_waitOtherReady = false;
    }

    /// <summary>
    /// Uploads the commands and acknowledgements. Lost uploads aren't repeated: the next one acknowledges all frames, and newer
    /// commands replace the old ones.
    /// </summary>
    private void CheckUpload()
    {
        // The list decides only whether an upload is due; its ids aren't sent. With no command
        // pending and one frame received, the upload carries just the acknowledgement.
        if (Now < m_lastSendThisFrameTime + m_syncMinDurTime || (m_pendingCmds.Count == 0 && m_toRelayFrameList.Count == 0))
            return;

        m_lastSendThisFrameTime = Now;

        var pkg = m_codec.GetCached(RelayCmd.SyncFrameDataReq);
        var req = pkg.Body.RelaySyncFrameDataReq!;
        CopyRoomInfo(req.RoomInfo);
        req.RoomPlayerID = PlayerId;
        req.RevClientFrameID = ReceivedFrameId;
        m_pendingCmds.CopyTo(ref req.FrameData);
        Send(pkg);
        m_pendingCmds.Clear();
        m_toRelayFrameList.Clear();
    }

    /// <summary>Asks to join the room. False when the request could not be sent.</summary>
    private bool SendLoginReq()
    {
        var pkg = m_codec.GetCached(RelayCmd.LoginRoomReq);
        var req = pkg.Body.RelayLoginRoomReq!;
        CopyRoomInfo(req.RoomInfo);
        req.RoleID = m_roleId;
        return Send(pkg);
    }

    private bool Send(CSRelayPkg pkg)
    {
        var data = m_codec.Pack(pkg);
        return data.Count > 0 && m_socket is not null && m_socket.SendTo(data.Array!, data.Offset, data.Count);
    }

    private void CopyRoomInfo(CSRelayRoomInfo info)
    {
        info.RoomID = m_roomInfo.RoomID;
        info.RoomSeq = m_roomInfo.RoomSeq;
    }

    /// <summary>Whether a message is meant for the room that the client is in.</summary>
    private bool CompareRoomInfo(CSRelayRoomInfo info)
    {
        if (info.RoomID == m_roomInfo.RoomID && info.RoomSeq == m_roomInfo.RoomSeq)
            return true;

        BLogger.Warning(
            "CompareRoomInfo failed, roomId:[{0}][{1}] SeqID:[{2}][{3}]", m_roomInfo.RoomID, info.RoomID, m_roomInfo.RoomSeq, info.RoomSeq);
        return false;
    }

    private void HandleRead(byte[] data, int dataLen, IPEndPoint endPoint)
    {
        // If Unpack returns null, the command is null too and no case applies, which drops the
        // package. Commands without a case are dropped as well.
        var pkg = m_codec.Unpack(data, dataLen);
        switch ((RelayCmd?)pkg?.Head.Cmd)
        {
            case RelayCmd.LoginRoomRes:
                OnLoginRes(pkg!.Body.RelayLoginRoomRes!);
                break;
            case RelayCmd.BroadcastFrameData:
                OnBroadcast(pkg!.Body.RelayBroadcastFrameData!);
                break;
            case RelayCmd.ReadyBattleRes:
                OnReadyRes(pkg!.Body.ReadyBattleRes!);
                break;
            case RelayCmd.NotifyNeedReReady:
                OnNotifyNeedReReady(pkg!.Body.RelayNotifyNeedReReady!);
                break;
        }
    }

    private void OnLoginRes(CSRelayLoginRoomRes res)
    {
        // Repeated join requests can bring several answers. After the first success, the others
        // must not reset a client that may already be in battle.
        if (Status != BattleClientStatus.StatusConnecting)
            return;

        if (res.Ret != 0)
        {
            BLogger.Warning("connect kcp result failed: {0}", res.Ret);
            m_eventHandle?.Invoke(ClientSocketEventType.EventConnectFail, (int)res.Ret);
            return;
        }

        var all = res.AllPlayerInfo;
        // Only the first PlayerCount slots belong to the answer. The player's own entry gives the
        // PlayId that later requests carry.
        var own = Array.Find(all.PlayerInfo[..all.PlayerCount], player => player.RoleID == m_roleId);
        if (!CompareRoomInfo(res.RoomInfo) || own is null)
        {
            BLogger.Warning("connect relay failed, check room info error");
            m_eventHandle?.Invoke(ClientSocketEventType.EventConnectFail, c_roomErrorTextId);
            return;
        }

        SlowMode = res.SlowMode != 0;
        PlayerId = own.PlayId;
        // The frame store needs the players before frames are run, because commands name a player
        // only by number and BattleRelayInput looks up the role there.
        m_frameDataSet?.UpdateListPlayer(all.PlayerCount, all.PlayerInfo);
        SetStatus(BattleClientStatus.StatusConnected);
        m_eventHandle?.Invoke(ClientSocketEventType.EventConnected, 0);
        BLogger.Info("relay connected ok....");
    }

    /// <summary>
    /// Moves a waiting client on once the relay accepts its request. Acceptance also needs
    /// ReceivedFrameId to be no lower than the answer's ClientFrameId: with frames up to 90
    /// received and an answer for 100, frames 91 to 100 would be missing, so the client keeps
    /// asking. It also keeps asking while the room waits for others.
    /// </summary>
    private void OnReadyRes(CSRelayReadyBattleRes res)
    {
        if (Status != BattleClientStatus.StatusWaitBattle)
            return;

        if (res.Ret != 0)
        {
            Finish(BattleClientFinishReason.SvrRoomReadyError);
            return;
        }

        if (!CompareRoomInfo(res.RoomInfo))
            return;

        // A room that is only alive takes no requests yet: this one is sent again.
        if (!RelayRoomStatus.IsLive(res.Status))
            Finish(BattleClientFinishReason.SvrRoomStatusFinish);
        else if (res.Status == RelayRoomStatus.WaitOthers)
            m_waitOtherReady = true;
        else if (res.Status != RelayRoomStatus.Alive && ReceivedFrameId >= res.ClientFrameId)
            OnReadyAccepted(res);
    }

    private void OnReadyAccepted(CSRelayReadyBattleRes res)
    {
        // With a tolerance of 50 and ClientFrameId 100, ServerFrameId 150 leads straight to
        // battle, while 151 means catching up first. The sum is 64 bits wide, so it can't wrap
        // near the top of uint.
        var isNear = (long)res.ClientFrameId + Config.EnterWaitReadyStatusFrameCount >= res.ServerFrameId;
        SetStatus(isNear ? BattleClientStatus.StatusBattle : BattleClientStatus.StatusWaitTraceReady);
        m_onceReadyed = true;
        // Counts the acceptance as a sign of life. After an interruption, the old time would
        // otherwise trigger OfflineTimeout in the next Update.
        m_lastRecvFrameTime = Now;
    }

    private void OnNotifyNeedReReady(CSRelayNotifyNeedReReady notify)
    {
        if (!CompareRoomInfo(notify.RoomInfo))
            return;

        if (!RelayRoomStatus.IsLive(notify.Status))
            Finish(BattleClientFinishReason.SvrRoomStatusFinish);
        else if (Status == BattleClientStatus.StatusBattle)
            PrepareReReady();
    }

    private void OnBroadcast(CSRelayBroadcastFrameData broadcast)
    {
        // Late broadcasts are dropped while the client waits to be readied again.
        if (m_frameDataSet is null || !IsConnected || !IsRunning || !CompareRoomInfo(broadcast.RoomInfo))
            return;

        m_lastRecvFrameTime = Now;
        // With a tolerance of 20 and 100 frames run, a newest frame of 119 ends the catching up,
        // while 120 doesn't. Frames run are compared, not frames received, so a backlog not yet
        // simulated counts as being behind.
        if (IsTraceReady && broadcast.SvrFrameId < (long)m_frameDataSet.ClientRunFrameId + Config.RecoveryReadyStatusFrameCount)
            SetStatus(BattleClientStatus.StatusBattle);

        foreach (var frame in broadcast.FrameList.AsSpan(0, broadcast.FrameCount))
        {
            // Repeated frames are passed on too; the list merely holds each id once. A repeat that
            // comes after an upload enters it again and so is acknowledged again.
            if (!m_toRelayFrameList.Contains(frame.FrameID))
                m_toRelayFrameList.Add(frame.FrameID);

            m_frameDataSet.ProcessFrameData(frame);
        }

        m_frameDataSet.SvrFrameId = broadcast.SvrFrameId;
    }
}
