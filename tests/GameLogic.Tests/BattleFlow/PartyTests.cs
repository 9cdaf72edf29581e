/*
 * Checks how the server and the real game client carry a battle of two through start, payment,
 * relay, revival, result and resumption. The captain plays through the client singletons, while
 * his mate has a bare TCP connection and is moved by calling server objects directly. Tests that
 * need the pair begin with FormTeam, which sets the mate they share; most then start a level as
 * the captain, wait until the client is in it, and compare both roles inside OnServer. Waits that
 * need the battle itself to advance go through UntilInBattle instead of Until.
 */
using System.Net.Sockets;
using GameLogic.Tests.Session;
using net;
using PracticeServer;
using Q9Game;

namespace GameLogic.Tests.BattleFlow;

/// <summary>Tests battles of two players. The second one is only a connection without a client.</summary>
public sealed class PartyTests : SessionTest
{
    /// <summary>
    /// Nothing is sent or read through it. It makes the server list a second player, whom FormTeam
    /// then picks up.
    /// </summary>
    private readonly TcpClient m_connection = new();
    /// <summary>
    /// Null until FormTeam has run, so a test that only calls Enter must not touch it.
    /// </summary>
    private PracticeServer.Player m_mate = null!;

    private static uint FirstLevel => Progress.Story[0].LevelID;

    /// <summary>
    /// The account name must match the one FormTeam registers, or the mate's account stays in the
    /// save. The base comes last because the removal still uses Server.
    /// </summary>
    public override void Dispose()
    {
        m_connection.Dispose();
        Server.RunLocked(() => Server.Save.Accounts.Accounts.RemoveAll(account => account.Name == $"mate of {Account}"));
        base.Dispose();
    }

    [Fact]
    public void Either_all_team_members_pay_stamina_or_none_and_the_battle_ends_with_the_last_player()
    {
        FormTeam();
        var stamina = Center.m_curPlayerData!.Stma;
        OnServer(captain => captain.Role.Get<Progress>().Won[FirstLevel] = m_mate.Role.Get<Progress>().Won[FirstLevel] = 1); // A new level costs none.
        Server.RunLocked(() => m_mate.Role.Base.Stma = 0);
        LevelNetMsgMgr.Instance.StartLevelReq((int)FirstLevel, 1);
        OnServer(static _ => { });
        // The mate had 0 stamina, so the start is refused for both: the captain keeps his full
        // amount and has no battle.
        OnServer(captain => Assert.Equal((stamina, null), (captain.Role.Base.Stma, captain.Role.Get<Progress>().Battle)));

        Server.RunLocked(() => m_mate.Role.Base.Stma = stamina);
        LevelNetMsgMgr.Instance.StartLevelReq((int)FirstLevel, 1);
        Until(BattleSys.Instance.IsMulti, "the battle");
        OnServer(captain =>
        {
            var battle = captain.OpenBattle();
            // Both roles held the same stamina before this start, so equal remainders mean equal
            // payments. The next assertion rules out that both paid nothing.
            Assert.Equal((battle.Gid, captain.Role.Base.Stma), (m_mate.OpenBattle().Gid, m_mate.Role.Base.Stma));
            Assert.True(captain.Role.Base.Stma < stamina);
            m_mate.GiveUpBattle();
            // The order matters: the first to give up is only noted as run away while the party
            // lives on, and the second one's leaving removes it.
            Assert.Equal([m_mate.RoleId], Server.Arena.PartyOf(battle)!.RanAway);
            captain.GiveUpBattle();
            Assert.Null(Server.Arena.PartyOf(battle));
        });
        // The steps above gave up the battle on server objects only, so the client has to leave
        // its own.
        BattleSys.Instance.LeaveBattle(false);
    }

    /// <summary>Otherwise the captain's opponent or floor would count for all.</summary>
    [Fact]
    public void Team_members_cannot_join_levels_for_one_hero()
    {
        FormTeam();
        OnServer(static captain =>
        {
            // Drops levels without a mode and the two modes that teams may play. The check for a
            // non-empty list keeps the loop from passing without testing anything.
            var levels = Tables<ResDef.LevelBaseConfig>.Rows
                .Where(static level => BattleMode.Of(level) is not (null or TeamBossRules or GodTreeRules)).ToList();
            Assert.NotEmpty(levels);
            foreach (var level in levels)
            {
                var choice = ProtoUtil.BuildCSMsg(Command<CSTeamChangeSelectLevelReq>.Id);
                choice.Body.TeamChangeSelectLevelReq.LevelID = (int)level.LevelID;
                // The reply is ignored on purpose. Whether the choice was refused or not, what
                // counts is that no mates are found for the level.
                RequestDispatcher.Answer(captain, choice);
                Assert.Empty(captain.MatesFor(level));
            }
        });
    }

