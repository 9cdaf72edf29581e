/*
 * Plays a whole battle between two clients and the practice relay in simulated time. RunUntil is
 * the main loop: it advances the clock, delivers datagrams, updates the relay and then the
 * players. A SimulatedPlayer joins, creates its battle when connected, plays at random and records
 * a hash for each simulated step. Tests compare these hashes or watch how far players are behind
 * the relay.
 */
using PracticeServer;

namespace BattleCore.Tests;

/// <summary>Tests two players with the practice relay on a network that loses every fifth datagram.</summary>
public sealed class RelayBattleTests : IDisposable
{
    private const float c_hostFrameTime = 1 / 60f;
    private const uint c_lastFrame = 900;

    private readonly SimulatedNetwork m_network = new(7);
    private readonly RelayRoom m_room;
    private readonly SimulatedPlayer[] m_players;

    public RelayBattleTests()
    {
        TestDriver.Instance.Time = 100;
        m_room = new RelayRoom(7, [(1, 3), (2, 3)], m_network.SendToClient);
        m_network.ToRelay = (data, from) => m_room.Receive(data, data.Length, from);
        BattleSockectFactory.SetCreateFunc(m_network.CreateSocket);
        // Created last, because a player connects in its constructor and needs the socket function
        // and the relay by then.
        m_players = [new SimulatedPlayer(1), new SimulatedPlayer(2)];
    }

    public void Dispose()
    {
        BattleSockectFactory.SetCreateFunc(null);
        foreach (var player in m_players)
            player.Dispose();
    }

    [Fact]
    public void Both_players_simulate_the_same_battle_even_after_a_disconnection()
    {
        RunUntil(() => m_room.NewestFrameId > 300);
        m_network.IsDisconnected = true;
        // Five seconds are enough for both clients to try once to reconnect, fail and stay
        // offline.
        RunFor(5);
        Assert.All(m_players, player => Assert.True(player.Client.IsOfflined));
        m_network.IsDisconnected = false;
        foreach (var player in m_players)
            player.Client.TryReReadyFromOffline();

        RunUntil(() => m_players.All(player => player.Hashes.Count >= c_lastFrame));
        // The players may have got to different frames, so only the part that both have reached is
        // compared.
        Assert.Equal(m_players[0].Hashes.Take((int)c_lastFrame), m_players[1].Hashes.Take((int)c_lastFrame));
        // Equal hashes would mean little if nobody had moved, so both heroes must have left their
        // starting points.
        Assert.All(m_players, player => Assert.True(player.Hero.Position != new TSVector(player.Hero.CreateData.m_bornPos.x, 0, 0)));
        // The numbers are unsigned: a player ahead of the relay would give a huge difference and
        // fail too.
        Assert.All(m_players, player => Assert.InRange(m_room.NewestFrameId - player.Step.CurrFrameId, 0u, 30u));
    }

    [Fact]
    public void The_battle_waits_for_a_computer_that_draws_ten_pictures_a_second()
    {
        RunUntil(
            () =>
            {
                // Checked before each pass of the loop and not only at the end, so the slow player
                // may never be more than 20 frames behind.
                Assert.InRange(m_room.NewestFrameId - m_players[1].Step.CurrFrameId, 0u, 20u);
                return m_room.NewestFrameId > c_lastFrame;
            },
            slowness: 6);
    }

    [Fact]
    public void Nobody_can_hold_up_the_battle_for_long()
    {
        RunUntil(() => m_room.NewestFrameId > 60);
        var frame = m_room.NewestFrameId;
        // The second player now draws only two pictures a second. The relay must still produce
        // more than 100 frames in ten seconds instead of waiting for him.
        RunFor(10, slowness: 30);
        Assert.True(m_room.NewestFrameId > frame + 100);
    }

    private void RunFor(float seconds, int slowness = 1)
    {
        var end = TestDriver.Instance.Time + seconds;
        RunUntil(() => TestDriver.Instance.Time > end, slowness);
    }

