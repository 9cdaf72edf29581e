using Engine;

namespace Q9Game;

/// <summary>Sorts the effects below this object relative to the window that contains it.</summary>
public sealed class UIEffectSortingLayer : Component
{
    private Canvas? m_cacheCanvas;

    /// <summary>Sorting order relative to the window's.</summary>
    public int m_sortOrder { get; set; }

    public void ResetLayer()
    {
        m_cacheCanvas = m_cacheCanvas.OrNull() ?? SceneObject.GetInParents<Canvas>();
        if (m_cacheCanvas is null)
            return;

        var ownGroup = Transform.Parent?.SceneObject.GetInParents<SortingGroup>();
        foreach (var renderer in SceneObject.GetAllInChildren<Renderer>(true))
        {
            // A model, here or below, is sorted as a whole; its parts keep their order, such as wings behind the body.
            if (renderer.SceneObject.GetInParents<SortingGroup>() == ownGroup)
                renderer.SortingOrder = m_cacheCanvas.SortingOrder + m_sortOrder;

            if (renderer.SharedMaterial is { Queue: < Material.TransparentQueue })
                renderer.Material.Queue = Material.TransparentQueue;
        }
    }

    /// <summary>Call this after the object was moved to another window.</summary>
    public void ClearCacheCanvas() => m_cacheCanvas = null;

    protected override void OnEnable() => ResetLayer();
}
