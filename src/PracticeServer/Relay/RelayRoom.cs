using System.Net;
using BattleCore;

namespace PracticeServer;

/// <summary>
/// Relay room of one team battle: waits until all players are ready, then numbers a frame at each tick and sends each player those he lacks. Clock
/// and socket are passed in.
/// </summary>
public sealed class RelayRoom
{
    private const int c_fps = 30;
    private const int c_slowFps = 15;

    /// <summary>How long to wait for all players before the battle starts, in seconds. Later ones catch up.</summary>
    private const double c_longestWait = 30;

    /// <summary>Seconds without data after which a player's hero stops.</summary>
    private const double c_longestSilence = 1;

    /// <summary>How many frames a person's client may fall behind before the battle waits for it.</summary>
    private const uint c_longestLag = 8;

    /// <summary>
    /// How many frames in a row the battle may wait for slow computers. Each frame that it adds allows another one, so it keeps at least half of its speed.
    /// </summary>
    private const int c_maxWaits = 60;

    /// <summary>Overdue frames that are made up for, in seconds. After a longer gap the computer has slept, and nobody has played.</summary>
    private const double c_longestDelay = 1;

    /// <summary>Maximum number of datagrams for a player per tick, for those who have to catch up.</summary>
    private const int c_maxBurst = 10;

    private readonly RelayPlayer[] m_players;
    private readonly RelayPkgCodec m_codec = new();
    private readonly RelayFrameHistory m_history = new();
    private readonly CSRelaySyncOneFrameData m_frame = new();
    private readonly Action<ArraySegment<byte>, IPEndPoint> m_send;
    private readonly bool m_slowMode;
    private readonly bool m_allowGm;
    private readonly uint m_mostFrames;
    private double m_now;
    private double m_nextFrameTime;
    private double m_latestStart = double.PositiveInfinity;
    private int m_waitsLeft = c_maxWaits;

    /// <param name="seats">The players, each with the secret number of his seat.</param>
    /// <param name="send">Sends a datagram. Its buffer is only valid during the call.</param>
    /// <param name="allowGm">Whether test commands are passed on. They affect the battle of all players.</param>
    /// <param name="filters">Filters of the players' commands, by role id.</param>
    /// <param name="mostFrames">The battle ends after so many frames.</param>
    public RelayRoom(
        uint roomId, IReadOnlyCollection<(ulong RoleId, uint Seq)> seats, Action<ArraySegment<byte>, IPEndPoint> send,
        bool slowMode = false, bool allowGm = false, IReadOnlyDictionary<ulong, CommandFilter>? filters = null, uint mostFrames = uint.MaxValue)
    {
        ArgumentOutOfRangeException.ThrowIfGreaterThan(seats.Count, CSRelayRoomAllPlayerInfo.MaxPlayerCount);
        m_players = [.. seats.Select((seat, i) => new RelayPlayer(
            seat.RoleId, (byte)(i + 1), new() { RoomID = roomId, RoomSeq = seat.Seq }, filters?.GetValueOrDefault(seat.RoleId)))];
        m_send = send;
        m_slowMode = slowMode;
        m_allowGm = allowGm;
        m_mostFrames = mostFrames;
    }

    public uint NewestFrameId => m_history.NewestFrameId;

    public bool IsOver => NewestFrameId >= m_mostFrames;

    private bool IsRunning => NewestFrameId > 0 || m_now > m_latestStart || Array.TrueForAll(m_players, player => player.IsReady || player.IsGone);

    /// <returns>All frames so far, in serialized form.</returns>
    public byte[][] GetFrames() => m_history.ToArray();

    /// <summary>
    /// Marks a player as gone for good, and fells his hero with the next frame. His teammates' clients ask for that, too, but not while they wait for the
    /// battle to begin.
    /// </summary>
    public void ReportGone(ulong roleId)
    {
        if (FindPlayer(roleId) is not { IsGone: false } player)
            return;

        player.IsGone = true;
        var cmd = FProtoUtil.BuildFrameCmdData(FrameCmdType.FRAME_CMD_TEAMMATE_FIN_LEVEL);
        cmd.Data.TeammateFinLevel!.RoleID = roleId;
        player.Enqueue(cmd);
    }