    /// <param name="slowness">The second player's computer draws a picture each time that the first one has drawn so many.</param>
    private void RunUntil(Func<bool> done, int slowness = 1)
    {
        for (var i = 0; !done(); i++)
        {
            // Gives up after 12000 passes, which are 200 simulated seconds, so that a stalled
            // battle fails instead of looping forever.
            Assert.True(i < 60 * 200, "the battle doesn't get on");
            TestDriver.Instance.Time += c_hostFrameTime;
            TestDriver.Instance.FrameCount++;
            m_network.Update();
            m_room.Update(TestDriver.Instance.Time);
            m_players[0].Update();
            // With a slowness of 6, the second player is updated on passes 0, 6, 12 and so on,
            // which makes 10 pictures a second out of 60.
            if (i % slowness == 0)
                m_players[1].Update();
        }
    }

    private sealed class SimulatedPlayer : IDisposable
    {
        public readonly BattleClient Client = new();
        public readonly BattleRelayStep Step = new();
        public readonly List<ulong> Hashes = [];
        private readonly RelayFrameDataSet m_frames = new();
        private readonly BattleRelayInput m_input = new();
        private readonly Random m_hand;
        private Battle? m_battle;

        public SimulatedPlayer(ulong roleId)
        {
            RoleId = roleId;
            // Seeded with the role, so the two players act differently but get the same random
            // numbers in each run.
            m_hand = new Random((int)roleId);
            // Registered before connecting. An event other than a successful connection fails the
            // test.
            Client.RegEventHandle((type, code) =>
            {
                Assert.Equal((ClientSocketEventType.EventConnected, 0), (type, code));
                Enter();
            });
            Assert.True(Client.Connect(1 / 60f, m_frames, "relay", 1, 7, 3, roleId, 2));
        }

        public ulong RoleId { get; }

        /// <summary>
        /// Usable only after Enter has created the battle.
        /// </summary>
        public PlayerEntity Hero => m_battle!.Context.actorMgr.FindPlayerEntityByRoleId(RoleId)!;

        public void Update()
        {
            if (m_battle is not null)
            {
                // Waits for the worker, since the test's clock runs faster than real time.
                Step.UpdateStep();
                // Play reads the battle afterwards, so the worker must have finished its step by
                // then.
                Assert.True(SpinWait.SpinUntil(() => !Step.IsNeedWaitPrevFrameJob(), Timeouts.Default));
            }

            Client.LateUpdate();
            if (m_battle is not null)
            {
                Play();
                m_input.LateUpdate();
            }

            // The client reports its connection from here, which calls Enter. The new battle is
            // therefore stepped for the first time in the next picture.
            Client.Update();
        }

        public void Dispose()
        {
            if (m_battle is not null)
                BattleCoreMgr.DestroyBattle(m_battle);
        }

        private void Enter()
        {
            Step.BindSource(Client, m_frames);
            m_input.BindSource(Client, m_frames);
            m_battle = ArenaLevel.Start(m_input, Step, 2);
            // Runs once per step, so the same index in both players' lists stands for the same
            // frame. The battle is looked up when the action runs, after the field has been set.
            Step.SetLateStepAction(_ => { }, () => Hashes.Add(ArenaLevel.Hash(m_battle!)));
            // Sent last, when the battle exists and its input and step are bound to the client's
            // frames.
            Client.SendReadyBattleData(0);
        }

        private void Play()
        {
            if (m_hand.Next(40) == 0)
                m_input.SetInputMoveCmd(Hero, m_hand.Next(4) > 0, (ushort)m_hand.Next(36000));

            if (m_hand.Next(30) == 0)
                m_input.SendSkillCmd(Hero, TestTables.Strike);

            if (Hero.IsDied && m_hand.Next(30) == 0)
                m_input.SendReliveCmd(Hero, 0);
        }
    }
}
