/*
 * Runs a relay battle manager and its window controller against a RelayRoom in the same process.
 * The test object is also the battle host and the core driver, so cancels, stops and reported
 * errors land in m_host, and m_time is the clock for both sides. RunFor moves that clock, updating
 * the room before the manager. SimulatedSocket carries data between the room and its clients and
 * queues what arrives until its next update, while m_isOffline makes it drop data both ways.
 */
using System.Net;
using BattleCore;
using PracticeServer;
using Q9Game;

namespace GameLogic.Tests.BattleFlow;

/// <summary>Tests relay battles and their windows over a simulated network that can be cut.</summary>
public sealed class RelayBattleMgrTests : IRelayBattleHost, IBattleCoreDriver, IDisposable
{
    private readonly RelayRoom m_room;
    private readonly RelayBattleMgr m_mgr;
    private readonly RelayBattleUIController m_windows;
    private readonly List<string> m_host = [];
    private ButtonTipTitleConfirmUIParam? m_question;
    private bool m_isOffline;
    private float m_time = 10;

    public RelayBattleMgrTests()
    {
        GameLogicMain.Init();
        BattleCoreMgr.RegDriver(this);
        // Whoever joins must repeat these numbers: the own client passes 7, 3 and 1, the mate 7, 3
        // and 2.
        m_room = new RelayRoom(7, [(1, 3), (2, 3)], (data, to) => SimulatedSocket.Deliver(this, data, to));
        BattleSockectFactory.SetCreateFunc(() => new SimulatedSocket(this));
        m_mgr = new RelayBattleMgr(this);
        m_windows = new RelayBattleUIController(this);
        m_windows.RegUIMessage();
        GameEvent.AddListener<ButtonTipTitleConfirmUIParam>(IConfirmUI_Event.ShowTipTitleConfirmUI, question => m_question = question);
    }

    public bool IsExitingHome => false;

    /// <summary>
    /// The factory is static, so without the last step later tests would get sockets tied to this
    /// object. Reset runs first, while the factory is still set.
    /// </summary>
    public void Dispose()
    {
        m_mgr.Reset();
        BattleSockectFactory.SetCreateFunc(null);
    }

    [Fact]
    public void Relay_windows_follow_the_state_of_the_connection()
    {
        BattleClient? own = null;
        Assert.True(m_mgr.StartRelayLevel(5, "relay", 1, 7, 3, 1, param => (own = param.m_client).SendReadyBattleData(0)));
        RunFor(1);
        Assert.Equal(RelayBattleUICtrlStatus.RelayWaitOtherReady, m_windows.CurrStatus);

        var mate = new BattleClient();
        // The mate belongs to no manager and has to be updated by hand, since its datagrams are
        // read only in an update.
        mate.RegEventHandle((_, _) => mate.SendReadyBattleData(0));
        mate.Connect(1, new RelayFrameDataSet(), "relay", 1, 7, 3, 2, 2);
        mate.Update();
        mate.Update();
        RunFor(1);
        Assert.Equal(RelayBattleUICtrlStatus.RelayUiIdle, m_windows.CurrStatus);

        m_isOffline = true;
        RunFor(2.5f);
        Assert.Equal(RelayBattleUICtrlStatus.RelayOfflineAutoConnect, m_windows.CurrStatus);
        RunFor(2.5f);
        Assert.Equal(RelayBattleUICtrlStatus.RelayOffline, m_windows.CurrStatus);

        // The network must return before the button is pressed, or the data of the new attempt
        // would be dropped as well.
        m_isOffline = false;
        m_question!.m_arrBtnAction[1]!();
        RunFor(0.5f);
        Assert.Equal(RelayBattleUICtrlStatus.RelayTraceReady, m_windows.CurrStatus);
        m_mgr.Reset();
        Assert.Equal(RelayBattleUICtrlStatus.RelayUiIdle, m_windows.CurrStatus);
        Assert.Equal(BattleClientStatus.StatusInit, own!.Status);
    }

