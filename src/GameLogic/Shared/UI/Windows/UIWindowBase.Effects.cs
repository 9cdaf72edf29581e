/*
 * Keeps a list of the effects made through the creation methods here, so that one pass can destroy
 * those that remain. An effect destroyed singly leaves the list first, and a null from creation by
 * id is never listed.
 */
using Engine;

namespace Q9Game;

/// <summary>Effects that are destroyed with their window or widget.</summary>
public abstract partial class UIWindowBase
{
    private readonly List<UIEffectGo> m_listEffectGo = [];

    /// <inheritdoc cref="UIEffectHelper.CreateUIEffectGoById"/>
    public UIEffectGo? CreateUIEffect(uint effectId, Transform parent, UIEffectSortingLayer? bindSortingLayer = null, bool forceSync = false) =>
        UIEffectHelper.CreateUIEffectGoById(effectId, parent, bindSortingLayer, forceSync) is { } effect ? RegEffectGo(effect) : null;

    /// <inheritdoc cref="UIEffectHelper.CreateUIEffectGo(string, Transform, UIEffectSortingLayer?, bool, Action{SceneObject}?)"/>
    public UIEffectGo CreateUIEffect(
        string path, Transform parent, UIEffectSortingLayer? bindSortingLayer = null, bool forceSync = false, Action<SceneObject>? onCreateSuccess = null) =>
        RegEffectGo(UIEffectHelper.CreateUIEffectGo(path, parent, bindSortingLayer, forceSync, onCreateSuccess));

    /// <inheritdoc cref="UIEffectHelper.CreateUIEffectGo(SceneObject, UIEffectSortingLayer?)"/>
    public UIEffectGo CreateUIEffect(SceneObject effectGo, UIEffectSortingLayer? bindSortingLayer = null) =>
        RegEffectGo(UIEffectHelper.CreateUIEffectGo(effectGo, bindSortingLayer));

    public void DestroyUIEffect(UIEffectGo? effect)
    {
        if (effect is null)
            return;

        // Compares by reference, so an equality defined by the effect's class has no say. An
        // effect that isn't in the list is still destroyed below.
        m_listEffectGo.RemoveAll(own => ReferenceEquals(own, effect));
        effect.Destroy();
    }

    private UIEffectGo RegEffectGo(UIEffectGo effect)
    {
        m_listEffectGo.Add(effect);
        return effect;
    }

    /// <summary>
    /// Effects must not call back into DestroyUIEffect or create others here while being destroyed:
    /// changing the list during the loop throws.
    /// </summary>
    private void DestroyEffects()
    {
        foreach (var effect in m_listEffectGo)
            effect.Destroy();

        // Makes a repeated call find nothing to destroy.
        m_listEffectGo.Clear();
    }
}
