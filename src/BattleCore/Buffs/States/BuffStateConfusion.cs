namespace BattleCore;

/// <summary>Replaces the actor's AI by the one whose id is the parameter.</summary>
public sealed class BuffStateConfusion(ActorEntity actor) : BuffState(actor, BuffStateID.BUFF_STATE_CONFUSION)
{
    protected override void OnEnter(FP param) => ChangeAI((uint)param.AsInt());

    protected override void OnLeave() => ChangeAI(m_actor.GetAITaskID());

    private void ChangeAI(uint aiTaskId)
    {
        // An actor that is being destroyed gets no AI any more.
        if (m_actor.GetCmpt<AICmpt>() is not { IsDestroyed: false } ai)
            return;

        ai.PauseAI();
        ai.ChangeAI(aiTaskId);
        ai.Resume();
    }
}
