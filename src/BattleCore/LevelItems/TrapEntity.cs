/*
 * Checks on each update who stands in the area, buffs them and, if configured, destroys the trap
 * after a hit. Subclasses can suspend this through NeedCheckCollision.
 */
namespace BattleCore;

/// <summary>Adds a buff in every frame to all enemies of the monsters who stand on it.</summary>
public class TrapEntity(BattleContext context) : AreaItemEntity(context)
{
    private FTimer? m_delayDestroyTimer;

    /// <summary>Whether the trap is active at the moment.</summary>
    protected virtual bool NeedCheckCollision => true;

    protected override void OnUpdate()
    {
        if (!NeedCheckCollision)
            return;

        var hasHit = false;
        foreach (var actor in FindActors(s_monstersEnemies))
        {
            if (actor.CheckSetBuffStateId(BuffStateID.BUFF_STATE_NO_TRAP_DAMAGE))
                continue;

            // Counts even when BuffId is 0, so a trap without a buff can still destroy itself.
            hasHit = true;
            if (m_itemCfg.BuffId != 0)
                actor.BuffMgr?.AddBuff((int)m_itemCfg.BuffId, null, promoteVal: GetAtk());
        }

        if (hasHit && m_itemCfg.AutoDestroy == 1)
            DestroyAfterDelay();
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        // A pending timer would otherwise still call DestroyItem on the destroyed trap.
        Context.timerMgr.DestroyTimer(ref m_delayDestroyTimer);
    }

    /// <summary>
    /// Atk 100 with a rate of 0.5 gives 150; without level config Atk stays unchanged.
    /// </summary>
    private FP GetAtk() => m_itemCfg.Atk * (1 + (Context.logic?.m_curLevelBaseCfg?.AttackAddRate ?? FP.Zero));

    /// <summary>
    /// Repeated hits keep the first timer, so the delay runs from the first hit.
    /// </summary>
    private void DestroyAfterDelay()
    {
        if (m_itemCfg.AutoDestroyDelayTime <= FP.Zero)
            DestroyItem();
        else if (FTimer.IsNull(m_delayDestroyTimer))
            m_delayDestroyTimer = Context.timerMgr.CreateOnceTimer("trap AutoDestroyDelayTime", m_itemCfg.AutoDestroyDelayTime, DestroyItem);
    }
}
