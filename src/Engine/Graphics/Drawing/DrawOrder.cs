using System.Runtime.InteropServices;

namespace Engine;

/// <summary>All live renderers and sorted canvases, from back to front. Sorted again only when a sorting key changed.</summary>
internal static class DrawOrder
{
    private static readonly List<DrawnComponent> s_drawn = [];
    private static bool s_isStale, s_hasGone;
    private static int s_parentChanges = -1;

    /// <summary>Requests a new sorting, because a sorting key has changed.</summary>
    public static void MarkStale() => s_isStale = true;

    public static void Add(DrawnComponent drawn)
    {
        // One that went and came back within a frame still has its place in the list.
        if (!drawn.IsListed)
        {
            drawn.IsListed = true;
            s_drawn.Add(drawn);
        }

        s_isStale = true;
    }

    /// <summary>Requests that components which are no longer live are removed from the list.</summary>
    public static void MarkGone() => s_hasGone = true;

    /// <summary>Returns the components in their current order.</summary>
    public static ReadOnlySpan<DrawnComponent> Refresh()
    {
        if (s_hasGone)
        {
            s_hasGone = false;
            foreach (var drawn in s_drawn)
                drawn.IsListed = drawn.IsLive;

            s_drawn.RemoveAll(static d => !d.IsListed);
        }

        if (s_parentChanges != Transform.ParentChanges)
        {
            s_parentChanges = Transform.ParentChanges;
            foreach (var drawn in s_drawn)
                s_isStale |= drawn.RefreshGroup();
        }

        if (s_isStale)
        {
            s_isStale = false;
            foreach (var drawn in s_drawn)
                drawn.RefreshKey();

            s_drawn.Sort(Compare);
        }

        return CollectionsMarshal.AsSpan(s_drawn);
    }

    /// <summary>Compares two components as members of the innermost group that contains both.</summary>
    private static int Compare(SortedComponent a, SortedComponent b)
    {
        while (a.Depth > b.Depth)
            a = a.Group!;

        while (b.Depth > a.Depth)
            b = b.Group!;

        while (!ReferenceEquals(a.Group, b.Group))
        {
            a = a.Group!;
            b = b.Group!;
        }

        var byPlace = a.SortKey.CompareTo(b.SortKey);
        var byCreation = byPlace != 0 ? byPlace : a.CreationOrder.CompareTo(b.CreationOrder);
        return byCreation != 0 ? byCreation : a.InstanceId.CompareTo(b.InstanceId);
    }
}
