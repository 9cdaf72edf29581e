using BattleCore;
using net;
using ZorGame;

namespace Q9Game;

/// <summary>Converts between the server's messages about a battle and the simulation's start parameters and results.</summary>
public static partial class BattleHelper
{
    /// <summary>Converts a record's entries and adds them to the list.</summary>
    private static void Read<TFrom, TTo>(List<TFrom> from, List<TTo> to, Func<TFrom, TTo> read)
    {
        foreach (var entry in from)
            to.Add(read(entry));
    }

    /// <summary>Writes a list into a record's. Entries that don't fit are left out, because the record couldn't be sent otherwise.</summary>
    private static void Write<TFrom, TTo>(IReadOnlyList<TFrom> from, List<TTo> to, int most, Action<TFrom, TTo> write) where TTo : new()
    {
        to.Clear();
        foreach (var entry in TakeFitting(from, most))
            write(entry, to.AddNew());
    }

    private static void Write<T>(IReadOnlyList<T> from, List<T> to, int most)
    {
        to.Clear();
        to.AddRange(TakeFitting(from, most));
    }

    private static IEnumerable<T> TakeFitting<T>(IReadOnlyList<T> from, int most)
    {
        if (from.Count > most)
            BLogger.EditorFatal("{0} list is too larger: {1}", typeof(T).Name, from.Count);

        return from.Take(most);
    }

    private static LevelBoxSkillData CreateSkill(long id, int level) => new() { SkillID = (int)id, SkillLv = level };
}
