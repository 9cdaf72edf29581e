/*
 * Finds the item types to attract through FuncParam2 and passes them to the level; without a
 * matching rule nothing is attracted.
 */
namespace BattleCore;

/// <summary>A gourd that attracts other items.</summary>
public sealed class CollectItemHuLuEntity(BattleContext context, uint gid) : CollectItemPlayerEntity(context, gid)
{
    protected override void Apply(ActorEntity player)
    {
        if (CollectItemCfgMgr.Instance.GetTieFuncConfig((uint)ItemCfg.FuncParam2) is { } rule)
            Logic.CollectItem(player, ItemCfg.FuncParam1, rule.TypeList);
    }
}
