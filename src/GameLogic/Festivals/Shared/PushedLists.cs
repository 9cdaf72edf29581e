using ProtoBase;

namespace Q9Game;

/// <summary>Extensions for lists in messages from the server.</summary>
public static class PushedLists
{
    /// <summary>Copies the entries of a received message, which the next one overwrites.</summary>
    public static T[] CopyAll<T>(this List<T> entries) where T : class, BProtoBaseStruct, new() =>
        [.. entries.Select(static entry => ProtoUtil.Copy(entry)!)];
}
