namespace Q9Game;

/// <summary>Shows how many the player has of certain items. Bound to a <c>Row</c> or <c>Column</c> node of the template.</summary>
public sealed class HeldItems : UIWindowWidget
{
    private readonly List<ThreeDayConnectShowNumItem> m_items = [];

    public void ShowItems(IEnumerable<int> itemIds)
    {
        var ids = itemIds.Distinct().ToList();
        AdjustIconNum(m_items, ids.Count, transform);
        for (var i = 0; i < ids.Count; i++)
            m_items[i].InitItem((uint)ids[i]);
    }
}
