namespace BattleCore;

/// <summary>Something on the ground that a player can pick up.</summary>
public abstract class CollectItemEntity(BattleContext context) : Entity(context)
{
    /// <summary>The way of picking up for which only the item's own radius counts.</summary>
    public const int PickUpByItemRadius = 2;

    public abstract FP PickRadius { get; }

    public abstract int GetPickUpType();

    public abstract bool IsPickIng();

    public abstract void TryCollect(ActorEntity actor);
}
