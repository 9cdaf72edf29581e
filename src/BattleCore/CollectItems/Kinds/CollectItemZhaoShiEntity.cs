namespace BattleCore;

/// <summary>A scroll that equips a special move. It has no effect yet: no level overrides ClientEquipZhaoShi.</summary>
public sealed class CollectItemZhaoShiEntity(BattleContext context, uint gid) : CollectItemPlayerEntity(context, gid)
{
    protected override void Apply(ActorEntity player) => Logic.ClientEquipZhaoShi(player, ItemCfg.FuncParam1);
}
