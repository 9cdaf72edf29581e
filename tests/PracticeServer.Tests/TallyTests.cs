/*
 * Checks that festival counts in saves stay readable. One test compares a fixed list of saved
 * names with what the dispatcher's festivals report as SavedAs, so renaming a key fails here. The
 * other fills a role from JSON in two older shapes and reads each number back through TallyPage,
 * the way to a count by page and key.
 */
using System.Text.Json;

namespace PracticeServer.Tests;

public class TallyTests
{
    /// <summary>The keys under which saves store the rewards that were taken and the packs that were bought.</summary>
    private static readonly string[] s_saved =
    [
        "CarnivalRules", "ChannelServiceRules", "DailyGiftRules", "DayFundRules", "FeastRules", "FestivalVisitRules", "FirstChargeRules",
        "FourWordsRules", "GatheringGiftRules", "GatheringRules", "GrowthFundRules", "HarvestRules", "HeraldRules", "IslandRules", "JadeHamperRules",
        "LanternBoardRules", "LuckyBagRules", "LuckyWeekRules", "MoneyHamperRules", "MoonFeastRules", "MoonPassRules",
        "NewYearRules", "PeachFeastRules", "PedlarRules", "PlayersGroupRules", "ScratchCardRules", "SignInRules", "SingleTopUpRules",
        "SpecialSaleRules", "SpendingTotalRules", "SurveyRules", "TargetGiftRules", "TopUpStreakRules", "TopUpTotalRules", "TopUpWeekRules",
        "WeekendRules", "WishRules",
    ];

    /// <summary>
    /// Except works one way: a listed name without a festival fails, but a festival that isn't
    /// listed doesn't.
    /// </summary>
    [Fact]
    public void The_saved_names_of_all_festivals_still_exist() =>
        Assert.Empty(s_saved.Except(RequestDispatcher.Features.OfType<Festival>().Select(static festival => festival.SavedAs)));

    [Fact]
    public void Counts_of_older_saves_are_taken_over()
    {
        var role = new Role { Base = { CreateTime = GameServer.Now } };
        // The first record joins page and key in one string, so "moon pass levels 0" is key 0 of
        // page "moon pass levels". The second nests the counts by page.
        role.Features = JsonSerializer.Deserialize<Dictionary<string, object>>("""
            {
                "FestivalTallies season": {"Number": 1, "Record": {"Counts": {"moon pass 0": 7, "moon pass levels 0": 2, "carnival task 12": 1}}},
                "WelfareBook season": {"Number": 1, "Record": {"Pages": {"IslandRules": {"Counts": {"3": 1}}}}}
            }
            """)!;

        Assert.Equal((7, 2, 1, 1), (Count("moon pass", 0), Count("moon pass levels", 0), Count("carnival task", 12), Count("IslandRules", 3)));

        int Count(string page, long key) => new TallyPage(page).ThisSeason(role)[key];
    }
}
