using BattleCore;
using GameLogic.Tests.Session;
using net;
using PracticeServer;
using Q9Game;
using ResDef;
using LevelStatus = Q9Game.LevelStatus;

namespace GameLogic.Tests.BattleFlow;

/// <summary>From home into a level and back, against the practice server.</summary>
public sealed class LevelFlowTests : SessionTest
{
    private static BattleSys Battle => BattleSys.Instance;

    public override void Dispose()
    {
        Server.SimulatedFaults.Clear();
        Battle.m_isIgnoreLearnSkill = false;
        base.Dispose();
    }

    [Fact]
    public void A_level_begins_with_the_hero_in_it()
    {
        StartLevel();
        Assert.Equal(Center.m_curPlayerData!.roleid, ((PlayerEntity)Battle.GetMainPlayerEntity()!).m_roleId);
    }

    [Fact]
    public void It_runs_twice_as_fast_where_the_player_wants_it_and_not_at_all_in_a_pause()
    {
        StartLevel();
        List<float> speeds = [];
        foreach (var (isFast, isPause) in new[] { (true, false), (true, true), (false, false) })
        {
            (Battle.TwiceSpeed, Battle.IsPause) = (isFast, isPause);
            speeds.Add(Engine.Clock.TimeScale);
        }

        Assert.Equal([2, 0, 1], speeds);
    }

    [Fact]
    public void A_lost_connection_takes_neither_the_battle_nor_its_reward()
    {
        Battle.m_isIgnoreLearnSkill = true;
        StartLevel();
        var (hero, gid) = (Battle.GetMainPlayerEntity(), Battle.GID);
        Server.SimulatedFaults.Drop = 1;
        Client.SendRequest<CSUpdateScreenRatioReq, CSUpdateScreenRatioRes>();
        Until(() => !Client.IsEntered, "the loss");
        Until(() => Client.IsEntered, "the return");
        for (var i = 0; i < 100; i++) Step(0.001f);
        Assert.Equal((hero, gid, LevelStatus.StatusLoaded), (Battle.GetMainPlayerEntity(), Battle.GID, Battle.m_levelMgr.Status));
        Until(() => Battle.IsPause, "the pause");
        UISys.Mgr.CloseWindow<PauseUI>();

        var gold = Center.m_curPlayerData!.Gold;
        Server.SimulatedFaults.Drop = 1;
        Fight();
        Until(() => !Client.IsEntered, "the loss of the result");
        Until(IsOver, "the result", faster: 5);
        Until(() => Center.m_curPlayerData.Gold > gold, "the reward");
        var found = (long)hero!.GetBootyMgr()!.Gold;
        Assert.Equal(gold + found + PracticeServer.Prize.Booty((uint)Battle.m_curLevelCfg!.BaseBooty)[0].Count, Center.m_curPlayerData.Gold);
    }

    [Fact]
    public void Who_asks_for_a_level_again_since_its_beginning_is_late_gets_one_battle_for_one_price()
    {
        StartLevel();
        var (gid, stamina) = (Battle.GID, Center.m_curPlayerData!.Stma);
        LevelNetMsgMgr.Instance.StartLevelReq((int)Battle.m_currLevelID, 1);
        Settle();
        Assert.Equal((gid, stamina, LevelStatus.StatusLoaded), (Battle.GID, Center.m_curPlayerData.Stma, Battle.m_levelMgr.Status));
    }

    [Fact]
    public void A_level_that_takes_the_place_of_another_is_the_one_that_is_fought_however_far_that_had_loaded()
    {
        StartLevel();
        for (var frames = 0; frames < 16; frames++)
        {
            var (first, second) = (NewEntry(), NewEntry());
            Battle.StartLevel(first);
            for (var i = 0; i < frames; i++) Frame(1 / 30f);
            Battle.StartLevel(second);
            Assert.False(BattleCoreSys.Instance.FillClientData(new(), out _, out _));
            for (var i = 0; i < 30; i++) Frame(1 / 30f);

            var record = new CSLevelFinStageClientData();
            Assert.True(BattleCoreSys.Instance.FillClientData(record, out _, out _));
            Assert.Equal((frames, second.BattleGID, second.RandSeed), (frames, Battle.GID, record.StartParam.RandomSeed));
        }
    }

