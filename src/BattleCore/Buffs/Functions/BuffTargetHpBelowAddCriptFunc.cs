namespace BattleCore;

/// <summary>Makes every hit critical on targets whose HP are at or below a percentage.</summary>
public sealed class BuffTargetHpBelowAddCriptFunc : BuffBaseFunc
{
    private FP m_hpPercent;

    protected override void OnCreate()
    {
        m_hpPercent = GetFraction(0);
        BuffMgr.AddCritAdjustFunc(ProcessCrit);
    }

    protected override void OnDestroy() => BuffMgr.RemoveCritAdjustFunc(ProcessCrit);

    private FP ProcessCrit(ActorEntity target) => target.ActorData.HpPercent <= m_hpPercent ? FP.One : FP.Zero;
}
