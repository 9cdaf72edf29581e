namespace BattleCore;

/// <summary>Gives its owner another buff whenever his MP change and are within a range.</summary>
public sealed class BuffMpRangeActiveBuffFunc : BuffBaseFunc
{
    protected override void OnCreate()
    {
        AddEventListener(ActorEntityEventType.ActorMpChg, CheckMp);
        CheckMp();
    }

    private void CheckMp()
    {
        ActorData data = m_owner.ActorData;
        FP percent = data.MP / data.AttrData.MaxMP;
        if (percent >= Share(0) && percent <= Share(1))
            AddBuff(m_config.FuncParam[2]);
    }
}
