namespace Engine;

/// <summary>
/// A rim of bare paper round all figures and sprites below its object, such as a painter leaves round his main figure. It covers nothing inside them, so
/// that it can be drawn after whatever hides them.
/// </summary>
public sealed class PaperRim : DrawnComponent
{
    private const int c_copies = 12;

    /// <summary>Width of the rim in units.</summary>
    private const float c_width = 0.055f;

    private static readonly Material s_material = new(Shader.Find("Orvel/Actor/Rim")!), s_shape = new(Materials.Sprite);

    /// <summary>Quadruples the alpha, so that the soft edge of the figures' lines belongs to their shape.</summary>
    static PaperRim() => s_shape.Values.Set("_Color", Color.White with { A = 4 });

    internal override void DrawTo(Batches target)
    {
        DrawBelow(Transform, target, MaskStep.Open);
        DrawBelow(Transform, target, MaskStep.Outside);
        DrawBelow(Transform, target, MaskStep.Close);
    }

    private static void DrawBelow(Transform place, Batches target, MaskStep step)
    {
        var isShape = step != MaskStep.Outside;
        foreach (var component in place.SceneObject.Components)
        {
            if (component is Renderer { IsLive: true } part and (SkeletonRenderer or SpriteRenderer))
            {
                target.Begin(new Batch { Material = isShape ? s_shape : s_material, Texture = part.MainTexture, Block = part.Block, Step = step });
                part.BuildPart(target.Mesh, place.ToWorld);
                if (!isShape)
                    target.Mesh.ScatterCopies(c_copies, c_width);
            }
        }

        foreach (var child in place.Children)
            DrawBelow(child, target, step);
    }
}
