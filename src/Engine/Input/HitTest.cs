using System.Numerics;

namespace Engine;

/// <summary>A component beside a graphic that narrows the area where it catches the pointer.</summary>
public interface IHitFilter
{
    /// <param name="point">In the object's own space.</param>
    bool IsHit(Vector2 point);
}

/// <summary>Finds the topmost object under a pixel, and the camera of its canvas.</summary>
public static class HitTest
{
    public static SceneObject? Find(Vector2 pixel, out Camera? camera)
    {
        var drawn = DrawOrder.Refresh();
        for (var i = drawn.Length - 1; i >= 0; i--)
        {
            if (drawn[i] is not Canvas { SortsItself: true } canvas)
                continue;

            // A nested canvas with a camera of its own is still shown at the same place of the screen.
            camera = canvas.Root.Camera.OrNull();
            var ray = PixelRay.Through(pixel, camera);
            if (ParentsLetPointerThrough(canvas.Transform.Parent, ray) && Search(canvas.Transform, canvas, ray) is { } hit)
                return hit;
        }

        camera = null;
        return null;
    }

    /// <summary>Searches an object and everything below it, the topmost first: children before their parent, and later siblings before earlier ones.</summary>
    private static SceneObject? Search(Transform at, Canvas canvas, in PixelRay ray)
    {
        var target = at.SceneObject;
        if (!target.ActiveInHierarchy || !LetsPointerThrough(target, ray))
            return null;

        if (!ReferenceEquals(at, canvas.Transform) && target.Get<Canvas>() is { IsLive: true, SortsItself: true })
            return null;

        for (var i = at.ChildCount - 1; i >= 0; i--)
        {
            if (Search(at.Children[i], canvas, ray) is { } hit)
                return hit;
        }

        return IsHit(target, ray) ? target : null;
    }

    private static bool ParentsLetPointerThrough(Transform? from, in PixelRay ray)
    {
        for (var at = from; at is not null; at = at.Parent)
        {
            if (!LetsPointerThrough(at.SceneObject, ray))
                return false;
        }

        return true;
    }

    /// <summary>Whether the pointer can reach the object's children: no CanvasGroup forbids it and the pointer is inside the object's masks.</summary>
    private static bool LetsPointerThrough(SceneObject target, in PixelRay ray)
    {
        var components = target.Components;
        for (var i = 0; i < components.Count; i++)
        {
            switch (components[i])
            {
                case CanvasGroup { IsLive: true, CatchesPointer: false }:
                case RectMask or ShapeMask when components[i].IsLive && !IsInside(target, ray):
                    return false;
            }
        }

        return true;
    }

    /// <summary>Whether the pointer is in the object's rectangle, which stands for the shape of a mask, too.</summary>
    private static bool IsInside(SceneObject target, in PixelRay ray) =>
        target.Transform is RectTransform rect && ray.Hits(rect, out var point) && rect.Rect.Contains(point);

    /// <summary>Whether the object's graphic receives a pointer at this place.</summary>
    private static bool IsHit(SceneObject target, in PixelRay ray)
    {
        if (target.Get<Graphic>() is not { IsLive: true, CatchesPointer: true } graphic
            || !ray.Hits(graphic.Rect, out var point) || !graphic.Rect.Rect.Contains(point))
        {
            return false;
        }

        foreach (var component in target.Components)
        {
            if (component is IHitFilter filter && component.IsLive && !filter.IsHit(point))
                return false;
        }

        return true;
    }
}
