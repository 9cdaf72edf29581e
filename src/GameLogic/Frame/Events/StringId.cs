namespace Q9Game;

/// <summary>Numbers the events' names in the order of their first use. The numbers last as long as the process.</summary>
public static class StringId
{
    private static readonly Dictionary<string, int> m_eventTypeHashMap = [];
    private static readonly Dictionary<int, string> m_eventHashToStringMap = [];
    private static int m_currId;

    public static int StringToHash(string val)
    {
        if (m_eventTypeHashMap.TryGetValue(val, out var id)) return id;
        m_eventTypeHashMap.Add(val, ++m_currId);
        m_eventHashToStringMap.Add(m_currId, val);
        return m_currId;
    }

    public static string HashToString(int hash) => m_eventHashToStringMap.GetValueOrDefault(hash, "");
}
