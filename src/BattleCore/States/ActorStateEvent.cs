namespace BattleCore;

/// <summary>Events for an actor's state machine. The current state decides whether they have an effect.</summary>
public enum ActorStateEvent
{
    NullTransitionID,
    Actor_Move,
    Actor_StopMove,
    Actor_Arrived,
    Actor_Skill_Cast,
    Actor_Finish_Cast,
    Actor_Enter_Stun,
    Actor_Finish_Stun,
    Actor_Die,
    Actor_Relive,
    Actor_EnterAppear,
    Actor_LeaveAppear,
    Actor_State_Max,
}
