namespace BattleCore;

/// <summary>An item that gives a buff to the player who picks it up.</summary>
public sealed class CollectItemBuffEntity(BattleContext context, uint gid) : CollectItemPlayerEntity(context, gid)
{
    protected override void Apply(ActorEntity player) => player.BuffMgr?.AddBuff(ItemCfg.FuncParam1, player);
}
