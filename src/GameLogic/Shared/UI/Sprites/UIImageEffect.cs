/*
 * Turns two flags into a material and extra vertex data for the image on the same object. A
 * changed flag picks the material through GetMat and marks the mesh, so that ModifyMesh writes
 * positions and brightness anew. Images with equal flags share one material, so a value set on it
 * for one image would show on all of them.
 */
using System.Numerics;
using Engine;

namespace Q9Game;

/// <summary>Shows an image in gray, or clipped to a circle.</summary>
public sealed class UIImageEffect : MeshEffect
{
    private const string c_material = "Mat/UIMat", c_gray = "GRAY_ON", c_circle = "_IsCircle";

    /// <summary>The materials, shared by all images.</summary>
    private static readonly Dictionary<(bool Gray, bool Circle), Material?> s_dicMats = [];

    private bool m_gray, m_circle;

    public bool IsGray
    {
        get => m_gray;
        set => SetAndApply(ref m_gray, value);
    }

    public bool IsCircle
    {
        get => m_circle;
        set => SetAndApply(ref m_circle, value);
    }

    /// <summary>Passes each corner's position in the sprite to the shader, independent of the atlas.</summary>
    public override void ModifyMesh(MeshBuilder mesh)
    {
        if (Get<Image>()?.Sprite is not { } sprite)
            return;

        var uv = sprite.OuterUv;
        var (min, size) = (new Vector2(uv.X, uv.Y), new Vector2(uv.Z - uv.X, uv.W - uv.Y));
        // An empty area would make the division below fail to give usable positions.
        if (size.X <= 0 || size.Y <= 0)
            return;

        var light = m_gray ? GetGrayLight(sprite.Name) : 1;
        foreach (ref var vertex in mesh.Vertices)
        {
            // With a sprite from 0.25 to 0.75 in the atlas, a vertex at 0.5 gets 0.5, and the
            // edges get 0 and 1.
            vertex.Uv2 = (vertex.Uv - min) / size;
            if (light < 1)
                vertex.Color = Dim(vertex.Color, light);
        }
    }

    protected override void Awake() => Apply();

    /// <summary>Brightness that gives all gray buttons the same gray, whatever colour they have. Gold is the lightest, cinnabar the darkest.</summary>
    private static float GetGrayLight(string sprite) =>
        !sprite.StartsWith("common_btn_", StringComparison.Ordinal) ? 1
        : sprite.EndsWith("_yellow", StringComparison.Ordinal) ? 0.7f
        : sprite.EndsWith("_green", StringComparison.Ordinal) ? 0.8f : 1;

    /// <summary>
    /// Fractions are cut off: 255 at 0.7 becomes 178. Alpha stays, so fading isn't affected.
    /// </summary>
    private static Color32 Dim(Color32 color, float light) => new((byte)(color.R * light), (byte)(color.G * light), (byte)(color.B * light), color.A);

    private static Material? GetMat(bool isGray, bool isCircle)
    {
        if (!isGray && !isCircle)
            return null;

        if (s_dicMats.TryGetValue((isGray, isCircle), out var made))
            return made;

        // A failed load isn't cached, so the next call tries again.
        if (DResources.LoadResourceAsset<Material>(c_material) is not { } source)
            return null;

        // Works on a copy, because the keyword and value would otherwise change the loaded asset
        // for every combination.
        var material = new Material(source);
        material.SetKeyword(c_gray, isGray);
        material.Values.Set(c_circle, isCircle ? 1 : 0);
        return s_dicMats[(isGray, isCircle)] = material;
    }

    private void SetAndApply(ref bool field, bool value)
    {
        if (field == value)
            return;

        field = value;
        Apply();
    }

    private void Apply()
    {
        // The material alone isn't enough: the dimming for gray sits in the vertex colours.
        Get<Image>()?.Material = GetMat(m_gray, m_circle);
        MarkMesh();
    }
}