    /// <summary>A player can leave a battle whose relay he can't reach.</summary>
    [Fact]
    public void A_player_who_left_a_team_battle_can_join_the_next()
    {
        FormTeam();
        // The second round is the real test. The mate never gives up explicitly, so his first
        // battle must not keep him from getting the captain's new Gid.
        for (var i = 0; i < 2; i++)
        {
            LevelNetMsgMgr.Instance.StartLevelReq((int)FirstLevel, 1);
            Until(BattleSys.Instance.IsMulti, "the battle");
            OnServer(captain =>
            {
                Assert.Equal(captain.OpenBattle().Gid, m_mate.OpenBattle().Gid);
                RequestDispatcher.Answer(m_mate, ProtoUtil.BuildCSMsg(Command<CSQueryUnFinishLevelData>.Id));
            });
            BattleSys.Instance.RelayMgr.CancelRelayBattle();
            Settle();
            OnServer(static captain => captain.GiveUpBattle());
        }
    }

    /// <summary>The relay has just heard the game on the first machine.</summary>
    [Fact]
    public void Who_logs_in_on_another_machine_is_asked_to_resume_his_team_battle()
    {
        FormTeam();
        LevelNetMsgMgr.Instance.StartLevelReq((int)FirstLevel, 1);
        Until(BattleSys.Instance.IsMulti, "the battle");
        OnServer(static captain =>
        {
            Assert.False(captain.IsReconnecting);
            // Calling the login rule directly stands for the second login. The captain's client is
            // still in the battle, which is why he does not count as reconnecting beforehand.
            new LevelRules().OnRoleLogin(captain);
            Assert.True(captain.OpenBattle().IsOffered);
        });
    }

    [Fact]
    public void After_a_restart_of_the_server_a_team_returns_to_one_battle()
    {
        FormTeam();
        LevelNetMsgMgr.Instance.StartLevelReq((int)FirstLevel, 1);
        Until(BattleSys.Instance.IsMulti, "the battle");
        OnServer(captain =>
        {
            // The hearts are read before the payment, so the later comparison shows that the
            // captain gets his payment back as soon as the mate resumes, before he does so
            // himself.
            var (battle, hearts) = (captain.OpenBattle(), captain.Role.Base.FreeRelive);
            captain.PayInBattle(ResDef.CurrencyType.CURRENCY_FREERELIVE, 1);
            var old = Server.Arena.PartyOf(battle)!.RoomId;
            // Imitates the restart by taking away the room and the team, while the open battles
            // stay with the roles. One member leaving is enough to dissolve a team of two.
            Server.Arena.Relay.CloseRoom(old);
            Assert.Null(Server.Arena.PartyOf(battle));
            Server.LeaveTeam(captain.RoleId);
            Assert.Null(Server.TeamOf(m_mate.RoleId));
            new LevelRules().OnRoleLogin(m_mate);
            // The mate logs in first, yet the captain must still lead the restored list.
            Assert.Equal([captain.RoleId, m_mate.RoleId], Server.TeamOf(m_mate.RoleId)?.Members);
            CSNotifyEnterLevel first = new(), second = new();
            m_mate.ResumeBattle(first);
            Assert.Equal(hearts, captain.Role.Base.FreeRelive);
            captain.ResumeBattle(second);
            // Both must land in one new room under the same battle, but each with his own RoomSeq.
            Assert.NotEqual(old, first.RelayRoomInfo.RoomID);
            Assert.Equal((first.BattleGID, first.RelayRoomInfo.RoomID), (second.BattleGID, second.RelayRoomInfo.RoomID));
            Assert.NotEqual(first.RelayRoomInfo.RoomSeq, second.RelayRoomInfo.RoomSeq);
            Assert.Equal(2, Server.Arena.PartyOf(captain.OpenBattle())!.Fighting.Count);
            m_mate.GiveUpBattle();
            captain.GiveUpBattle();
        });
        BattleSys.Instance.LeaveBattle(false);
    }

