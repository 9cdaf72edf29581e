/*
 * Turns experience into levels and elapsed time into stamina, both by the PlayerExpConfig row of
 * the hero's level. GrowTo works out the missing experience and leaves the rest to Learn. Rest has
 * to run before stamina is spent, or the points gained since the last count are missing.
 */
using net;
using PracticeServer.Connections;
using PracticeServer.Items;
using PracticeServer.Login;
using PracticeServer.MainHall;
using PracticeServer.Rules;
using PracticeServer.World;
using ResDef;

namespace PracticeServer.Levels;

/// <summary>A hero grows with what he lives through, and gets his breath back.</summary>
public static class Growth
{
    public static void Learn(this Player player, uint exp)
    {
        var hero = player.Role.Base;
        hero.Exp += exp;
        var old = hero.Level;
        // Exp holds what was earned since the last level. If levels 1 and 2 need 100 and 200, then
        // 350 lifts a new hero to level 3 with 50 left. At the last level Exp just keeps growing.
        for (; LevelOf(hero) is { } level && hero.Exp >= level.Exp && Tables<PlayerExpConfig>.Rows.Exists(row => row.Level == hero.Level + 1); hero.Level++)
        {
            hero.Exp -= level.Exp;
        }

        if (hero.Level == old)
        {
            player.PushBase();
            return;
        }

        player.PushStrength();
        player.Push<CSGuideFuncOpenedRes>(push => OpenRules.Tell(player, push));
        player.Did(Deed.LevelUp, hero.Level - old);
    }

    /// <summary>Gives the experience that is missing for a level.</summary>
    public static void GrowTo(this Player player, int level)
    {
        var hero = player.Role.Base;
        if (level > hero.Level) player.Learn((uint)Tables<PlayerExpConfig>.Rows.Where(row => row.Level >= hero.Level && row.Level < level).Sum(static row => row.Exp) - hero.Exp);
    }

    /// <summary>Gives back the stamina of the time since it was counted last.</summary>
    public static void Rest(this Player player)
    {
        var hero = player.Role.Base;
        var interval = Params.Of(FuncIdDef.StmaRecoveryInterval);
        var (points, most) = ((GameServer.Now - hero.LastAddStmaTime) / interval, LevelOf(hero)?.MaxStma ?? 0);
        if (points == 0) return;
        // Moves on by whole intervals, not to the present: with an interval of 300 and 700
        // elapsed, 2 points are counted and 100 carry over.
        hero.LastAddStmaTime += points * interval;
        // Stamina already above the limit is left alone; Min by itself would cut it.
        if (hero.Stma < most) hero.Stma = Math.Min(most, hero.Stma + points);
        player.PushBase();
    }

    private static PlayerExpConfig? LevelOf(CSRoleBaseData hero) => Tables<PlayerExpConfig>.Rows.Find(row => row.Level == hero.Level);
}
