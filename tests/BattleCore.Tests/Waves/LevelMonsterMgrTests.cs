namespace BattleCore.Tests.Waves;

public class LevelMonsterMgrTests
{
    [Fact]
    public void Waves_come_in_order_and_the_last_one_wins_the_battle()
    {
        using var run = new LevelRun(LevelRun.Param(level: TestMaps.Field));
        LevelMonsterMgr waves = run.Logic.m_monsterMgr!;
        run.RunTo(1);
        Assert.Equal([1, 2], Announced());
        Assert.Equal([TestTables.Wolf, TestTables.Wolf, TestTables.Wolf, TestTables.Charger], Monsters());

        // The boss waits for all of them, and is announced a frame before it comes.
        KillAll(TestTables.Wolf);
        run.RunTo(2);
        Assert.Equal([TestTables.Charger], Monsters());
        KillAll(TestTables.Charger);
        run.RunTo(3);
        Assert.Equal([1, 2, 3], Announced());
        Assert.Equal(2u, run.Last<LevelShowBossPosData>(EntityVisualEvent.LEVEL_BOSS_SHOW_POS).ModelId);
        Assert.Equal([TestTables.Boss], Monsters());
        Assert.Equal(2, waves.GetCurLevelPlayWaveCount());

        for (int bar = 0; bar < 3; bar++)
            KillAll(TestTables.Boss);
        run.RunTo(3.2f);
        Assert.Equal(BattleEndReason.Reason_KillAllMonster, run.Battle.Battle.BattleEndReason);

        uint[] Monsters() => [.. waves.GetMonsterList().Select(monster => monster.ActorCfgID).Where(id => id != TestMaps.JarMonster)];

        int[] Announced() => [.. run.Events.Where(e => e.Id == EntityVisualEvent.LEVEL_SHOW_MONSTER_WAVE).Select(e => ((LevelMonsterWaveParam)e.Param!).curWave)];

        void KillAll(uint id)
        {
            foreach (ActorEntity monster in waves.GetMonsterList().FindAll(monster => monster.ActorCfgID == id))
                TestBattle.Hit(monster, 500, run.Player);
        }
    }

    /// <summary>Jumping plays a wave at once; clearing takes its monsters, which drop nothing.</summary>
    [Fact]
    public void Waves_can_be_skipped_and_cleared()
    {
        using var run = new LevelRun(LevelRun.Param(level: TestMaps.Field));
        LevelMonsterMgr waves = run.Logic.m_monsterMgr!;
        waves.ToWaveMonsterByIndex(1);
        run.RunTo(1);
        Assert.Equal([TestMaps.JarMonster, TestTables.Charger], waves.GetMonsterList().Select(monster => monster.ActorCfgID));
        waves.FreeFrontWaves();
        waves.FreeFrontMonsters();
        Assert.Equal(TestMaps.JarMonster, Assert.Single(waves.GetMonsterList()).ActorCfgID);
        Assert.Equal(1, waves.GetCurLevelPlayWaveCount());
        Assert.Equal(0, run.Battle.Context.levelMapGrid2dMgr.CollectDataIndexer.m_totalEntityCount);
    }
}
