namespace Engine;

/// <summary>Places the children of layout groups: what changed is rebuilt once at the end of the frame, or at once on request.</summary>
public static class Layout
{
    /// <summary>The rectangle, its children or what they ask for changed.</summary>
    public static void Mark(RectTransform rect)
    {
    }

    /// <summary>Rebuilds the layout of this rectangle and all below it before the call returns.</summary>
    public static void RebuildNow(RectTransform rect)
    {
    }
}
