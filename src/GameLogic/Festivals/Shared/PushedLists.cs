using ProtoBase;

namespace Q9Game;

/// <summary>Extensions for lists in messages from the server.</summary>
public static class PushedLists
{
    /// <summary>Copies the first entries of a message's array, which has a fixed size and is mostly empty.</summary>
    public static T[] CopyFirst<T>(this T[] entries, long count) where T : class, BProtoBaseStruct, new() =>
        [.. entries.Take((int)count).Select(static entry => ProtoUtil.Copy(entry)!)];
}
