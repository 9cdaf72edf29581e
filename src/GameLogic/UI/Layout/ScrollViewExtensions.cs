using System.Numerics;
using Engine;

namespace Q9Game;

internal static class ScrollViewExtensions
{
    /// <summary>How far the middle of something in a scroll view is from the middle of the view.</summary>
    public static Vector2 FromMiddle(this ScrollView view, RectTransform item)
    {
        var viewport = view.Viewport ?? view.Rect;
        var middle = viewport.WorldToLocal(item.LocalToWorld(new Vector3(item.Rect.Center, 0)));
        return new Vector2(middle.X, middle.Y) - viewport.Rect.Center;
    }
}
