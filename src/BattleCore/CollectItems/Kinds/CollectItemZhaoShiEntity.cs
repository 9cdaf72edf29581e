namespace BattleCore;

/// <summary>A scroll that equips a special move.</summary>
public sealed class CollectItemZhaoShiEntity(BattleContext context, uint gid) : CollectItemPlayerEntity(context, gid)
{
    protected override void Apply(ActorEntity player) => Logic.ClientEquipZhaoShi(player, ItemCfg.FuncParam1);
}
