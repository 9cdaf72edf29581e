using System.Numerics;

namespace Engine;

/// <summary>
/// Draws the graphics below it in the order of the tree. The root canvas fills the view of its camera; a nested one is drawn as a part of the canvas
/// above it, unless it has its own sorting.
/// </summary>
public sealed class Canvas : DrawnComponent
{
    private static readonly List<Canvas> s_live = [];

    [Transient] private readonly CanvasContent m_content;
    /// <summary>The canvas above, and the version of the parents for which it was found.</summary>
    [Transient] private int m_aboveVersion = -1;
    [Transient] private Canvas? m_above;
    private Camera? m_camera;
    private float m_planeDistance = 100;
    private float m_scaleFactor = 1;
    private bool m_overrideSorting;

    /// <summary>Places the canvases before the layout groups, which need their sizes.</summary>
    static Canvas() => EngineLoop.AddSystem(Phase.Layout, PlaceAll, order: -100);

    public Canvas() => m_content = new CanvasContent(this);

    /// <summary>
    /// The camera whose view the root canvas fills; without one the canvas keeps its own place. A nested canvas with its own sorting is drawn among what this
    /// camera shows, at the same place of the screen; without one, among what the root's shows.
    /// </summary>
    public Camera? Camera
    {
        get => m_camera;
        set
        {
            m_camera = value;
            PlaceBeforeCamera();
        }
    }

    /// <summary>The distance of the root canvas from its camera, in world units.</summary>
    public float PlaneDistance
    {
        get => m_planeDistance;
        set
        {
            m_planeDistance = value;
            PlaceBeforeCamera();
        }
    }

    /// <summary>Screen pixels per unit of the canvas; the scaler sets it.</summary>
    public float ScaleFactor
    {
        get => m_scaleFactor;
        set
        {
            m_scaleFactor = value > 0 ? value : 1;
            PlaceBeforeCamera();
        }
    }

    /// <summary>Whether a nested canvas is sorted among everything the camera draws, instead of with its parent canvas.</summary>
    public bool OverrideSorting
    {
        get => m_overrideSorting;
        set
        {
            if (m_overrideSorting != value)
            {
                m_overrideSorting = value;
                Transform.MarkSubtreeChanged();
            }
        }
    }

    public bool IsRoot => Above is null;

    public Canvas Root => Above is { } above ? above.Root : this;

    /// <summary>Whether it has its own place in the draw order: the root, and nested canvases with OverrideSorting.</summary>
    internal bool SortsItself => m_overrideSorting || IsRoot;

    private Canvas? Above
    {
        get
        {
            if (m_aboveVersion != Transform.ParentsVersion)
            {
                m_aboveVersion = Transform.ParentsVersion;
                m_above = Transform.Parent?.SceneObject.GetInParents<Canvas>();
            }

            return m_above.OrNull();
        }
    }

    internal override void DrawTo(Batches target)
    {
        var (own, root) = (m_camera.OrNull(), Root.m_camera.OrNull());
        if (!SortsItself || ((own ?? root) is { } camera && !ReferenceEquals(camera, target.Camera)))
            return;

        var start = target.Mesh.AllVertices.Length;
        m_content.DrawTo(target);
        if (own is not null && root is not null && own != root)
            target.Mesh.Transform(root.MapTo(own, Root.m_planeDistance), start);
    }

    private protected override void OnLiveChanged()
    {
        base.OnLiveChanged();
        Transform.MarkSubtreeChanged();
        if (IsLive)
        {
            s_live.Add(this);
            PlaceBeforeCamera();
        }
        else
        {
            s_live.Remove(this);
        }
    }

    private static void PlaceAll()
    {
        foreach (var canvas in s_live)
            canvas.PlaceBeforeCamera();
    }

    /// <summary>Fits the canvas to the camera's view at the plane's distance; sizes below are then pixels divided by the scale factor.</summary>
    private void PlaceBeforeCamera()
    {
        if (SceneObject is null || m_camera.OrNull() is not { } camera || !IsRoot || Transform is not RectTransform rect)
            return;

        var pixels = new Vector2(camera.PixelWidth, camera.PixelHeight);
        rect.SizeDelta = pixels / m_scaleFactor;
        rect.Rotation = camera.Transform.Rotation;
        rect.LocalScale = new Vector3(camera.HeightAt(m_planeDistance) / pixels.Y * m_scaleFactor);
        rect.Position = camera.ViewportToWorld(new Vector3(rect.Pivot, m_planeDistance));

        // Texts are painted as large as the window shows them.
        if (camera.Target.OrNull() is null)
            TextLayout.PixelsPerUnit = m_scaleFactor;
    }
}
