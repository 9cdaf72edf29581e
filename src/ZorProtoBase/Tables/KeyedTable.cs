using System.Diagnostics.CodeAnalysis;
using ZorGame;

namespace ProtoBase;

/// <summary>A config table with one row a key.</summary>
public abstract class KeyedTable<K, T>(Func<List<T>?> read, Func<T, K> convKey) : TableBase<T>(read)
    where K : notnull where T : BProtoBaseStruct, new()
{
    private Dictionary<K, T> m_data = [];

    public Dictionary<K, T> Data
    {
        get
        {
            CheckLoad();
            return m_data;
        }
    }

    public bool TryGetValue(K key, [MaybeNullWhen(false)] out T itemData) => Data.TryGetValue(key, out itemData);

    protected override bool Fill(List<T> rows)
    {
        m_data = new Dictionary<K, T>(rows.Count);
        for (int i = 0; i < rows.Count; i++)
        {
            K key = convKey(rows[i]);
            if (m_data.TryAdd(key, rows[i]))
                continue;
            BLogger.EditorFatal("配置表: {0} 第{1}行 有重复键值: {2} ", typeof(T).Name, i + 1, key);
            return false;
        }

        return true;
    }
}
