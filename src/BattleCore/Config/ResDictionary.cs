/*
 * Indexes a table's rows by a key taken from each row, filled through the base class on first
 * access.
 */
using System.Diagnostics.CodeAnalysis;
using ProtoBase;
using ZorGame;

namespace BattleCore;

/// <summary>A config table with one row a key.</summary>
public sealed class ResDictionary<K, T>(Func<T, K> convKey) : ResDataBase<T> where K : notnull where T : BProtoBaseStruct, new()
{
    /// <summary>
    /// If the comparer doesn't fit K, the cast gives null and the dictionary uses K's default
    /// comparer.
    /// </summary>
    private readonly Dictionary<K, T> m_data = new(UlongEqualityComparer.GridComparer as IEqualityComparer<K>);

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
        for (int i = 0; i < rows.Count; i++)
        {
            K key = convKey(rows[i]);
            if (m_data.TryAdd(key, rows[i]))
                continue;
            BLogger.EditorFatal("配置表: {0} 第{1}行 有重复键值: {2} ", typeof(T).Name, i + 1, key);
            // RawList then becomes empty, but Data keeps earlier rows: keys 1, 2, 2 leave two.
            return false;
        }

        return true;
    }
}
