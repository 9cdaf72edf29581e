using System.Diagnostics.CodeAnalysis;
using ZorGame;

namespace ProtoBase;

/// <summary>A config table with one row a pair of keys.</summary>
public abstract class PairKeyedTable<K1, K2, T>(Func<List<T>?> read, Func<T, K1> convKey1, Func<T, K2> convKey2) : TableBase<T>(read)
    where K1 : notnull where K2 : notnull where T : BProtoBaseStruct, new()
{
    private Dictionary<K1, Dictionary<K2, T>> m_data = [];

    public Dictionary<K1, Dictionary<K2, T>> Data
    {
        get
        {
            CheckLoad();
            return m_data;
        }
    }

    public bool TryGetValue(K1 key1, K2 key2, [MaybeNullWhen(false)] out T itemData)
    {
        itemData = default;
        return Data.TryGetValue(key1, out Dictionary<K2, T>? rows) && rows.TryGetValue(key2, out itemData);
    }

    protected override bool Fill(List<T> rows)
    {
        m_data = [];
        foreach (T row in rows)
        {
            K1 key1 = convKey1(row);
            K2 key2 = convKey2(row);
            if (!m_data.TryGetValue(key1, out Dictionary<K2, T>? group))
                m_data.Add(key1, group = []);
            if (group.TryAdd(key2, row))
                continue;
            BLogger.Warning("Config {0} load error, repeat config, key1:{1}, key2:{2}", typeof(T).Name, key1, key2);
            return false;
        }

        return true;
    }
}
