/*
 * Init copies the actor's identity, side, position, facing and attributes, so readers need not go
 * back to the entity; ActorSnapshotMgr takes the object from a pool, initialises it and frees it
 * on the last release.
 */
namespace BattleCore;

/// <summary>The state of a dead actor, for effects that still need it.</summary>
public sealed class ActorSnapshot : FMemPoolObject
{
    public ActorAttrData attrData { get; } = new();

    public uint actorId { get; private set; }

    public ActorEntitySide actorEntitySide { get; private set; }

    public TSVector currPos { get; private set; }

    public TSVector currForward { get; private set; }

    public void InitFromPool()
    {
    }

    public void Destroy()
    {
    }

    public void Init(ActorEntity actor)
    {
        actorId = actor.ActorID;
        actorEntitySide = actor.ActorEntitySide;
        currPos = actor.Position;
        currForward = actor.Forward;
        attrData.Set(actor.ActorData.AttrData);
    }
}