    /// <summary>He knows its cooldown only when the first has come. A slow client that catches up would give the next order too early.</summary>
    [Fact]
    public void A_retainer_cant_be_called_before_the_relay_has_sent_the_last()
    {
        FormTeam();
        LevelNetMsgMgr.Instance.StartLevelReq((int)FirstLevel, 1);
        UntilInBattle(static () => BattleSys.Instance.m_levelMgr.Status == LevelStatus.StatusLoaded);
        // The mate has no client to play for him, so the relay is told that he is gone.
        OnServer(captain => Server.Arena.Relay.ReportGone(Server.Arena.PartyOf(captain.OpenBattle())!.RoomId, m_mate.RoleId));
        // The condition itself gives the order, so the wait ends with exactly one accepted. No
        // update runs before the next call, which must therefore be refused.
        UntilInBattle(CallRetainer);
        Assert.False(CallRetainer());
        UntilInBattle(static () => BattleCoreSys.Instance.OwnCommands.Count > 0);
        Assert.True(CallRetainer());
        OnServer(static captain => captain.GiveUpBattle());
        BattleSys.Instance.LeaveBattle(false);

        static bool CallRetainer() => BattleCoreSys.Instance.ActorOperateOrder(1, (byte)BattleCore.ActorOperateType.CreateMenKe, 0);
    }

    [Fact]
    public void The_relay_revives_a_hero_once_his_player_has_paid()
    {
        FormTeam();
        LevelNetMsgMgr.Instance.StartLevelReq((int)FirstLevel, 1);
        UntilInBattle(static () => BattleSys.Instance.m_levelMgr.Status == LevelStatus.StatusLoaded);
        OnServer(captain => Server.Arena.Relay.ReportGone(Server.Arena.PartyOf(captain.OpenBattle())!.RoomId, m_mate.RoleId));
        var hero = BattleSys.Instance.GetMainPlayerEntity()!;
        // Each pass deals damage equal to the current HP, but only while no job is pending, and
        // repeats until the hero counts as dead.
        UntilInBattle(() =>
        {
            if (hero.ActorData.HP > 0 && !BattleCoreUtil.CurrBattle!.IsJobPending)
                BattleCore.ActorEntityEventHelper.SendSkillImpacted(hero, null, new() { damage = hero.ActorData.HP }, new(), null);

            return hero.IsDied;
        });
        BattleCoreSys.Instance.RelivePlayer(CmdReliveType.PVE_NORMAL_TYPE);
        // Asking for a revive without paying must have no effect, and the dead hero is checked
        // only after more than 30 further frames have come from the relay.
        var frame = BattleSys.Instance.RelayMgr.NewestFrame;
        UntilInBattle(() => BattleSys.Instance.RelayMgr.NewestFrame > frame + 30);
        Assert.True(hero.IsDied);

        // The first answer is lost. So he asks again, though his jade is gone.
        var price = (uint)Tables<ResDef.ReliveCostConfig>.Get(static cost => cost.ReliveCnt == 1).Diamond;
        // Without free revives and with exactly the price in jade, he can pay once. A second
        // charge for the repeated request could not be met.
        OnServer(captain =>
        {
            (captain.Role.Base.FreeRelive, captain.Role.Base.Diamond) = (0, price);
            captain.PushBase();
        });
        Mgr.ShowWindowAsync<ReliveUI>(static window => window.Init());
        var revive = Engine.Scene.Find("m_btnCost")!.Get<Engine.Button>()!;
        Server.SimulatedFaults.Drop = 1;
        revive.Clicked.Raise();
        UntilInBattle(static () => GameClient.Instance.IsEntered && Center.m_curPlayerData!.Diamond == 0);
        // Steps past the client's timeout so that it stops waiting for the lost answer. Only then
        // does the second click send a new request.
        Step(Client.MsgTimeout + 1);
        UntilInBattle(static () => !Client.IsAwaitingReply);
        revive.Clicked.Raise();
        UntilInBattle(() => !hero.IsDied);
        Assert.Equal(1, BattleSys.Instance.GetReliveCnt());
        OnServer(captain =>
        {
            // This revive was used, so nothing may come back: the count stays 1 and the jade 0.
            captain.ReturnUnusedRevive();
            Assert.Equal((1, 0u), (captain.OpenBattle().Relives, captain.Role.Base.Diamond));
            captain.GiveUpBattle();

            // His mate's game is closed before it can use the revive. Back in the battle he pays again, but then it ends.
            m_mate.Role.Base.FreeRelive = 1;
            AskForRevive();
            // Resuming returns the unused revive, so the pair of count and free revives goes from
            // (1, 0) back to (0, 1). After the second payment, finishing the battle returns it
            // again.
            m_mate.ResumeBattle(new());
            Assert.Equal((0, 1u), (m_mate.OpenBattle().Relives, m_mate.Role.Base.FreeRelive));
            AskForRevive();
            var result = ProtoUtil.BuildCSMsg(Command<CSFinLevelReq>.Id);
            result.Body.FinLevelReq.BattleGID = m_mate.OpenBattle().Gid;
            RequestDispatcher.Answer(m_mate, result);
            Assert.Equal(1u, m_mate.Role.Base.FreeRelive);
        });
        BattleSys.Instance.LeaveBattle(false);

        // Expects exactly one free revive beforehand, since it checks that the count is 1 and none
        // are left.
        void AskForRevive()
        {
            RequestDispatcher.Answer(m_mate, ProtoUtil.BuildCSMsg(Command<CSLevelReliveReq>.Id));
            Assert.Equal((1, 0u), (m_mate.OpenBattle().Relives, m_mate.Role.Base.FreeRelive));
        }
    }