    /// <summary>
    /// A start that is refused at once and one that gets no answer within nine seconds must end
    /// alike. The exact list also proves that no error was reported, since errors go to m_host too.
    /// </summary>
    [Theory]
    [InlineData("relay", true)]
    [InlineData("", false)]
    public void A_failed_relay_connection_is_reported_and_cancels_the_level(string server, bool starts)
    {
        m_isOffline = true;
        Assert.Equal(starts, m_mgr.StartRelayLevel(5, server, 1, 7, 3, 1, _ => Assert.Fail("entered")));
        RunFor(9);
        Assert.Equal(RelayBattleStatus.StatusLoadingErr, m_mgr.Status);
        m_question!.m_arrBtnAction[0]!();
        Assert.Equal(["cancel 5"], m_host);
        Assert.Equal(RelayBattleStatus.StatusInit, m_mgr.Status);
    }

    [Fact]
    public void Only_the_latest_start_can_be_cancelled()
    {
        BattleSys battle = new();
        battle.InitBattleBaseState(isSingle: false, isVisit: false);
        var seq = battle.BattleSeq;
        battle.CancelLevelByRelay(seq + 1);
        Assert.True(battle.IsInBattle());
        battle.CancelLevelByRelay(seq);
        Assert.False(battle.IsInBattle());
        // With a new number, a late cancel for the ended battle no longer matches.
        Assert.NotEqual(seq, battle.BattleSeq);
    }

    void IRelayBattleHost.CancelLevelByRelay(uint battleSeq) => m_host.Add($"cancel {battleSeq}");

    void IRelayBattleHost.StopBattle(BattleEndReason reason) => m_host.Add($"stop {reason}");

    byte[]? IBattleCoreDriver.LoadBinAsset(string fileName) => null;

    SkillDispData? IBattleCoreDriver.LoadSkillDispData(string path) => null;

    LevelData? IBattleCoreDriver.LoadLevelData(string resPath) => null;

    float IBattleCoreDriver.GetVexaTime() => m_time;

    float IBattleCoreDriver.GetVexaRealTime() => m_time;

    int IBattleCoreDriver.GetVexaFrameCount() => 0;

    int IBattleCoreDriver.NameToLayer(string name) => 0;

    void IBattleCoreDriver.ReportException(string exception, string message) => m_host.Add(exception);

    void IBattleCoreDriver.OnFatalError(string error) => m_host.Add(error);

    private void RunFor(float seconds)
    {
        // Steps of 0.02 s, so RunFor(1) makes about 50 passes. What the room sends is queued
        // before the manager's updates in the same pass.
        for (var end = m_time + seconds; m_time < end; m_time += 0.02f)
        {
            m_room.Update(m_time);
            m_mgr.OnLateUpdate();
            m_mgr.Update();
        }
    }

    /// <summary>A socket whose datagrams arrive with the next update.</summary>
    private sealed class SimulatedSocket(RelayBattleMgrTests test) : IBattleSocket
    {
        private static readonly Dictionary<IPEndPoint, SimulatedSocket> s_ends = [];
        /// <summary>
        /// Ports count up from 1. A number is unique only if each socket is registered by Create
        /// before the next is constructed.
        /// </summary>
        private readonly IPEndPoint m_own = new(IPAddress.Loopback, s_ends.Count + 1);
        private readonly Queue<byte[]> m_arrived = new();
        private OnHandleRead? m_handleRead;

        public static void Deliver(RelayBattleMgrTests test, ArraySegment<byte> data, IPEndPoint to)
        {
            if (!test.m_isOffline)
                s_ends[to].m_arrived.Enqueue([.. data]);
        }

        public bool Create(string serverIp, int localPort, int remotePort, BattleSocketOnConnect onConnected)
        {
            // Registered before the callback, because a send from there can make the room answer
            // at once, and Deliver needs the entry.
            s_ends[m_own] = this;
            return onConnected();
        }

        public void SetHandleRead(OnHandleRead? handleRead) => m_handleRead = handleRead;

        public void Close()
        {
        }

        public void Update()
        {
            while (m_arrived.TryDequeue(out var data))
                m_handleRead?.Invoke(data, data.Length, m_own);
        }

        /// <summary>
        /// The slice is a copy, so the sender may reuse its buffer. A dropped datagram still
        /// returns true, as with UDP, where the sender doesn't learn of a loss.
        /// </summary>
        public bool SendTo(byte[] data, int offset, int len)
        {
            if (!test.m_isOffline)
                test.m_room.Receive(data[offset..(offset + len)], len, m_own);

            return true;
        }
    }
}
