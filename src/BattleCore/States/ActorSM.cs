namespace BattleCore;

/// <summary>An actor's state machine. The state can't be set directly, only requested by the actor's events.</summary>
public sealed class ActorSM : XStateMachine
{
    public override void FixedUpdate(FP deltaTime) => CurrentState?.OnUpdate(null);

    protected override void OnCreate()
    {
        OwnActor.CurrState = ActorStateID.Idle;
        AddEventListener<ActorStateEvent, object?>(ActorEntityEventType.ActorStateEvent, OnChangeActorStateEvent);
    }

    protected override void initializeStateMachine()
    {
        AddState(new ActorIdleState());
        AddState(new ActorMoveState());
        AddState(new ActorSkillState());
        AddState(new ActorDieState());
        AddState(new ActorStunState());
        AddState(new ActorAppearState());
    }

    protected override void OnStateChange()
    {
        OwnActor.CurrState = CurrentState!.stateID;

        // An actor can be hit but not killed while it appears, so a deadly hit takes effect afterwards.
        if (OldStateID == ActorStateID.Appear && OwnActor.ActorData is { HP: < 1, AttrData.MaxHP: > 0 })
            CurrentState.OnReason(ActorStateEvent.Actor_Die, null);
    }

    private void OnChangeActorStateEvent(ActorStateEvent actorEvent, object? data) => CurrentState?.OnReason(actorEvent, data);
}
