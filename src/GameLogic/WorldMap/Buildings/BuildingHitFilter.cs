using System.Numerics;
using Engine;

namespace Q9Game;

/// <summary>Makes a building ignore taps on players who stand in front of it, except on the local hero.</summary>
public sealed class BuildingHitFilter : Component, IHitFilter
{
    private static readonly Vector2 s_figure = new(100, 170);

    public bool IsHit(Vector2 point)
    {
        var floor = JiangHuSys.Instance.JiangHuDataMgr.GetMapConfig();
        var place = ((RectTransform)SceneObject.Transform).AnchoredPosition + point - new Vector2(floor.FloorOffSetX, floor.FloorOffSetY);
        return !JiangHuSys.Instance.JiangHuActorMgr.ShownActors.Exists(player => !player.IsHost && Covers(place - player.GetRelativeLocalUIPos()));
    }

    private static bool Covers(Vector2 offset) => MathF.Abs(offset.X) < s_figure.X / 2 && offset.Y >= 0 && offset.Y < s_figure.Y;
}
