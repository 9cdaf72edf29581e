using System.Diagnostics.CodeAnalysis;

namespace Q9Game;

/// <summary>A dictionary that also gives access by index, in the order in which the keys were added.</summary>
public class ZorDictionary<K, V> where K : notnull
{
    private readonly List<K> KeyList = [];
    private readonly Dictionary<K, V> Dic = [];

    public List<K> Keys => KeyList;

    public int Count => KeyList.Count;

    /// <summary>Setting an existing key keeps its index.</summary>
    public V this[K key]
    {
        get => Dic[key];
        set
        {
            if (Dic.ContainsKey(key))
                Dic[key] = value;
            else
                Add(key, value);
        }
    }

    public K GetKey(int index) => KeyList[index];

    public V GetValue(int index) => Dic[KeyList[index]];

    public virtual void Add(K key, V item)
    {
        Dic.Add(key, item);
        KeyList.Add(key);
    }

    public bool TryGetValue(K key, [MaybeNullWhen(false)] out V value) => Dic.TryGetValue(key, out value);

    public bool ContainsKey(K key) => Dic.ContainsKey(key);

    public bool Remove(K key) => KeyList.Remove(key) && Dic.Remove(key);

    public void Clear()
    {
        KeyList.Clear();
        Dic.Clear();
    }
}
