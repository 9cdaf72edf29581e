namespace BattleCore;

/// <summary>The state in which an actor can neither walk nor cast, until the stun ends.</summary>
public sealed class ActorStunState : SMBaseState
{
    public override ActorStateID stateID => ActorStateID.Stun;

    public override ActorStateID GetOutputState(ActorStateEvent trans) => trans switch
    {
        ActorStateEvent.Actor_Finish_Stun => ActorStateID.Idle,
        ActorStateEvent.Actor_Die => ActorStateID.Die,
        _ => ActorStateID.NullStateID,
    };
}
