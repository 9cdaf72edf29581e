namespace BattleCore;

/// <summary>Base of items that only have an effect when a player collects them.</summary>
public abstract class CollectItemPlayerEntity(BattleContext context, uint gid) : CollectItemEntity(context, gid)
{
    protected sealed override void OnCollectSucc(ActorEntity actor)
    {
        if (!ActorEntityHelper.IsPlayerActor(actor))
            return;

        Apply(actor);
        Logic.OnOnCollectSucc(GetCollector(actor), this);
    }

    protected virtual void Apply(ActorEntity player)
    {
    }

    /// <summary>Returns the actor that the level is notified of as the collector.</summary>
    protected virtual ActorEntity GetCollector(ActorEntity player) => player;
}
