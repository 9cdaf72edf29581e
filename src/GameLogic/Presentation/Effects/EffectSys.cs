using Engine;

namespace Q9Game;

/// <summary>Creates, updates and destroys effects. An effect is referred to by its id; 0 is none.</summary>
public sealed partial class EffectSys : BaseLogicSys<EffectSys>
{
    private readonly Dictionary<ulong, EffectObject> m_allEffect = [];
    private readonly List<EffectObject> m_listAllEffect = [];
    private readonly Stack<Transform> m_listEffectTransPool = [];
    private ulong m_nextEffectId = 1;
    private Transform? m_effectRoot;

    public EffectNumLimitCtrl EffectNumLimitCtrl { get; } = new();

    public override bool OnInit()
    {
        var root = new SceneObject("EffectRoot");
        root.KeepAcrossScenes();
        m_effectRoot = root.Transform;
        return true;
    }

    /// <summary>Forgets the pooled objects. The scene is gone when the game closes, but the battle's machines still play their last effect.</summary>
    public override void OnDestroy() => m_listEffectTransPool.Clear();

    /// <summary>Updates all effects and frees those that have ended. The last effect moves into the gap, which changes the order.</summary>
    public override void OnLateUpdate()
    {
        for (var i = 0; i < m_listAllEffect.Count; i++)
        {
            var effect = m_listAllEffect[i];
            effect.LateUpdate();
            if (!effect.m_destroy)
                continue;

            m_listAllEffect[i--] = m_listAllEffect[^1];
            m_listAllEffect.RemoveAt(m_listAllEffect.Count - 1);
            FreeEffectObejct(effect);
        }
    }

    /// <param name="force">Destroys the effect at once, without its fade-out.</param>
    public void DestroyEffect(ulong effectId, bool force = false)
    {
        if (GetEffectObject(effectId) is not { } effect)
            return;

        if (!force)
        {
            effect.DelayDestroy();
            return;
        }

        m_listAllEffect.Remove(effect);
        FreeEffectObejct(effect);
    }

    public void DelayDestroyEffect(ulong effectId) => DestroyEffect(effectId);

    public EffectObject? GetEffectObject(ulong effectId) => m_allEffect.GetValueOrDefault(effectId);

    /// <summary>Destroys all effects with a limited lifetime, as the level is left.</summary>
    public void ClearDurEffect()
    {
        foreach (var effect in m_listAllEffect)
            effect.MarkDurEffectToDestroy();
    }

    internal ulong AllocEffectId() => m_nextEffectId++;

    internal Transform AllocEffectGo()
    {
        if (m_listEffectTransPool.TryPop(out var trans))
        {
            if (!trans.IsDestroyed)
            {
                trans.SceneObject.SetActive(true);
                return trans;
            }

            DCrashReport.ReportException(
                "AllocEffectGo Exception", "effect game object has destory " + m_listEffectTransPool.Count, Environment.StackTrace);
        }

        return new SceneObject("EffectObject", m_effectRoot.OrNull()).Transform;
    }

    internal void FreeEffectGo(Transform trans)
    {
        trans.SceneObject.SetActive(false);
        m_listEffectTransPool.Push(trans);
    }

    private void FreeEffectObejct(EffectObject effect)
    {
        EffectNumLimitCtrl.DecCnt(effect.NumLimitType);
        m_allEffect.Remove(effect.m_effectId);
        GameMemPool<EffectObject>.Instance.Free(effect);
    }
}
