namespace BattleCore;

/// <summary>Lets another AI lead the actor; the parameter is its id.</summary>
public sealed class BuffStateConfusion(ActorEntity actor) : BuffState(actor, BuffStateID.BUFF_STATE_CONFUSION)
{
    protected override void OnEnter(FP param) => ChangeAI((uint)param.AsInt());

    protected override void OnLeave() => ChangeAI(m_actor.GetAITaskID());

    private void ChangeAI(uint aiTaskId)
    {
        // An actor on its way out thinks no more.
        if (m_actor.GetCmpt<AICmpt>() is not { IsDestroyed: false } ai)
            return;
        ai.PauseAI();
        ai.ChangeAI(aiTaskId);
        ai.Resume();
    }
}
