using Engine;

namespace Q9Game;

/// <summary>A widget with effects that keep their sorting order relative to the window's.</summary>
public class UIEffectWidget : UIWindowWidget
{
    protected UIEffectSortingLayer? m_sortingLayer;

    /// <summary>Creates an effect. The first one sets the sorting order of all, relative to the window's.</summary>
    /// <returns>Null if the effect isn't in the table.</returns>
    public UIEffectGo? CreateUIEffectGo(Transform parent, int effectId, int sortOrder = 0)
    {
        if (CreateUIEffect((uint)effectId, parent) is not { } effect)
            return null;

        ResetSortingLayer();
        effect.CheckClipEffect();
        if (m_sortingLayer is not null)
            return effect;

        m_sortingLayer = gameObject.GetOrAdd<UIEffectSortingLayer>();
        m_sortingLayer.m_sortOrder = sortOrder;
        effect.BindSortingLayer(m_sortingLayer);
        return effect;
    }

    /// <summary>Destroys an effect of this widget.</summary>
    public void RecoveryUIEffectGo(UIEffectGo? go) => DestroyUIEffect(go);

    public void ChangeSortOrder(int sortOrder)
    {
        m_sortingLayer?.m_sortOrder = sortOrder;
        ResetSortingLayer();
    }

    /// <summary>Sorts all effects below this object again, including those that others created.</summary>
    public void ResetSortingLayer()
    {
        if (m_sortingLayer.OrNull() is not { } own)
            return;

        foreach (var layer in own.SceneObject.GetAllInChildren<UIEffectSortingLayer>())
            layer.ResetLayer();
    }

    protected override void OnSortingOrderChg() => ResetSortingLayer();
}
