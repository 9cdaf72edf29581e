namespace Engine;

/// <summary>Something that a canvas draws in its rectangle and that can catch the pointer.</summary>
public abstract class Graphic : Component
{
    [Transient] private readonly MeshBuilder m_mesh = new();
    [Transient] private bool m_isMeshStale = true;
    [Transient] private int m_builtFor = -1;
    private Color m_color = Color.White;
    private Material? m_material;

    public RectTransform Rect => (RectTransform)Transform;

    public Color Color
    {
        get => m_color;
        set
        {
            if (m_color != value)
            {
                m_color = value;
                MarkMesh();
            }
        }
    }

    /// <summary>Null is the standard look of its kind.</summary>
    public Material? Material
    {
        get => m_material;
        set => m_material = value;
    }

    /// <summary>Catches the pointer where it is drawn.</summary>
    public bool CatchesPointer { get; set; } = true;

    /// <summary>Grows with every new mesh.</summary>
    public int MeshVersion { get; private set; }

    /// <summary>The texture that the standard shaders draw; null draws plain colour.</summary>
    protected internal virtual Texture? MainTexture => null;

    /// <summary>The mesh must be built anew before the next drawing.</summary>
    public void MarkMesh() => m_isMeshStale = true;

    /// <summary>The mesh in this object's own space, with all modifiers applied.</summary>
    internal MeshBuilder Mesh
    {
        get
        {
            if (m_isMeshStale || m_builtFor != Rect.RectVersion)
            {
                m_isMeshStale = false;
                m_builtFor = Rect.RectVersion;
                m_mesh.Clear();
                Guard.Run(this, static g => g.BuildWithModifiers());
                MeshVersion++;
            }

            return m_mesh;
        }
    }

    protected abstract void BuildMesh(MeshBuilder mesh);

    private void BuildWithModifiers()
    {
        BuildMesh(m_mesh);
        foreach (var component in SceneObject.Components)
        {
            if (component is IMeshModifier modifier && component.Enabled)
            {
                modifier.ModifyMesh(m_mesh);
            }
        }
    }
}

/// <summary>A component beside a graphic that rewrites its mesh: outlines, gradients, vertical text, circles. Modifiers run in component order.</summary>
public interface IMeshModifier
{
    void ModifyMesh(MeshBuilder mesh);
}
