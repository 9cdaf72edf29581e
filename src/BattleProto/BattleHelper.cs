using BattleCore;
using ZorGame;

namespace Q9Game;

/// <summary>Translates between what the server tells of a battle and what the simulation starts with.</summary>
public static partial class BattleHelper
{
    /// <summary>Adds the first entries of a record's list.</summary>
    private static void Read<TFrom, TTo>(TFrom[] from, long count, List<TTo> to, Func<TFrom, TTo> read)
    {
        for (var i = 0; i < count; i++) to.Add(read(from[i]));
    }

    /// <summary>Fills the entries of a record's list.</summary>
    /// <returns>How many there are. What a record can't hold is left out: else it couldn't be sent at all.</returns>
    private static int Write<TFrom, TTo>(IReadOnlyList<TFrom> from, TTo[] to, Action<TFrom, TTo> write)
    {
        var count = CountOf(from, to);
        for (var i = 0; i < count; i++) write(from[i], to[i]);
        return count;
    }

    private static int Write<T>(IReadOnlyList<T> from, T[] to)
    {
        var count = CountOf(from, to);
        for (var i = 0; i < count; i++) to[i] = from[i];
        return count;
    }

    private static int CountOf<TFrom, TTo>(IReadOnlyList<TFrom> from, TTo[] to)
    {
        if (from.Count > to.Length) BLogger.EditorFatal("{0} list is too larger: {1}", typeof(TFrom).Name, from.Count);
        return Math.Min(from.Count, to.Length);
    }

    private static LevelBoxSkillData Skill(long id, int level) => new() { SkillID = (int)id, SkillLv = level };
}
