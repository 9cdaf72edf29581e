namespace Engine;

/// <summary>Draws a mesh that code writes: clear <see cref="Mesh"/> and fill it again whenever it changes.</summary>
public sealed class MeshRenderer : Renderer
{
    [field: Transient]
    public MeshBuilder Mesh { get; } = new();

    /// <summary>The texture of the mesh. Null draws the material's own texture, or plain colour.</summary>
    public Texture? Texture { get; set; }

    protected internal override Texture? MainTexture => Texture;

    protected internal override void BuildMesh(MeshBuilder mesh) => mesh.Append(Mesh);
}