    [Fact]
    public void A_level_that_begins_on_the_way_home_is_loaded()
    {
        StartLevel();
        Battle.LeaveBattle(false);
        Battle.StartLevel(NewEntry());
        Frame(1 / 30f);
        GameEvent.Get<ICommUI>().OnLoadFinish();
        Until(() => Battle.m_levelMgr.Status == LevelStatus.StatusLoaded, "the battle");
    }

    [Fact]
    public void A_battle_whose_line_broke_during_the_check_is_paid_at_the_next_login()
    {
        Battle.m_isIgnoreLearnSkill = true;
        StartLevel();
        var req = new CSFinLevelReq { IsFin = 1, IsWin = 1 };
        Assert.True(BattleCoreSys.Instance.FillClientData(req.ClientData, out _, out _));
        OnServer(player =>
        {
            Server.Arena.SubmittedBattles[player.RoleId] = new(player.OpenBattle(), null, req, Task.FromResult(CSBattleCheckResult.CS_BATTLE_CHECK_OK), 0);
            new LevelRules().OnRoleLogin(player);
            Assert.Equal((1, null), (player.Role.Get<Progress>().Won.Count, player.Role.Get<Progress>().Battle));
        });
    }

    [Fact]
    public void A_rising_whose_price_was_taken_happens_though_the_answer_got_lost()
    {
        var hero = Fall();
        Server.SimulatedFaults.Drop = 1;
        LevelNetMsgMgr.Instance.ReliveReq(0, 0, static () => Assert.Fail("the answer is lost"), static _ => { });
        Until(() => Battle.GetReliveCnt() == 1, "the rising");
        UISys.Mgr.CloseWindow<PauseUI>();
        Fight(frames: 5);
        Assert.False(hero.IsDied);
        OnServer(static player => Assert.Equal((1, 0u), (player.OpenBattle().Relives, player.Role.Base.FreeRelive)));
    }

    /// <summary>Else he would pay once more.</summary>
    [Fact]
    public void Who_waits_in_vain_for_his_rising_hears_first_whether_he_has_paid()
    {
        Fall();
        int? risings = null;
        Server.SimulatedFaults.Delay = 0.2;
        LevelNetMsgMgr.Instance.ReliveReq(0, 0, static () => Assert.Fail("the answer is late"), _ => risings = Battle.GetReliveCnt());
        Step(Client.MsgTimeout + 1);
        Until(() => risings is not null, "the end of the request");
        Assert.Equal(1, risings);
    }

    /// <summary>His line broke during the check, which still goes on; or the server has ended then, and started anew.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Nobody_is_asked_to_fight_a_battle_again_that_he_has_handed_in(bool isBeingChecked)
    {
        StartLevel();
        Fight(frames: 30);
        var (req, check, isOffered) = (new CSFinLevelReq { BattleGID = Battle.GID }, new TaskCompletionSource<CSBattleCheckResult>(), false);
        Assert.True(BattleCoreSys.Instance.FillClientData(req.ClientData, out _, out _));
        Battle.LeaveBattle(false);
        GameEvent.AddListener<CSNotifyUnFinishLevelData>(ICommUI_Event.CacheUnFinishLevelData, _ => isOffered = true);
        OnServer(player =>
        {
            player.OpenBattle().Record = PracticeServer.RecordSerializer.Serialize(req, 300_000);
            if (isBeingChecked) Server.Arena.SubmittedBattles[player.RoleId] = new(player.OpenBattle(), null, req, check.Task, 0);
            new LevelRules().OnRoleLogin(player);
        });
        check.SetResult(CSBattleCheckResult.CS_BATTLE_CHECK_OK);
        var role = Server.FindPlayer(Center.m_curPlayerData!.roleid)!.Role;
        Until(() => role.Get<Progress>().Battle is null, "the end of the check");
        Assert.False(isOffered);
        OnServer(static player => Assert.Equal(CSBattleCheckResult.CS_BATTLE_CHECK_OK, Server.Arena.SubmittedBattles[player.RoleId].Check.Result));
    }

