/*
 * Plays the trial modes through a client and the practice server: grotto, element tower, endless
 * sweep and the windows of timed modes. Tests enter the game, where needed change the player's
 * records through OnServer, then send requests and compare what the client's data managers and
 * windows hold. SendAndSettle lets each request finish before the next line looks at its result.
 * After a direct change of a running mode's records, the mode's OnRoleLogin runs before the client
 * goes on. The skill table test needs no session.
 */
using Engine;
using GameLogic.Tests.Session;
using GameLogic.Tests.UI;
using PracticeServer;
using Q9Game;
using ResDef;

namespace GameLogic.Tests.Trial;

public class TrialTests : SessionTest
{
    [Fact]
    public void The_grotto_can_be_dug_only_beside_open_cells_and_shows_each_gain_once()
    {
        Enter();
        var (grotto, server) = (MysticalGrottoDataMgr.Instance, MysticalGrottoNetMgr.Instance);
        server.MysticalGrottoStartReq();
        Until(() => grotto.Cells.Length == 1, "the entrance");
        var stamina = grotto.Data.Stma;
        // Only the entrance is open and (2, 4) doesn't touch it, so the dig must cost no stamina
        // and open nothing.
        SendAndSettle(() => server.MysticalGrottoSmashGridReq(2, 4));
        Assert.Equal((stamina, 1, false), (grotto.Data.Stma, grotto.Cells.Length, grotto.CheckGridCanClick(2, 4)));

        // (3, 4) lies beside the entrance and makes (2, 4) reachable. The two digs cost one
        // stamina each and the item none, hence stamina - 2. The item makes (3, 1) known, but a
        // known cell still can't be clicked without an open neighbour.
        SendAndSettle(() => server.MysticalGrottoSmashGridReq(3, 4));
        SendAndSettle(() => server.MysticalGrottoSmashGridReq(2, 4));
        SendAndSettle(() => server.MysticalGrottoUseItemReq(2, 4));
        Assert.Equal((stamina - 2, true, false), (grotto.Data.Stma, grotto.GetGridData(3, 1) is not null, grotto.CheckGridCanClick(3, 1)));

        SendAndSettle(() => server.MysticalGrottoSmashGridReq(2, 3));
        SendAndSettle(() => server.MysticalGrottoSmashGridReq(1, 3));
        // One buff and one find have come so far. (1, 2) stays closed to clicks although (1, 3)
        // beside it has just been dug.
        Assert.Equal((1, 0, 1, false), (grotto.TempShowBuff.Count, grotto.TempShowSkill.Count, grotto.Finds.Count, grotto.CheckGridCanClick(1, 2)));
        SendAndSettle(() => server.MysticalGrottoSmashGridReq(3, 3));
        SendAndSettle(() => server.MysticalGrottoSmashGridReq(3, 2));
        // The buff count stays at 1 while the skill is added, so later pushes must not list the
        // same gain again.
        Assert.Equal((1, 1), (grotto.TempShowBuff.Count, grotto.TempShowSkill.Count));
        SendAndSettle(server.MysticalGrottoNextTierReq);
        Assert.Equal(1u, grotto.Data.Tier);

        // Taken before the reset, as the upper bound: a reset empties the lists of gains to show
        // and leaves one cell, but keeps at least two skills and adds none.
        var skills = grotto.Skills.Count;
        SendAndSettle(server.MysticalGrottoResetReq);
        Assert.Equal((1, 0, 0), (grotto.Cells.Length, grotto.TempShowBuff.Count, grotto.TempShowSkill.Count));
        Assert.InRange(grotto.Skills.Count, 2, skills);
    }

    [Fact]
    public void Every_skill_is_found_by_its_id_in_battle()
    {
        var library = Tables<RandomSkillLibraryConfig>.Rows.FindAll(static row => row.SkillID > 0);
        // Without this an empty table would pass, since Assert.All accepts an empty list.
        Assert.NotEmpty(library);
        // The lookup returns one row for an id, so two rows that share a SkillID would fail here,
        // and a missing one gives null and fails too.
        Assert.All(library, static row => Assert.Equal(row.ID, SkillConfigMgr.Instance.GetRandomSkillLibraryConfigById((uint)row.SkillID)?.ID));
    }

