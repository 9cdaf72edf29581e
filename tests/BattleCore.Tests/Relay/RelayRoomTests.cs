/*
 * Drives a RelayRoom without sockets or a real clock. Send packs a message and passes it to
 * Receive, Update tells the room the time in seconds, and the room answers through the callback
 * that the constructor gave it. The callback unpacks each answer and keeps the few values that the
 * tests compare. Room 7 has two seats, role 1 with number 11 and role 2 with number 22, and most
 * tests begin with StartWithOnePlayer, where only role 1 takes part.
 */
using System.Net;
using PracticeServer;

namespace BattleCore.Tests;

/// <summary>Tests a relay room with messages that no client would send.</summary>
public sealed class RelayRoomTests
{
    private static readonly IPEndPoint s_host = new(IPAddress.Loopback, 1), s_guest = new(IPAddress.Loopback, 2);

    /// <summary>
    /// The room answers a login while Send is still inside Receive, so each direction has its own
    /// codec and unpacking an answer can't disturb the message being sent.
    /// </summary>
    private readonly RelayPkgCodec m_sent = new(), m_received = new();
    private readonly RelayRoom m_room;
    private readonly List<(RelayCmd Cmd, IPEndPoint To)> m_answers = [];
    private int m_commandCount;
    private FrameCmdType m_lastCommand;
    /// <summary>
    /// The last frame ID that arrived without a gap before it, which is what a client would
    /// acknowledge.
    /// </summary>
    private uint m_receivedFrameId;

    public RelayRoomTests() => m_room = new RelayRoom(7, [(1, 11), (2, 22)], (data, to) =>
    {
        var pkg = m_received.Unpack(data.ToArray(), data.Count)!;
        m_answers.Add(((RelayCmd)pkg.Head.Cmd, to));
        if (pkg.Head.Cmd != (byte)RelayCmd.BroadcastFrameData)
            return;

        var broadcast = pkg.Body.RelayBroadcastFrameData!;
        // Only the first player's commands in the first frame of a broadcast are counted. A frame
        // without players gives 0, and then m_lastCommand keeps its earlier value, so it means
        // something only while the count is above 0.
        m_commandCount = broadcast.FrameList[0] is { PlayerCount: > 0 } frame ? frame.PlayerFrameData[0].FrameCmdCount : 0;
        if (m_commandCount > 0)
            m_lastCommand = (FrameCmdType)broadcast.FrameList[0].PlayerFrameData[0].FrameCmdData[0].Type;

        // FrameList can be longer than FrameCount, so the rest is cut off. Only the direct
        // successor raises the counter: at 5, frame 6 gives 6, while frame 5 or 8 gives 0 and Max
        // keeps the 5.
        foreach (var sent in broadcast.FrameList.AsSpan(0, broadcast.FrameCount))
            m_receivedFrameId = Math.Max(m_receivedFrameId, sent.FrameID == m_receivedFrameId + 1 ? sent.FrameID : 0);
    }, filters: new Dictionary<ulong, CommandFilter> { [1] = new(new(), new() { LogicType = (int)LevelLogicType.NormalLevelType }) });

    [Fact]
    public void A_player_joins_only_with_his_own_seat_number()
    {
        // Role 1 with the number of role 2 gets no answer at all, not even a refusal, and the seat
        // stays free for its owner.
        Login(1, 22, s_guest);
        Assert.Empty(m_answers);
        Login(1, 11, s_host);
        Login(2, 22, s_guest);
        Assert.Equal([(RelayCmd.LoginRoomRes, s_host), (RelayCmd.LoginRoomRes, s_guest)], m_answers);
    }

