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
}
