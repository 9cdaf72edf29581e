namespace BattleCore;

/// <summary>Gives its owner another buff whenever his MP change and are within a range.</summary>
public sealed class BuffMpRangeActiveBuffFunc : BuffBaseFunc
{
    private FP m_startPercent;
    private FP m_endPercent;
    private uint m_buffID;

    protected override void OnCreate()
    {
        (m_startPercent, m_endPercent, m_buffID) = (Share(0), Share(1), m_config.FuncParam[2]);
        AddEventListener(ActorEntityEventType.ActorMpChg, CheckMp);
        CheckMp();
    }

    private void CheckMp()
    {
        ActorData data = m_owner.ActorData;
        FP percent = data.MP / data.AttrData.MaxMP;
        if (percent >= m_startPercent && percent <= m_endPercent)
            AddBuff(m_buffID);
    }
}
