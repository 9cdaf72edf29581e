/*
 * Turns an item's function type into an entity, and a pool into the rows to drop.
 * LevelCollectItemMgr uses the rows for monster drops and timed waves, then creates an entity for
 * each item it adds. The entity comes back uninitialised, so the caller must call Init and add it
 * to its lists.
 */
namespace BattleCore;

/// <summary>Creates items to collect and draws them from their pools.</summary>
public static class LevelCollectItemHelp
{
    /// <summary>OutputType of a pool's row that always drops, Param1 times.</summary>
    private const uint c_sureOutput = 2;

    /// <summary>
    /// Function types without a class of their own get the base CollectItemEntity.
    /// </summary>
    public static CollectItemEntity CreateCollectItemEntityByType(BattleContext context, uint gid, CollectItemFuncType funcType) => funcType switch
    {
        CollectItemFuncType.AddExp => new CollectItemExpEntity(context, gid),
        CollectItemFuncType.AddBuff => new CollectItemBuffEntity(context, gid),
        CollectItemFuncType.AddSkill => new CollectItemSkillEntity(context, gid),
        CollectItemFuncType.AddZhaoShi => new CollectItemZhaoShiEntity(context, gid),
        CollectItemFuncType.AddBootys => new CollectItemBootyEntity(context, gid),
        CollectItemFuncType.AddRandomSkill => new CollectItemBoxEntity(context, gid),
        CollectItemFuncType.AddCiTie => new CollectItemHuLuEntity(context, gid),
        CollectItemFuncType.AddKuangShi => new CollectItemKuangShiEntity(context, gid),
        CollectItemFuncType.AddMenKe => new CollectItemMenKeEntity(context, gid),
        CollectItemFuncType.AddLearnSkill => new CollectItemLearnSkillEntity(context, gid),
        _ => new CollectItemEntity(context, gid),
    };

    /// <summary>Returns the rows of a pool that always drop, and random other rows up to <paramref name="count"/>.</summary>
    public static List<CollectItemPoolConfig> GetRandomItemParam(BattleLevelLogic logic, uint poolID, uint count, Func<CollectItemPoolConfig, uint> getWeight)
    {
        List<CollectItemPoolConfig>? result = [];
        var candidates = new List<CollectItemPoolConfig>();
        foreach (var row in CollectItemCfgMgr.Instance.GetCollectPoolsCfgs(poolID))
        {
            // Applies to rows that always drop too: none is taken before the battle time reaches
            // its item's DropWaitingTime.
            if (CollectItemCfgMgr.Instance.GetItemCfg(row.ItemID) is not { } item || logic.Context.time < item.DropWaitingTime)
                continue;

            // Param1 is a number of copies here, while the callers' getWeight reads the same field
            // as the weight of the other rows.
            if (row.OutputType == c_sureOutput)
                result.AddRange(Enumerable.Repeat(row, (int)row.Param1));
            else
                candidates.Add(row);
        }

        // Subtracting an int from a uint gives a long, so a count of 2 with 3 sure rows yields -1,
        // then 0 draws, and all 3 rows are returned.
        var draws = (uint)Math.Max(count - result.Count, 0);
        LevelBootyHelper.RandomItem(logic.Context, candidates, draws, getWeight, isPutBackFunc: row => row.Param2 == 1, ref result);
        return result;
    }
}