    [Fact]
    public void A_tower_pass_rewards_each_reached_level_once_and_only_on_the_free_track()
    {
        Enter();
        var towers = ElementTowerDataMgr.Instance;
        // Two floors in each of two towers. Level 3 of the pass is reached only because the floors
        // of both count together: 2 + 2 = 4.
        OnServer(player => player.Role.Get<PracticeServer.TowerRecords>().Floors = new() { [1] = 2, [3] = 2 });
        var pass = towers.GetShowList().Single().ZhanLingID;
        SendAndSettle(() => ElementTowerNetMgr.Instance.ReqZlGetAllAward(pass));
        // The gold is read after the first claim, so the second claim further down must leave it
        // unchanged.
        var (levels, gold) = (ElementTowerConfigMgr.Instance.GetElementTowerZlBootyConfigs(pass), Center.m_curPlayerData!.GetMoney(CurrencyType.CURRENCY_GOLD));
        // Evaluated only when the next line compares it, after the claim has settled.
        var claimed = levels.Where(level => towers.CheckHadGetAward(level, ElementTowerAwardType.ELEMENT_TOWER_FREE_BOOTY));
        Assert.Equal([1, 3], claimed.Select(level => level.Floors));
        Assert.DoesNotContain(levels, level => towers.CheckHadGetAward(level, ElementTowerAwardType.ELEMENT_TOWER_EXTRA_BOOTY));
        SendAndSettle(() => ElementTowerNetMgr.Instance.ReqZlGetAllAward(pass));
        Assert.Equal((gold, false), (Center.m_curPlayerData.GetMoney(CurrencyType.CURRENCY_GOLD), towers.IsShowZhanLingRed()));
        // With two floors done in tower 1, the first is passed, the second can be swept, the third
        // is the one to fight and the fourth is locked.
        Assert.Equal(
            [ElementTowerFloorState.Pass, ElementTowerFloorState.CanSaoDang, ElementTowerFloorState.Fighting, ElementTowerFloorState.Lock],
            towers.GetShownFloors(1).Select(towers.GetFloorState));
    }

    [Theory]
    [InlineData(typeof(GodTreeMainUI), ActivityType.ACTIVITY_TYPE_GOD_TREE, "m_textFight", TextDefine.ID_LABEL_MODE_NOT_OPEN)]
    [InlineData(typeof(MysticalGrottoUI), ActivityType.ACTIVITY_TYPE_MYSTICAL_GROTTO, "m_textFight", TextDefine.ID_TIPS_GROTTO_NOT_OPEN)]
    [InlineData(typeof(XDXDMainUI), ActivityType.ACTIVITY_TYPE_XIANDAO, "m_textChallenge", TextDefine.ID_LABEL_MODE_NOT_OPEN)]
    public void An_open_mode_window_closes_its_mode_after_the_last_second(Type window, ActivityType mode, string label, TextDefine closed)
    {
        Enter();
        OnServer(static player => player.GrowTo(27));
        WindowSamples.Open(window);
        var end = ActivityDataMgr.Instance.GetActivityEntry(mode)!.EndTime;
        // Tries the seconds -1, 0 and 1 around EndTime in rising order. At EndTime itself the mode
        // is still open; the text changes one second later. The frame lets the window update its
        // label before it is read.
        var isClosed = Enumerable.Range(-1, 3).Select(second =>
        {
            TimeUtil.SetServerTime((ulong)(end + second), 0);
            Frame(0);
            return Scene.Find(label)!.Get<ZorText>()!.Text == G.R(closed);
        });
        Assert.Equal([false, false, true], isClosed);
    }

