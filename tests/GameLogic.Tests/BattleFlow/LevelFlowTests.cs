/*
 * Follows battles from the start request to the server's verdict, including pauses, lost
 * connections, revivals, expenses and forged records. StartLevel brings a strong hero into a
 * loaded level; RunBattle then advances the simulation without the connection, while Until and
 * Settle let messages through. OnServer and RunLocked reach into the server's data to prepare or
 * check a state. Where the verdict itself isn't the subject, a test stores a submitted battle with
 * a finished check and calls OnRoleLogin, which settles it as at the next login.
 */
using BattleCore;
using GameLogic.Tests.Session;
using net;
using PracticeServer;
using Q9Game;
using ResDef;
using LevelStatus = Q9Game.LevelStatus;

namespace GameLogic.Tests.BattleFlow;

/// <summary>Starts, plays and finishes levels against the practice server.</summary>
public sealed class LevelFlowTests : SessionTest
{
    private static BattleSys Battle => BattleSys.Instance;

    /// <summary>
    /// These switches belong to shared objects and would carry over into the next test, so they are
    /// reset before the session ends.
    /// </summary>
    public override void Dispose()
    {
        Server.SimulatedFaults.Clear();
        Server.AllowsGmCommands = Battle.m_isIgnoreLearnSkill = Battle.IsAutoSelec = false;
        Battle.OnApplicationPause(pause: false);
        base.Dispose();
    }

    [Fact]
    public void A_started_level_contains_the_hero()
    {
        StartLevel();
        Assert.Equal(Center.m_curPlayerData!.roleid, ((PlayerEntity)Battle.GetMainPlayerEntity()!).m_roleId);
    }

    [Fact]
    public void Battle_speed_follows_double_speed_and_pause()
    {
        StartLevel();
        List<float> speeds = [];
        // Pause outweighs double speed: the three steps give 2, 0 and 1.
        foreach (var (isFast, isPause) in new[] { (true, false), (true, true), (false, false) })
        {
            Battle.TwiceSpeed = isFast;
            Battle.IsPause = isPause;
            speeds.Add(Engine.Clock.TimeScale);
        }

        Assert.Equal([2, 0, 1], speeds);
    }

    [Fact]
    public void On_a_slow_machine_effects_are_as_slow_as_the_battle()
    {
        StartLevel();
        // One slow frame passes before the measurement. The 30 that follow offer 6 seconds, of
        // which the battle may use fewer, but the clock of the effects must then advance as
        // little.
        RunBattleFrame(0.2f);
        var (start, battleStart) = (Engine.Clock.Time, BattleCoreSys.Instance.GetBattleTime());
        for (var i = 0; i < 30; i++)
            RunBattleFrame(0.2f);

        Assert.Equal(BattleCoreSys.Instance.GetBattleTime() - battleStart, Engine.Clock.Time - start, 0.1f);
    }

    [Fact]
    public void Who_turns_away_while_a_battle_loads_or_chooses_a_skill_for_him_finds_it_paused()
    {
        // Reported before the level exists, so the battle must remember it and pause once it runs.
        Battle.OnApplicationPause(pause: true);
        StartLevel();
        RunBattle(frames: 30);
        Assert.True(Battle.IsPause);

        // Some systems let him click on "Fight on" without giving the window the focus.
        UISys.Mgr.CloseWindow<PauseUI>();
        RunBattle(frames: 30);
        Assert.False(Battle.IsPause);

        Battle.OnApplicationPause(pause: false);
        Battle.IsAutoSelec = true;
        // Runs on until the offer of a skill pauses the battle.
        while (!Battle.IsPause)
            RunBattleFrame(1 / 30f);

        // With automatic selection the game makes the choice itself during these frames. The
        // battle must nevertheless be paused afterwards, now because the player is away.
        Battle.OnApplicationPause(pause: true);
        RunBattle(frames: 300);
        Assert.Equal((true, false), (Battle.IsPause, Battle.m_levelMgr.LearnSkillCtrl.IsShowing()));
    }

    /// <summary>Otherwise the victory would be lost if he never came back.</summary>
    [Fact]
    public void Who_turns_away_from_a_won_battle_still_gets_its_result()
    {
        StartLevel();
        RunBattle(frames: 10);
        BattleCoreUtil.CurrBattle!.BattleFinsh(BattleEndReason.Reason_KillAllMonster);
        // The win is already decided here. The pause must not hold up the frames that lead from it
        // to the wait for the result.
        Battle.OnApplicationPause(pause: true);
        RunBattle(frames: 90);
        Assert.Equal(LevelStatus.StatusWaitFinLevel, Battle.m_levelMgr.Status);
    }

