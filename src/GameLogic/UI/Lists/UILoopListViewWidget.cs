using Engine;

namespace Q9Game;

/// <summary>A list that has rows only for the entries in view, however many there are. It lives on a <c>List</c> of the template.</summary>
public sealed class UILoopListViewWidget<T> : UIWindowWidget where T : UILoopItemWidget, new()
{
    /// <summary>The row that lives on an object of the list.</summary>
    private readonly ZorDictionary<int, T> m_itemCache = new();

    private Action<T, int>? m_fill;

    public LoopListView LoopRectView { get; private set; }

    /// <summary>What rows are copied from. Without it they have a template of their class's name.</summary>
    public SceneObject? ItemTemplate { get; set; }

    /// <summary>Counts from the first entries on.</summary>
    public LoopListSettings? Settings { get; set; }

    /// <summary>Shows so many entries. Called again, it shows them as they are now.</summary>
    /// <param name="fill">Fills a row with the entry of that number.</param>
    /// <param name="resetPos">Goes back to the first entry.</param>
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

    /// <summary>A free or new row; null when there is no template for it.</summary>
    public T? CreateItem() => ItemTemplate is null ? CreateItem(typeof(T).Name) : CreateItem(ItemTemplate);

    public T? CreateItem(string itemName) => LoopRectView.NewItem(itemName) is { } item ? CreateItem(item) : null;

    public T CreateItem(SceneObject prefab) => CreateItem(LoopRectView.NewItem(prefab));

    /// <summary>All rows that were ever made.</summary>
    public List<T> GetItemList() => [.. m_itemCache.Keys.Select(key => m_itemCache[key])];

    protected override void BindMemberProperty() => LoopRectView = gameObject.Get<LoopListView>()!;

    protected override void OnDestroy() => m_itemCache.Clear();

    private T CreateItem(LoopListItem item)
    {
        if (m_itemCache.TryGetValue(item.GoId, out var widget)) return widget;
        widget = CreateWidget<T>(item.SceneObject);
        widget.LoopItem = item;
        m_itemCache.Add(item.GoId, widget);
        return widget;
    }

    private LoopListItem? GetItemByIndex(int index)
    {
        if (index < 0 || CreateItem() is not { } item) return null;
        item.UpdateItem(index);
        m_fill!(item, index);
        return item.LoopItem;
    }
}
