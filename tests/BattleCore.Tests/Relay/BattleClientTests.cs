/*
 * Drives a BattleClient through joining, getting ready, uploading, losing the relay and receiving
 * damaged data. The constructor connects the client, and what it sends is unpacked into m_sent;
 * its events go to m_events. Tests play the relay by hand: Login and Ready build answers, Reply
 * sends them, and Step moves the shared clock and passes datagrams on. Ready needs a preceding
 * Login, and both need the address that the client's first datagram brings.
 */
using System.Net;
using ProtoBase;

namespace BattleCore.Tests;

/// <summary>Tests a client whose relay is simulated by the test, without any delay.</summary>
public sealed class BattleClientTests : IDisposable
{
    private const ulong c_roleId = 77;

    private readonly SimulatedNetwork m_network = new(1, 0, 0, 0, 0);
    private readonly RelayPkgCodec m_codec = new();
    private readonly List<CSRelayPkg> m_sent = [];
    private readonly List<(ClientSocketEventType, int)> m_events = [];
    private readonly CSRelayRoomInfo m_room = new() { RoomID = 7, RoomSeq = 3 };
    private readonly RelayFrameDataSet m_frames = new();
    private readonly BattleClient m_client = new();
    /// <summary>
    /// Unusable until the client has sent something, since answers go to the address that its
    /// latest datagram came from.
    /// </summary>
    private IPEndPoint m_address = new(0, 0);

    public BattleClientTests()
    {
        TestDriver.Instance.Time = 100;
        m_network.ToRelay = (data, from) =>
        {
            m_address = from;
            var pkg = new CSRelayPkg();
            pkg.unpack(new PbReadBuf(data, data.Length), 0, new PbStack());
            m_sent.Add(pkg);
        };
        // The create function has to be set before Connect, so that the client gets a simulated
        // socket. It is static, so Dispose takes it out again.
        BattleSockectFactory.SetCreateFunc(m_network.CreateSocket);
        m_client.RegEventHandle((type, code) => m_events.Add((type, code)));
        m_client.Connect(1 / 60f, m_frames, "relay", 1, m_room.RoomID, m_room.RoomSeq, c_roleId, 2);
    }

    public void Dispose() => BattleSockectFactory.SetCreateFunc(null);

    [Fact]
    public void A_join_request_is_sent_four_times_before_it_times_out()
    {
        // Nine seconds pass without an answer, longer than the client keeps trying.
        for (var i = 0; i < 90; i++)
            Step(0.1f);

        Assert.Equal(4, m_sent.Count);
        Assert.Equal([(ClientSocketEventType.EventConnectTimeout, 0)], m_events);
        Assert.Equal(BattleClientStatus.StatusInit, m_client.Status);
    }

    [Theory]
    [InlineData(5u, 7u, c_roleId, 5)]
    [InlineData(0u, 8u, c_roleId, 20040018)]
    [InlineData(0u, 7u, 78ul, 20040018)]
    public void A_refused_or_mismatched_join_fails_with_a_message(uint ret, uint roomId, ulong roleId, int textId)
    {
        Login(ret, roomId, roleId);
        Assert.Equal([(ClientSocketEventType.EventConnectFail, textId)], m_events);
        Assert.Equal(BattleClientStatus.StatusConnecting, m_client.Status);
    }

    [Theory]
    [InlineData(2, 0u, BattleClientStatus.StatusWaitBattle)]
    [InlineData(3, 50u, BattleClientStatus.StatusBattle)]
    [InlineData(5, 51u, BattleClientStatus.StatusWaitTraceReady)]
    [InlineData(4, 0u, BattleClientStatus.StatusWaitBattle)]
    [InlineData(1, 0u, BattleClientStatus.StatusFinish)]
    public void The_reply_to_ready_determines_the_clients_state(int roomStatus, uint serverFrame, BattleClientStatus expected)
    {
        Login();
        Ready(roomStatus, serverFrame);
        Assert.Equal(expected, m_client.Status);
    }

    [Fact]
    public void An_upload_contains_the_latest_command_of_each_type()
    {
        Login();
        Ready(3, 0);
        // Drops the requests for joining and getting ready, so that only the upload is left to
        // count.
        m_sent.Clear();
        var skill = FProtoUtil.BuildFrameCmdData(FrameCmdType.FRAME_CMD_SKILL);
        skill.Data.Skill!.SkillID = 1;
        Assert.True(m_client.SendFrameCmdData(FProtoUtil.BuildFrameCmdData(FrameCmdType.FRAME_CMD_MOVE)));
        m_client.SendFrameCmdData(skill);
        skill.Data.Skill.SkillID = 2;
        m_client.SendFrameCmdData(skill);
        m_client.SendFrameCmdData(FProtoUtil.BuildFrameCmdData(FrameCmdType.FRAME_CMD_STOP_MOVE));
        Step(0.1f);

        var data = Assert.Single(m_sent).Body.RelaySyncFrameDataReq!.FrameData;
        // Four commands went in and two come out: the later skill replaces the earlier one, and
        // the stop replaces the move. The array has spare places, so only the first FrameCmdCount
        // entries are read.
        Assert.Equal([3, 4], data.FrameCmdData.Take(data.FrameCmdCount).Select(cmd => (int)cmd.Type));
        Assert.Equal(2u, data.FrameCmdData[0].Data.Skill!.SkillID);
    }

