using Engine;

namespace Q9Game;

/// <summary>A virtual list, which has rows only for the entries in view. Template element: <c>List</c>.</summary>
public sealed class UILoopListViewWidget<T> : UIWindowWidget where T : UILoopItemWidget, new()
{
    /// <summary>Rows by the id of their list item's object.</summary>
    private readonly ZorDictionary<int, T> m_itemCache = new();

    private Action<T, int>? m_fill;

    public LoopListView LoopRectView { get; private set; }

    /// <summary>Copied for each row; null uses the template named after the row's class.</summary>
    public SceneObject? ItemTemplate { get; set; }

    /// <summary>Settings of the list. They are read by the first <see cref="SetItems"/>.</summary>
    public LoopListSettings? Settings { get; set; }

    /// <summary>Sets the number of entries, and refreshes the visible ones.</summary>
    /// <param name="fill">Fills a row with the entry of the given index.</param>
    /// <param name="resetPos">Scrolls back to the first entry.</param>
    public void SetItems(int count, Action<T, int> fill, bool resetPos = false)
    {
        var isNew = m_fill is null;
        m_fill = fill;
        if (isNew)
        {
            LoopRectView.Init(count, (_, index) => GetItemByIndex(index), Settings);
            return;
        }

        LoopRectView.SetCount(count, resetPos || LoopRectView.Count == 0);
        LoopRectView.RefreshShown();
    }

    /// <summary>Takes a pooled row or creates one. Null if there is no template for it.</summary>
    public T? CreateItem() => ItemTemplate is null ? CreateItem(typeof(T).Name) : CreateItem(ItemTemplate);

    public T? CreateItem(string itemName) => LoopRectView.NewItem(itemName) is { } item ? CreateItem(item) : null;

    public T CreateItem(SceneObject prefab) => CreateItem(LoopRectView.NewItem(prefab));

    /// <summary>All rows, including pooled ones.</summary>
    public List<T> GetItemList() => [.. m_itemCache.Keys.Select(key => m_itemCache[key])];

    protected override void BindMemberProperty() => LoopRectView = gameObject.Get<LoopListView>()!;

    protected override void OnDestroy() => m_itemCache.Clear();

    private T CreateItem(LoopListItem item)
    {
        if (m_itemCache.TryGetValue(item.GoId, out var widget))
            return widget;

        widget = CreateWidget<T>(item.SceneObject);
        widget.LoopItem = item;
        m_itemCache.Add(item.GoId, widget);
        return widget;
    }

    private LoopListItem? GetItemByIndex(int index)
    {
        if (index < 0 || CreateItem() is not { } item)
            return null;

        item.UpdateItem(index);
        m_fill!(item, index);
        return item.LoopItem;
    }
}
