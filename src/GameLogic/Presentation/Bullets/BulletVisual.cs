/*
 * Holds what the views of bullets share: loaded objects, the operation for pending loads and the
 * timer for a delayed appearance. Subclasses start their loads with m_oper and pass each object to
 * AddBulletGo. Loading and delay can end in either order, so m_effectVisible links them: objects
 * loaded early wait for the timer, later ones start active.
 */
using BattleCore;
using Engine;
using ZorGame;

namespace Q9Game;

/// <summary>Base of the views of bullets. Their objects are loaded asynchronously and can appear with a delay.</summary>
public abstract class BulletVisual<T>(T entity) : IEntityVisual where T : Bullet
{
    /// <summary>Seconds up to which a delay is ignored.</summary>
    private const float c_minDelay = 0.001f;

    private readonly List<SceneObject> m_listGo = [];
    private bool m_effectVisible = true;
    private GameTimer? m_setEffectVisibleTimer;

    protected T Entity { get; } = entity;

    protected BAsyncOper m_oper { get; } = new();

    public abstract void OnEntityEvent(EntityVisualEvent eventId);

    public virtual void Destroy()
    {
        // Pending loads are cancelled before the list is emptied, so that none adds an object
        // afterwards.
        m_oper.Cancel();
        GameTimerMgr.Instance.DestroyTimer(ref m_setEffectVisibleTimer);
        foreach (var go in m_listGo)
            ZorUtil.SafeDestroy(go);

        m_listGo.Clear();
    }

    protected virtual void AddBulletGo(SceneObject go)
    {
        ZorUtil.SetLayer(go, GameLayer.DefaultLayer);
        go.SetActive(m_effectVisible);
        m_listGo.Add(go);
        EffectTransparentCtrl.RefreshTransparent(go, Entity.m_caster);
    }

    protected void SetDelayShowTime(float seconds)
    {
        if (seconds <= c_minDelay)
            return;

        m_effectVisible = false;
        m_setEffectVisibleTimer = GameTimerMgr.Instance.CreateOnceTimer("Bullet SetVisible", seconds, SetEffectVisible);
    }

    private void SetEffectVisible()
    {
        // The timer has fired, so Destroy has none left to end.
        m_setEffectVisibleTimer = null;
        m_effectVisible = true;
        foreach (var go in m_listGo)
            go.SetActive(true);
    }
}