    [Fact]
    public void Battle_and_reward_survive_lost_connections()
    {
        // Otherwise the offer of a skill would pause the battle, and RunBattle below couldn't play
        // it to its end.
        Battle.m_isIgnoreLearnSkill = true;
        StartLevel();
        var (hero, gid) = (Battle.GetMainPlayerEntity(), Battle.GID);
        // The next reply is lost and the connection with it. The request below has no other
        // purpose than to cause such a reply.
        Server.SimulatedFaults.Drop = 1;
        Client.SendRequest<CSUpdateScreenRatioReq, CSUpdateScreenRatioRes>();
        Until(() => !Client.IsEntered, "the loss");
        Until(() => Client.IsEntered, "the return");
        // Gives messages that follow the return time to arrive, since they could replace the
        // running battle.
        for (var i = 0; i < 100; i++)
            Step(0.001f);

        Assert.Equal((hero, gid, LevelStatus.StatusLoaded), (Battle.GetMainPlayerEntity(), Battle.GID, Battle.m_levelMgr.Status));
        // The return pauses the battle, so the window must be closed before the fight can go on.
        Until(() => Battle.IsPause, "the pause");
        UISys.Mgr.CloseWindow<PauseUI>();

        var gold = Center.m_curPlayerData!.Gold;
        // RunBattle doesn't update the connection, so the fault waits for the exchange about the
        // result.
        Server.SimulatedFaults.Drop = 1;
        RunBattle();
        Until(() => !Client.IsEntered, "the loss of the result");
        Until(IsOver, "the result", faster: 5);
        Until(() => Center.m_curPlayerData.Gold > gold, "the reward");
        var found = (long)hero!.GetBootyMgr()!.Gold;
        // The exact sum shows that the repeated result was paid once: the gold from before, that
        // found in battle and the base reward of the level.
        Assert.Equal(gold + found + PracticeServer.Prize.Booty((uint)Battle.m_curLevelCfg!.BaseBooty)[0].Count, Center.m_curPlayerData.Gold);
    }

    [Fact]
    public void A_repeated_start_request_neither_restarts_the_battle_nor_costs_stamina_again()
    {
        StartLevel();
        // An equal GID afterwards proves that the same battle goes on, and equal stamina that the
        // second request was free.
        var (gid, stamina) = (Battle.GID, Center.m_curPlayerData!.Stma);
        LevelNetMsgMgr.Instance.StartLevelReq((int)Battle.m_currLevelID, 1);
        Settle();
        Assert.Equal((gid, stamina, LevelStatus.StatusLoaded), (Battle.GID, Center.m_curPlayerData.Stma, Battle.m_levelMgr.Status));
    }

    [Fact]
    public void Starting_another_level_during_loading_replaces_the_first()
    {
        StartLevel();
        // The second start comes 0 to 15 frames after the first, to meet the loading in its
        // different stages.
        for (var frames = 0; frames < 16; frames++)
        {
            var (first, second) = (CreateEntry(), CreateEntry());
            Battle.StartLevel(first);
            for (var i = 0; i < frames; i++)
                Frame(1 / 30f);

            Battle.StartLevel(second);
            // While the new level loads there is no battle to record; the data of the replaced one
            // must not be handed out.
            Assert.False(BattleCoreSys.Instance.FillClientData(new(), out _, out _));
            for (var i = 0; i < 30; i++)
                Frame(1 / 30f);

            var record = new CSLevelFinStageClientData();
            Assert.True(BattleCoreSys.Instance.FillClientData(record, out _, out _));
            // The number of frames stands on both sides so that a failure names the round in which
            // it happened.
            Assert.Equal((frames, second.BattleGID, second.RandSeed), (frames, Battle.GID, record.StartParam.RandomSeed));
        }
    }

    /// <summary>The record is written before the result is sent, so an exception would keep the player in the battle.</summary>
    [Fact]
    public void A_record_that_cant_be_written_does_no_harm()
    {
        StartLevel();
        var record = new CSLevelFinStageClientData();
        Assert.True(BattleCoreSys.Instance.FillClientData(record, out _, out _));
        // A file takes the place of the folder, so nothing can be created below it. The folder is
        // set back before the assertion, which therefore can't leave it wrong.
        var (folder, file) = (Engine.App.SaveFolder, Path.GetTempFileName());
        Engine.App.SaveFolder = file;
        var path = BattleCoreSys.Instance.SaveRecordFile(record);
        Engine.App.SaveFolder = folder;
        File.Delete(file);
        Assert.Null(path);
    }

    [Fact]
    public void A_level_can_start_while_the_last_one_is_being_left()
    {
        StartLevel();
        Battle.LeaveBattle(false);
        Battle.StartLevel(CreateEntry());
        Frame(1 / 30f);
        // Reports the end of loading when the new level has already been requested. It must not
        // disturb the new start.
        GameEvent.Get<ICommUI>().OnLoadFinish();
        Until(() => Battle.m_levelMgr.Status == LevelStatus.StatusLoaded, "the battle");
    }

