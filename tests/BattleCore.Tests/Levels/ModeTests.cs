/*
 * Covers the special game modes, with a LevelLogicType and, where the mode has one, its own
 * parameter object per test. The parameters must be complete before LevelRun is created, because
 * it starts the level from them. After that a test sends commands to run.Logic, moves the clock
 * with RunTo and reads state or the latest event of a kind. Moments are pinned by checking shortly
 * before and shortly after them, so changed delays in the level show up here.
 */
namespace BattleCore.Tests.Levels;

public class ModeTests
{
    /// <summary>Units have a weight only in their own slot. The boss has none and comes last, after a barrier (0).</summary>
    [Fact]
    public void Opponent_units_appear_in_the_order_of_their_slots()
    {
        var param = LevelRun.Param(LevelLogicType.WuGuanZhengBaLevelType);
        param.m_wuGuanZhengBaParam = new WuGuanZhengBaParam();
        // The units are added in the order 3, 2, 1, so the expected 1, 2, 3 can't simply be the
        // order of the list.
        foreach (var id in new[] { 3, 2, 1 })
            param.m_wuGuanZhengBaParam.BattleUnitList.Add(new BattleUnitEntry { ID = id, SlotID = id, SlotType = id });

        using var run = new LevelRun(param);
        run.RunTo(0.1f);
        Assert.Equal([1, 2, 0, 3], run.GetLastEvent<List<int>>(EntityVisualEvent.LEVEL_WUGUANZHENGBA_SET_RANDOM_WAVE));
        // The barrier counts as a wave: the four entries 1, 2, 0, 3 make wave 4 the last one, not
        // wave 3.
        Assert.Equal((false, true), (run.Logic.IsMaxPlayWave(3), run.Logic.IsMaxPlayWave(4)));

        var offered = Offered();
        Assert.Equal(3, offered.Distinct().Count());
        // Only one redraw is granted. The first request replaces the skill at index 1, and the
        // second, for index 0, changes nothing.
        run.Logic.ClientReRandomSkill(run.Player, 1);
        run.Logic.ClientReRandomSkill(run.Player, 0);
        run.RunTo(0.2f);
        // The replacement has to be the ID that brings the sum to 10. With 1, 2 and 3 on offer,
        // index 1 would have to become 4.
        Assert.Equal([offered[0], 10 - offered.Sum(), offered[2]], Offered());

        // The second for the choice is added to the level's five. The start command is late and has no effect.
        run.RunTo(2);
        run.Logic.StartPlaySpecialLevel(false);
        run.RunTo(5.9f);
        Assert.False(run.Battle.Context.IsBattleFinish);
        run.RunTo(6.2f);
        Assert.Equal(BattleEndReason.Reason_TimeOver, run.Battle.Battle.BattleEndReason);

        // Reads the latest offer on each call, so the comparison after the redraw works only
        // because the redraw sends a new event.
        int[] Offered() => [.. run.GetLastEvent<BattleRollSkillEventParam>(EntityVisualEvent.LEVEL_START_ROLL_SKILL).SkillList.Select(skill => skill.SkillID)];
    }

    /// <summary>A redraw in the last moment of the countdown arrives too late and is ignored.</summary>
    [Fact]
    public void Skills_cannot_be_redrawn_after_the_fight_has_started()
    {
        var param = LevelRun.Param(LevelLogicType.WuGuanZhengBaLevelType);
        param.m_wuGuanZhengBaParam = new WuGuanZhengBaParam();
        using var run = new LevelRun(param);
        run.RunTo(0.1f);
        var offer = run.GetLastEvent<BattleRollSkillEventParam>(EntityVisualEvent.LEVEL_START_ROLL_SKILL);
        // No time runs between this command and the redraw. The start has to take effect for the
        // redraw at once, not in the next update.
        run.Logic.StartPlaySpecialLevel(false);
        run.Logic.ClientReRandomSkill(run.Player, 0);
        run.RunTo(0.2f);
        // Compares references, so a resent offer fails here even if it lists the same skills.
        Assert.Same(offer, run.GetLastEvent<BattleRollSkillEventParam>(EntityVisualEvent.LEVEL_START_ROLL_SKILL));
    }

