/*
 * Plays battles in the simulation, hands their records to the server's checks and expects forged
 * or impossible ones to be refused. Fight runs a battle frame by frame and calls back once a
 * second, when Give may put a command into the input; the finished record then goes to
 * BattleVerifier directly or to the server as a CSFinLevelReq. The class is also the battle's
 * visual: Observe keeps the level, and OnEntityEvent takes from it the skills on offer, which Give
 * needs later. Further tests cover teams, relay rooms, the clock and locked levels.
 */
using BattleCore;
using net;
using PracticeServer.Tests.Requests;
using PracticeServer.Tests.Story;
using ProtoBase;
using static net.CSBattleCheckResult;

namespace PracticeServer.Tests.Trial;

/// <summary>Submits battles with commands for which the client has no button, though the simulation carries them out.</summary>
public sealed class ForgedCommandTests : ServerTest, IEntityVisual
{
    private const uint c_elite = 18101, c_boss = 30001, c_path = 24001, c_lord = 31003, c_tree = 30201, c_teamBoss = 29401, c_endless = 29001;
    private const uint c_sword = 10001, c_othersMove = 24031, c_ownForm = 1, c_othersForm = 5, c_retainer = 21004, c_machine = 20001, c_otherMachine = 20002;

    /// <summary>
    /// Sent in place of a skill from the offer's own list, to see that the check compares the
    /// choice with the offer.
    /// </summary>
    private const int c_unpricedSkill = 31;

    /// <summary>
    /// Set by Observe when the battle is created; OnEntityEvent can't work before that.
    /// </summary>
    private Entity m_level = null!;
    /// <summary>
    /// The latest offer of skills, null until the first one appears.
    /// </summary>
    private LevelSkillShopEventParam? m_shop;

    // Monday: bots wear the world boss down all week.
    public ForgedCommandTests() => MachineClock.Seconds = new DateTimeOffset(2026, 6, 1, 12, 0, 0, TimeSpan.Zero).ToUnixTimeSeconds();

    /// <summary>
    /// Events with another kind of parameter give null in the cast and so leave the last offer in
    /// place.
    /// </summary>
    void IEntityVisual.OnEntityEvent(EntityVisualEvent eventId) => m_shop = m_level.EventParam.GetCurrentParam(eventId) as LevelSkillShopEventParam ?? m_shop;