    /// <summary>
    /// The check succeeds in both cases, so the claimed duration decides. Right after the start 60
    /// seconds are still accepted, but 10,000 can't have passed.
    /// </summary>
    [Theory]
    [InlineData(60, true)]
    [InlineData(10_000, false)]
    public void A_battle_checked_while_offline_is_rewarded_at_the_next_login_unless_it_was_too_fast(uint seconds, bool isWon)
    {
        Battle.m_isIgnoreLearnSkill = true;
        StartLevel();
        var req = new CSFinLevelReq { IsFin = 1, IsWin = 1 };
        Assert.True(BattleCoreSys.Instance.FillClientData(req.ClientData, out _, out _));
        req.ClientData.LastTime = seconds;
        OnServer(player =>
        {
            var battle = player.OpenBattle();
            var begin = Server.Arena.Pace.BeginOf(player.RoleId, battle.Gid);
            // The task is already completed, so the login finds a verdict and settles the battle
            // within the call.
            Server.Arena.SubmittedBattles[player.RoleId] = new(battle, null, req, Task.FromResult(CSBattleCheckResult.CS_BATTLE_CHECK_OK), 0, begin);
            new LevelRules().OnRoleLogin(player);
            // The battle is closed in both cases, but it counts as won in just one.
            Assert.Equal((isWon ? 1 : 0, null), (player.Role.Get<Progress>().Won.Count, player.Role.Get<Progress>().Battle));
        });
    }

    /// <summary>What a defeat gives back doesn't count as spent: one could fill the hero pass by starting and leaving.</summary>
    [Theory]
    [InlineData(false, false, 2)]
    [InlineData(false, true, 5)]
    [InlineData(true, true, 5)]
    public void A_level_costs_stamina_of_which_a_defeat_gives_back_three_fifths(bool isKnown, bool isWon, uint price)
    {
        Enter();
        OnServer(player =>
        {
            var (level, hero) = (Progress.Story[0].LevelID, player.Role.Base);
            if (isKnown)
                player.Role.Get<Progress>().Won[level] = 1;

            hero.Level = 30;
            // Noted before StartBattle, which takes the stamina.
            var (gold, stamina) = (hero.Gold, hero.Stma);
            player.StartBattle(level);
            var run = new CSBattlePlayerRunData { RoleID = player.RoleId };
            var found = new CSBootyAwardItem();
            // The hero has found 7 gold. A defeat pays exactly that, while a victory must bring
            // another amount.
            run.BootyAwardList.AwardItem.Add(found);
            (found.AwardItemType, found.AwardItemCnt) = ((int)BootyItemType.BOOTY_ITEM_TYPE_GOLD, 7);
            var req = new CSFinLevelReq { IsWin = Convert.ToByte(isWon), ClientData = { PlayerRunCheckData = { PlayerRunData = [run] } } };
            Server.Arena.SubmittedBattles[player.RoleId] = new(player.OpenBattle(), null, req, Task.FromResult(CSBattleCheckResult.CS_BATTLE_CHECK_OK), 0);
            new LevelRules().OnRoleLogin(player);
            Assert.Equal((price, !isWon), (stamina - hero.Stma, hero.Gold - gold == 7));
            // The deeds count what remains after the refund, so 2 for a defeat and not 5.
            Assert.Equal((int)price, player.Role.GetToday<Deeds>()[Deed.SpendStamina]);
        });
    }

    [Fact]
    public void Cards_of_skills_on_offer_have_their_pictures_at_once()
    {
        StartLevel();
        RunBattle(frames: 5);
        // No frame runs between opening the window and the check, so the pictures must be there
        // when Init returns. Their order is that of the skill list.
        UISys.Mgr.ShowWindowAsync<NewLevelUpRandomSkillUI>(static window => window.Init(new() { GID = 1, SkillList = { 11, 25, 12 } }));
        var icons = Engine.Scene.Find("ChooseNode")!.GetAllInChildren<Engine.Image>().Where(static image => image.SceneObject.Name == "m_imgIcon");
        Assert.Equal(["sk_petals", "sk_inner", "sk_thunder"], icons.Select(static icon => icon.Sprite?.Name));
    }

    [Fact]
    public void Left_to_the_game_a_skill_choice_takes_the_only_attack_that_the_hero_has()
    {
        StartLevel();
        RunBattle(frames: 5);
        List<OfferedSkill> cards = [.. new uint[] { 11, 12, 1 }.Select(static (id, index) => new OfferedSkill(id, index))];
        // The card with id 1 lies at index 2 and is taken in each of the fifty draws.
        Assert.Equal([2], Choose());

        // With skill 11 among the hero's skills the restriction ends, and the choice is spread
        // over the three cards.
        BattleSys.Instance.GetRunData(0)!.m_skillList.Add(11);
        Assert.Equal([0, 1, 2], Choose());

        // If three cards are equally likely, fifty draws miss one of them about five times in a
        // billion, so the test is stable.
        IEnumerable<int> Choose() => Enumerable.Range(0, 50).Select(_ => BattleUIHelper.AutoSelectRandomSkillIndex(cards)).Distinct().Order();
    }

