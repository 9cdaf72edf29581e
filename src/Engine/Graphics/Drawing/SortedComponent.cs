namespace Engine;

/// <summary>
/// A component with a place in the draw order of the whole scene: by sorting layer, then sorting order, then the material's queue. Of equals the
/// older one is drawn first, but never before its enclosing canvas.
/// </summary>
public abstract class SortedComponent : Component
{
    private int m_layer = SortingLayers.IndexOf(SortingLayers.Default);
    private int m_order;
    [Transient] private int m_groupVersion = -1;

    public string SortingLayer
    {
        get => SortingLayers.NameOf(m_layer);
        set => SetPlace(SortingLayers.IndexOf(value), m_order);
    }

    public int SortingOrder
    {
        get => m_order;
        set => SetPlace(m_layer, value);
    }

    internal virtual int Queue => Material.TransparentQueue;

    /// <summary>The enclosing group, within which this is sorted.</summary>
    [field: Transient]
    internal SortingGroup? Group { get; private set; }

    /// <summary>Sorting layer, sorting order and queue in one number, with the layer in its highest bits.</summary>
    [field: Transient]
    internal long SortKey { get; private set; }

    /// <summary>Number of enclosing groups.</summary>
    [field: Transient]
    internal int Depth { get; private set; }

    /// <summary>
    /// Draw order among components of equal SortKey, lowest first. Always above that of the enclosing canvas, so that a pooled object is drawn over
    /// the window it is moved to.
    /// </summary>
    [field: Transient]
    internal long CreationOrder { get; private set; }

    /// <summary>Finds the group again if a parent changed.</summary>
    /// <returns>True when a parent had changed.</returns>
    internal bool RefreshGroup()
    {
        if (m_groupVersion == Transform.ParentsVersion)
            return false;

        m_groupVersion = Transform.ParentsVersion;
        Group = FindGroup();
        Group?.RefreshGroup();

        // Leaves room between two objects for components that are drawn right after an enclosing canvas.
        CreationOrder = (long)InstanceId << 16;
        if (Transform.Parent?.SceneObject.GetInParents<Canvas>() is { } canvas)
        {
            canvas.RefreshGroup();
            CreationOrder = Math.Max(CreationOrder, canvas.CreationOrder + 1);
        }

        return true;
    }

    internal void RefreshKey()
    {
        RefreshGroup();
        SortKey = ((long)m_layer << 48) + ((long)m_order << 16) + Math.Clamp(Queue, 0, ushort.MaxValue);
        Group?.RefreshKey();
        Depth = Group is null ? 0 : Group.Depth + 1;
    }

    private protected virtual SortingGroup? FindGroup() => SortingGroup.FindAbove(Transform);

    private void SetPlace(int layer, int order)
    {
        if (layer != m_layer || order != m_order)
        {
            m_layer = layer;
            m_order = order;
            DrawOrder.MarkStale();
        }
    }
}

/// <summary>Sorts everything below it as one unit, at this layer and order. Groups may be nested.</summary>
public sealed class SortingGroup : SortedComponent
{
    /// <summary>Returns the nearest sorting group at an object or above it; null if there is none.</summary>
    internal static SortingGroup? FindAbove(Transform? from)
    {
        for (var at = from; at is not null; at = at.Parent)
        {
            if (at.SceneObject.Get<SortingGroup>() is { IsLive: true } group)
                return group;
        }

        return null;
    }

    private protected override SortingGroup? FindGroup() => FindAbove(Transform.Parent);

    private protected override void OnLiveChanged() => Transform.MarkParentChanged();
}