    [Fact]
    public void The_relay_limits_the_commands_it_queues()
    {
        StartWithOnePlayer();
        var upload = m_sent.GetCached(RelayCmd.SyncFrameDataReq);
        var flood = upload.Body.RelaySyncFrameDataReq!;
        flood.RoomInfo = CreateSeat(11);
        flood.RoomPlayerID = 1;
        flood.FrameData.FrameCmdCount = CSRelayOnePlayerFrameCmd.MaxFrameCmdCount;
        for (var i = 0; i < flood.FrameData.FrameCmdCount; i++)
            flood.FrameData.FrameCmdData[i] = FProtoUtil.BuildFrameCmdData(FrameCmdType.FRAME_CMD_SKILL);

        for (var i = 0; i < 1000; i++)
            Send(upload, s_host);

        // From here on the uploads carry no commands, so whatever is still broadcast was queued by
        // the 1000 full uploads before.
        flood.FrameData.FrameCmdCount = 0;
        var total = 0;
        for (var frame = 1; frame <= 1000; frame++)
        {
            m_room.Update(frame / 30.0);
            total += m_commandCount;
            // Acknowledges the newest frame, because the count reads only the first frame of a
            // broadcast and an older one there would be counted again.
            flood.RevClientFrameID = m_room.NewestFrameId;
            Send(upload, s_host);
        }

        // The lower bound matters too: a relay that drops everything must not pass.
        Assert.InRange(total, 1, 100);
    }

    /// <summary>Otherwise his hero stands among the enemies meanwhile.</summary>
    [Fact]
    public void A_player_who_returns_after_two_minutes_has_all_frames_within_two_seconds()
    {
        StartWithOnePlayer();
        // 3600 frames at 30 per second are two minutes in which the player acknowledges nothing.
        for (var frame = 1; frame <= 3600; frame++)
            m_room.Update(frame / 30.0);

        // He returns with nothing, so the relay has to send the battle from frame 1 again.
        m_receivedFrameId = 0;
        var upload = m_sent.GetCached(RelayCmd.SyncFrameDataReq);
        var received = upload.Body.RelaySyncFrameDataReq!;
        (received.RoomInfo, received.RoomPlayerID) = (CreateSeat(11), 1);
        for (var frame = 3601; frame <= 3660; frame++)
        {
            m_room.Update(frame / 30.0);
            // Reports only what arrived without a gap. A relay that skipped frames would leave
            // this number standing, and the final comparison would fail. The 60 rounds of this
            // loop are the two seconds.
            received.RevClientFrameID = m_receivedFrameId;
            Send(upload, s_host);
        }

        Assert.Equal(m_room.NewestFrameId, m_receivedFrameId);
    }

    /// <summary>Otherwise his captain could take him out of a battle that he has just returned to.</summary>
    [Fact]
    public void A_player_who_returns_isnt_silent_while_his_game_loads()
    {
        StartWithOnePlayer();
        m_room.Update(1);
        // Silence counts from the update at 1 s, so it is 61 - 1 = 60 here. Readmit restarts it at
        // 61 s, which gives 10 at 71 s; without the restart it would be 70.
        m_room.Update(61);
        Assert.Equal(60, m_room.SilenceOf(1));
        m_room.Readmit(1);
        m_room.Update(71);
        Assert.Equal(10, m_room.SilenceOf(1));
    }

    [Fact]
    public void The_battle_stands_still_while_the_computer_sleeps()
    {
        StartWithOnePlayer();
        for (var frame = 1; frame <= 30; frame++)
            m_room.Update(frame / 30.0);

        var before = m_room.NewestFrameId;
        // The clock jumps from 1 s to 3600 s. Making up for that would take about 108,000 frames;
        // at most 40 are allowed, and at least one shows that the battle goes on.
        m_room.Update(3600);
        Assert.InRange(m_room.NewestFrameId - before, 1u, 40u);
    }

