namespace BattleCore;

/// <summary>A retainer's card: the view deals a random one of the player's retainers, whom he can then summon.</summary>
public sealed class CollectItemMenKeEntity(BattleContext context, uint gid) : CollectItemPlayerEntity(context, gid)
{
    protected override ActorEntity GetCollector(ActorEntity player) => ToAtkActor ?? player;
}
