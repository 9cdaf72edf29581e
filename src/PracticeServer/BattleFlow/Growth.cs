using net;
using ResDef;

namespace PracticeServer;

/// <summary>Experience, levels and stamina of a hero.</summary>
public static class Growth
{
    /// <summary>Adds experience, raises the level when there is enough, and gives the rewards of the levels gained.</summary>
    public static void AddExperience(this Player player, uint exp)
    {
        var hero = player.Role.Base;
        hero.Exp += exp;
        var old = hero.Level;
        for (; LevelOf(hero) is { } level && hero.Exp >= level.Exp && Tables<PlayerExpConfig>.Rows.Exists(row => row.Level == hero.Level + 1); hero.Level++)
            hero.Exp -= level.Exp;

        if (hero.Level == old)
        {
            player.PushBase();
            return;
        }

        var risen = Tables<PlayerExpConfig>.Rows.Where(row => row.Level >= old && row.Level < hero.Level);
        foreach (var prize in risen.SelectMany(static row => Prize.Booty(row.BootyAward)))
            player.Give(prize);

        player.PushLevelUp(old);
    }

    /// <summary>Whether the hero's last level-up, by <paramref name="risen"/> levels, took him to this level or past it.</summary>
    public static bool HasJustReached(this Role role, long level, int risen) => level <= role.Base.Level && level > role.Base.Level - risen;

    private static void PushLevelUp(this Player player, int old)
    {
        player.Push<CSGuideFuncOpenedRes>(push => FuncOpenRules.FillOpenFunctions(player, push));
        player.PushStrength();
        player.CountDeed(Deed.LevelUp, player.Role.Base.Level - old);
    }

    /// <summary>Raises the hero's level without rewards, for tests and test commands.</summary>
    public static void GrowTo(this Player player, int level)
    {
        var hero = player.Role.Base;
        if (level <= hero.Level)
            return;

        var old = hero.Level;
        hero.Level = (ushort)level;
        hero.Exp = 0;
        player.PushLevelUp(old);
    }

    public static void PushProgress(this Player player)
    {
        player.Push<CSNotifyRoleDataDirty>(push =>
        {
            push.RoleData.HaveLevelData = 1;
            push.RoleData.LevelData.LeadStudentBootyCount = MentorBonus.AwardsToday(player.Role);
            player.Role.Get<Progress>().FillLevelData(push.RoleData.LevelData);
        });

        // The client now selects the story's next level, and with the roster the team's level again.
        if (player.Server.TeamOf(player.RoleId) is { } team)
            player.PushRoster(team);
    }

    /// <summary>Adds the stamina that has regenerated since the last call.</summary>
    public static void RecoverStamina(this Player player)
    {
        player.Role.RepairTimes();
        var hero = player.Role.Base;
        var interval = Params.Of(FuncIdDef.StmaRecoveryInterval);
        var points = (GameServer.Now - hero.LastAddStmaTime) / interval;
        var most = LevelOf(hero)?.MaxStma ?? 0;
        if (points == 0)
            return;

        hero.LastAddStmaTime += points * interval;
        if (hero.Stma < most)
            hero.Stma = Math.Min(most, hero.Stma + points);

        player.PushBase();
    }

    private static PlayerExpConfig? LevelOf(CSRoleBaseData hero) => Tables<PlayerExpConfig>.Rows.Find(row => row.Level == hero.Level);
}
