namespace Engine;

/// <summary>
/// Shows other figures through those of its own sorting group: draws them again over these, faintly. It needs the highest sorting order in the group.
/// </summary>
public sealed class FiguresBehind : DrawnComponent
{
    private static readonly Material s_faint = new(Materials.Figure);

    static FiguresBehind() => s_faint.Values.Set("_AlphaOpen", 1);

    /// <summary>The sorting groups of the other figures.</summary>
    public List<SortingGroup> Others { get; } = [];

    internal override void DrawTo(Batches target)
    {
        if (Group is not { } hider || Others.Count == 0)
            return;

        AddFigures(target, hider, new Batch { Material = Materials.Sprite, Step = MaskStep.Open });
        foreach (var other in Others)
            AddFigures(target, other, new Batch { Material = s_faint, MaskDepth = 1 });

        AddFigures(target, hider, new Batch { Material = Materials.Sprite, Step = MaskStep.Close });
    }

    /// <summary>Adds the figures and sprites of a group in their own order, but with another look.</summary>
    private static void AddFigures(Batches target, SortingGroup group, Batch look)
    {
        foreach (var drawn in DrawOrder.Current)
        {
            if (!ReferenceEquals(drawn.Group, group) || drawn is not (SkeletonRenderer or SpriteRenderer))
                continue;

            var part = (Renderer)drawn;
            look.Texture = part.MainTexture;
            look.Block = part.Block;
            target.Begin(look);
            part.BuildPart(target.Mesh, part.Transform.ToWorld);
        }
    }
}
