using System.Numerics;

namespace Engine;

/// <summary>Shows a picture only while the rows of the list beside it leave it room. Otherwise slivers of it would be seen between them.</summary>
public sealed class FreeRoom : Component
{
    /// <summary>The share of its height that rows may cover.</summary>
    private const float c_covered = 0.16f;

    private static readonly List<FreeRoom> s_live = [];

    static FreeRoom() => EngineLoop.AddSystem(Phase.Layout, static () => s_live.ForEach(static room => room.Check()), order: 20);

    private protected override void OnLiveChanged()
    {
        if (IsLive) s_live.Add(this);
        else s_live.Remove(this);
    }

    private void Check()
    {
        if (Get<Image>() is not { } picture || picture.Rect.ParentRect?.SceneObject.GetInChildren<ScrollView>()?.Content is not { } rows) return;
        Span<Vector3> own = stackalloc Vector3[4], covered = stackalloc Vector3[4];
        picture.Rect.GetWorldCorners(own);
        rows.GetWorldCorners(covered);
        picture.Enabled = covered[0].Y >= own[1].Y - (c_covered * (own[1].Y - own[0].Y));
    }
}
