namespace Engine;

/// <summary>
/// A rim of bare paper round all figures and sprites below its object, such as a painter leaves round his main figure. It must be drawn before them.
/// </summary>
public sealed class PaperRim : DrawnComponent
{
    private const int Copies = 12;

    /// <summary>In units.</summary>
    private const float Width = 0.055f;

    private static readonly Material s_material = new(Shader.Find("Orvel/Actor/Rim")!);

    internal override void DrawTo(Batches target) => DrawBelow(Transform, target);

    private static void DrawBelow(Transform place, Batches target)
    {
        foreach (var component in place.SceneObject.Components)
        {
            if (component is Renderer { IsLive: true } part and (SkeletonRenderer or SpriteRenderer))
            {
                target.Begin(new Batch { Material = s_material, Texture = part.MainTexture, Block = part.Block });
                part.BuildPart(target.Mesh, place.ToWorld);
                target.Mesh.ScatterCopies(Copies, Width);
            }
        }

        foreach (var child in place.Children)
        {
            DrawBelow(child, target);
        }
    }
}
