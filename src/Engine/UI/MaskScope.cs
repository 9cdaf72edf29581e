using System.Numerics;

namespace Engine;

/// <summary>What an object inherits from its parents: opacity, clipping rectangles and masks.</summary>
internal sealed class MaskScope
{
    private readonly MaskScope? m_above;
    private readonly Graphic? m_shape;
    private readonly CanvasGroup? m_group;
    private readonly RectMask? m_rect;
    private readonly Plane[] m_planes = [];

    /// <summary>The distance from each plane over which everything fades out; 0 for a hard edge.</summary>
    private readonly float[] m_fades = [];

    private MaskScope(MaskScope? above, SceneObject owner, Graphic? shape)
    {
        m_above = above;
        m_shape = shape;
        Depth = (above?.Depth ?? 0) + (shape is null ? 0 : 1);
        if (shape is null)
        {
            m_group = FindLive<CanvasGroup>(owner);
            m_rect = FindLive<RectMask>(owner);
        }

        var inherited = above?.m_planes ?? [];
        m_planes = m_rect is null ? inherited : new Plane[inherited.Length + 4];
        m_fades = m_rect is null ? above?.m_fades ?? [] : new float[m_planes.Length];
    }

    public float Alpha { get; private set; } = 1;

    /// <summary>Number of enclosing shape masks.</summary>
    public int Depth { get; }

    /// <summary>The scope of an object and all below it.</summary>
    public static MaskScope? At(SceneObject item, MaskScope? above) =>
        FindLive<CanvasGroup>(item) is null && FindLive<RectMask>(item) is null ? above : new MaskScope(above, item, shape: null);

    /// <summary>The scope of what lies below a mask with a shape.</summary>
    public static MaskScope Below(Graphic shape, MaskScope? above) => new(above, shape.SceneObject, shape);

    /// <summary>The scope at an object, built from all its parents.</summary>
    public static MaskScope? Around(Transform? at)
    {
        if (at is null)
            return null;

        var scope = At(at.SceneObject, Around(at.Parent));
        return ShapeOf(at.SceneObject) is { } shape ? Below(shape, scope) : scope;
    }

    /// <summary>The graphic that masks what is below the object.</summary>
    public static Graphic? ShapeOf(SceneObject item) => FindLive<ShapeMask>(item) is { Shape: { IsLive: true } shape } ? shape : null;

    /// <summary>Updates the opacity and the clipping planes to the current state of the objects above.</summary>
    public void Refresh()
    {
        m_above?.Refresh();
        Alpha = (m_above?.Alpha ?? 1) * (m_group?.Alpha ?? 1);
        if (m_rect is null)
            return;

        Span<Vector3> corners = stackalloc Vector3[4];
        m_rect.Rect.GetWorldCorners(corners);
        m_above?.m_planes.CopyTo(m_planes, 0);
        m_above?.m_fades.CopyTo(m_fades, 0);
        MeshClipper.PlanesAround(corners, m_planes.AsSpan(m_planes.Length - 4));
        var unit = m_rect.Rect.Height > 0 ? Vector3.Distance(corners[0], corners[1]) / m_rect.Rect.Height : 0;

        // The planes of a rectangle are left, top, right and bottom.
        (m_fades[^1], m_fades[^3]) = (m_rect.Fades.Lower * unit, m_rect.Fades.Upper * unit);
        m_fades[^2] = m_fades[^4] = m_rect.SideFade * unit;
    }

    /// <summary>Clips the mesh's current part to all rectangles around it.</summary>
    /// <param name="fades">Whether it also fades out at their soft edges.</param>
    public void Clip(MeshBuilder mesh, bool fades = true)
    {
        if (m_planes.Length == 0)
            return;

        MeshClipper.Clip(mesh, m_planes);
        for (var i = 0; fades && i < m_fades.Length; i++)
        {
            if (m_fades[i] > 0)
                MeshClipper.FadeTowards(mesh, m_planes[i], m_fades[i]);
        }
    }

    /// <summary>Draws the enclosing mask shapes into the stencil buffer, for something that is drawn outside of their canvas.</summary>
    public void Open(Batches target)
    {
        m_above?.Open(target);
        if (m_shape is not null)
            Draw(target, m_shape, m_above, MaskStep.Open);
    }

    /// <summary>Removes the shapes that <see cref="Open"/> has drawn from the stencil buffer.</summary>
    public void Close(Batches target)
    {
        if (m_shape is not null)
            Draw(target, m_shape, m_above, MaskStep.Close);

        m_above?.Close(target);
    }

    /// <summary>Adds a graphic to the batches, with the scope's opacity, clipping and masks.</summary>
    public static void Draw(Batches target, Graphic graphic, MaskScope? scope, MaskStep step)
    {
        var source = graphic.Mesh;
        var alpha = scope?.Alpha ?? 1;
        if (source.VertexCount == 0 || alpha <= 0)
            return;

        target.Begin(new Batch
        {
            Material = graphic.Material.OrNull() ?? Materials.Sprite,
            Texture = graphic.MainTexture,
            MaskDepth = (byte)(scope?.Depth ?? 0),
            Step = step,
        });
        var mesh = target.Mesh;
        mesh.BeginPart();
        mesh.Append(source);
        mesh.Transform(graphic.WorldPlace);

        // A mask counts where it is opaque: if it faded with its content, that would be cut off in the middle of the fade.
        var isShape = step is MaskStep.Open or MaskStep.Close;
        if (alpha < 1 && !isShape)
            mesh.Fade(alpha);

        scope?.Clip(mesh, fades: !isShape);
    }

    private static T? FindLive<T>(SceneObject item) where T : Component => item.Get<T>() is { IsLive: true } found ? found : null;
}
