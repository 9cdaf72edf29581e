namespace BattleCore;

/// <summary>The states of an item to collect, in their order.</summary>
public enum CollectItemState
{
    Appear = 0, // flies from its source to the ground
    Idle = 1, // lies on the ground
    StartCollect = 2, // claimed by an actor in this frame
    BeCollecting = 3, // flies to the actor
    Collected = 4, // has taken effect
    Free = 5, // is removed
}
