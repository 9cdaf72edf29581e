namespace BattleCore;

/// <summary>A sect member who joins the player for whom the item was dropped.</summary>
public sealed class CollectItemMenKeEntity(BattleContext context, uint gid) : CollectItemPlayerEntity(context, gid)
{
    protected override ActorEntity GetCollector(ActorEntity player) => ToAtkActor ?? player;
}
