using ProtoBase;

namespace Q9Game;

/// <inheritdoc/>
public sealed class ResDictionary<K, T>(Func<T, K> convKey) : KeyedTable<K, T>(ResBinUtil.ReadResBin<T>, convKey)
    where K : notnull where T : BProtoBaseStruct, new();

/// <inheritdoc/>
public sealed class ResDictionary2<K1, K2, T>(Func<T, K1> convKey1, Func<T, K2> convKey2)
    : PairKeyedTable<K1, K2, T>(ResBinUtil.ReadResBin<T>, convKey1, convKey2)
    where K1 : notnull where K2 : notnull where T : BProtoBaseStruct, new();

/// <inheritdoc/>
public sealed class ResDictionaryList<K, T>(Func<T, K> convKey) : GroupedTable<K, T>(ResBinUtil.ReadResBin<T>, convKey)
    where K : notnull where T : BProtoBaseStruct, new();

/// <summary>A config table whose rows are used one after another, in the order of the file or of a comparison.</summary>
public sealed class ResList<T>(Comparison<T>? comparer = null) : TableBase<T>(ResBinUtil.ReadResBin<T>) where T : BProtoBaseStruct, new()
{
    public List<T> Data => RawList;

    protected override int Fill(List<T> rows)
    {
        if (comparer is not null)
            rows.Sort(comparer);

        // A list has no keys, so none can be repeated.
        return -1;
    }
}
