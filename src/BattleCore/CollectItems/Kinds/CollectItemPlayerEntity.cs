namespace BattleCore;

/// <summary>Does something for the player who picks it up, and nothing for anybody else.</summary>
public abstract class CollectItemPlayerEntity(BattleContext context, uint gid) : CollectItemEntity(context, gid)
{
    protected sealed override void OnCollectSucc(ActorEntity actor)
    {
        if (!ActorEntityHelper.IsPlayerActor(actor))
            return;
        Apply(actor);
        Logic.OnOnCollectSucc(Collector(actor), this);
    }

    protected virtual void Apply(ActorEntity player)
    {
    }

    /// <summary>Who the level is told has got it.</summary>
    protected virtual ActorEntity Collector(ActorEntity player) => player;
}
