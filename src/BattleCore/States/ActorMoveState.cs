/*
 * Only maps events to next states; the walking itself isn't done here.
 */
namespace BattleCore;

/// <summary>The state in which an actor walks.</summary>
public sealed class ActorMoveState : SMBaseState
{
    public override ActorStateID stateID => ActorStateID.Move;

    /// <summary>
    /// A repeated Actor_Move gives NullStateID, so an actor that already walks doesn't leave and
    /// enter the state again.
    /// </summary>
    public override ActorStateID GetOutputState(ActorStateEvent trans) => trans switch
    {
        ActorStateEvent.Actor_Skill_Cast => ActorStateID.Skill,
        ActorStateEvent.Actor_Enter_Stun => ActorStateID.Stun,
        ActorStateEvent.Actor_Arrived or ActorStateEvent.Actor_StopMove => ActorStateID.Idle,
        ActorStateEvent.Actor_Die => ActorStateID.Die,
        _ => ActorStateID.NullStateID,
    };
}
