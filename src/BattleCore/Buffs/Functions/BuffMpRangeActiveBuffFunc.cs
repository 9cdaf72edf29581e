namespace BattleCore;

/// <summary>Adds another buff to the owner whenever its MP change and are within a range.</summary>
public sealed class BuffMpRangeActiveBuffFunc : BuffBaseFunc
{
    private FP m_startPercent;
    private FP m_endPercent;
    private uint m_buffID;

    protected override void OnCreate()
    {
        m_startPercent = GetFraction(0);
        m_endPercent = GetFraction(1);
        m_buffID = m_config.FuncParam[2];
        AddEventListener(ActorEntityEventType.ActorMpChg, CheckMp);
        CheckMp();
    }

    private void CheckMp()
    {
        var data = m_owner.ActorData;
        var percent = data.MP / data.AttrData.MaxMP;
        if (percent >= m_startPercent && percent <= m_endPercent)
            AddBuff(m_buffID);
    }
}
