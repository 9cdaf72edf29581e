/*
 * Collects a monster's assets into a fresh metadata object and compares the resulting lists.
 * Summons that lead back to a monster must add nothing twice, and a boss must also bring the model
 * of its later shape.
 */
namespace BattleCore.Tests.Cache;

public sealed class BattleCacheHelperTests
{
    [Fact]
    public void Recursive_summons_list_a_monsters_assets_only_once()
    {
        var meta = new BattleCacheMetaData();
        BattleCacheHelper.CollectMonster(meta, TestTables.PackLeader);
        Assert.Equal([2u], meta.m_modelIdList);
        Assert.Equal([7], meta.m_soundList);
        Assert.Equal([TestBuffs.Strength], meta.m_buffList);
        Assert.Equal(["Effect/Howl"], meta.m_prefabList);
    }

    [Fact]
    public void The_shape_that_a_boss_takes_later_is_listed_too()
    {
        var meta = new BattleCacheMetaData();
        BattleCacheHelper.CollectMonster(meta, TestTables.Boss);
        Assert.Equal([2u, 1u], meta.m_modelIdList);
    }
}