    [Fact]
    public void A_skill_scroll_without_a_new_skill_shows_a_message_and_disappears()
    {
        Enter();
        SendAndSettle(MysticalGrottoNetMgr.Instance.MysticalGrottoStartReq);
        OnServer(static player =>
        {
            // With the weapon at 3 and these four skills, the scroll has nothing left to give. The
            // test below leaves the weapon alone, and there the scroll raises it.
            var run = player.Role.Get<GrottoRun>();
            (run.Weapon, run.Skills) = (3, new() { [11] = 4, [12] = 3, [13] = 4, [24001] = 4 });
            RequestDispatcher.Features.OfType<MysticalGrottoRules>().Single().OnRoleLogin(player);
        });
        WindowSamples.Open(typeof(MysticalGrottoUI));
        SendAndSettle(static () => MysticalGrottoNetMgr.Instance.MysticalGrottoSmashGridReq(3, 4));
        Until(static () => Mgr.GetWindow<GetRewardUI>() is not null, "the find on the way", faster: 5);
        // The first dig brings a reward window, which is closed before the digging goes on to the
        // scroll at (3, 2).
        Mgr.GetWindow<GetRewardUI>()!.Close();
        foreach (var y in new[] { 3, 2 })
            SendAndSettle(() => MysticalGrottoNetMgr.Instance.MysticalGrottoSmashGridReq(3, y));

        Assert.Equal(G.R(TextDefine.ID_TIPS_GROTTO_NO_NEW_SKILL), Mgr.GetWindow<TipUI>()?.FindChildComponent<ZorText>("BgImg/Text")!.Text);
        // The index is the cell's place among the grid's children and has to match the last cell
        // dug. The object is kept, so that the same icon can be watched until its flight ends and
        // it is switched off.
        var scroll = Scene.Find("m_tfGridNode")!.Transform.Children[7].Find("find/m_imgIcon")!.SceneObject;
        Assert.True(scroll.ActiveSelf);
        Until(() => !scroll.ActiveSelf, "the scroll's flight", faster: 5);
    }

    /// <summary>The push for the paid stamina already has the new weapon level, before the one that marks the skills as changed.</summary>
    [Fact]
    public void A_skill_scroll_that_improves_the_weapon_shows_it()
    {
        Enter();
        SendAndSettle(MysticalGrottoNetMgr.Instance.MysticalGrottoStartReq);
        OnServer(static player =>
        {
            player.Role.Get<GrottoRun>().Skills = new() { [11] = 4, [12] = 3, [13] = 4, [24001] = 4 };
            RequestDispatcher.Features.OfType<MysticalGrottoRules>().Single().OnRoleLogin(player);
        });
        // Digs in a straight line from the cell beside the entrance to the scroll at (3, 2), since
        // a cell opens only next to an open one.
        foreach (var y in new[] { 4, 3, 2 })
            SendAndSettle(() => MysticalGrottoNetMgr.Instance.MysticalGrottoSmashGridReq(3, y));

        var weapon = MysticalGrottoDataMgr.Instance.WeaponSkill;
        Assert.Equal(2, weapon?.Level);
        // The shown gain must be the very object that the manager holds as the weapon, not an
        // equal copy or an outdated one.
        Assert.Same(weapon, Assert.Single(MysticalGrottoDataMgr.Instance.TempShowSkill));
    }

    [Fact]
    public void The_skill_draw_closes_when_its_run_ends()
    {
        Enter();
        SendAndSettle(MysticalGrottoNetMgr.Instance.MysticalGrottoStartReq);
        WindowSamples.Open(typeof(MysticalGrottoGetSkillUI));
        SendAndSettle(MysticalGrottoNetMgr.Instance.MysticalGrottoRandomSkillReq);
        // Proves that the window was open, or the check for null after eight days would pass
        // without it ever having closed.
        Assert.NotNull(Mgr.GetWindow<MysticalGrottoGetSkillUI>());
        AdvanceTime(8 * ServerClock.DaySeconds);
        Assert.Null(Mgr.GetWindow<MysticalGrottoGetSkillUI>());
    }

    [Fact]
    public void Buying_an_attempt_for_the_sweep_leaves_no_red_dot()
    {
        Enter();
        OnServer(static player =>
        {
            var records = player.Role.Get<EndlessRecords>();
            player.Role.Base.Level = 20;
            records.Best = 30;
            // Counts attempts already used: with 2 used and one bought, TriesLeft is 1. The
            // diamonds given below pay for it.
            records.Tries = 2;
            player.Give(CurrencyType.CURRENCY_DIAMOND, 200);
            RequestDispatcher.Features.OfType<EndlessRules>().Single().OnRoleLogin(player);
        });
        WindowSamples.Open(typeof(EndlessSweepHintUI));
        SendAndSettle(LevelNetMsgMgr.Instance.BuyChallengeWJNumReq);
        Assert.Equal((1, false), (EndlessDataMgr.Instance.TriesLeft, EndlessDataMgr.Instance.EndLessSweepIsRed()));
    }

    /// <summary>
    /// Asserts may follow directly, because the answer has been handled when this returns.
    /// </summary>
    private void SendAndSettle(Action request)
    {
        request();
        Settle();
    }
}