    /// <summary>A paused battle answers only when it goes on, with the fight. The shop after the next stage opens again.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_late_answer_opens_no_shop_that_the_player_has_left(bool refreshes)
    {
        Battle.OnInit();
        Enter();
        OnServer(static player => player.Role.Base.Level = 60);
        LevelNetMsgMgr.Instance.StartLevelReq(XDXDDataMgr.Instance.GetLevelId(XianDaoLevelType.XIANDAO_TYPE_NORMAL), levelDiffclut: 1);
        Until(() => Battle.m_levelMgr.Status == LevelStatus.StatusLoaded, "the battle");
        RunToShop();
        // Both requests are still unanswered when the player leaves the shop with the next click.
        if (refreshes)
            BattleCoreSys.Instance.ReRandomSkill(1);
        else
            Click("m_btnBuy");

        // Lets the battle and with it the answer go on. After 30 frames the shop must still be
        // closed.
        Click("m_btnContinueFight");
        RunBattle(frames: 30);
        Assert.Null(UISys.Mgr.GetWindow<XDXDBuySkillShopUI>());
        // A shop that stayed closed for good would pass the check above, so the next one must
        // open.
        RunToShop();

        void RunToShop()
        {
            // Advances frame by frame, for at most 100 seconds of battle, until the window exists.
            // It may not be visible yet, which the wait below covers.
            for (var frame = 0; frame < 3000 && UISys.Mgr.GetWindow<XDXDBuySkillShopUI>() is null; frame++)
                RunBattle(frames: 1);

            Until(static () => UISys.Mgr.GetWindow<XDXDBuySkillShopUI>() is { Visible: true }, "the shop");
        }

        static void Click(string button) => Engine.Scene.Find(button)!.Get<Engine.Button>()!.Clicked.Raise();
    }

    [Fact]
    public void A_paid_revival_happens_even_if_its_reply_is_lost()
    {
        var hero = StartLevelAndDie();
        // Set after the hero's death, so that it hits the reply to the revival.
        Server.SimulatedFaults.Drop = 1;
        LevelNetMsgMgr.Instance.ReliveReq(0, 0, Call("answered"), static _ => { });
        // Ends with the revival or with a callback, whichever comes first. As Calls is then empty,
        // the client learned of the revival without the reply.
        Until(() => Battle.GetReliveCnt() == 1 || Calls.Count > 0, "the rising");
        Assert.Empty(Calls);
        // The reconnection has paused the battle, and the hero rises only when it goes on.
        UISys.Mgr.CloseWindow<PauseUI>();
        RunBattle(frames: 5);
        Assert.False(hero.IsDied);
        // One revival for the one free chance: the lost reply has cost nothing more.
        OnServer(static player => Assert.Equal((1, 0u), (player.OpenBattle().Relives, player.Role.Base.FreeRelive)));
    }

    /// <summary>Otherwise the player would pay a second time.</summary>
    [Fact]
    public void A_timed_out_revival_learns_first_whether_it_was_paid()
    {
        // Each frame checks only some requests for a timeout.
        const int framesForAll = 30;
        StartLevelAndDie();

        // The server can't answer meanwhile.
        Server.RunLocked(() =>
        {
            LevelNetMsgMgr.Instance.ReliveReq(0, 0, Call("answered in time"), _ => Calls.Add($"{Battle.GetReliveCnt()} revival"));
            Step(Client.MsgTimeout + 1);
            for (var i = 0; i < framesForAll; i++)
                Step(0.01f);
        });
        Until(() => Calls.Count > 0, "the end of the request");
        // The second callback ran once, and by then the client already knew of the revival. Had it
        // run at the timeout, it would have reported 0.
        Assert.Equal(["1 revival"], Calls);
    }

