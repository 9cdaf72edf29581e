namespace BattleCore;

internal static class ListExtensions
{
    /// <summary>Removes an entry without moving the others: the last one takes its place.</summary>
    public static void RemoveBySwap<T>(this List<T> list, int index)
    {
        var last = list.Count - 1;
        list[index] = list[last];
        list.RemoveAt(last);
    }
}
