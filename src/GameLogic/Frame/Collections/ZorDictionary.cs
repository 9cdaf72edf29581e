using System.Diagnostics.CodeAnalysis;

namespace Q9Game;

/// <summary>A map that can also be walked by position, in the order in which its keys were added.</summary>
public class ZorDictionary<K, V> where K : notnull
{
    private readonly List<K> KeyList = [];
    private readonly Dictionary<K, V> Dic = [];

    public List<K> Keys => KeyList;

    public int Count => KeyList.Count;

    /// <summary>Setting the value of a key that is there keeps the key's position.</summary>
    public V this[K key]
    {
        get => Dic[key];
        set
        {
            if (Dic.ContainsKey(key)) Dic[key] = value;
            else Add(key, value);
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
