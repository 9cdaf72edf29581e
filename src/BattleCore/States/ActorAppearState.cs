/*
 * Holds an actor until OnUpdate finds the early warning time over, or a move or skill event ends
 * it sooner. Stun and death events are dropped here; ActorSM raises the death afterwards if HP is
 * below 1.
 */
namespace BattleCore;

/// <summary>The state in which an actor appears. It ends after a time.</summary>
public sealed class ActorAppearState : SMBaseState
{
    private FP m_startTime;

    public override ActorStateID stateID => ActorStateID.Appear;

    public override ActorStateID GetOutputState(ActorStateEvent trans) => trans switch
    {
        ActorStateEvent.Actor_Move => ActorStateID.Move,
        ActorStateEvent.Actor_LeaveAppear => ActorStateID.Idle,
        ActorStateEvent.Actor_Skill_Cast => ActorStateID.Skill,
        _ => ActorStateID.NullStateID,
    };

    public override void OnEnter(object? data)
    {
        m_startTime = Context.time;
        OwnActor.ActorAppearEnterState();
    }

    public override void OnUpdate(object? data)
    {
        // Entered at 5 with a warning time of 2, it ends at the first update from 7 on.
        if (Context.time - m_startTime >= OwnActor.GetEarlyWarningTime())
            OnReason(ActorStateEvent.Actor_LeaveAppear, null);
    }

    public override void OnLeave() => OwnActor.ActorAppearLeaveState();
}
