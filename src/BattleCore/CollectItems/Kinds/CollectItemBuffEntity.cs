namespace BattleCore;

public sealed class CollectItemBuffEntity(BattleContext context, uint gid) : CollectItemPlayerEntity(context, gid)
{
    protected override void Apply(ActorEntity player) => player.BuffMgr?.AddBuff(ItemCfg.FuncParam1, player);
}