    [Fact]
    public void Damaged_datagrams_dont_stop_the_relay()
    {
        // The fixed seed makes a failure repeatable.
        var dice = new Random(1);
        StartWithOnePlayer();
        FrameCmdType[] kinds = [.. Enum.GetValues<FrameCmdType>()];
        for (var i = 0; i < 50_000; i++)
        {
            var upload = m_sent.GetCached(RelayCmd.SyncFrameDataReq);
            var req = upload.Body.RelaySyncFrameDataReq!;
            req.RoomInfo = CreateSeat(11);
            req.RoomPlayerID = 1;
            req.RevClientFrameID = m_room.NewestFrameId;
            req.FrameData.FrameCmdCount = 1;
            req.FrameData.FrameCmdData[0] = FProtoUtil.BuildFrameCmdData(kinds[i % kinds.Length]);
            var data = m_sent.Pack(upload).ToArray();
            // Overwrites up to three random bytes. With 0 draws the datagram stays whole, so valid
            // uploads are mixed in.
            for (var damage = dice.Next(4); damage > 0; damage--)
                data[dice.Next(data.Length)] = (byte)dice.Next(256);

            // One datagram in eight also reports a shorter length, down to 0, while the array
            // keeps its full size. The room must go by the length.
            m_room.Receive(data, dice.Next(8) == 0 ? dice.Next(data.Length) : data.Length, s_host);
            m_room.Update(i / 30.0);
        }

        // 50,000 updates of 1/30 s each would give about as many frames. The bound shows that the
        // room kept running and didn't just swallow the errors.
        Assert.True(m_room.NewestFrameId > 40_000);
    }

    /// <summary>His teammates' clients can only ask for it once they fight.</summary>
    [Fact]
    public void The_hero_of_a_player_who_gives_up_before_the_battle_falls_in_its_first_frame()
    {
        StartWithOnePlayer();
        // StartWithOnePlayer has already reported this player gone before the battle. The second
        // report must not add a second command, hence the expected count of 1.
        m_room.ReportGone(2);
        m_room.Update(0);
        Assert.Equal((1u, FrameCmdType.FRAME_CMD_TEAMMATE_FIN_LEVEL, 1), (m_room.NewestFrameId, m_lastCommand, m_commandCount));
    }

    [Theory]
    [InlineData(FrameCmdType.FRAME_CMD_SKILL, 1)]
    [InlineData(FrameCmdType.FRAME_CMD_BIANSHEN_START, 0)]
    [InlineData(FrameCmdType.FRAME_CMD_SET_WORLDBOSS_HP, 0)]
    [InlineData(FrameCmdType.FRAME_CMD_GM, 0)]
    public void Forbidden_commands_are_not_distributed(FrameCmdType type, int count)
    {
        StartWithOnePlayer();
        // Frame 1 carries the command for the player who is gone. Running it first keeps it out of
        // the count below.
        m_room.Update(0);
        var upload = m_sent.GetCached(RelayCmd.SyncFrameDataReq);
        var req = upload.Body.RelaySyncFrameDataReq!;
        req.RoomInfo = CreateSeat(11);
        req.RoomPlayerID = 1;
        req.RevClientFrameID = m_room.NewestFrameId;
        req.FrameData.FrameCmdCount = 1;
        req.FrameData.FrameCmdData[0] = FProtoUtil.BuildFrameCmdData(type);
        Send(upload, s_host);
        // 0.04 s lies after the second frame is due (0.033 s) and before the third (0.067 s), so
        // the upload can only be in frame 2.
        m_room.Update(0.04);
        Assert.Equal(count, m_commandCount);
    }

    private static CSRelayRoomInfo CreateSeat(uint seq) => new() { RoomID = 7, RoomSeq = seq };

    /// <summary>
    /// Role 2 never logs in. Reporting him gone is what lets the battle start when role 1 alone is
    /// ready.
    /// </summary>
    private void StartWithOnePlayer()
    {
        Login(1, 11, s_host);
        m_room.ReportGone(2);
        var ready = m_sent.GetCached(RelayCmd.ReadyBattleReq);
        (ready.Body.ReadyBattleReq!.RoomInfo, ready.Body.ReadyBattleReq.RoomPlayerID) = (CreateSeat(11), 1);
        Send(ready, s_host);
    }

    private void Login(ulong roleId, uint seq, IPEndPoint from)
    {
        var login = m_sent.GetCached(RelayCmd.LoginRoomReq);
        (login.Body.RelayLoginRoomReq!.RoomInfo, login.Body.RelayLoginRoomReq.RoleID) = (CreateSeat(seq), roleId);
        Send(login, from);
    }

    private void Send(CSRelayPkg pkg, IPEndPoint from)
    {
        var data = m_sent.Pack(pkg).ToArray();
        m_room.Receive(data, data.Length, from);
    }
}
