namespace BattleCore;

/// <summary>What is asked of an actor's state machine; its state decides whether anything comes of it.</summary>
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
