namespace Q9Game;

/// <summary>Gives each event name a number, in the order of first use. The numbers are only valid in this process.</summary>
public static class StringId
{
    private static readonly Dictionary<string, int> s_eventTypeHashMap = [];
    private static readonly Dictionary<int, string> s_eventHashToStringMap = [];
    private static int m_currId;

    public static int StringToHash(string val)
    {
        if (s_eventTypeHashMap.TryGetValue(val, out var id))
            return id;

        s_eventTypeHashMap.Add(val, ++m_currId);
        s_eventHashToStringMap.Add(m_currId, val);
        return m_currId;
    }

    public static string HashToString(int hash) => s_eventHashToStringMap.GetValueOrDefault(hash, "");
}
