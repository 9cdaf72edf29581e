namespace BattleCore.Tests.Cache;

public sealed class BattleCacheHelperTests
{
    [Fact]
    public void What_a_monster_needs_is_found_once_though_its_skill_calls_its_like()
    {
        var meta = new BattleCacheMetaData();
        BattleCacheHelper.CollectMonster(meta, TestTables.PackLeader);
        Assert.Equal([2u], meta.m_modelIdList);
        Assert.Equal([7], meta.m_soundList);
        Assert.Equal([TestBuffs.Strength], meta.m_buffList);
        Assert.Equal(["Effect/Howl"], meta.m_prefabList);
    }
}
