using ResDef;

namespace PracticeServer;

/// <summary>The table that a hero's experience was earned by. In the first one, levels above 30 cost less than in today's.</summary>
public sealed class ExperienceTable
{
    /// <summary>Number of today's table, and the first level whose experience differs from the first table's.</summary>
    private const int c_latest = 1, c_firstChanged = 31;
    /// <summary>What the first changed level cost in the first table, and how much more each further one.</summary>
    private const uint c_formerExp = 64_000, c_formerStep = 4000;

    /// <summary>0 in saves of the first table's time.</summary>
    public int Number;

    /// <summary>Converts the experience of a hero who was saved with the first table: he keeps his share of the next level.</summary>
    public static void Update(Role role)
    {
        var table = role.Get<ExperienceTable>();
        if (table.Number == c_latest)
            return;

        table.Number = c_latest;
        var hero = role.Base;
        if (hero.Level < c_firstChanged)
            return;

        var former = c_formerExp + ((uint)(hero.Level - c_firstChanged) * c_formerStep);
        var latest = Tables<PlayerExpConfig>.Get(row => row.Level == hero.Level).Exp;

        // At the highest level more gathers than a level costs.
        hero.Exp = (uint)Math.Min(uint.MaxValue, (ulong)hero.Exp * latest / former);
    }
}