    [Theory]
    [InlineData(0, 0, 0, false, 5)]
    [InlineData(12, 1, 10, false, 4)]
    [InlineData(20, 1, 10, false, 1)]
    [InlineData(3, 1, 1, true, 5)]
    public void An_endless_run_has_a_last_wave(int beginWave, byte jump, int recordWave, bool fromFirstWave, int lastWave)
    {
        var param = LevelRun.Param(LevelLogicType.WuJinLevelType);
        param.m_WuJingParam = new WuJingParam { BeginWave = beginWave, IsJumpWave = jump, RecordWave = recordWave };
        using var run = new LevelRun(param);
        // With true the run begins at the first wave and the saved progress doesn't count: the row
        // with BeginWave 3 ends at wave 5, like the row with zeros.
        run.Logic.StartPlaySpecialLevel(fromFirstWave);
        // Checking the wave before as well proves that the limit isn't reached too early. For a
        // last wave of 1 this asks about wave 0, which must not count as the last.
        Assert.Equal((false, true), (run.Logic.IsMaxPlayWave(lastWave - 1), run.Logic.IsMaxPlayWave(lastWave)));
    }

    [Fact]
    public void Repeated_start_commands_dont_skip_waves_of_an_endless_run()
    {
        Assert.Equal(CountWaves(1), CountWaves(4));

        static int CountWaves(int starts)
        {
            var param = LevelRun.Param(LevelLogicType.WuJinLevelType);
            param.m_WuJingParam = new WuJingParam();
            using var run = new LevelRun(param);
            // Both runs make the same four steps to 0.4 seconds and differ only in the number of
            // start commands. An extra command that skipped a wave would make the counts differ.
            for (var i = 1; i <= 4; i++)
            {
                if (i <= starts)
                    run.Logic.StartPlaySpecialLevel(true);

                run.RunTo(0.1f * i);
            }

            return run.Logic.GetCurWave();
        }
    }

    [Fact]
    public void Starting_an_endless_run_at_a_later_wave_adds_its_levels_after_the_choice()
    {
        var param = LevelRun.Param(LevelLogicType.WuJinLevelType);
        param.m_WuJingParam = new WuJingParam { BeginWave = 3 };
        using var run = new LevelRun(param);
        run.RunTo(0.9f);
        Assert.Equal(1, run.Player.ActorData.ExpLevel);
        // No choice is sent, so the run goes on by itself after about one second. Only then does
        // the player get the level for the skipped waves and rise from 1 to 2.
        run.RunTo(1.1f);
        Assert.Equal(2, run.Player.ActorData.ExpLevel);
    }

    [Fact]
    public void Skills_and_buffs_found_in_the_grotto_apply_in_battle()
    {
        var param = LevelRun.Param(LevelLogicType.MysticalGrottoLevelType);
        param.m_mysticalGrottoCsParam = new MysticalGrottoCsParam { WeaponLevel = 1 };
        param.m_mysticalGrottoCsParam.BuffList.Add((uint)TestBuffs.Strength);
        param.m_mysticalGrottoCsParam.SkillList.Add(new LevelBoxSkillData { SkillID = (int)TestTables.Sword, SkillLv = 2 });
        using var run = new LevelRun(param);
        run.RunTo(0.1f);
        // The skill must arrive with the level it was found at, 2, and not start again at 1.
        Assert.Equal(2, run.Logic.GetPlayerSkillLevel(1, TestTables.Sword));
        Assert.NotNull(run.Player.BuffMgr!.GetBuffItem((int)TestBuffs.Strength));
    }

