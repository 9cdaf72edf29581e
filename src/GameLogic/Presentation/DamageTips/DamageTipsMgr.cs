using DamageInfo = BattleCore.DamageInfo;
using FuncIdDef = ResDef.FuncIdDef;

namespace Q9Game;

/// <summary>Shows damage and healing numbers over actors, up to a limit at once.</summary>
public sealed class DamageTipsMgr : Singleton<DamageTipsMgr>
{
    /// <summary>Seconds between two updates of the numbers.</summary>
    private const float c_interval = 0.03f;

    private readonly int m_maxTipsNum = ParamConfigMgr.Instance.GetIntParam(FuncIdDef.DamageTipMaxCount);
    private readonly List<DamageTips> m_allDamageTips = [];
    private GameTimer? m_updateTimer;

    public void ShowDamageTips(GameActor? actor, DamageInfo? damageInfo)
    {
        if (actor == null || damageInfo is null || !ShouldShow(damageInfo) || m_allDamageTips.Count >= m_maxTipsNum)
            return;

        // The player sees the damage to his hero on the HP bar. As the lord of a city he only watches.
        if (actor.IsCtrlActor && !BattleSys.Instance.IsRoyalBattleChengZhu())
            return;

        var tip = GameMemPool<DamageTips>.Instance.Alloc();
        tip.InitDamage(actor, damageInfo);
        m_allDamageTips.Add(tip);
        if (m_updateTimer is null)
            GameTimerMgr.Instance.CreateLoopTimer(ref m_updateTimer, nameof(DamageTipsMgr), c_interval, Update);
    }

    public void OnLeaveLevel()
    {
        foreach (var tip in m_allDamageTips)
            GameMemPool<DamageTips>.Instance.Free(tip);

        m_allDamageTips.Clear();
        GameTimerMgr.Instance.DestroyTimer(ref m_updateTimer);
    }

    private static bool ShouldShow(DamageInfo damage) => damage.damage != 0 || damage.isMiss || damage.addMP > 0
        || damage.m_runtimeOption.m_noDeathBlock >= 1 || damage.m_runtimeOption.m_hitShield >= 1;

    private void Update()
    {
        for (var i = m_allDamageTips.Count - 1; i >= 0; i--)
        {
            var tip = m_allDamageTips[i];
            if (tip.Update())
                continue;

            GameMemPool<DamageTips>.Instance.Free(tip);
            m_allDamageTips.RemoveAt(i);
        }
    }
}
