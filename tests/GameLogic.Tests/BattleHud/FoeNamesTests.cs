/*
 * Joins the config tables from the story's levels through waves and pools to the monsters, and
 * checks that the model of each normal monster or boss has a name.
 */
using GameLogic.Tests.Frame;
using PracticeServer;
using Q9Game;
using ResDef;
using MonsterType = BattleCore.MonsterType;

namespace GameLogic.Tests.BattleHud;

public sealed class FoeNamesTests : FrameTest
{
    /// <summary>Otherwise a defeat names only the blow. Things to break and who strikes from out of sight have no name.</summary>
    [Fact]
    public void Every_foe_of_the_story_has_a_name()
    {
        var pools = Tables<LevelWaveConfig>.Rows.Where(static wave => Progress.Story.Exists(level => level.LevelID == wave.LevelID))
            .Join(Tables<WavePoolConfig>.Rows, static wave => wave.WavePoolID, static pool => pool.WavePoolID, static (_, pool) => pool.MonsterPoolID);
        // Waves can share pools, and pools can share monsters, so duplicates are dropped after
        // each join.
        var foes = pools.Distinct().Join(Tables<WaveMonsterConfig>.Rows, static pool => pool, static row => row.PoolID, static (_, row) => row.MonsterID)
            .Distinct().Join(Tables<MonsterCfg>.Rows, static id => id, static foe => foe.MonsterID, static (_, foe) => foe)
            .Where(static foe => (MonsterType)foe.Type is MonsterType.MonsterNormalType or MonsterType.MonsterBossType).ToList();
        // Without this, a join that finds nothing would let the test pass.
        Assert.NotEmpty(foes);
        // Compares IDs, so a failure lists the nameless monsters.
        Assert.Empty(foes.Where(static foe => FoeNames.GetModelName(foe.ModelID).Length == 0).Select(static foe => foe.MonsterID));
    }
}
