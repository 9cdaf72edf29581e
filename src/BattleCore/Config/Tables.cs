using ProtoBase;

namespace BattleCore;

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
