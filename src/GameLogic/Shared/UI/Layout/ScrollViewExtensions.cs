using System.Numerics;
using Engine;

namespace Q9Game;

internal static class ScrollViewExtensions
{
    /// <summary>Vector from the middle of the view to the middle of an item in it.</summary>
    public static Vector2 FromMiddle(this ScrollView view, RectTransform item)
    {
        var viewport = view.Viewport ?? view.Rect;
        var middle = viewport.WorldToLocal(item.LocalToWorld(new Vector3(item.Rect.Center, 0)));
        return new Vector2(middle.X, middle.Y) - viewport.Rect.Center;
    }
}
