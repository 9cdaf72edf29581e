/*
 * Covers the ordinary level: start conditions, time limit, death and revival, skill offers and
 * summoned helpers. Tests mostly set a player option through the callback of LevelRun.Param, run
 * to a time in seconds and look at the player or the recorded events. The level lasts five
 * seconds, which is why the checks on living and dead players stop before that. PlayLevel works
 * differently: it steps a whole battle frame by frame and condenses it into a value that can be
 * compared.
 */
namespace BattleCore.Tests.Levels;

public class NormalLevelLogicTests
{
    [Fact]
    public void A_level_is_lost_when_its_time_is_over()
    {
        using var run = new LevelRun(LevelRun.Param());
        run.RunTo(4.9f);
        Assert.False(run.Battle.Context.IsBattleFinish);
        run.RunTo(5.1f);
        Assert.Equal((BattleEndReason.Reason_TimeOver, false), (run.Battle.Battle.BattleEndReason, run.Battle.Battle.IsBattleWin));
        // The result is fixed when the time is over, but the closing event follows later, between
        // 5.1 and 6.3 seconds.
        Assert.DoesNotContain(run.Events, e => e.Id == EntityVisualEvent.LEVEL_END);
        run.RunTo(6.3f);
        Assert.Equal(BattleEndReason.Reason_TimeOver, run.GetLastEvent<BattleEndReasonParam>(EntityVisualEvent.LEVEL_END).m_endReason);
    }

    [Theory]
    [InlineData(true, BattleEndReason.Reason_KillAllMonster)]
    [InlineData(false, BattleEndReason.Reason_TimeOver)]
    public void A_complete_level_ends_the_same_way_every_time(bool armed, BattleEndReason end)
    {
        var first = PlayLevel(armed, true);
        Assert.Equal(end, first.Reason);
        // The runs differ only in supportJob. The tuples compare the end reason, the number of
        // frames and the hash, so a deviation in the hashed state of a single frame is meant to
        // show even if the outcome is the same.
        Assert.Equal(first, PlayLevel(armed, false));
    }

    [Fact]
    public void Dead_players_are_revived_automatically_while_they_have_revivals()
    {
        using var run = new LevelRun(LevelRun.Param(more: player => player.AutoReliveNum = 1));
        run.RunTo(2);
        TestBattle.Hit(run.Player, 500);
        // The revival takes about two seconds: after the death at 2 the player is still dead at
        // 3.9 and alive at 4.2, with full health and his only revival used up.
        run.RunTo(3.9f);
        Assert.True(run.Player.IsDied);
        run.RunTo(4.2f);
        Assert.Equal((false, 100, 0), (run.Player.IsDied, run.Player.ActorData.HP, run.Player.ActorData.AutoReliveCnt));
        Assert.DoesNotContain(run.Events, e => e.Id == EntityVisualEvent.LEVEL_SHOW_RELIVE);

        // No revival is left this time, so the level offers one through LEVEL_SHOW_RELIVE, which
        // it didn't send before.
        TestBattle.Hit(run.Player, 500);
        run.RunTo(4.4f);
        Assert.Same(run.Player, run.GetLastEvent<ActorEntity>(EntityVisualEvent.LEVEL_SHOW_RELIVE));
    }

