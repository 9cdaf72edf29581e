/*
 * Checks the list of guide steps against the rules of the game and against heroes of different
 * kinds. Two tests need no server: they build a bare role, fill in its records and ask each step
 * how far it has been reached. The third passes through several seasons on the server, and the
 * last converts the progress of older saves. Steps are done in their order, so one that can't be
 * finished would block those after it.
 */
using net;
using PracticeServer.Tests.Requests;
using ResDef;

namespace PracticeServer.Tests;

public sealed class GuideStepsTests : ServerTest
{
    /// <summary>Follows the steps with a hero who only gains levels.</summary>
    [Fact]
    public void No_guide_step_needs_a_feature_that_is_still_locked()
    {
        var level = 1;
        foreach (var step in GuideSteps.All)
        {
            Assert.True(FuncOpenRules.IsOpenAt(level, step.Gate), $"{step.Name}: {step.Gate} is closed at level {level}");
            // A role that has nothing but a level reaches the count only where the step asks for
            // that level. Such a step lifts the hero for the gates that follow, and the others
            // leave him as he is.
            if (step.Reached(new Role { Base = { Level = (ushort)step.Count } }) >= step.Count)
                level = step.Count;
        }

        // Shows that level steps were recognised at all, up to the last one.
        Assert.Equal(40, level);
    }

    /// <summary>Who can't finish a step never gets to those after it.</summary>
    [Fact]
    public void A_hero_who_has_won_all_of_a_trial_has_finished_its_steps()
    {
        const int immortal = 24001, grotto = 29001, towers = 29101, bronze = 29201, underworld = 29401;
        var role = new Role();
        // The records are set to the ends of the configuration tables, so that longer tables raise
        // them too.
        role.Get<EndlessRecords>().Best = Tables<TongRenBaseConfig>.Rows.Count;
        role.Get<GrottoRun>().Deepest = (uint)Tables<MysticalGrottoBaseConfig>.Rows.Count;
        foreach (var tower in Tables<ElementTowerLevelConfig>.Rows.GroupBy(static floor => floor.ElementType))
            role.Get<TowerRecords>().Floors[tower.Key] = tower.Count();

        // A path counts as won at the highest stage that its waves have.
        foreach (var id in Tables<LevelBaseConfig>.Rows.Where(static level => BattleMode.Of(level) is XianDaoRules).Select(static level => level.LevelID))
            role.Get<ImmortalPathRecords>().Stages[id] = (int)Tables<LevelWaveConfig>.Rows.Where(wave => wave.LevelID == id).Max(static wave => wave.StageID);

        foreach (var level in Tables<LevelBaseConfig>.Rows.Where(static level => BattleMode.Of(level) is TeamBossRules))
            role.Get<TeamBossRecords>().FirstWon[level.LevelID] = 1;

        int[] trials = [immortal, grotto, towers, bronze, underworld];
        Assert.All(
            GuideSteps.All.Where(step => trials.Contains(step.Way)),
            step => Assert.True(step.Reached(role) >= step.Count, $"{step.Name}: {step.Reached(role)} of {step.Count}"));
    }

    /// <summary>Otherwise a hero would have to come as far again, for days, before the next step.</summary>
    [Fact]
    public void What_a_hero_has_reached_in_earlier_seasons_counts_for_a_step_of_today()
    {
        const uint firstPath = 24001, secondPath = 24002;
        const int five = 5, weeks = 3;
        using var client = Enter("hero");
        OnServer(client, static player => (player.Role.Get<GrottoRun>().Deepest, Paths(player)[firstPath]) = (five, 3));
        for (var week = 1; week <= weeks; week++)
        {
            Server.Advance(Season.Days * ServerClock.DaySeconds);
            client.Call<CSHeatBeatReq, CSHeatBeatRes>();
            OnServer(client, static player =>
            {
                // The new season has cleared both records, so the steps can't get their numbers
                // from these.
                Assert.Equal((0u, 0), (player.Role.Get<GrottoRun>().Deepest, Paths(player).Count));
                Paths(player)[secondPath] = 2;
                // The grotto step still finds its five. The path step adds 3 stages of the first
                // path and 2 of the second, and stays at 5 in later weeks, when the same 2 are
                // reached again.
                Assert.Equal(2, GuideSteps.All.Count(step => step.Count == five && step.Way is 24001 or 29001 && step.Reached(player.Role) == five));
            });
        }

        static Dictionary<uint, int> Paths(Player player) => player.Role.Get<ImmortalPathRecords>().Stages;
    }

    /// <summary>
    /// Saves hold only the number of completed steps. Some were added since, and others have moved. The first versions had no record of functions.
    /// </summary>
    [Theory]
    [InlineData(0, 5, 2)]
    [InlineData(0, 38, 31)]
    [InlineData(0, 44, 48)]
    [InlineData(1, 5, 5, 1)]
    [InlineData(1, 9, 10)]
    [InlineData(1, 37, 31)]
    [InlineData(1, 53, 55)]
    [InlineData(2, 8, 8)]
    [InlineData(2, 9, 10, 1)]
    [InlineData(2, 54, 55)]
    public void A_hero_of_an_earlier_version_misses_no_step_and_repeats_few(int order, int done, int doneNow, int progressNow = 0)
    {
        var role = new Role { Base = { Level = 20 } };
        var own = role.Get<GuideTasks>();
        (own.Order, own.Done, own.Progress) = (order, done, 1);
        // Order 0 stands for the first versions, so that role stays without an opened function.
        if (order > 0)
            role.Get<OpenedFunctions>().Functions.Add((uint)FuncType.FUNC_TYPE_JUESE);

        // The second visit must leave the converted numbers alone. Converted twice, 37 steps of
        // order 1 wouldn't surely stay at 31.
        for (var visit = 0; visit < 2; visit++)
            OpenedFunctions.Update(role);

        Assert.Equal((doneNow, progressNow), (own.Done, own.Progress));
    }
}
