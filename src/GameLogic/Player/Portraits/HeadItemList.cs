namespace Q9Game;

/// <summary>All frames, chat frames or titles that may be listed. Pages sort <see cref="List"/> in place before they show it.</summary>
public sealed class HeadItemList
{
    private readonly Dictionary<ulong, PlayerHeadItemParam> m_items = [];

    public List<PlayerHeadItemParam> List { get; } = [];

    public PlayerHeadItemParam? Find(ulong id) => m_items.GetValueOrDefault(id);

    /// <summary>Adds the item if it may be listed. If it is there already, only the server's data in it is updated.</summary>
    public void AddOrUpdate(PlayerHeadItemParam item)
    {
        if (Find(item.m_id) is { } known)
        {
            known.UpdateEntry(item);
        }
        else if (item.CanShow)
        {
            m_items.Add(item.m_id, item);
            List.Add(item);
        }
    }

    public void Clear()
    {
        m_items.Clear();
        List.Clear();
    }
}