    [Fact]
    public void A_second_death_doesnt_delay_the_first_players_revival()
    {
        var param = LevelRun.Param(more: player => player.AutoReliveNum = 1);
        param.AddPlayerCreateParam(LevelRun.Param(more: player => (player.roleId, player.AutoReliveNum) = (2, 1)).GetPlayerParam(0));
        using var run = new LevelRun(param);
        var players = run.Battle.Context.actorMgr.GetPlayerEntityList();
        run.RunTo(2);
        TestBattle.Hit(players[0], 500);
        run.RunTo(2.5f);
        TestBattle.Hit(players[1], 500);
        // With deaths at 2 and 2.5, the revivals are due at about 4 and 4.5. At 4.7 both must be
        // done, and the level is still running.
        run.RunTo(4.7f);
        Assert.All(players, player => Assert.False(player.IsDied));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_player_who_has_left_isnt_revived(bool wasDead)
    {
        using var run = new LevelRun(LevelRun.Param(more: player => player.AutoReliveNum = 1));
        run.RunTo(1.2f);
        if (wasDead)
            TestBattle.Hit(run.Player, 500);

        run.RunTo(1.5f);
        // Leaving kills a living player and also cancels a revival that is already pending. In the
        // second case the death at 1.2 would otherwise be undone at about 3.2.
        run.Battle.Input.TeammateFinLevelCmd(run.Player, 1);
        run.RunTo(4.9f);
        Assert.True(run.Player.IsDied);
    }

    /// <summary>The client repeats its answer as long as the offer is repeated.</summary>
    [Fact]
    public void A_dead_players_choice_raises_his_skill_after_the_revival()
    {
        using var run = new LevelRun(LevelRun.Param(more: player => player.AutoReliveNum = 1));
        run.RunTo(1.2f);
        run.Player.LearnSkill(TestTables.Sword);
        run.Logic.TriggerRandomSkillEvent(1);
        TestBattle.Hit(run.Player, 500);
        // The first answer comes while the player is dead, the second after his revival at about
        // 3.2.
        foreach (var time in new[] { 1.5f, 4 })
        {
            run.RunTo(time);
            // The GID is read anew each time, because an answer has to name the offer that is open
            // at that moment.
            var offer = run.GetLastEvent<LevelEventParam>(EntityVisualEvent.LEVEL_START_LEVEL_EVENT).GID;
            run.Logic.SelectClientRandomSkill(run.Player, offer, (int)TestTables.Sword);
        }

        // Learning the sword gave level 1 and the choice adds one. Level 3 would mean that both
        // answers had counted.
        Assert.Equal((false, 2), (run.Player.IsDied, run.Logic.GetPlayerSkillLevel(1, TestTables.Sword)));
    }

    [Fact]
    public void A_level_without_a_table_row_or_players_doesnt_start()
    {
        var unknown = LevelRun.Param();
        unknown.m_levelID = 9999;
        using (var run = new LevelRun(unknown))
            Assert.False(run.Started);

        var empty = LevelRun.Param();
        // The level ID is valid here, so the missing players alone must prevent the start.
        empty.m_playerCreateParam.Clear();
        using (var run = new LevelRun(empty))
            Assert.False(run.Started);
    }

    [Fact]
    public void Players_can_summon_machines_and_retainers()
    {
        using var run = new LevelRun(LevelRun.Param(more: player =>
        {
            player.m_allShenJiList.Add(new ShenJiEntry { ShenJiID = 5, StageLv = 1 });
            player.m_allMenKeList.Add(new MenKeEntry { m_menKeID = 6, m_level = 1 });
        }));
        run.RunTo(0.2f);
        Call(ActorOperateType.CreateShenJi, 5);
        Call(ActorOperateType.CreateMenKe, 6);
        // The player doesn't own retainer 7, so this order creates nothing and only two helpers
        // are expected.
        Call(ActorOperateType.CreateMenKe, 7);
        var helpers = run.Battle.Context.actorMgr.GetAllActors().OfType<NpcEntity>();
        Assert.Equal(
            [(5u, 5, 9), (6u, 10, 4)],
            helpers.Select(npc => (npc.ID, npc.ActorData.AttrData.Damage.AsInt(), npc.LifeTime.AsInt())));

        void Call(ActorOperateType type, uint id) => run.Logic.HandelActorOperateOrder(run.Player, id, (uint)type, 0);
    }

    private static (BattleEndReason Reason, uint Frame, ulong Hash) PlayLevel(bool armed, bool supportJob)
    {
        var param = LevelRun.Param(more: player =>
        {
            if (armed)
                player.SelectSkillList.Add(TestTables.Sword);
        });
        param.m_levelID = TestTables.WholeLevel;
        using var run = new LevelRun(param, supportJob);
        ulong hash = 0;
        uint frame = 0;
        // The loop has no frame limit of its own and relies on the level to end, at the latest
        // through its time limit.
        while (!run.Battle.Context.IsBattleFinish)
        {
            run.Battle.RunTo(++frame);
            // Multiplying before adding makes the order of the frames count, not just the set of
            // states.
            hash = hash * 31 + ArenaLevel.Hash(run.Battle.Battle);
        }

        return (run.Battle.Battle.BattleEndReason, frame, hash);
    }
}