    /// <summary>Otherwise he could pay, leave and return again and again until he is first among the spenders.</summary>
    [Theory]
    [InlineData("given up", true)]
    [InlineData("given up after the game was closed", true)]
    [InlineData("given up after the game crashed", false)]
    [InlineData("given up after it has begun again", false)]
    [InlineData("refused", false)]
    [InlineData("cut off", false)]
    [InlineData("cut off when it was won", true)]
    [InlineData("lost", true)]
    public void What_is_paid_in_a_battle_comes_back_or_counts_as_spent(string end, bool isSpent)
    {
        const uint jade = 100;
        var token = Params.Of(ResDef.FuncIdDef.RerandomSkillCostItemID);
        Enter();
        OnServer(player =>
        {
            (player.Role.Base.FreeRelive, player.Role.Base.Diamond) = (1, jade);
            // Brings the stack to exactly one, whatever the hero starts with: nothing is added if
            // he already has one.
            player.Give(token, 1 - player.GetOrAddStack(token).Count);
            player.PushBase();
        });
        Settle();
        // The state to which a refund must lead back.
        var before = Possessions();
        OnServer(player =>
        {
            player.StartBattle(Progress.FirstElite.LevelID);
            // The first revival uses the free one and the second costs jade, because just one was
            // given above. The advertisement then allows a third.
            Send<CSLevelReliveReq, CSLevelReliveRes>(player);
            Send<CSLevelReliveReq, CSLevelReliveRes>(player);
            Send<CSWatchAdRewardReq, CSWatchAdRewardRes>(player, static req => req.AdType = (int)AdType.AD_TYPE_DEATH);
            // Likewise the first redraw takes the token and the second jade.
            Send<CSReRandLearnedSkillReq, CSReRandLearnedSkillRes>(player);
            Send<CSReRandLearnedSkillReq, CSReRandLearnedSkillRes>(player);
        });
        Settle();
        var after = Possessions();
        Assert.Equal((0u, 0u, before.Gifts - 1), (after.Hearts, after.Tokens, after.Gifts));
        // Jade must have been paid, but not used up, so that a partial and a full refund can be
        // told apart.
        Assert.InRange(after.Jade, 1u, jade - 1);
        var spent = jade - after.Jade;

        OnServer(player =>
        {
            // A second member turns it into a team battle. A bot serves as the mate.
            if (end.StartsWith("cut off") || end.EndsWith("again"))
                player.OpenBattle().Mates = [Server.Bots[0].Base.RoleID];

            if (end.EndsWith("again"))
                player.ResumeBattle(new());

            if (end.StartsWith("given up"))
            {
                // Closing the game leaves the time of the logout, a crash leaves 0. This alone
                // decides whether the expenses of a battle given up at the login are kept or
                // returned.
                player.Role.LastLogout = end.EndsWith("closed") ? GameServer.Now : 0;
                // Matches the two cases in which the game was closed or crashed, and not the
                // battle that has begun again.
                if (end.Contains("the game"))
                    new LevelRules().OnRoleLogin(player);

                Send<CSRefuseReconnectLevelReq, CSRefuseReconnectLevelRes>(player, static req => req.LevelID = (int)Progress.FirstElite.LevelID);
                return;
            }

            // "refused" gets a negative verdict. "lost" and both kinds of "cut off" pass the check
            // and differ in the victory and the mate.
            var code = end == "refused" ? CSBattleCheckResult.CS_BATTLE_CHECK_INPUT_INVALID : CSBattleCheckResult.CS_BATTLE_CHECK_OK;
            var req = new CSFinLevelReq { ClientData = { PlayerRunCheckData = { PlayerRunData = [new() { RoleID = player.RoleId }] } } };
            req.IsWin = (byte)(end.EndsWith("won") ? 1 : 0);
            Server.Arena.SubmittedBattles[player.RoleId] = new(player.OpenBattle(), null, req, Task.FromResult(code), 0);
            new LevelRules().OnRoleLogin(player);
        });
        Settle();
        // Takes the present amount, which removes the jade from the comparison below; hearts,
        // tokens and gifts are still compared.
        if (end.EndsWith("won"))
            after.Jade = Possessions().Jade; // The victory brings some.

        // Either the state after the payments remains or the one from before them returns
        // completely.
        Assert.Equal(isSpent ? after : before, Possessions());
        // Returned jade must not count as spent either, or the ranking of the spenders could still
        // be climbed for free.
        OnServer(player => Assert.Equal(isSpent ? spent : 0, (uint)player.Role.Get<Deeds>()[Deed.SpendDiamond]));

        (uint Hearts, uint Jade, uint Tokens, int Gifts) Possessions() =>
            Center.m_curPlayerData is { } hero
                ? (hero.FreeReliveCnt, hero.Diamond, (uint)hero.GetItemNum(token), AdDataMgr.Instance.GetADRemainCnt(AdType.AD_TYPE_DEATH))
                : default;
    }

    /// <summary>
    /// The connection was lost during the check. Either the check still runs, or the server was restarted meanwhile, perhaps as a later version.
    /// </summary>
    [Theory]
    [InlineData(true, false)]
    [InlineData(false, false)]
    [InlineData(false, true)]
    public void A_submitted_battle_is_only_given_up_if_it_cannot_be_checked(bool isBeingChecked, bool isOfEarlierVersion)
    {
        StartLevel();
        RunBattle(frames: 30);
        // The test decides with this source when the check ends, so the login can come while it is
        // still running.
        var (req, check, stamina) = (new CSFinLevelReq { BattleGID = Battle.GID }, new TaskCompletionSource<CSBattleCheckResult>(), 0u);
        Assert.True(BattleCoreSys.Instance.FillClientData(req.ClientData, out _, out _));
        // Makes the record look as if an earlier version had written it, which the server can't
        // check any more.
        if (isOfEarlierVersion)
            req.ClientData.BattleVersion--;

        Battle.LeaveBattle(false);
        OnServer(player =>
        {
            stamina = player.Role.Base.Stma;
            // The stored record is what a restarted server has left. An entry among the submitted
            // battles exists just in the case of a running check.
            player.OpenBattle().Record = PracticeServer.RecordSerializer.Serialize(req, 300_000);
            if (isBeingChecked)
                Server.Arena.SubmittedBattles[player.RoleId] = new(player.OpenBattle(), null, req, check.Task, 0);

            new LevelRules().OnRoleLogin(player);
        });
        // Comes after the login, which must have waited for it. In the other two cases nobody
        // listens to this source.
        check.SetResult(CSBattleCheckResult.CS_BATTLE_CHECK_OK);
        var role = Server.FindPlayer(Center.m_curPlayerData!.roleid)!.Role;
        Until(() => role.Get<Progress>().Battle is null, "the end of the battle");
        // The battle ends in the three cases with 3 stamina back, as after a defeat. An entry
        // among the submitted battles tells that it was checked; the record of the earlier version
        // has none and was given up.
        OnServer(player => Assert.Equal(
            (!isOfEarlierVersion, 3u), (Server.Arena.SubmittedBattles.ContainsKey(player.RoleId), player.Role.Base.Stma - stamina)));
    }

