using Engine;

namespace Q9Game;

/// <summary>Draws what is below it right over the window that it stands in.</summary>
public sealed class UIEffectSortingLayer : Component
{
    private Canvas? m_cacheCanvas;

    /// <summary>So far above the window.</summary>
    public int m_sortOrder { get; set; }

    public void ResetLayer()
    {
        m_cacheCanvas = m_cacheCanvas.OrNull() ?? SceneObject.GetInParents<Canvas>();
        if (m_cacheCanvas is null) return;
        var ownGroup = SceneObject.GetInParents<SortingGroup>();
        foreach (var renderer in SceneObject.GetAllInChildren<Renderer>(true))
        {
            // A figure below is sorted as a whole; its parts keep their order, wings behind the body.
            if (renderer.SceneObject.GetInParents<SortingGroup>() == ownGroup) renderer.SortingOrder = m_cacheCanvas.SortingOrder + m_sortOrder;
            if (renderer.SharedMaterial is { Queue: < Material.TransparentQueue }) renderer.Material.Queue = Material.TransparentQueue;
        }
    }

    /// <summary>After this was moved to another window.</summary>
    public void ClearCacheCanvas() => m_cacheCanvas = null;

    protected override void OnEnable() => ResetLayer();
}
