/*
 * Holds the renderers of one effect and passes them the clip rectangle of its masks, skipping the
 * work when nothing relevant has changed since the last Refresh.
 */
using System.Numerics;
using Engine;

namespace Q9Game;

/// <summary>An effect that is clipped, with its last state.</summary>
internal sealed class UIClipEffectBufferData(SceneObject go, List<RectTransform> masks, bool forceRefresh)
{
    private readonly List<Renderer> m_renderers = go.GetAllInChildren<Renderer>(true);
    private Vector4 m_lastClipRect;
    private Vector3 m_lastPos;
    private bool m_lastActive;

    public void Refresh(bool force)
    {
        if (go.IsDestroyed)
            return;

        // A switch between active and inactive forces an update even at the same position; with
        // forceRefresh set, neither early return below is ever taken.
        force |= forceRefresh || go.ActiveInHierarchy != m_lastActive;
        m_lastActive = go.ActiveInHierarchy;
        if (!force && go.Transform.Position == m_lastPos)
            return;

        m_lastPos = go.Transform.Position;
        var rect = UIClipEffectMgr.CalcClipRect(masks);
        if (!force && rect == m_lastClipRect)
            return;

        m_lastClipRect = rect;
        SetClipped(true);
        foreach (var renderer in m_renderers)
        {
            // The rectangle goes into the renderer's own block, while the keyword that SetClipped
            // switches is on its material.
            if (!renderer.IsDestroyed)
                (renderer.Block ??= new()).Set(Material.ClipRectName, rect);
        }
    }

    public void SetClipped(bool isClipped)
    {
        foreach (var renderer in m_renderers)
        {
            if (!renderer.IsDestroyed)
                renderer.Material.SetKeyword(Material.ClipKeyword, isClipped);
        }
    }
}
