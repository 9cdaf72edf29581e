namespace BattleCore;

/// <summary>The state machine of an actor. Nobody sets a state: others ask for it through the actor's events.</summary>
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

        // An appearing actor can be hit but can't die, so a deadly hit counts when it has appeared.
        if (OldStateID == ActorStateID.Appear && OwnActor.ActorData is { HP: < 1, AttrData.MaxHP: > 0 })
            CurrentState.OnReason(ActorStateEvent.Actor_Die, null);
    }

    private void OnChangeActorStateEvent(ActorStateEvent actorEvent, object? data) => CurrentState?.OnReason(actorEvent, data);
}