    /// <param name="commands">Each with the second in which it is given.</param>
    [Theory]
    [InlineData(c_elite, "1 move, 2 form, 3 retainer, 4 machine, 14 other machine", CS_BATTLE_CHECK_OK)]
    [InlineData(c_elite, "1 other's move", CS_BATTLE_CHECK_INPUT_INVALID)]
    [InlineData(c_elite, "1 other's form", CS_BATTLE_CHECK_INPUT_INVALID)]
    [InlineData(c_elite, "1 retainer, 8 retainer", CS_BATTLE_CHECK_INPUT_INVALID)]
    [InlineData(c_elite, "1 machine, 8 other machine", CS_BATTLE_CHECK_INPUT_INVALID)]
    [InlineData(c_elite, "1 machine, 14 machine", CS_BATTLE_CHECK_INPUT_INVALID)]
    [InlineData(c_boss, "1 start", CS_BATTLE_CHECK_INPUT_INVALID)]
    [InlineData(c_path, "1 move", CS_BATTLE_CHECK_INPUT_INVALID)]
    [InlineData(c_path, "1 form", CS_BATTLE_CHECK_INPUT_INVALID)]
    [InlineData(c_path, "1 retainer", CS_BATTLE_CHECK_INPUT_INVALID)]
    [InlineData(c_path, "1 machine", CS_BATTLE_CHECK_INPUT_INVALID)]
    [InlineData(c_lord, "1 retainer", CS_BATTLE_CHECK_OK)]
    [InlineData(c_lord, "1 move", CS_BATTLE_CHECK_INPUT_INVALID)]
    [InlineData(c_lord, "1 step", CS_BATTLE_CHECK_INPUT_INVALID)]
    [InlineData(c_tree, "1 machine on place 1, 2 machine on place 2", CS_BATTLE_CHECK_OK)]
    [InlineData(c_tree, "1 machine on place 1, 2 machine on place 2, 3 machine on place 3", CS_BATTLE_CHECK_INPUT_INVALID)]
    [InlineData(c_path, "22 skill on offer", CS_BATTLE_CHECK_OK)]
    [InlineData(c_path, "22 other skill", CS_BATTLE_CHECK_INPUT_INVALID)]
    public async Task A_record_holds_only_what_the_clients_buttons_allow(uint levelId, string commands, CSBattleCheckResult expected)
    {
        var hero = TrialHero.CreateEvening(Server, c_sword);
        var open = TrialBattle.Open(levelId, seed: 1, hero);
        // Splits at the first space only, so "2 machine on place 2" becomes "2" and "machine on
        // place 2".
        var orders = commands.Split(", ").Select(static command => command.Split(' ', 2)).ToList();
        // The last order sets the length, so orders must be sorted by time. With "14 other
        // machine" at the end the battle runs for 16 seconds, which leaves two for the command to
        // take effect.
        var result = await Fight(open, int.Parse(orders[^1][0]) + 2, (second, input, fighter) =>
        {
            // Find returns the first match, so a second can hold one command only.
            if (orders.Find(order => order[0] == $"{second}") is { } now)
                Give(now[1], input, fighter);
        });
        Assert.Equal(expected, await BattleVerifier.Check(open, hero.Player.RoleId, result, obeysGm: false));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public async Task A_record_cant_invent_what_a_teammate_did(bool isInvented)
    {
        const int seconds = 3;
        // The mate needs an id of his own, by which the callback finds him in the battle.
        var (hero, mate) = (TrialHero.CreateEvening(Server, c_sword), TrialHero.CreateEvening(Server, c_sword, id: 2));
        var open = TrialBattle.Open(c_teamBoss, seed: 1, hero, mate.Player.Role);
        var result = await Fight(open, seconds, (second, input, fighter) =>
        {
            var friend = fighter.Context.actorMgr.FindPlayerEntityByRoleId(2)!;
            // The command goes into the hero's own input but names his friend as the one who acts.
            if (isInvented && second == 1)
                Give("move", input, friend);
        });
        // What the relay passed on: a frame for each step of the battle, numbered from 1 and
        // without any command. A move by the friend in the record therefore has no counterpart
        // here.
        byte[][] relayed = [.. Enumerable.Range(1, seconds * OpenBattle.Fps).Select(static frame =>
        {
            var buffer = new PbWriteBuf(100);
            new CSRelaySyncOneFrameData { FrameID = (uint)frame }.pack(buffer, 0, new());
            return buffer.getBeginPtr()!;
        })];
        // Any result but OK will do for the invented move.
        Assert.Equal(!isInvented, await BattleVerifier.Check(open, hero.Player.RoleId, result, obeysGm: false, relayed) is CS_BATTLE_CHECK_OK);
    }

    /// <summary>The relay has ended the battle before its first frame.</summary>
    [Fact]
    public async Task After_the_relay_has_ended_a_battle_only_its_frames_count()
    {
        using TestConnection hero = Enter("hero"), mate = Enter("mate");
        OpenBattle open = null!;
        uint room = 0;
        OnServer(hero, captain =>
        {
            // Must come before the battle starts, as the room is to end without a single frame.
            Server.Arena.Relay.MostFrames = 0;
            captain.StartBattle(Progress.Story[0].LevelID, [Server.GetRole(mate.RoleId)]);
            open = captain.OpenBattle();
            // The room's number is known only from the notice with which the battle was entered.
            // It is kept to ask the relay about its frames at the end.
            room = RecordSerializer.Deserialize(new CSNotifyEnterLevel(), open.Entry).RelayRoomInfo.RoomID;
            Assert.Null(Server.Arena.PartyOf(open));
        });
        // Three seconds played locally, of which the relay has no frames.
        var result = await Fight(open, seconds: 3, static (_, _, _) => { });
        // The captain reports an unfinished battle and his mate a finished one; neither may be
        // paid for it.
        Assert.False(IsPaid(hero, isFinished: 0));
        Assert.False(IsPaid(mate, isFinished: 1));

        // With the last of them it goes.
        Assert.True(SpinWait.SpinUntil(() => Server.Arena.Relay.GetFrames(room) is null, TimeSpan.FromSeconds(10)));

        bool IsPaid(TestConnection player, byte isFinished) => player.Call<CSFinLevelReq, CSFinLevelRes>(
            req => (req.BattleGID, req.IsFin, req.ClientData) = (open.Gid, isFinished, result.ClientData)).Result.Ret == 0;
    }

    /// <summary>His friend has returned first, which opened a new room at the relay.</summary>
    [Fact]
    public async Task A_result_that_the_server_missed_before_its_restart_still_counts()
    {
        using TestConnection hero = Enter("hero"), mate = Enter("mate");
        OpenBattle open = null!;
        Server.RunLocked(() =>
        {
            var (captain, friend) = (Server.FindPlayer(hero.RoleId)!, Server.FindPlayer(mate.RoleId)!);
            captain.StartBattle(Progress.Story[0].LevelID, [friend.Role]);
            open = captain.OpenBattle();
            // Stands for the restart: the room in which the battle began is gone.
            Server.Arena.Relay.CloseRoom(Server.Arena.PartyOf(open)!.RoomId);
            // The friend's return gives the battle a party again, so the captain's result arrives
            // while a new room is open that knows nothing of his frames.
            friend.ResumeBattle(new());
            Assert.NotNull(Server.Arena.PartyOf(open));
        });
        var result = await Fight(open, seconds: 3, static (_, _, _) => { });
        var reply = hero.Call<CSFinLevelReq, CSFinLevelRes>(req => (req.BattleGID, req.ClientData) = (open.Gid, result.ClientData));
        Assert.Equal(0, reply.Result.Ret);
    }

    /// <summary>At double speed a hundred seconds take fifty. He begins each battle while the last one is being checked.</summary>
    [Theory]
    [InlineData(50, 3)]
    [InlineData(0, 1)]
    public async Task A_hero_fights_no_longer_than_the_clock_allows(int secondsEach, int counted)
    {
        // With 50 seconds each all three battles count and none is refused. With no time between
        // them only one counts, so two are refused.
        const int battles = 3;
        using var hero = Enter("hero");
        var submitted = new SubmittedBattle?[battles];
        for (var i = 0; i < battles; i++)
        {
            OpenBattle open = null!;
            OnServer(hero, player =>
            {
                player.StartBattle(Progress.Story[0].LevelID);
                open = player.OpenBattle();
            });
            var result = await Fight(open, seconds: 100, static (_, _, _) => { });
            // The clock moves between the start and the submission, because that is the time the
            // battle may have taken.
            MachineClock.Seconds += secondsEach;
            var request = hero.CreateRequest(Command<CSFinLevelReq>.Id);
            (request.Body.FinLevelReq.BattleGID, request.Body.FinLevelReq.ClientData) = (open.Gid, result.ClientData);
            // Sent without waiting for the reply, so that the next battle can begin during the
            // check.
            hero.Send(request);
            // Waits until the server holds this very battle, as the entry of the last one may
            // still be there. The entry is kept because the next submission replaces it.
            Until(() => (submitted[i] = Server.Arena.SubmittedBattles.GetValueOrDefault(hero.RoleId))?.Battle.Gid == open.Gid);
        }

        // RefusedCount is final only when each battle has its answer.
        Until(() => Array.TrueForAll(submitted, static battle => battle!.Answer is not null));
        Assert.Equal(battles - counted, Server.Arena.RefusedCount);

        void Until(Func<bool> condition) => Assert.True(SpinWait.SpinUntil(
            () =>
            {
                var isMet = false;
                // The condition reads the server's state, so it runs under the server's lock,
                // which is released between two tries.
                Server.RunLocked(() => isMet = condition());
                return isMet;
            },
            TimeSpan.FromSeconds(30)));
    }

    [Theory]
    [InlineData(c_endless)]
    [InlineData(c_boss)]
    [InlineData(c_path)]
    [InlineData(c_teamBoss)]
    [InlineData(c_tree)]
    public void A_newcomer_cant_begin_what_is_locked(uint levelId)
    {
        using var hero = Enter("hero");
        Assert.Equal((int)RefusalReason.NotYet, hero.Call<CSStartLevelReq, CSStartLevelRes>(req => req.LevelID = (int)levelId).Result.Ret);
    }

    /// <param name="act">Called for each second with the first hero of the battle.</param>
    private Task<CSFinLevelReq> Fight(OpenBattle open, int seconds, Action<int, BattleRuntimeInput, PlayerEntity> act) => BattleHost.Run(() =>
    {
        var (start, input, step) = (open.BuildStartParam(), new BattleRuntimeInput(), new BattleStep());
        var battle = BattleHost.Start(start, input, step, Observe, isRecorded: true)!;
        // Commands are given for the first player in the start data, also in a team.
        var hero = battle.Context.actorMgr.FindPlayerEntityByRoleId(start.PlayerData[0].BaseData.RoleID)!;
        // Ends early when the battle is decided, so later seconds may never reach the callback.
        for (var frame = 0; frame < seconds * OpenBattle.Fps && !battle.Context.IsBattleFinish; frame++)
        {
            // Comes before the step, so a command belongs to the frame about to run. The first
            // call is for second 0.
            if (frame % OpenBattle.Fps == 0)
                act(frame / OpenBattle.Fps, input, hero);

            step.StepNext();
            step.SchedureFrameJob(false);
        }

        var record = StoryBattle.CreateRecord(battle, start);
        // The victory is taken from the record, so request and record agree and a refusal comes
        // from the commands.
        return new CSFinLevelReq { IsWin = record.PlayerRunCheckData.IsWin, ClientData = record };
    });

    /// <summary>
    /// Turns a word from the test data into input. It checks nothing itself: whether the hero may
    /// do this is left to the simulation and the verifier.
    /// </summary>
    private void Give(string command, BattleRuntimeInput input, PlayerEntity hero)
    {
        switch (command)
        {
            case "move":
                input.SendSkillCmd(hero, hero.CreateData.m_playerParam!.m_zhaoShiList[0].m_skillID);
                break;
            case "other's move":
                input.SendSkillCmd(hero, c_othersMove);
                break;
            case "form":
                input.SendBianShenCmd(hero, c_ownForm);
                break;
            case "other's form":
                input.SendBianShenCmd(hero, c_othersForm);
                break;
            case "retainer":
                input.SendActorOperateOrderCmd(hero, c_retainer, (byte)ActorOperateType.CreateMenKe, 0);
                break;
            case "machine" or "machine on place 1" or "machine on place 2" or "machine on place 3":
                // The last character is the place, "machine on place 3" giving 3, so places have
                // one digit. Without a place it is 0.
                var place = command is "machine" ? 0 : command[^1] - '0';
                input.SendActorOperateOrderCmd(hero, c_machine, (byte)ActorOperateType.CreateShenJi, place);
                break;
            case "other machine":
                input.SendActorOperateOrderCmd(hero, c_otherMachine, (byte)ActorOperateType.CreateShenJi, 0);
                break;
            case "start":
                input.ReSetWaveStartPlayCmd(hero, 0);
                break;
            case "step":
                input.AddInputCmd(FProtoUtil.BuildFrameCmdData(FrameCmdType.FRAME_CMD_MOVE), hero);
                break;
            case "skill on offer":
                // Needs an offer to have appeared already, which is why the tests wait until
                // second 22.
                input.SendSelectRandomSkillCmd(hero, m_shop!.GID, m_shop.SkillList[0].SkillId);
                break;
            case "other skill":
                input.SendSelectRandomSkillCmd(hero, m_shop!.GID, c_unpricedSkill);
                break;
            default:
                // A misspelt command must fail the test, or a record without it would pass as
                // honest.
                throw new ArgumentException($"there is no command \"{command}\"", nameof(command));
        }
    }

    /// <summary>
    /// Called with the level when the battle starts; returns the object that is to receive its
    /// events.
    /// </summary>
    private ForgedCommandTests Observe(Entity level)
    {
        m_level = level;
        return this;
    }
}
