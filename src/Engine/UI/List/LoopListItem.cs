namespace Engine;

/// <summary>A row of a recycling list.</summary>
public sealed class LoopListItem : Component
{
    /// <summary>Tells this row's object from all others for as long as the list lives.</summary>
    public int GoId => SceneObject.InstanceId;

    /// <summary>The entry that it shows.</summary>
    [field: Transient]
    public int Index { get; internal set; }

    public RectTransform Rect => (RectTransform)Transform;

    /// <summary>From the start of the content.</summary>
    [field: Transient]
    internal float Top { get; set; }

    [field: Transient]
    internal float Length { get; set; }

    internal float Bottom => Top + Length;

    [field: Transient]
    internal LoopListPool? Pool { get; set; }

    [field: Transient]
    internal bool IsInUse { get; set; }
}

/// <summary>Rows made from one template, and those of them that wait to be used again.</summary>
internal sealed class LoopListPool(SceneObject template)
{
    private readonly Stack<LoopListItem> m_free = new();

    public LoopListItem Take(Transform parent)
    {
        if (!m_free.TryPop(out var item))
        {
            item = template.Copy(parent).GetOrAdd<LoopListItem>();
            item.Pool = this;
        }

        item.IsInUse = true;
        item.SceneObject.SetActive(true);
        return item;
    }

    public void PutBack(LoopListItem item)
    {
        item.IsInUse = false;
        m_free.Push(item);
    }
}