    /// <summary>After a reconnection the server may not know yet that the battle is over, because its result was lost.</summary>
    [Fact]
    public void A_finished_team_battle_waits_for_its_result_despite_outdated_pushes()
    {
        StartLevel();
        // Turns the running level into a team battle on the client, as the two pushes below
        // concern such battles.
        Battle.InitBattleBaseState(isSingle: false, isVisit: false);
        Battle.m_levelMgr.Status = LevelStatus.StatusWaitFinLevel;
        OnServer(player =>
        {
            var level = (int)player.OpenBattle().Level;
            // Both pushes claim that the level still runs. Following them would take the client
            // out of its wait for the result.
            player.Push<CSNotifyLevelRoomStatus>(push => (push.LevelID, push.BattleStatus) = (level, (int)BattleStatus.BATTLE_STATUS_START_LEVEL));
            player.Push<CSNotifyUnFinishLevelData>(push => (push.LevelID, push.IsMultilPlayerLevel) = (level, 1));
        });
        Assert.Equal(LevelStatus.StatusWaitFinLevel, Battle.m_levelMgr.Status);
    }

    /// <summary>
    /// The code tells at which comparison a forgery is noticed. "win" claims the victory in the
    /// request and in the run data, "claim" in the request alone, so they fail with different
    /// codes.
    /// </summary>
    [Theory]
    [InlineData("win", CSBattleCheckResult.CS_BATTLE_CHECK_LEVEL_RESULT_ERROR)]
    [InlineData("claim", CSBattleCheckResult.CS_BATTLE_CHECK_CLIENT_PUSH_LEVEL_RESULT_ERROR)]
    [InlineData("kills", CSBattleCheckResult.CS_BATTLE_CHECK_PLAYER_KILL_MONSTER_ERR)]
    [InlineData("seed", CSBattleCheckResult.CS_BATTLE_CHECK_BATTLE_DATA_NOT_MATCH)]
    [InlineData("attribute", CSBattleCheckResult.CS_BATTLE_CHECK_BATTLE_DATA_NOT_MATCH)]
    [InlineData("boss", CSBattleCheckResult.CS_BATTLE_CHECK_INPUT_INVALID)]
    [InlineData("unpaid offer", CSBattleCheckResult.CS_BATTLE_CHECK_INPUT_INVALID)]
    [InlineData("unpaid start", CSBattleCheckResult.CS_BATTLE_CHECK_INPUT_INVALID)]
    public void A_manipulated_record_is_refused_and_the_battle_left(string forged, CSBattleCheckResult code)
    {
        StartLevel();
        // These three forgeries happen in the simulation itself: the commands enter the record
        // although the server has not granted them.
        if (forged is "boss")
            BattleCoreSys.Instance.UpdateWorldBossHP(1, -1, 0);

        if (forged is "unpaid offer")
            BattleCoreSys.Instance.ReRandomSkill(1);

        if (forged is "unpaid start")
            BattleCoreSys.Instance.ReSelectRandomSkill(1);

        // Commands are taken up by the running battle, so some frames must pass before the record
        // is read.
        if (forged is "boss" or "unpaid offer" or "unpaid start")
            RunBattle(frames: 5);

        var pkg = ProtoUtil.BuildCSMsg(Command<CSFinLevelReq>.Id);
        var (req, data) = (pkg.Body.FinLevelReq, pkg.Body.FinLevelReq.ClientData);
        Assert.True(BattleCoreSys.Instance.FillClientData(data, out _, out _));
        req.BattleGID = Battle.GID;
        if (forged is "win" or "claim")
            (req.IsFin, req.IsWin) = (1, 1);

        if (forged is "win")
            data.PlayerRunCheckData.IsWin = 1;

        if (forged is "kills")
            data.PlayerRunCheckData.PlayerRunData[0].KillMonsterNum = 1_000_000;

        // The seed and the attribute belong to the start parameters, which the server knows from
        // its own start of the battle.
        if (forged is "seed")
            data.StartParam.RandomSeed++;

        if (forged is "attribute")
            data.StartParam.PlayerData[0].AttrData.Damage *= 2;

        string? told = null;
        // Keeps the text for the player, which must contain the number of the code.
        Client.RegCmdHandle(Command<CSFinLevelRes>.Id, (_, reply) => told = TextConfigMgr.Instance.GetText(reply!.Body.FinLevelRes.Result));
        Client.SendCSMsg(pkg, resCmd: 0, resHandler: null, needShowWaitUI: false);
        // Puts the client into the wait for this result, as if the battle had ended normally. The
        // refusal must lead it out.
        Battle.m_levelMgr.SetWaitFinLevelReq(pkg);
        Until(() => !Battle.IsInBattle(), "the refusal");
        Assert.Contains($"{(int)code}", told);
        OnServer(static player => Assert.Empty(player.Role.Get<Progress>().Won));
    }

