using System.Numerics;

namespace Engine;

/// <summary>
/// Draws a soft outline around a whole figure: many faint copies of its silhouette, each shifted a little. They overlap most at the edge and fade
/// outwards. All are drawn before the figure, so its parts get no outline between them.
/// </summary>
internal static class FigureOutline
{
    private const int c_copies = 28;

    private static readonly Material s_material = new(Shader.Find("Orvel/Actor/Outline")!);

    /// <summary>Width of the outline in pixels of the figure; 0 for none.</summary>
    public static float WidthOf(Material material, ShaderValues? block) =>
        material.Shader.HasOutline && GetValue("_OutLineOpen", material, block) > 0 ? GetValue("_OutlineWidth", material, block) : 0;

    /// <summary>Adds the outline of one part of a figure.</summary>
    /// <param name="look">How the part itself is drawn.</param>
    /// <param name="width">In pixels of the figure.</param>
    public static void Add(Batches target, Renderer renderer, Batch look, in Matrix4x4 place, float width)
    {
        look.Block = look.Block is not null && look.Block.Has("_OutlineColor") ? look.Block : look.Material.Values;
        look.Material = s_material;
        target.Begin(look);
        renderer.BuildPart(target.Mesh, place);
        var reach = width / Sprite.PixelsPerUnit * new Vector3(place.M11, place.M12, place.M13).Length();
        target.Mesh.ScatterCopies(c_copies, reach);
    }

    private static float GetValue(string name, Material material, ShaderValues? block) =>
        block is not null && block.TryGet(name, out Vector4 own) ? own.X : material.Values.GetFloat(name);
}
