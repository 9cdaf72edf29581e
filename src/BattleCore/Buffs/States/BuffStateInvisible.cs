namespace BattleCore;

/// <summary>Makes the actor's view invisible. The actor can still be hit.</summary>
public sealed class BuffStateInvisible(ActorEntity actor) : BuffState(actor, BuffStateID.BUFF_STATE_INVISIBLE)
{
    protected override void OnEnter(FP param) => ActorEntityEventHelper.SendEnterBuffInvisible(m_actor, true);

    protected override void OnLeave() => ActorEntityEventHelper.SendEnterBuffInvisible(m_actor, false);
}
