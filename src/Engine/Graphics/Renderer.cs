namespace Engine;

/// <summary>
/// Something in the scene that a camera draws: sprites, meshes, lines, trails, particles, skeletons. All of them and all
/// canvases sort together by sorting layer, order and group.
/// </summary>
public abstract class Renderer : Component
{
    private ShaderValues? m_block;

    public string SortingLayer { get; set; } = SortingLayers.Default;

    public int SortingOrder { get; set; }

    /// <summary>Shared with others; null is the standard look.</summary>
    public Material? SharedMaterial { get; set; }

    /// <summary>This renderer's own copy, made at the first call.</summary>
    public Material Material
    {
        get
        {
            if (!OwnsMaterial)
            {
                SharedMaterial = new Material(SharedMaterial ?? DefaultMaterial);
                OwnsMaterial = true;
            }

            return SharedMaterial!;
        }
    }

    private bool OwnsMaterial { get; set; }

    /// <summary>Values for this renderer alone, over those of its material; null when there are none.</summary>
    public ShaderValues? Block
    {
        get => m_block;
        set => m_block = value;
    }

    protected virtual Material DefaultMaterial => Materials.Sprite;

    /// <summary>The texture that the standard shaders draw.</summary>
    protected internal abstract Texture? MainTexture { get; }

    /// <summary>Writes the mesh in this object's own space.</summary>
    protected internal abstract void BuildMesh(MeshBuilder mesh);
}

/// <summary>Materials that everything uses unless told otherwise.</summary>
public static class Materials
{
    public static Material Sprite { get; } = new(Shader.Find("Sprite")!) { Name = "Sprite" };
}
