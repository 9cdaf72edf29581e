using System.Numerics;
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>A mask's own drawing steps; between its two steps only what lies on its shape is drawn.</summary>
internal enum MaskStep : byte
{
    None,
    Open,
    Close,
}

/// <summary>A run of triangles that the device draws at once.</summary>
internal struct Batch
{
    public Material Material;
    public Texture? Texture;

    /// <summary>One renderer's own values, over those of the material.</summary>
    public ShaderValues? Block;
    public int FirstIndex, IndexCount;

    /// <summary>How many masks are open around it.</summary>
    public byte MaskDepth;
    public MaskStep Step;

    public readonly bool IsLike(in Batch other) =>
        ReferenceEquals(Texture, other.Texture) && ReferenceEquals(Material, other.Material) && ReferenceEquals(Block, other.Block)
        && MaskDepth == other.MaskDepth && Step == other.Step;
}

/// <summary>Triangles in the world's space, from back to front, in runs that share their looks. Reused from frame to frame.</summary>
internal sealed class Batches
{
    private Batch[] m_batches = new Batch[16];
    private int m_count;
    private ViewBox m_seen;

    public MeshBuilder Mesh { get; } = new();

    /// <summary>The camera that this is drawn for.</summary>
    public Camera? Camera { get; private set; }

    public ReadOnlySpan<Batch> All => m_batches.AsSpan(0, m_count);

    public void Start(Camera camera)
    {
        Clear();
        Camera = camera;
        m_seen = camera.Seen;
        Mesh.View = camera.Transform.Rotation;
    }

    /// <summary>Whether a flat rectangle somewhere in the world may be in the camera's picture.</summary>
    public bool Sees(Rect rect, in Matrix4x4 place) => m_seen.MayShow(rect, place);

    /// <inheritdoc cref="Sees(Rect, in Matrix4x4)"/>
    public bool Sees(Vector4 corner, Vector4 right, Vector4 up) => m_seen.MayShow(corner, right, up);

    public void Clear()
    {
        Mesh.Clear();
        Array.Clear(m_batches, 0, m_count);
        m_count = 0;
    }

    /// <summary>What is added to the mesh from now on has these looks.</summary>
    public void Begin(in Batch look)
    {
        if (m_count > 0 && m_batches[m_count - 1].IsLike(look))
        {
            return;
        }

        End();
        Push(look, Mesh.TotalIndexCount);
    }

    /// <summary>Begins the standard look with a texture.</summary>
    public void Begin(Material material, Texture texture)
    {
        if (m_count > 0)
        {
            ref readonly var last = ref m_batches[m_count - 1];
            var isSameLook = ReferenceEquals(last.Texture, texture) && ReferenceEquals(last.Material, material) && last.Block is null;
            if (isSameLook && last.MaskDepth == 0 && last.Step == MaskStep.None)
            {
                return;
            }
        }

        BeginOther(material, texture);
    }

    /// <summary>Closes the last run.</summary>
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
            if (m_count > 0 && m_batches[m_count - 1].IsLike(batch))
            {
                m_batches[m_count - 1].IndexCount += batch.IndexCount;
            }
            else
            {
                Push(batch, start + batch.FirstIndex);
            }
        }
    }

    /// <summary>Apart from its caller, whose common way is then short.</summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    private void BeginOther(Material material, Texture texture) => Begin(new Batch { Material = material, Texture = texture });

    private void Push(in Batch batch, int firstIndex)
    {
        if (m_count == m_batches.Length)
        {
            Array.Resize(ref m_batches, m_count * 2);
        }

        m_batches[m_count] = batch;
        m_batches[m_count++].FirstIndex = firstIndex;
    }
}
