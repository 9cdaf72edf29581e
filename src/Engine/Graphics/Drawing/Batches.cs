using System.Numerics;
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>
/// Whether a batch is drawn normally, adds a mask's shape to the stencil buffer (Open) or removes it (Close). What is drawn between the two shows
/// only inside the shape.
/// </summary>
internal enum MaskStep : byte
{
    None,
    Open,
    Close,
}

/// <summary>Triangles for one draw call.</summary>
internal struct Batch
{
    public Material Material;
    public Texture? Texture;

    /// <summary>The renderer's own shader values, over those of the material.</summary>
    public ShaderValues? Block;
    public int FirstIndex, IndexCount;

    /// <summary>Whether it is drawn into the overlay, which holds a translucent group, instead of the camera's picture.</summary>
    public bool IsInOverlay;

    /// <summary>Number of masks around the triangles.</summary>
    public byte MaskDepth;
    public MaskStep Step;

    public readonly bool CanMerge(in Batch other) =>
        ReferenceEquals(Texture, other.Texture) && ReferenceEquals(Material, other.Material) && ReferenceEquals(Block, other.Block)
        && MaskDepth == other.MaskDepth && Step == other.Step;
}

/// <summary>Triangles in world space, back to front, in batches of equal material, texture and mask. Reused every frame.</summary>
internal sealed class Batches
{
    private Batch[] m_batches = new Batch[16];
    private int m_count;
    private ViewBox m_viewBounds;

    public MeshBuilder Mesh { get; } = new();

    /// <summary>The camera that this is drawn for.</summary>
    public Camera? Camera { get; private set; }

    public ReadOnlySpan<Batch> All => m_batches.AsSpan(0, m_count);

    /// <summary>The translucent group that is being drawn, or null. Its parts go into an overlay, which is laid over the picture when the group ends.</summary>
    public SortingGroup? TranslucentGroup
    {
        get;
        set
        {
            if (ReferenceEquals(field, value))
            {
                return;
            }

            End();
            var (ended, hasOverlay) = (field, m_count > 0 && m_batches[m_count - 1].IsInOverlay);
            field = null;
            if (hasOverlay)
            {
                AddOverlay(ended!.Alpha);
            }

            field = value;
        }
    }

    public void Start(Camera camera)
    {
        Clear();
        Camera = camera;
        m_viewBounds = camera.ViewBounds;
        Mesh.CameraRotation = camera.Transform.Rotation;
    }

    /// <summary>Whether the camera may see a rectangle; false for what can be culled.</summary>
    public bool Sees(Rect rect, in Matrix4x4 place) => m_viewBounds.MayShow(rect, place);

    /// <inheritdoc cref="Sees(Rect, in Matrix4x4)"/>
    public bool Sees(Vector4 corner, Vector4 right, Vector4 up) => m_viewBounds.MayShow(corner, right, up);

    public void Clear()
    {
        Mesh.Clear();
        Array.Clear(m_batches, 0, m_count);
        m_count = 0;
    }

    /// <summary>Starts a batch: triangles added from now on use this material, texture and mask state.</summary>
    public void Begin(in Batch look)
    {
        if (Continues(look))
        {
            return;
        }

        End();
        Push(look, Mesh.TotalIndexCount);
    }

    /// <summary>Starts a batch without masks.</summary>
    public void Begin(Material material, Texture texture)
    {
        if (m_count > 0)
        {
            ref readonly var last = ref m_batches[m_count - 1];
            var isSameLook = ReferenceEquals(last.Texture, texture) && ReferenceEquals(last.Material, material) && last.Block is null;
            if (isSameLook && last.MaskDepth == 0 && last.Step == MaskStep.None && last.IsInOverlay == TranslucentGroup is not null)
            {
                return;
            }
        }

        BeginOther(material, texture);
    }

    /// <summary>Completes the last batch.</summary>
    public void End()
    {
        if (m_count == 0)
        {
            return;
        }

        ref var last = ref m_batches[m_count - 1];
        last.IndexCount = Mesh.TotalIndexCount - last.FirstIndex;
        if (last.IndexCount == 0)
        {
            m_count--;
        }
    }

    public void Append(Batches other)
    {
        End();
        var start = Mesh.TotalIndexCount;
        Mesh.Append(other.Mesh);
        foreach (ref readonly var batch in other.All)
        {
            if (Continues(batch))
            {
                m_batches[m_count - 1].IndexCount += batch.IndexCount;
            }
            else
            {
                Push(batch, start + batch.FirstIndex);
            }
        }
    }

    private bool Continues(in Batch look) =>
        m_count > 0 && m_batches[m_count - 1].IsInOverlay == TranslucentGroup is not null && m_batches[m_count - 1].CanMerge(look);

    /// <summary>Lays the overlay over the whole picture.</summary>
    private void AddOverlay(float alpha)
    {
        Begin(new Batch { Material = Materials.Overlay });
        Mesh.BeginPart();
        var corner = Camera!.ViewportToWorld(new Vector3(0, 0, 1));
        var (right, up) = (Camera.ViewportToWorld(new Vector3(1, 0, 1)) - corner, Camera.ViewportToWorld(new Vector3(0, 1, 1)) - corner);
        Mesh.AddQuad(new Vector4(corner, 0), new Vector4(right, 0), new Vector4(up, 0), default, Color.White with { A = alpha });
        End();
    }

    /// <summary>Begins a new batch. Isn't inlined, so that its caller is short enough to be.</summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    private void BeginOther(Material material, Texture texture) => Begin(new Batch { Material = material, Texture = texture });

    private void Push(in Batch batch, int firstIndex)
    {
        if (m_count == m_batches.Length)
        {
            Array.Resize(ref m_batches, m_count * 2);
        }

        m_batches[m_count] = batch;
        m_batches[m_count].IsInOverlay = TranslucentGroup is not null;
        m_batches[m_count++].FirstIndex = firstIndex;
    }
}