    [Fact]
    public void The_test_command_verifies_the_running_battle()
    {
        Battle.m_isIgnoreLearnSkill = true;
        StartLevel();
        RunBattle(frames: 300);
        int? result = null;
        Client.RegCmdHandle(Command<CSGmTestBattleRes>.Id, (_, reply) => result = reply!.Body.GmTestBattleRes.CheckResult);
        // Must be set before the command is sent, since the server would otherwise not carry it
        // out.
        Server.AllowsGmCommands = true;
        TestBattleGm.testbattle();
        Until(() => result is not null, "the check");
        Server.AllowsGmCommands = false;
        Assert.Equal((int)CSBattleCheckResult.CS_BATTLE_CHECK_OK, result);
    }

    /// <summary>Starting to move takes the most room in the record, so the hero does it in every second frame.</summary>
    [Fact]
    public void A_battle_with_more_commands_than_fit_into_its_record_passes_the_check()
    {
        const uint boss = 30001, move = 24021;
        var level = BattleCore.LevelCfgMgr.Instance.GetLevelBaseCfg(boss)!;
        // The configuration is shared, so the limit is noted here and set back at the end. 52,000
        // frames at 30 per second take about 29 minutes and need the longer limit.
        var limit = level.TimeLimit;
        level.TimeLimit = 3600;
        Server.AllowsGmCommands = true;
        Battle.m_isIgnoreLearnSkill = true;
        Battle.OnInit();
        Server.RunLocked(static () => Server.Advance(Season.OfAll.End + 1 - GameServer.Now)); // Later in the week, the first boss may be defeated.
        Enter();
        OnServer(static player =>
        {
            player.GrowTo(60);
            ArtRules.LearnAndEquip(player.Role, move);
            player.StartBattle(boss);
        });
        Until(() => Battle.m_levelMgr.Status == LevelStatus.StatusLoaded, "the battle");
        RunBattle(frames: 2);
        BattleCoreSys.Instance.SendBattleGm("setgod");
        const int frames = 52_000;
        RunBattle(frames, static frame =>
        {
            // Moves in even frames and stops in odd ones, so that each second frame starts a
            // movement. The direction turns full circle in about 251 frames and thus keeps
            // changing.
            BattleCoreSys.Instance.SetRuntimeInput(frame % 2 == 0, new(MathF.Cos(frame / 40f), MathF.Sin(frame / 40f)));
            if (frame % 30 == 0)
                BattleCoreSys.Instance.UseSkill(move);
        });
        var record = new CSLevelFinStageClientData();
        Assert.True(BattleCoreSys.Instance.FillClientData(record, out _, out _));
        // Between 90 and 100 percent of the buffer are used: the battle has reached the limit of
        // its record, and the data didn't run over.
        Assert.InRange(record.InputData.DataSize, record.InputData.Data.Length * 9 / 10, record.InputData.Data.Length);
        // The frames ran much faster than real time. The server's clock must catch up, or the
        // battle would claim more time than has passed since its start.
        MachineClock.Seconds += frames / OpenBattle.Fps;
        // The hero gives up, as the boss needn't be defeated. The subject is whether the server
        // can replay such a record.
        Battle.StopBattle(BattleEndReason.Reason_Player_Quit);
        Until(IsOver, "the result");
        OnServer(static player => Assert.Equal(CSBattleCheckResult.CS_BATTLE_CHECK_OK, Server.Arena.SubmittedBattles[player.RoleId].Check.Result));
        level.TimeLimit = limit;
    }

    /// <summary>The player's own damage still counts for him.</summary>
    [Fact]
    public void A_world_boss_defeated_with_others_damage_passes_the_check()
    {
        const uint boss = 30001;
        Battle.m_isIgnoreLearnSkill = true;
        Battle.OnInit();
        Server.RunLocked(static () => Server.Advance(Season.OfAll.End + 1 - GameServer.Now)); // Bots wear the bosses down all week.
        Enter();
        OnServer(static player =>
        {
            player.GrowTo(20);
            player.StartBattle(boss);
        });
        Until(() => Battle.m_levelMgr.Status == LevelStatus.StatusLoaded, "the battle");
        RunBattle(frames: 200);
        // The battle must still run, or the wounds below would come too late to matter.
        Assert.Equal(LevelStatus.StatusLoaded, Battle.m_levelMgr.Status);
        var left = Battle.CurWorldBossData!;
        OnServer(player =>
        {
            // Leaves the boss 4,000 points. With 3 bars of 10,000 and 2,500 in the current one,
            // 22,500 are left, so the others add 18,500.
            player.Role.Get<WorldBossHunt>().Wounds += ((left.BossHpMaxRecordCnt - 1) * left.BossMaxHp) + left.BossHp - 4_000;
            // The heartbeat carries the new wounds to the running battle without waiting for its
            // turn.
            RequestDispatcher.Features.OfType<WorldBossRules>().Single().OnHeartbeat(player);
        });
        RunBattle();
        Until(IsOver, "the result");
        OnServer(static player =>
        {
            var handIn = Server.Arena.SubmittedBattles[player.RoleId];
            Assert.Equal((CSBattleCheckResult.CS_BATTLE_CHECK_OK, 1), (handIn.Check.Result, handIn.Request.IsWin));
            // The upper bound shows that the others' share isn't credited to the player, the lower
            // one that his own is.
            Assert.InRange(player.Role.Get<WorldBossHunt>().Damage, 1, 100_000);
        });
    }

