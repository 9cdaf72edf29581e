using ProtoBase;

namespace Q9Game;

public static class PushedLists
{
    /// <summary>Copies of the entries in use. A copy of the whole push would keep all its empty reward lists, too.</summary>
    public static T[] Kept<T>(this T[] entries, long count) where T : class, BProtoBaseStruct, new() =>
        [.. entries.Take((int)count).Select(static entry => ProtoUtil.Copy(entry)!)];
}