    /// <summary>Lets the player join again from another address.</summary>
    public void Readmit(ulong roleId)
    {
        if (FindPlayer(roleId) is not { } player)
            return;

        player.Address = null;
        player.IsReady = false;
        player.LoadTime = m_now;
    }

    /// <summary>Lets the player revive his hero so many times more. Only bots needn't pay for it.</summary>
    public void AddRevives(ulong roleId, int count) => FindPlayer(roleId)?.PaidRevives += count;

    /// <inheritdoc cref="RelayPlayer.TakeRevive"/>
    public bool TakeRevive(ulong roleId) => FindPlayer(roleId)?.TakeRevive() == true;

    /// <summary>Whether the player's client has been heard from lately.</summary>
    public bool IsResponding(ulong roleId) => FindPlayer(roleId) is { } player && IsResponding(player);

    /// <summary>Seconds since the player's client was last heard from, or began to load the battle.</summary>
    public double SilenceOf(ulong roleId) => FindPlayer(roleId) is { } player ? m_now - Math.Max(player.HeardTime, player.LoadTime ?? m_now) : 0;

    /// <param name="now">The current time in seconds, on any monotonic clock.</param>
    public void Update(double now)
    {
        m_now = now;
        foreach (var player in m_players)
            player.LoadTime ??= now;

        m_nextFrameTime = !IsRunning || NewestFrameId == 0 ? now : Math.Max(m_nextFrameTime, now - c_longestDelay);
        while (IsRunning && !IsOver && now >= m_nextFrameTime)
        {
            m_nextFrameTime += 1.0 / (m_slowMode ? c_slowFps : c_fps);
            if (!WaitForSlow())
                AddFrame();

            foreach (var player in m_players)
            {
                if (player is { IsReady: true, IsGone: false })
                    SendFrames(player);
            }
        }
    }

    public void Receive(byte[] data, int length, IPEndPoint sender)
    {
        var pkg = m_codec.Unpack(data, length);
        switch ((RelayCmd?)pkg?.Head.Cmd)
        {
            case RelayCmd.LoginRoomReq:
                OnLogin(pkg!.Body.RelayLoginRoomReq!, sender);
                break;
            case RelayCmd.ReadyBattleReq:
                OnReady(pkg!.Body.ReadyBattleReq!, sender);
                break;
            case RelayCmd.SyncFrameDataReq:
                OnUpload(pkg!.Body.RelaySyncFrameDataReq!, sender);
                break;
        }
    }

    /// <summary>Sends the frames that the player lacks. The datagram is also sent without any, since it keeps the connection alive.</summary>
    private void SendFrames(RelayPlayer player)
    {
        var frameId = player.ReceivedFrameId;
        var sent = 0;
        do
            m_send(m_history.BuildDatagram(player.Room, ref frameId), player.Address!);
        while (frameId < NewestFrameId && ++sent < c_maxBurst);
    }

    /// <summary>Whether the battle skips this frame, to wait for somebody whose computer is too slow. Counts the frames for which it may still wait.</summary>
    private bool WaitForSlow()
    {
        var waits = m_waitsLeft > 0 && Array.Exists(m_players, IsSlow);
        m_waitsLeft = waits ? m_waitsLeft - 1 : Math.Min(m_waitsLeft + 1, c_maxWaits);
        return waits;
    }

    private void AddFrame()
    {
        m_frame.FrameID = m_history.NewestFrameId + 1;
        m_frame.PlayerCount = 0;
        foreach (var player in m_players)
        {
            var part = m_frame.PlayerFrameData[m_frame.PlayerCount];
            if (!IsResponding(player))
                player.StopMoving();

            player.Fill(part, m_frame.FrameID);
            if (part.FrameCmdCount > 0)
                m_frame.PlayerCount++;
        }

        m_history.Add(m_frame);
    }

    private void OnLogin(CSRelayLoginRoomReq req, IPEndPoint sender)
    {
        var player = FindPlayer(req.RoleID);
        if (player is null || !IsSeatOf(player, req.RoomInfo) || (player.Address is not null && !player.Address.Equals(sender)))
            return;

        player.Address = sender;
        var pkg = m_codec.GetCached(RelayCmd.LoginRoomRes);
        var res = pkg.Body.RelayLoginRoomRes!;
        res.RoomInfo = player.Room;
        res.SlowMode = (byte)(m_slowMode ? 1 : 0);
        FillPlayers(res.AllPlayerInfo);
        m_send(m_codec.Pack(pkg), sender);
    }

