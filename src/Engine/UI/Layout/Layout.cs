namespace Engine;

/// <summary>
/// Updates layout groups once at the end of a frame, or at once on request. Sizes are measured from the inside out, positions are set from the
/// outside in, and widths come before heights.
/// </summary>
public static class Layout
{
    private static readonly HashSet<RectTransform> s_marked = [];
    private static readonly HashSet<RectTransform> s_roots = [];
    private static bool s_isPlacing;

    static Layout() => EngineLoop.AddSystem(Phase.Layout, RebuildMarked);

    /// <summary>Requests a new layout at the end of the frame, because the rectangle, its children or their requested sizes have changed.</summary>
    public static void MarkDirty(RectTransform rect)
    {
        if (!s_isPlacing && (rect.LayoutCount > 0 || rect.ParentRect is { LayoutCount: > 0 }))
            s_marked.Add(rect);
    }

    /// <summary>Rebuilds the layout of this rectangle and all below it before the call returns.</summary>
    public static void RebuildNow(RectTransform rect)
    {
        var wasPlacing = s_isPlacing;
        s_isPlacing = true;
        for (var axis = 0; axis < 2; axis++)
        {
            Measure(rect, axis);
            Place(rect, axis);
        }

        s_isPlacing = wasPlacing;
    }

    /// <summary>The size that the rectangle requests: from its layout element first, then its group, then its text or picture.</summary>
    public static LayoutSize SizeOf(RectTransform rect, int axis)
    {
        LayoutSize element = LayoutSize.None, group = LayoutSize.None, content = LayoutSize.None;
        var components = rect.SceneObject.Components;
        for (var i = 0; i < components.Count; i++)
        {
            if (!components[i].Enabled || components[i] is not ILayoutSize asking)
                continue;

            switch (asking)
            {
                case LayoutElement:
                    element = asking.GetSize(axis);
                    break;
                case LayoutGroup:
                    group = asking.GetSize(axis);
                    break;
                default:
                    content = content.Or(asking.GetSize(axis));
                    break;
            }
        }

        var size = element.Or(group).Or(content);
        return new LayoutSize(Math.Max(0, size.Min), Math.Max(Math.Max(0, size.Min), size.Preferred), Math.Max(0, size.Flexible));
    }

    /// <summary>Rebuilds the layouts that were marked, each once from its outermost rectangle.</summary>
    private static void RebuildMarked()
    {
        if (s_marked.Count == 0)
            return;

        foreach (var rect in s_marked)
        {
            if (!rect.IsDestroyed && rect.SceneObject.ActiveInHierarchy)
                s_roots.Add(RootOf(rect));
        }

        s_marked.Clear();
        foreach (var root in s_roots)
        {
            if (!IsBelowAnother(root))
                RebuildNow(root);
        }

        s_roots.Clear();
    }

    /// <summary>The outermost rectangle whose layout may change with this one's size.</summary>
    private static RectTransform RootOf(RectTransform rect)
    {
        while (rect.ParentRect is { LayoutCount: > 0 } parent)
            rect = parent;

        return rect;
    }

    private static bool IsBelowAnother(RectTransform root)
    {
        for (var at = root.ParentRect; at is not null; at = at.ParentRect)
        {
            if (s_roots.Contains(at))
                return true;
        }

        return false;
    }

    /// <summary>Measures the layout groups from the innermost outwards.</summary>
    private static void Measure(RectTransform rect, int axis)
    {
        for (var i = 0; i < rect.ChildCount; i++)
        {
            if (rect.Children[i] is RectTransform { SceneObject.ActiveSelf: true } child)
                Measure(child, axis);
        }

        var components = rect.SceneObject.Components;
        for (var i = 0; i < components.Count; i++)
        {
            if (components[i] is LayoutGroup { Enabled: true } group)
                group.Measure(axis);
        }
    }

    /// <summary>Sets the sizes and positions from the outermost rectangle inwards.</summary>
    private static void Place(RectTransform rect, int axis)
    {
        var components = rect.SceneObject.Components;
        for (var i = 0; i < components.Count; i++)
        {
            if (components[i] is SelfSizer { Enabled: true } sizer)
                sizer.SetSize(axis);
        }

        for (var i = 0; i < components.Count; i++)
        {
            if (components[i] is LayoutGroup { Enabled: true } group)
                group.Place(axis);
        }

        for (var i = 0; i < rect.ChildCount; i++)
        {
            if (rect.Children[i] is RectTransform { SceneObject.ActiveSelf: true } child)
                Place(child, axis);
        }
    }
}