    [Fact]
    public void The_sun_card_adds_one_skill_redraw()
    {
        StartLevel();
        var offers = 0;
        OnServer(player =>
        {
            // Calls what follows a payment for the last ware directly, without a purchase.
            new SuperMonthCardRules().Wares(player.Role).Last().Paid!(player);
            player.Give(CurrencyType.CURRENCY_DIAMOND, 9999);
        });
        // Sends one request more than the card allows. With a maximum of 2, four are sent and
        // three redraws are used; the callback runs once, which gives 100.
        for (var i = 0; i < Battle.GetMaxRerandSkillCount() + 2; i++)
            LevelNetMsgMgr.Instance.LevelReRandomSkillReq((int)Battle.m_currLevelID, () => offers += 100);

        Settle();
        Assert.Equal((Battle.GetMaxRerandSkillCount() + 1, 100), (Battle.GetUseRerandSkillCount(), offers));
    }

    /// <summary>Sends a request, which must succeed, on behalf of the player's client.</summary>
    private static void Send<TReq, TRes>(PracticeServer.Player player, Action<TReq>? fill = null)
        where TReq : ProtoBase.ProtoBaseMessage where TRes : IReply
    {
        // The dispatcher answers within the call and not over the connection, so the reply can be
        // checked at once. Ret is 0 on success.
        var request = ProtoUtil.BuildCSMsg(Command<TReq>.Id);
        fill?.Invoke((TReq)request.Body.Find(Command<TReq>.Id)!);
        Assert.Equal(0, ((TRes)RequestDispatcher.Answer(player, request)!.Body.Find(Command<TRes>.Id)!).Result.Ret);
    }

    /// <summary>Whether the result has arrived. Until then requests it again.</summary>
    private static bool IsOver()
    {
        Battle.OnUpdate();
        return Battle.m_levelMgr.Status == LevelStatus.StatusWaitExitHome;
    }

    /// <summary>Creates the message that starts the running level as a new battle.</summary>
    private static CSNotifyEnterLevel CreateEntry()
    {
        var entry = new CSNotifyEnterLevel();
        // Read under the server's lock from the entry that it keeps for the open battle. The new
        // GID and seed then tell two such entries apart.
        Server.RunLocked(() => PracticeServer.RecordSerializer.Deserialize(entry, Server.FindPlayer(Center.m_curPlayerData!.roleid)!.OpenBattle().Entry));
        (entry.BattleGID, entry.RandSeed) = ((ulong)ServerRandom.Instance.NextInt64(), ServerRandom.Instance.Next());
        return entry;
    }

    private void StartLevel()
    {
        Battle.OnInit();
        Enter();
        OnServer(static player => player.Role.Base.Level = 60); // Wins without any input.
        // The next level in the hero's progress, so a new player gets the first one.
        var level = Center.m_curPlayerData!.LevelData.GetNextLevelCfg()!;
        LevelNetMsgMgr.Instance.StartLevelReq((int)level.LevelID, (int)LevelDifficultType.DifficultNormal);
        Until(() => Battle.m_levelMgr.Status == LevelStatus.StatusLoaded, "the battle");
    }

    /// <summary>Starts a level that allows revivals, and kills the hero.</summary>
    private ActorEntity StartLevelAndDie()
    {
        Battle.m_isIgnoreLearnSkill = true;
        StartLevel();
        var hero = Battle.GetMainPlayerEntity()!;
        // A hit worth the remaining HP is followed by a frame in which it can take effect, and
        // repeated until the hero is dead.
        for (; !hero.IsDied; RunBattle(frames: 1))
            ActorEntityEventHelper.SendSkillImpacted(hero, null, new() { damage = hero.ActorData.HP }, new(), null);

        return hero;
    }

    /// <summary>Runs frames of the battle without updating the connection.</summary>
    private static void RunBattle(int frames = 9000, Action<int>? steer = null)
    {
        for (var frame = 0; frame < frames && Battle.m_levelMgr.Status == LevelStatus.StatusLoaded; frame++)
        {
            steer?.Invoke(frame);
            RunBattleFrame(1 / 30f);
        }
    }

    private static void RunBattleFrame(float seconds)
    {
        Frame(seconds);
        Battle.OnUpdate();
        BattleCoreSys.Instance.OnUpdate();
        // Waits for the job of this frame, so that callers read a finished state and the next
        // frame doesn't overtake it.
        while (BattleCoreUtil.CurrBattle!.IsJobPending)
            Thread.Yield(); // SpinWait would sleep a millisecond in most frames.
    }

    private sealed class OfferedSkill(uint id, int index) : ILvUpSkillItem
    {
        public ResDef.RandomSkillLibraryConfig? m_libraryConfig { get; } = Q9Game.SkillConfigMgr.Instance.GetRandomSkillLibraryConfigById(id, 1);

        public int m_index => index;
    }
}