    [Fact]
    public void A_tower_floor_has_its_own_waves_and_ends_with_the_players_death()
    {
        var param = LevelRun.Param(LevelLogicType.ElementTowerLevelType);
        param.m_elementTowerParam = new ElementTowerParam { FloorID = 1 };
        using var run = new LevelRun(param);
        run.RunTo(2);
        Assert.Equal([TestTables.BossPool, 201u], run.GetLastEvent<List<uint>>(EntityVisualEvent.LEVEL_ELEMENTTOWER_WAVE));
        // The blow is far above the player's health. He has no automatic revivals, and in this
        // mode the battle then ends within 0.2 seconds.
        TestBattle.Hit(run.Player, 500);
        run.RunTo(2.2f);
        Assert.Equal(BattleEndReason.Reason_Player_Dead, run.Battle.Battle.BattleEndReason);
    }

    /// <summary>Earlier attempts have used most of the limit.</summary>
    [Fact]
    public void Attempts_at_the_world_boss_share_one_time_limit()
    {
        var param = LevelRun.Param(LevelLogicType.WorldBossLevelType);
        // BattleTime is the time already used. Of the level's five seconds, 5 - 4 = 1 is left, so
        // the battle still runs at 0.9 and is over at 1.2.
        param.m_worldBossParam = new WorldBossParam { BattleTime = 4, WorldBossStartSkillCnt = 1 };
        param.m_worldBossParam.WorldBossSkillList.Add(new LevelBoxSkillData { SkillID = (int)TestTables.Sword, SkillLv = 2 });
        using var run = new LevelRun(param);
        run.RunTo(0.9f);
        // The order counts: the skills brought along come first with their own level, then the
        // weapon's skill at level 1.
        Assert.Equal(
            [new SkillData(TestTables.Sword, 2), new SkillData(run.Player.WeaponSkillId, 1)],
            run.GetLastEvent<LearnSkillsParam>(EntityVisualEvent.LEVEL_PLAYER_LEARN_SKILLS).SkillList);
        Assert.False(run.Battle.Context.IsBattleFinish);
        run.RunTo(1.2f);
        Assert.Equal(BattleEndReason.Reason_TimeOver, run.Battle.Battle.BattleEndReason);
    }

    [Fact]
    public void The_final_royal_battle_grants_the_chosen_skill_after_a_delay()
    {
        var param = LevelRun.Param(LevelLogicType.RoyalBattleLevelType, player => player.SelectSkillList.Add(TestTables.Ring));
        param.m_royalBattleParam = new RoyalBattleParam { RivalMaxHP = 100 };
        using var run = new LevelRun(param);
        run.RunTo(0.9f);
        Assert.Equal([1], run.GetLastEvent<List<int>>(EntityVisualEvent.LEVEL_ROYAL_BATTLE_SET_RANDOM_WAVE));
        Assert.NotEmpty(run.Logic.m_monsterMgr!.GetMonsterList());
        // The wave and its monsters are already there at 0.9, but the skill is still missing. It
        // must come between 0.9 and 1.1.
        Assert.Equal(0, run.Logic.GetPlayerSkillLevel(1, TestTables.Sword));
        run.RunTo(1.1f);
        Assert.Equal(1, run.Logic.GetPlayerSkillLevel(1, TestTables.Sword));
    }