    [Fact]
    public void A_battle_result_is_sent_only_to_its_own_hero()
    {
        FormTeam();
        OnServer(player =>
        {
            var passed = Task.FromResult(CSBattleCheckResult.CS_BATTLE_CHECK_OK);
            // The Gid 7 is arbitrary but must equal the one in the request. With the check already
            // completed as passed, the refusal can only come from the mate not being the hero it
            // is stored for.
            Server.Arena.SubmittedBattles[player.RoleId] = new(new() { Gid = 7 }, null, new(), passed, 0) { Answer = static res => res.IsWin = 1 };
            var request = ProtoUtil.BuildCSMsg(Command<CSFinLevelReq>.Id);
            request.Body.FinLevelReq.BattleGID = 7;
            Assert.Equal((int)RefusalReason.BattleOver, RequestDispatcher.Answer(m_mate, request)!.Body.FinLevelRes.Result.Ret);
        });
    }

    [Fact]
    public void The_mentor_bonus_has_a_daily_limit()
    {
        Enter();
        OnServer(static player =>
        {
            player.GrowTo(20);
            OpenBattle weak = new() { Mates = [Server.Bots[0].Base.RoleID] }, strong = new() { Mates = [Server.Bots[^1].Base.RoleID] };
            Assert.Empty(MentorBonus.Reward(player, strong));
            // The number of calls must exceed the daily parameter, or the sum could match it
            // without any limit at work.
            var awards = Enumerable.Range(0, 20).Sum(_ => MentorBonus.Reward(player, weak).Length);
            Assert.Equal(Params.Of(ResDef.FuncIdDef.LeadStudentDailyMaxCount), (uint)awards);
        });
        Assert.Equal(5, ActorHelper.GetLeadStudentBootyCount());
    }

    [Fact]
    public void A_team_stays_together_over_midnight()
    {
        FormTeam();
        // A whole day crosses midnight whatever time the test starts at.
        AdvanceTime(ServerClock.DaySeconds);
        OnServer(player => Assert.Equal([player.RoleId, m_mate.RoleId], Server.TeamOf(player.RoleId)?.Members));
    }

    /// <summary>
    /// Updates the battle before every check, in the order update, then late update. The condition
    /// runs once per pass, so one with side effects, such as giving an order, repeats them until it
    /// returns true.
    /// </summary>
    private void UntilInBattle(Func<bool> condition) => Until(
        () =>
        {
            BattleCoreSys.Instance.OnUpdate();
            BattleCoreSys.Instance.OnLateUpdate();
            return condition();
        },
        "the relay");

    private void FormTeam()
    {
        BattleSys.Instance.OnInit();
        Enter();
        m_connection.Connect("127.0.0.1", Server.Port);
        // The captain is already logged in after Enter, so a last player who is not must be the
        // new connection. That makes it right to take the last entry below.
        Until(static () => Server.Players is [.., { IsLoggedIn: false }], "the mate's connection");
        OnServer(captain =>
        {
            var (book, wish) = (Server.Save.Accounts, new CSRoleCreateReq { RoleName = "Mate", BodyType = 1 });
            // The role is created and entered on the server without any login message, because
            // nobody answers on the mate's connection. Raising LastRoleId first gives him an
            // unused id.
            var role = book.LogInOrRegister($"mate of {Account}", "")!.Roles[captain.ServerId] =
                NewHero.Make(++book.LastRoleId, captain.ServerId, wish, GameServer.Now);
            (m_mate = Server.Players[^1]).Enter(role);
            Server.JoinTeam(new(captain.RoleId, m_mate.RoleId, (int)FirstLevel, 1), m_mate.RoleId);
        });
    }
}
