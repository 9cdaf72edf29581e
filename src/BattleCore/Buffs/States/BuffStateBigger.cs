/*
 * Entering and leaving both call ChangeScale, which blends from the current scale to the new one
 * with a frame timer, or sets it at once if the configured time is practically zero.
 */
namespace BattleCore;

/// <summary>Scales the actor by the parameter until the state ends.</summary>
public sealed class BuffStateBigger(ActorEntity actor) : BuffState(actor, BuffStateID.BUFF_STATE_BIGGER)
{
    private readonly FP m_durTime = ParamConfigMgr.Instance.GetFloatParam(FuncIdDef.BuffStateBiggerChangeTime);
    private FTimer? m_timerChangedScale;
    private FP m_currScale = FP.One;
    private FP m_startScale;
    private FP m_destScale = FP.One;
    private FP m_startTime;

    /// <summary>
    /// BuffStateMgr calls Leave just before this, which may have started a timer for shrinking
    /// back.
    /// </summary>
    public override void OnDestroy() => Context.timerMgr.DestroyTimer(ref m_timerChangedScale);

    protected override void OnEnter(FP param) => ChangeScale(param);

    protected override void OnLeave() => ChangeScale(FP.One);

    private void ChangeScale(FP scale)
    {
        Context.timerMgr.DestroyTimer(ref m_timerChangedScale);
        m_destScale = scale;
        m_startTime = Context.time;
        // Starting from the current scale avoids a jump: a state left at 1.5 on the way to 2
        // shrinks from 1.5.
        m_startScale = m_currScale;
        if (m_durTime <= FP.EN4)
            SetScale(scale);
        else
            Context.timerMgr.CreateLoopFrameTimer(ref m_timerChangedScale, "StateBigger", UpdateScale);
    }

    private void UpdateScale()
    {
        // From 1 to 2 in 0.5 seconds, the scale after 0.2 seconds is 1.4. The cap makes the last
        // step hit the target exactly and ends the timer.
        var amount = TSMath.Min(FP.One, (Context.time - m_startTime) / m_durTime);
        SetScale(m_startScale + (m_destScale - m_startScale) * amount);
        if (amount == FP.One)
            Context.timerMgr.DestroyTimer(ref m_timerChangedScale);
    }

    private void SetScale(FP scale)
    {
        m_currScale = scale;
        m_actor.SetScale(scale);
    }
}