    /// <summary>After a break the server may not know yet that the battle is over, if its result got lost.</summary>
    [Fact]
    public void A_team_that_is_through_waits_for_its_result_whatever_the_server_still_believes()
    {
        StartLevel();
        Battle.InitBattleBaseState(isSingle: false, isVisit: false);
        Battle.m_levelMgr.Status = LevelStatus.StatusWaitFinLevel;
        OnServer(player =>
        {
            var level = (int)player.OpenBattle().Level;
            player.Push<CSNotifyLevelRoomStatus>(push => (push.LevelID, push.BattleStatus) = (level, (int)BattleStatus.BATTLE_STATUS_START_LEVEL));
            player.Push<CSNotifyUnFinishLevelData>(push => (push.LevelID, push.IsMultilPlayerLevel) = (level, 1));
        });
        Assert.Equal(LevelStatus.StatusWaitFinLevel, Battle.m_levelMgr.Status);
    }

    [Theory]
    [InlineData("win", CSBattleCheckResult.CS_BATTLE_CHECK_LEVEL_RESULT_ERROR)]
    [InlineData("claim", CSBattleCheckResult.CS_BATTLE_CHECK_CLIENT_PUSH_LEVEL_RESULT_ERROR)]
    [InlineData("kills", CSBattleCheckResult.CS_BATTLE_CHECK_PLAYER_KILL_MONSTER_ERR)]
    [InlineData("seed", CSBattleCheckResult.CS_BATTLE_CHECK_BATTLE_DATA_NOT_MATCH)]
    [InlineData("attribute", CSBattleCheckResult.CS_BATTLE_CHECK_BATTLE_DATA_NOT_MATCH)]
    [InlineData("boss", CSBattleCheckResult.CS_BATTLE_CHECK_INPUT_INVALID)]
    [InlineData("unpaid offer", CSBattleCheckResult.CS_BATTLE_CHECK_INPUT_INVALID)]
    [InlineData("unpaid start", CSBattleCheckResult.CS_BATTLE_CHECK_INPUT_INVALID)]
    public void A_forged_record_is_refused_and_the_player_sent_home(string forged, CSBattleCheckResult code)
    {
        StartLevel();
        if (forged is "boss") BattleCoreSys.Instance.UpdateWorldBossHP(1, -1, 0);
        if (forged is "unpaid offer") BattleCoreSys.Instance.ReRandomSkill(1);
        if (forged is "unpaid start") BattleCoreSys.Instance.ReSelectRandomSkill(1);
        if (forged is "boss" or "unpaid offer" or "unpaid start") Fight(frames: 5);
        var pkg = ProtoUtil.BuildCSMsg(Command<CSFinLevelReq>.Id);
        var (req, data) = (pkg.Body.FinLevelReq, pkg.Body.FinLevelReq.ClientData);
        Assert.True(BattleCoreSys.Instance.FillClientData(data, out _, out _));
        req.BattleGID = Battle.GID;
        if (forged is "win" or "claim") (req.IsFin, req.IsWin) = (1, 1);
        if (forged is "win") data.PlayerRunCheckData.IsWin = 1;
        if (forged is "kills") data.PlayerRunCheckData.PlayerRunData[0].KillMonsterNum = 1_000_000;
        if (forged is "seed") data.StartParam.RandomSeed++;
        if (forged is "attribute") data.StartParam.PlayerData[0].AttrData.Damage *= 2;

        string? told = null;
        Client.RegCmdHandle(Command<CSFinLevelRes>.Id, (_, reply) => told = TextConfigMgr.Instance.GetText(reply!.Body.FinLevelRes.Result));
        Client.SendCSMsg(pkg, 0, null, false);
        Battle.m_levelMgr.SetWaitFinLevelReq(pkg);
        Until(() => !Battle.IsInBattle(), "the refusal");
        Assert.Contains($"{(int)code}", told);
        OnServer(static player => Assert.Empty(player.Role.Get<Progress>().Won));
    }

