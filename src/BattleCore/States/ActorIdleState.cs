/*
 * Only maps events to next states, since entering, updating and leaving do nothing here. ActorSM
 * adds it first, which makes it the initial state.
 */
namespace BattleCore;

/// <summary>The state in which an actor stands and can do anything.</summary>
public sealed class ActorIdleState : SMBaseState
{
    public override ActorStateID stateID => ActorStateID.Idle;

    /// <summary>
    /// No other state leads to Appear.
    /// </summary>
    public override ActorStateID GetOutputState(ActorStateEvent trans) => trans switch
    {
        ActorStateEvent.Actor_Move => ActorStateID.Move,
        ActorStateEvent.Actor_Enter_Stun => ActorStateID.Stun,
        ActorStateEvent.Actor_Skill_Cast => ActorStateID.Skill,
        ActorStateEvent.Actor_Die => ActorStateID.Die,
        ActorStateEvent.Actor_EnterAppear => ActorStateID.Appear,
        _ => ActorStateID.NullStateID,
    };
}
