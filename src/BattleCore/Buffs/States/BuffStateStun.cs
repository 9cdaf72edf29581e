namespace BattleCore;

/// <summary>Puts the actor's state machine in the stun state.</summary>
public sealed class BuffStateStun(ActorEntity actor) : BuffState(actor, BuffStateID.BUFF_STATE_STUN)
{
    protected override void OnEnter(FP param) => ActorEntityEventHelper.SendStateEvent(m_actor, ActorStateEvent.Actor_Enter_Stun);

    protected override void OnLeave() => ActorEntityEventHelper.SendStateEvent(m_actor, ActorStateEvent.Actor_Finish_Stun);
}
