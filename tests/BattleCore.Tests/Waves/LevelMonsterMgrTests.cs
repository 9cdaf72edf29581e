/*
 * Plays whole levels and checks how monster waves start, follow each other, are skipped and end
 * the battle. Each test creates its own LevelRun, advances it with RunTo, kills monsters through
 * TestBattle.Hit and then reads the wave manager's monster list or the recorded visual events.
 * Hits only take monsters out of the fight; the next wave shows after a further RunTo.
 */
namespace BattleCore.Tests.Waves;

public class LevelMonsterMgrTests
{
    [Fact]
    public void Waves_come_in_order_and_the_last_one_wins_the_battle()
    {
        using var run = new LevelRun(LevelRun.Param(level: TestMaps.Field));
        var waves = run.Logic.m_monsterMgr!;
        run.RunTo(1);
        Assert.Equal([1, 2], Announced());
        Assert.Equal([TestTables.Wolf, TestTables.Wolf, TestTables.Wolf, TestTables.Charger], Monsters());

        // The boss comes after all of them, and is announced one frame before.
        KillAll(TestTables.Wolf);
        run.RunTo(2);
        // The wolves' death alone doesn't bring the boss, as the charger of the second wave still
        // lives.
        Assert.Equal([TestTables.Charger], Monsters());
        KillAll(TestTables.Charger);
        run.RunTo(3);
        Assert.Equal([1, 2, 3], Announced());
        Assert.Equal(2u, run.GetLastEvent<LevelShowBossPosData>(EntityVisualEvent.LEVEL_BOSS_SHOW_POS).ModelId);
        Assert.Equal([TestTables.Boss], Monsters());
        // Counts from zero, unlike the announced numbers: the third wave gives 2.
        Assert.Equal(2, waves.GetCurLevelPlayWaveCount());

        // KillAll hits a monster once per call, and the boss takes three such hits before the
        // battle is won.
        for (var bar = 0; bar < 3; bar++)
            KillAll(TestTables.Boss);

        run.RunTo(3.2f);
        Assert.Equal(BattleEndReason.Reason_KillAllMonster, run.Battle.Battle.BattleEndReason);

        // The level's jar monster is in the same list but belongs to no wave checked here, so it
        // is left out.
        uint[] Monsters() => [.. waves.GetMonsterList().Select(monster => monster.ActorCfgID).Where(id => id != TestMaps.JarMonster)];

        int[] Announced() =>
        [
            .. run.Events.Where(e => e.Id == EntityVisualEvent.LEVEL_SHOW_MONSTER_WAVE).Select(e => ((LevelMonsterWaveParam)e.Param!).curWave),
        ];

        void KillAll(uint id)
        {
            // FindAll makes a new list, so a hit may remove a monster from the manager's list
            // without breaking this loop.
            foreach (var monster in waves.GetMonsterList().FindAll(monster => monster.ActorCfgID == id))
                TestBattle.Hit(monster, 500, run.Player);
        }
    }

    /// <summary>Of three wolves, two are enough. All may die at once.</summary>
    [Theory]
    [InlineData(1, false)]
    [InlineData(2, true)]
    [InlineData(3, true)]
    public void A_wave_starts_once_most_monsters_of_the_previous_one_are_dead(int fallen, bool comes)
    {
        using var run = new LevelRun(LevelRun.Param(level: TestMaps.Chain));
        run.RunTo(1);
        // Read again after the next RunTo, so the test relies on this being the manager's live
        // list and not a snapshot.
        var monsters = run.Logic.m_monsterMgr!.GetMonsterList();
        foreach (var wolf in monsters.FindAll(monster => monster.ActorCfgID == TestTables.Wolf).Take(fallen))
            TestBattle.Hit(wolf, 500, run.Player);

        run.RunTo(2);
        Assert.Equal(comes, monsters.Exists(monster => monster.ActorCfgID == TestTables.Charger));
    }

    /// <summary>Skipping starts a wave at once. Clearing removes its monsters without drops.</summary>
    [Fact]
    public void Waves_can_be_skipped_and_cleared()
    {
        using var run = new LevelRun(LevelRun.Param(level: TestMaps.Field));
        var waves = run.Logic.m_monsterMgr!;
        // Called before the first frame, so the wolves of wave 0 never appear. Index 1 is the
        // charger's wave.
        waves.ToWaveMonsterByIndex(1);
        run.RunTo(1);
        Assert.Equal([TestMaps.JarMonster, TestTables.Charger], waves.GetMonsterList().Select(monster => monster.ActorCfgID));
        waves.FreeFrontWaves();
        waves.FreeFrontMonsters();
        // Clearing takes the charger but leaves the jar monster, and the wave count below stays at
        // 1.
        Assert.Equal(TestMaps.JarMonster, Assert.Single(waves.GetMonsterList()).ActorCfgID);
        Assert.Equal(1, waves.GetCurLevelPlayWaveCount());
        // No collectable lies on the map, which shows that the charger was removed without
        // dropping anything.
        Assert.Equal(0, run.Battle.Context.levelMapGrid2dMgr.CollectDataIndexer.m_totalEntityCount);
    }

    /// <summary>Three for each player. Two players close together share theirs.</summary>
    [Theory]
    [InlineData(0, 3)]
    [InlineData(50, 6)]
    public void Monsters_spawn_for_each_player_or_pair_of_players(int apart, int wolves)
    {
        var param = LevelRun.Param(level: TestMaps.Field);
        // The second player's data is taken from another parameter object, with a role ID of its
        // own.
        param.AddPlayerCreateParam(LevelRun.Param(more: player => player.roleId = 2).GetPlayerParam(0));
        using var run = new LevelRun(param);
        // Must happen before the first frame, since the wave spawns by where the players stand
        // then. At 50 apart each gets three wolves, 3 + 3 = 6; at 0 they share three.
        run.Battle.Context.actorMgr.GetPlayerEntityList()[1].Position = new TSVector(apart, 0, 0);
        run.RunTo(0.2f);
        Assert.Equal(wolves, run.Logic.m_monsterMgr!.GetMonsterList().Count(monster => monster.ActorCfgID == TestTables.Wolf));
    }
}
