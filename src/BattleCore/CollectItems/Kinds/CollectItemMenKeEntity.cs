namespace BattleCore;

/// <summary>A sect member who joins the player for whom he came.</summary>
public sealed class CollectItemMenKeEntity(BattleContext context, uint gid) : CollectItemPlayerEntity(context, gid)
{
    protected override ActorEntity Collector(ActorEntity player) => ToAtkActor ?? player;
}