    /// <summary>The price is ten ore plus a quarter, rounded up.</summary>
    [Fact]
    public void The_skill_shop_sells_only_affordable_skills()
    {
        using var run = new LevelRun(LevelRun.Param(LevelLogicType.XianDaoXunDanLevelType));
        run.Logic.OnDoTimeOverEvent();
        run.RunTo(0.1f);
        var offer = run.GetLastEvent<LevelSkillShopEventParam>(EntityVisualEvent.LEVEL_XIANDAOXUNDAN_BUY_SKILL_SHOP);
        // The skill is read from the offer because the test doesn't fix which one is drawn.
        var skill = offer.SkillList[0].SkillId;
        var purse = run.Player.GetBootyMgr()!;

        // The price is 10 + 2.5, rounded up to 13, so 12 is one too few. The refused purchase
        // takes nothing and leaves the offer open, and the same GID works again once the purse
        // holds exactly 13.
        purse.CalKuangShiNum(12, isSendEvent: false);
        run.Logic.SelectClientRandomSkill(run.Player, offer.GID, skill);
        Assert.Equal((12, false, 0), (purse.ShowKuangShi, offer.SkillList[0].IsBuy, run.Logic.GetPlayerSkillLevel(1, (uint)skill)));
        purse.CalKuangShiNum(1, isSendEvent: false);
        run.Logic.SelectClientRandomSkill(run.Player, offer.GID, skill);
        Assert.Equal((0, true, 1), (purse.ShowKuangShi, offer.SkillList[0].IsBuy, run.Logic.GetPlayerSkillLevel(1, (uint)skill)));

        // Buying doesn't close the shop. The event stays incomplete until the start command is
        // given.
        Assert.False(run.Logic.CheckIsCompeletedTimeOverEvent());
        run.Logic.StartPlaySpecialLevel(true);
        Assert.True(run.Logic.CheckIsCompeletedTimeOverEvent());
    }

    [Fact]
    public void On_the_immortal_path_pets_appear_after_a_revival()
    {
        using var run = new LevelRun(LevelRun.Param(LevelLogicType.XianDaoXunDanLevelType, static player => player.m_petList.Add(new() { m_petID = 7 })));
        run.RunTo(2);
        Assert.Equal(0, CountPets());
        TestBattle.Hit(run.Player, 500);
        // Revives the player directly, without running the clock, so the pet has to be created
        // within this call.
        run.Logic.RelivePlayer(run.Player, 1, 0);
        Assert.Equal(1, CountPets());

        int CountPets() => run.Battle.Context.actorMgr.GetAllActorsBySide(ActorEntitySide.SideAtk).Count(static actor => actor is PetEntity);
    }

    [Fact]
    public void On_the_immortal_path_a_skill_can_be_a_set_of_buffs()
    {
        using var run = new LevelRun(LevelRun.Param(LevelLogicType.XianDaoXunDanLevelType));
        Assert.Equal([TestBuffs.Calm], Learn());
        // The second level replaces the buffs of the first: Calm must be gone, not merely joined
        // by the other two.
        Assert.Equal([TestBuffs.Shield, TestBuffs.Finisher], Learn());

        IEnumerable<int> Learn()
        {
            Assert.True(run.Player.RandomSkillCmpt!.ProcessLibrarySkill(TestTables.Eye, forceCalcByClient: false));
            // The query is lazy and reads the buffs when Assert.Equal enumerates it, before the
            // next call of Learn. Storing both results and comparing them later would show the
            // final buffs twice. The order of the array decides the order of the result.
            return new[] { TestBuffs.Calm, TestBuffs.Shield, TestBuffs.Finisher }.Where(id => run.Player.BuffMgr!.GetBuffStackNum(id) > 0);
        }
    }

    [Fact]
    public void The_skill_editor_plays_queued_skills_in_order()
    {
        var param = LevelRun.Param(LevelLogicType.SkillEditorType);
        param.SkillEditorParam = new SkillEditorRunParam();
        using var run = new LevelRun(param);
        var ctrl = run.Player.GetCmpt<HeroSkillPreviewCtrl>()!;
        ctrl.DoSkill(TestTables.Leap, 1);
        // Queued while the first skill hasn't run yet, so it must wait instead of replacing it.
        ctrl.DoSkill(TestTables.Strike, 1);
        run.RunTo(1);
        // The expected place is 25 tenths, or 2.5 units, along z. Anything closer than half a unit
        // passes, so the exact end of the movement may vary a little.
        Assert.Equal(new TSVector(0, 0, FP.EN1 * 25), run.Player.Position, (a, b) => TSVector.Distance(a, b) < FP.Half);
        // The queue has been played by now, so a further skill must start within the next 0.1
        // seconds.
        ctrl.DoSkill(TestTables.Strike, 1);
        run.RunTo(1.1f);
        Assert.Equal(TestTables.Strike, run.Player.SkillCaster!.CurrSkillId);
    }
}