    [Fact]
    public void A_tester_hears_that_the_battle_so_far_gives_its_result()
    {
        Battle.m_isIgnoreLearnSkill = true;
        StartLevel();
        Fight(frames: 300);
        int? result = null;
        Client.RegCmdHandle(Command<CSGmTestBattleRes>.Id, (_, reply) => result = reply!.Body.GmTestBattleRes.CheckResult);
        Server.AllowsGmCommands = true;
        TestBattleGm.testbattle();
        Until(() => result is not null, "the check");
        Server.AllowsGmCommands = false;
        Assert.Equal((int)CSBattleCheckResult.CS_BATTLE_CHECK_OK, result);
    }

    [Fact]
    public void A_battle_that_was_cut_off_is_offered_again_and_costs_nothing_more()
    {
        Battle.m_isIgnoreLearnSkill = true;
        StartLevel();
        Battle.LeaveBattle(false);
        var (stamina, isOffered) = (0u, false);
        GameEvent.AddListener<CSNotifyUnFinishLevelData>(ICommUI_Event.CacheUnFinishLevelData, _ => isOffered = true);
        OnServer(player =>
        {
            (stamina, player.Role.Base.Level) = (player.Role.Base.Stma, 61);
            new LevelRules().OnRoleLogin(player);
        });
        Assert.True(isOffered);

        LevelNetMsgMgr.Instance.RequestContinueLevel();
        Until(() => Battle.m_levelMgr.Status == LevelStatus.StatusLoaded, "the battle");
        OnServer(player => Assert.Equal(stamina, player.Role.Base.Stma));
        Fight();
        Until(IsOver, "the result");
        OnServer(static player => Assert.Single(player.Role.Get<Progress>().Won));
    }

    [Fact]
    public void Who_begins_a_battle_anew_that_he_was_offered_again_comes_as_he_is_now_and_pays_nothing()
    {
        StartLevel();
        var (level, gid, stamina) = ((int)Battle.m_currLevelID, Battle.GID, 0u);
        Battle.LeaveBattle(false);
        OnServer(player =>
        {
            new LevelRules().OnRoleLogin(player);
            (stamina, player.Role.Base.Level) = (player.Role.Base.Stma, 61);
        });
        LevelNetMsgMgr.Instance.StartLevelReq(level, (int)LevelDifficultType.DifficultNormal);
        Until(() => Battle.m_levelMgr.Status == LevelStatus.StatusLoaded, "the battle");
        Assert.NotEqual(gid, Battle.GID);
        OnServer(player => Assert.Equal((61, stamina), (player.OpenBattle().BuildStartParam().PlayerData[0].BaseData.PlayerLevel, player.Role.Base.Stma)));
    }

    /// <summary>He never stands still and asks for more moves than the record has room for.</summary>
    [Fact]
    public void An_hour_of_fighting_fills_its_record_and_is_paid()
    {
        const uint endless = 29001, move = 24021;
        Battle.m_isIgnoreLearnSkill = true;
        Battle.OnInit();
        Enter();
        OnServer(static player =>
        {
            player.GrowTo(60);
            player.StartBattle(endless);
        });
        Until(() => Battle.m_levelMgr.Status == LevelStatus.StatusLoaded, "the battle");
        BattleCoreSys.Instance.ReSetWaveStartPlay(0);
        Fight(3600 * 30, static frame =>
        {
            BattleCoreSys.Instance.SetRuntimeInput(true, new(MathF.Cos(frame / 40f), MathF.Sin(frame / 40f)));
            if (frame % 60 == 0) BattleCoreSys.Instance.UseSkill(move);
        });
        var record = new CSLevelFinStageClientData();
        Assert.True(BattleCoreSys.Instance.FillClientData(record, out _, out _));
        Assert.InRange(record.InputData.DataSize, record.InputData.Data.Length * 9 / 10, record.InputData.Data.Length);
        Until(IsOver, "the result");
        OnServer(static player => Assert.Equal(CSBattleCheckResult.CS_BATTLE_CHECK_OK, Server.Arena.SubmittedBattles[player.RoleId].Check.Result));
    }