    private void OnReady(CSRelayReadyBattleReq req, IPEndPoint sender)
    {
        var player = FindPlayer(req.RoomInfo, req.RoomPlayerID, sender);
        if (player is null || req.ClientFrameId > NewestFrameId)
            return;

        m_latestStart = Math.Min(m_latestStart, m_now + c_longestWait);
        player.Resume(req.ClientFrameId, NewestFrameId);
        var pkg = m_codec.GetCached(RelayCmd.ReadyBattleRes);
        var res = pkg.Body.ReadyBattleRes!;
        res.RoomInfo = player.Room;
        res.Status = IsOver ? RelayRoomStatus.Finished : IsRunning ? RelayRoomStatus.Battle : RelayRoomStatus.WaitOthers;
        res.ClientFrameId = req.ClientFrameId;
        res.ServerFrameId = NewestFrameId;
        FillPlayers(res.AllPlayerInfo);
        m_send(m_codec.Pack(pkg), sender);
    }

    private void OnUpload(CSRelaySyncFrameDataReq req, IPEndPoint sender)
    {
        var player = FindPlayer(req.RoomInfo, req.RoomPlayerID, sender);
        if (player is null || req.RevClientFrameID > NewestFrameId)
            return;

        player.OnUpload(req.RevClientFrameID, NewestFrameId, m_now);
        foreach (var cmd in req.FrameData.FrameCmdData.AsSpan(0, req.FrameData.FrameCmdCount))
        {
            if (IsAllowed(player, cmd))
                player.Enqueue(cmd);
        }
    }

    /// <summary>Whether the command may be passed on. Uses up a paid revival, so it must be called once for each command.</summary>
    private bool IsAllowed(RelayPlayer player, BattleFrameCmd cmd) => (FrameCmdType)cmd.Type switch
    {
        FrameCmdType.FRAME_CMD_GM => m_allowGm,
        FrameCmdType.FRAME_CMD_RELIVE => player.TakeRevive() || !player.IsPerson || m_allowGm,

        // World boss battles are solo. In a team battle this command would falsify everybody's result.
        FrameCmdType.FRAME_CMD_SET_WORLDBOSS_HP => false,

        // The command kills the named hero, so it is only accepted when that player is really gone.
        FrameCmdType.FRAME_CMD_TEAMMATE_FIN_LEVEL =>
            Array.Exists(m_players, player => player.IsGone && player.RoleId == cmd.Data.TeammateFinLevel!.RoleID),
        _ => true,
    };

    /// <summary>Whether this player's computer is too slow for the battle.</summary>
    private bool IsSlow(RelayPlayer player) =>
        player is { IsReady: true, IsGone: false, IsPerson: true } && IsResponding(player) && player.IsBehind(NewestFrameId, c_longestLag);

    private bool IsResponding(RelayPlayer player) => m_now - player.HeardTime < c_longestSilence;

    private RelayPlayer? FindPlayer(ulong roleId) => Array.Find(m_players, player => player.RoleId == roleId);

    private RelayPlayer? FindPlayer(CSRelayRoomInfo room, byte playId, IPEndPoint sender) =>
        Array.Find(m_players, player => player.PlayId == playId && IsSeatOf(player, room) && sender.Equals(player.Address));

    private static bool IsSeatOf(RelayPlayer player, CSRelayRoomInfo room) => (room.RoomID, room.RoomSeq) == (player.Room.RoomID, player.Room.RoomSeq);

    private void FillPlayers(CSRelayRoomAllPlayerInfo all)
    {
        all.PlayerCount = (byte)m_players.Length;
        for (var i = 0; i < m_players.Length; i++)
        {
            all.PlayerInfo[i].RoleID = m_players[i].RoleId;
            all.PlayerInfo[i].PlayId = m_players[i].PlayId;
            all.PlayerInfo[i].Status = (byte)(m_players[i].IsReady ? 1 : 0);
        }
    }
}
