using System.Numerics;
using Engine;

namespace Q9Game;

/// <summary>Sorts an object of a battle's scene, such as a fir, among the actors by its depth.</summary>
public sealed class SortByDepth : Component
{
    /// <summary>Subtracted from the object's order. An actor's own order can be outdated by as much, since it isn't updated for small moves.</summary>
    private const int c_lag = (int)(ActorSortingHelper.DefaultIntervalZ * ActorSortingHelper.DefaultInterval);

    private static readonly List<SortByDepth> s_live = [];

    /// <summary>The ground that the object covers, seen from above.</summary>
    private Rect m_area;
    private int m_order;

    /// <summary>Returns the lowest sorting order of the objects that stand before a body and cover a part of it; null if there are none.</summary>
    public static int? FindCover(Vector3 feet, Vector2 bodySize)
    {
        var body = new Rect(feet.X - (bodySize.X / 2), feet.Z, bodySize.X, bodySize.Y);
        int? lowest = null;
        foreach (var other in s_live)
        {
            var isBefore = other.m_order > ActorSortingHelper.GetBeginOrder(feet);
            if (isBefore && other.m_area.Intersect(body) is { Width: > 0, Height: > 0 })
                lowest = Math.Min(lowest ?? int.MaxValue, other.m_order);
        }

        return lowest;
    }

    protected override void OnEnable()
    {
        if (Get<SortedComponent>() is not { } drawn)
            return;

        drawn.SortingLayer = SceneLayers.Actors;
        m_order = ActorSortingHelper.GetBeginOrder(SceneObject) - c_lag;
        drawn.SortingOrder = m_order;
        if (Get<SpriteRenderer>() is not { Sprite: { } sprite })
            return;

        var scale = Transform.WorldScale;
        var size = new Vector2(MathF.Abs(scale.X), MathF.Abs(scale.Y)) * sprite.Size / Sprite.PixelsPerUnit;
        var place = Transform.Position;
        m_area = new Rect(new Vector2(place.X, place.Z) - (size * sprite.Pivot), size);
        s_live.Add(this);
    }

    protected override void OnDisable() => s_live.Remove(this);
}