    [Fact]
    public void A_silent_relay_causes_one_reconnection_attempt_then_offline_state()
    {
        Login();
        Ready(3, 0);
        // 2.1 seconds without a datagram are enough for the client to notice. It asks to be ready
        // again by itself, and after the same silence once more it stays offline and refuses
        // commands until TryReReadyFromOffline is called.
        Step(2.1f);
        Assert.True(m_client.IsOfflineAndAutoConnecting);
        Step(0.1f);
        Assert.Equal((byte)RelayCmd.ReadyBattleReq, m_sent[^1].Head.Cmd);
        Step(2.1f);
        Assert.True(m_client.IsOfflined);
        Assert.False(m_client.SendFrameCmdData(FProtoUtil.BuildFrameCmdData(FrameCmdType.FRAME_CMD_MOVE)));
        m_client.TryReReadyFromOffline();
        Ready(3, 0);
        Assert.True(m_client.IsReady);
    }

    [Fact]
    public void Damaged_datagrams_are_ignored()
    {
        Login();
        Ready(3, 0);
        var pkg = CSRelayPkg.Create(RelayCmd.BroadcastFrameData);
        var broadcast = pkg.Body.RelayBroadcastFrameData!;
        broadcast.RoomInfo = m_room;
        broadcast.FrameCount = 2;
        for (uint i = 0; i < 2; i++)
        {
            var frame = broadcast.FrameList[i];
            frame.FrameID = i + 1;
            frame.PlayerCount = 1;
            frame.PlayerFrameData[0].FrameCmdCount = 1;
            frame.PlayerFrameData[0].FrameCmdData[0].Type = 1;
            frame.PlayerFrameData[0].FrameCmdData[0].create();
        }

        var good = m_codec.Pack(pkg).ToArray();
        var random = new Random(5);
        for (var i = 0; i < 20000; i++)
        {
            // The range makes a copy, so the changes don't reach the good datagram. Its length
            // runs from zero to the full size, and up to three bytes are then overwritten.
            var bad = good[..random.Next(good.Length + 1)];
            for (var n = random.Next(4); n > 0 && bad.Length > 0; n--)
                bad[random.Next(bad.Length)] = (byte)random.Next(256);

            // An uncut copy may come out unchanged, when no byte was picked or it got its old
            // value. That one would be valid and must not be sent.
            if (!bad.AsSpan().SequenceEqual(good))
                m_network.SendToClient(bad, m_address);

            // The client handles the datagrams in batches of about a hundred. An exception in it
            // would fail the test here.
            if (i % 100 == 0)
                Step(0);
        }

        byte[] unknownCmd = [.. good];
        unknownCmd[24] = 14;
        // Counted just before the last check, in which a datagram that differs from the good one
        // in a single byte must not add a frame.
        var before = m_frames.FrameCountInQueue;
        m_network.SendToClient(unknownCmd, m_address);
        Step(0);
        Assert.Equal(before, m_frames.FrameCountInQueue);
    }

    private void Step(float time)
    {
        TestDriver.Instance.Time += time;
        // The first update brings waiting datagrams to the client, the second brings its answers
        // to the relay within the same step.
        m_network.Update();
        m_client.Update();
        m_network.Update();
    }

    private void Reply(CSRelayPkg pkg)
    {
        m_network.SendToClient(m_codec.Pack(pkg), m_address);
        Step(0);
    }

    private void Login(uint ret = 0, uint roomId = 7, ulong roleId = c_roleId)
    {
        // Lets the join request out first, because it tells the test where to send the answer.
        Step(0);
        var pkg = CSRelayPkg.Create(RelayCmd.LoginRoomRes);
        var res = pkg.Body.RelayLoginRoomRes!;
        res.Ret = ret;
        res.RoomInfo = new CSRelayRoomInfo { RoomID = roomId, RoomSeq = m_room.RoomSeq };
        res.AllPlayerInfo.PlayerCount = 1;
        res.AllPlayerInfo.PlayerInfo[0].RoleID = roleId;
        res.AllPlayerInfo.PlayerInfo[0].PlayId = 2;
        Reply(pkg);
    }

    private void Ready(int roomStatus, uint serverFrame)
    {
        m_client.SendReadyBattleData(0);
        var pkg = CSRelayPkg.Create(RelayCmd.ReadyBattleRes);
        var res = pkg.Body.ReadyBattleRes!;
        res.RoomInfo = m_room;
        res.Status = roomStatus;
        res.ServerFrameId = serverFrame;
        Reply(pkg);
    }
}