    /// <summary>What he has dealt himself is his, though he comes too late.</summary>
    [Fact]
    public void The_worlds_boss_falls_under_the_blows_of_others_too_and_the_record_is_believed()
    {
        const uint boss = 30001;
        Battle.m_isIgnoreLearnSkill = true;
        Battle.OnInit();
        Enter();
        OnServer(static player =>
        {
            player.GrowTo(20);
            player.StartBattle(boss);
        });
        Until(() => Battle.m_levelMgr.Status == LevelStatus.StatusLoaded, "the battle");
        Fight(frames: 200);
        Assert.Equal(LevelStatus.StatusLoaded, Battle.m_levelMgr.Status);
        OnServer(static player =>
        {
            player.Role.Get<WorldBossHunt>().Wounds += 500_000;
            RequestDispatcher.Features.OfType<WorldBossRules>().Single().OnHeartbeat(player);
        });
        Fight();
        Until(IsOver, "the result");
        OnServer(static player =>
        {
            var handIn = Server.Arena.SubmittedBattles[player.RoleId];
            Assert.Equal((CSBattleCheckResult.CS_BATTLE_CHECK_OK, 1), (handIn.Check.Result, handIn.Request.IsWin));
            Assert.InRange(player.Role.Get<WorldBossHunt>().Damage, 1, 100_000);
        });
    }

    [Fact]
    public void The_sun_card_brings_one_more_choice_of_skills_than_the_level()
    {
        StartLevel();
        var offers = 0;
        OnServer(player =>
        {
            new SuperMonthCardRules().Wares(player.Role).Last().Paid!(player);
            player.Give(CurrencyType.CURRENCY_DIAMOND, 9999);
        });
        for (var i = 0; i < Battle.GetMaxRerandSkillCount() + 2; i++)
            LevelNetMsgMgr.Instance.LevelReRandomSkillReq((int)Battle.m_currLevelID, () => offers += 100);
        Settle();
        Assert.Equal((Battle.GetMaxRerandSkillCount() + 1, 100), (Battle.GetUseRerandSkillCount(), offers));
    }

    /// <summary>Asks for the result again until it comes.</summary>
    private static bool IsOver()
    {
        Battle.OnUpdate();
        return Battle.m_levelMgr.Status == LevelStatus.StatusWaitExitHome;
    }

    /// <summary>The running level once more, as another battle.</summary>
    private static CSNotifyEnterLevel NewEntry()
    {
        var entry = new CSNotifyEnterLevel();
        Server.RunLocked(() => PracticeServer.RecordSerializer.Deserialize(entry, Server.FindPlayer(Center.m_curPlayerData!.roleid)!.OpenBattle().Entry));
        (entry.BattleGID, entry.RandSeed) = ((ulong)Random.Shared.NextInt64(), Random.Shared.Next());
        return entry;
    }

    private void StartLevel()
    {
        Battle.OnInit();
        Enter();
        OnServer(static player => player.Role.Base.Level = 60); // wins without being steered
        var level = Center.m_curPlayerData!.LevelData.GetNextLevelCfg()!;
        LevelNetMsgMgr.Instance.StartLevelReq((int)level.LevelID, (int)LevelDifficultType.DifficultNormal);
        Until(() => Battle.m_levelMgr.Status == LevelStatus.StatusLoaded, "the battle");
    }

    /// <summary>In a level that allows him to rise again.</summary>
    private ActorEntity Fall()
    {
        Battle.m_isIgnoreLearnSkill = true;
        StartLevel();
        var hero = Battle.GetMainPlayerEntity()!;
        for (; !hero.IsDied; Fight(frames: 1)) ActorEntityEventHelper.SendSkillImpacted(hero, null, new() { damage = hero.ActorData.HP }, new(), null);
        return hero;
    }

    /// <summary>A fight that the hero can't lose, while the connection rests.</summary>
    private static void Fight(int frames = 9000, Action<int>? steer = null)
    {
        for (var frame = 0; frame < frames && Battle.m_levelMgr.Status == LevelStatus.StatusLoaded; frame++)
        {
            steer?.Invoke(frame);
            Frame(1 / 30f);
            BattleCoreSys.Instance.OnUpdate();
            SpinWait.SpinUntil(static () => !BattleCoreUtil.CurrBattle!.IsJobPending);
        }
    }
}
