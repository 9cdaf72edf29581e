namespace net;

/// <summary>Extensions for lists in messages.</summary>
public static class MessageLists
{
    /// <summary>Adds an empty entry and returns it.</summary>
    public static T AddNew<T>(this List<T> list) where T : new()
    {
        var entry = new T();
        list.Add(entry);
        return entry;
    }
}
