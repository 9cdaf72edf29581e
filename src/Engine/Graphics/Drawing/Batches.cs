using System.Numerics;
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>
/// Whether a batch is drawn normally, adds a mask's shape to the stencil buffer (Open) or removes it (Close). What is drawn between the two shows
/// only inside the shape, or only outside it (Outside). A batch with Once leaves out the pixels that another such batch has covered.
/// </summary>
internal enum MaskStep : byte
{
    None,
    Open,
    Close,
    Outside,
    Once,
}

/// <summary>Triangles for one draw call.</summary>
internal struct Batch
{
    public Material Material;
    public Texture? Texture;

    /// <summary>The renderer's own shader values, over those of the material.</summary>
    public ShaderValues? Block;
    public int FirstIndex, IndexCount;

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

    public void Start(Camera camera)
    {
        Clear();
        Camera = camera;
        m_viewBounds = camera.ViewBounds;
        Mesh.CameraRotation = camera.Transform.Rotation;
    }

    /// <summary>Whether the camera may see a rectangle; false for what can be culled.</summary>
    public bool IsInView(Rect rect, in Matrix4x4 place) => m_viewBounds.MayShow(rect, place);

    /// <inheritdoc cref="IsInView(Rect, in Matrix4x4)"/>
    public bool IsInView(Vector4 corner, Vector4 right, Vector4 up) => m_viewBounds.MayShow(corner, right, up);

    public void Clear()
    {
        Mesh.Clear();
        Array.Clear(m_batches, 0, m_count);
        m_count = 0;
    }

    /// <summary>Starts a batch: triangles added from now on use this material, texture and mask state.</summary>
    public void Begin(in Batch look)
    {
        if (CanMergeWithLast(look))
            return;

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
            if (isSameLook && last.MaskDepth == 0 && last.Step == MaskStep.None)
                return;
        }

        BeginOther(material, texture);
    }

    /// <summary>Completes the last batch.</summary>
    public void End()
    {
        if (m_count == 0)
            return;

        ref var last = ref m_batches[m_count - 1];
        last.IndexCount = Mesh.TotalIndexCount - last.FirstIndex;
        if (last.IndexCount == 0)
            m_count--;
    }

    /// <summary>Adds the batches of another list, the first of them to the last one here if both look the same.</summary>
    public void Append(Batches other)
    {
        End();
        var start = Mesh.TotalIndexCount;
        Mesh.Append(other.Mesh);
        foreach (ref readonly var batch in other.All)
        {
            if (CanMergeWithLast(batch))
                m_batches[m_count - 1].IndexCount += batch.IndexCount;
            else
                Push(batch, start + batch.FirstIndex);
        }
    }

    private bool CanMergeWithLast(in Batch look) => m_count > 0 && m_batches[m_count - 1].CanMerge(look);

    /// <summary>Begins another batch. It is a separate method, so that the frequent call above stays short enough to be inlined.</summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    private void BeginOther(Material material, Texture texture) => Begin(new Batch { Material = material, Texture = texture });

    private void Push(in Batch batch, int firstIndex)
    {
        if (m_count == m_batches.Length)
            Array.Resize(ref m_batches, m_count * 2);

        m_batches[m_count] = batch;
        m_batches[m_count++].FirstIndex = firstIndex;
    }
}
