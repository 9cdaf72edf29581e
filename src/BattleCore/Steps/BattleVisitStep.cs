namespace BattleCore;

/// <summary>Replays a recorded battle with one frame per call, independently of the clock, and stops at its last frame.</summary>
public sealed class BattleVisitStep : BattleStep
{
    private InputCmdDataSet? m_cmdSet;

    public void BindSource(InputCmdDataSet source) => m_cmdSet = source;

    public override void UpdateStep()
    {
        if (m_cmdSet is null || CurrFrameId >= m_cmdSet.TotalRunFrameCount || IsNeedWaitPrevFrameJob())
            return;

        StepNext();
        SchedureFrameJob(needJob: true);
    }
}
