using System.Numerics;

namespace Engine;

/// <summary>Hides a picture while rows of the list beside it reach it. Otherwise slivers of it would be seen between them.</summary>
public sealed class HideUnderRows : Component
{
    /// <summary>The share of the picture's height that rows may cover.</summary>
    private const float c_covered = 0.16f;

    private static readonly List<HideUnderRows> s_live = [];

    /// <summary>Checks the pictures after the layout groups and <see cref="FitParent"/>, which move the rows.</summary>
    static HideUnderRows() => EngineLoop.AddSystem(Phase.Layout, static () => s_live.ForEach(static picture => picture.Check()), order: 20);

    private protected override void OnLiveChanged()
    {
        if (IsLive)
            s_live.Add(this);
        else
            s_live.Remove(this);
    }

    /// <summary>Hides the picture while the rows cover more of it than they may.</summary>
    private void Check()
    {
        if (Get<Image>() is not { } picture || picture.Rect.ParentRect?.SceneObject.GetInChildren<ScrollView>()?.Content is not { } rows)
            return;

        Span<Vector3> own = stackalloc Vector3[4], listed = stackalloc Vector3[4];
        picture.Rect.GetWorldCorners(own);
        rows.GetWorldCorners(listed);
        var (bottom, top) = (own[0].Y, own[1].Y);
        picture.Enabled = listed[0].Y >= top - (c_covered * (top - bottom));
    }
}
