using BattleCore;
using ZorGame;

namespace Q9Game;

/// <summary>Converts between the server's messages about a battle and the simulation's start parameters and results.</summary>
public static partial class BattleHelper
{
    /// <summary>Converts the first entries of a record's array and adds them to the list.</summary>
    private static void Read<TFrom, TTo>(TFrom[] from, long count, List<TTo> to, Func<TFrom, TTo> read)
    {
        for (var i = 0; i < count; i++)
            to.Add(read(from[i]));
    }

    /// <summary>Writes a list into a record's array.</summary>
    /// <returns>The number of entries written. Those that don't fit are left out, because the record couldn't be sent otherwise.</returns>
    private static int Write<TFrom, TTo>(IReadOnlyList<TFrom> from, TTo[] to, Action<TFrom, TTo> write)
    {
        var count = GetWritableCount(from, to);
        for (var i = 0; i < count; i++)
            write(from[i], to[i]);

        return count;
    }

    private static int Write<T>(IReadOnlyList<T> from, T[] to)
    {
        var count = GetWritableCount(from, to);
        for (var i = 0; i < count; i++)
            to[i] = from[i];

        return count;
    }

    private static int GetWritableCount<TFrom, TTo>(IReadOnlyList<TFrom> from, TTo[] to)
    {
        if (from.Count > to.Length)
            BLogger.EditorFatal("{0} list is too larger: {1}", typeof(TFrom).Name, from.Count);

        return Math.Min(from.Count, to.Length);
    }

    private static LevelBoxSkillData CreateSkill(long id, int level) => new() { SkillID = (int)id, SkillLv = level };
}
