using Engine;

namespace Q9Game;

/// <summary>Gives all renderers below this object the same, absolute sorting order.</summary>
public sealed class EffectSortingLayer : Component
{
    public int m_sortOrder { get; private set; }

    public void ResetLayer(int order)
    {
        m_sortOrder = order;
        foreach (var renderer in SceneObject.GetAllInChildren<Renderer>(true))
            renderer.SortingOrder = order;
    }
}
