using Engine;

namespace Q9Game;

/// <summary>A widget with effects of its own, which keep their place over the window.</summary>
public class UIEffectWidget : UIWindowWidget
{
    protected UIEffectSortingLayer? m_sortingLayer;

    /// <summary>Lies so far above the window; a later effect doesn't change it.</summary>
    /// <returns>Null for an effect that isn't in the table.</returns>
    public UIEffectGo? CreateUIEffectGo(Transform parent, int effectId, int sortOrder = 0)
    {
        if (CreateUIEffect((uint)effectId, parent) is not { } effect) return null;
        ResetSortingLayer();
        effect.CheckClipEffect();
        if (m_sortingLayer is not null) return effect;
        m_sortingLayer = gameObject.GetOrAdd<UIEffectSortingLayer>();
        m_sortingLayer.m_sortOrder = sortOrder;
        effect.BindSortingLayer(m_sortingLayer);
        return effect;
    }

    public void RecoveryUIEffectGo(UIEffectGo? go) => DestroyUIEffect(go);

    public void ChangeSortOrder(int sortOrder)
    {
        m_sortingLayer?.m_sortOrder = sortOrder;
        ResetSortingLayer();
    }

    /// <summary>Places all effects here anew, those too that others made below this.</summary>
    public void ResetSortingLayer()
    {
        if (m_sortingLayer.OrNull() is not { } own) return;
        foreach (var layer in own.SceneObject.GetAllInChildren<UIEffectSortingLayer>()) layer.ResetLayer();
    }

    protected override void OnSortingOrderChg() => ResetSortingLayer();
}
