using Engine;

namespace Q9Game;

/// <summary>Draws all that is below it at one sorting order, whatever it stands in.</summary>
public sealed class EffectSortingLayer : Component
{
    public int m_sortOrder { get; private set; }

    public void ResetLayer(int order)
    {
        m_sortOrder = order;
        foreach (var renderer in SceneObject.GetAllInChildren<Renderer>(true)) renderer.SortingOrder = order;
    }
}
