using System.Numerics;

namespace Engine;

/// <summary>Base of all that a canvas draws: it fills its rectangle, and can catch the pointer.</summary>
public abstract class Graphic : Component, ITinted
{
    [Transient] private readonly MeshBuilder m_mesh = new();
    [Transient] private bool m_isMeshStale = true;

    /// <summary>Versions of the rectangle and of the source from which the mesh was built.</summary>
    [Transient] private int m_builtFor = -1, m_builtFrom;

    /// <summary>Grows when the material changes.</summary>
    [Transient] private int m_lookVersion;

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

    /// <summary>The material; null for the default one.</summary>
    public Material? Material
    {
        get => m_material;
        set
        {
            if (!ReferenceEquals(m_material, value))
            {
                m_material = value;
                m_lookVersion++;
            }
        }
    }

    /// <summary>Whether it catches the pointer, instead of letting it through to what lies behind.</summary>
    public bool CatchesPointer { get; set; } = true;

    /// <summary>Grows with every new mesh.</summary>
    public int MeshVersion { get; private set; }

    /// <summary>The texture that the standard shaders draw; null draws plain colour.</summary>
    public virtual Texture? MainTexture => null;

    /// <summary>Grows when something else that the mesh is made from has changed, as the glyphs of a text.</summary>
    protected virtual int SourceVersion => 0;

    /// <summary>Whether it is aligned to whole pixels of the window where it isn't rotated, so that fine lines stay sharp.</summary>
    protected virtual bool StandsOnPixels => false;

    /// <summary>Requests a new mesh for the next frame.</summary>
    public void MarkMesh() => m_isMeshStale = true;

    /// <summary>The mesh in this object's own space, with all modifiers applied.</summary>
    internal MeshBuilder Mesh
    {
        get
        {
            if (m_isMeshStale || m_builtFor != Rect.RectVersion || m_builtFrom != SourceVersion)
            {
                m_isMeshStale = false;
                m_builtFor = Rect.RectVersion;
                m_builtFrom = SourceVersion;
                m_mesh.Clear();
                Guard.Run(this, static g => g.BuildWithModifiers());
                MeshVersion++;
            }

            return m_mesh;
        }
    }

    /// <summary>Transformation of the mesh into world space, on whole pixels where the graphic stands on them.</summary>
    internal Matrix4x4 WorldPlace
    {
        get
        {
            var place = Transform.ToWorld;
            if (!StandsOnPixels || SceneObject.GetInParents<Canvas>()?.Root is not { Camera: { IsDestroyed: false } camera } canvas)
                return place;

            // A rotated or scaled graphic, as in a window that pops up, isn't aligned, so that it moves smoothly.
            ref readonly var upright = ref canvas.Transform.ToWorld;
            if (place.X == upright.X && place.Y == upright.Y)
            {
                var pixel = camera.WorldToScreen(place.Translation);
                place.Translation = camera.ScreenToWorld(new Vector3(MathF.Round(pixel.X), MathF.Round(pixel.Y), pixel.Z));
            }

            return place;
        }
    }

    /// <summary>Rebuilds the mesh if it is outdated.</summary>
    /// <returns>A number that grows with every change of the mesh or the material.</returns>
    internal int Refresh()
    {
        _ = Mesh;
        return MeshVersion + m_lookVersion;
    }

    protected abstract void BuildMesh(MeshBuilder mesh);

    private protected override void OnLiveChanged() => Transform.MarkSubtreeChanged();

    private void BuildWithModifiers()
    {
        BuildMesh(m_mesh);
        foreach (var component in SceneObject.Components)
        {
            if (component is IMeshModifier modifier && component.Enabled)
                modifier.ModifyMesh(m_mesh);
        }
    }
}

/// <summary>Changes the mesh of the graphic on the same object: outlines, gradients, vertical text, circles. Modifiers run in component order.</summary>
public interface IMeshModifier
{
    void ModifyMesh(MeshBuilder mesh);
}
