using System.Numerics;

namespace Engine;

/// <summary>
/// Something in the scene that a camera draws: sprites, meshes, lines, trails, particles, skeletons. All of them and all
/// canvases sort together by sorting layer, order and group.
/// </summary>
public abstract class Renderer : DrawnComponent
{
    private Material? m_material;
    [Transient] private int m_maskVersion = -1;
    [Transient] private MaskScope? m_masks;

    /// <summary>The material, which other renderers may share; null for the default one.</summary>
    public Material? SharedMaterial
    {
        get => m_material;
        set
        {
            m_material = value;
            OwnsMaterial = false;
            m_maskVersion = -1;
            DrawOrder.MarkStale();
        }
    }

    /// <summary>This renderer's own copy of its material. Created at the first call.</summary>
    public Material Material
    {
        get
        {
            if (!OwnsMaterial)
            {
                m_material = new Material(m_material.OrNull() ?? DefaultMaterial);
                OwnsMaterial = true;
            }

            return m_material!;
        }
    }

    [field: Transient]
    private bool OwnsMaterial { get; set; }

    /// <summary>Values for this renderer alone, over those of its material; null when there are none.</summary>
    [field: Transient]
    public ShaderValues? Block { get; set; }

    /// <summary>
    /// Whether it is drawn in full. A renderer that doesn't add up leaves out the pixels that others of its kind have covered: where they overlap, only the
    /// first one shows.
    /// </summary>
    public bool AddsUp { get; set; } = true;

    /// <summary>Whether it has the default material, no values of its own, and adds up.</summary>
    private protected bool IsPlain => m_material is null && Block is null && AddsUp;

    internal override int Queue => m_material?.Queue ?? Material.TransparentQueue;

    protected virtual Material DefaultMaterial => Materials.Sprite;

    /// <summary>The texture that the standard shaders draw.</summary>
    protected internal abstract Texture? MainTexture { get; }

    /// <summary>Whether the mesh is written in world space instead of this object's own.</summary>
    protected internal virtual bool IsInWorldSpace => false;

    /// <summary>Bounding rectangle of the mesh for culling, in the space that the mesh is written in; null for a renderer that is always drawn.</summary>
    protected internal virtual Rect? Bounds => null;

    /// <summary>Writes the mesh in this object's own space; called in every frame that shows it.</summary>
    protected internal abstract void BuildMesh(MeshBuilder mesh);

    internal override void DrawTo(Batches target)
    {
        var place = IsInWorldSpace ? Matrix4x4.Identity : Transform.ToWorld;
        if (!MayBeSeen(target, place))
            return;

        var material = m_material.OrNull() ?? DefaultMaterial;
        var masks = material.Shader.IsMasked ? FindMasks() : null;
        masks?.Open(target);
        var look = new Batch { Material = material, Texture = MainTexture, Block = Block, MaskDepth = (byte)(masks?.Depth ?? 0) };
        if (FigureOutline.WidthOf(material, Block) is > 0 and var width)
        {
            FigureOutline.Add(target, this, look, place, width);
            Clip(target.Mesh, material, masks);
        }

        look.Step = AddsUp ? MaskStep.None : MaskStep.Once;
        target.Begin(look);
        BuildPart(target.Mesh, place);
        Clip(target.Mesh, material, masks);
        masks?.Close(target);
    }

    private protected virtual bool MayBeSeen(Batches target, in Matrix4x4 place) => Bounds is not { } bounds || target.IsInView(bounds, place);

    /// <summary>Adds this renderer's mesh in world space. An error in BuildMesh is logged, so that the masks around it are still closed.</summary>
    internal void BuildPart(MeshBuilder mesh, in Matrix4x4 place)
    {
        mesh.BeginPart();
        try
        {
            BuildMesh(mesh);
        }
        catch (Exception e)
        {
            mesh.DropPart();
            Log.Error(e, this);
        }

        if (!IsInWorldSpace)
            mesh.Transform(place);
    }

    private MaskScope? FindMasks()
    {
        if (m_maskVersion != Transform.ParentsVersion)
        {
            m_maskVersion = Transform.ParentsVersion;
            m_masks = MaskScope.Around(Transform.Parent);
        }

        m_masks?.Refresh();
        return m_masks;
    }

    private void Clip(MeshBuilder mesh, Material material, MaskScope? masks)
    {
        if (masks is { Alpha: < 1 })
            mesh.Fade(masks.Alpha);

        masks?.Clip(mesh);
        if (Block is not null && material.IsKeywordOn(Material.ClipKeyword) && Block.Has(Material.ClipRectName))
        {
            var edges = Block.GetVector(Material.ClipRectName);
            MeshClipper.Clip(mesh,
            [
                new Plane(1, 0, 0, -edges.X), new Plane(0, 1, 0, -edges.Y), new Plane(-1, 0, 0, edges.Z), new Plane(0, -1, 0, edges.W),
            ]);
        }
    }
}
