using System.Text.Json;
using PracticeServer.Activity;
using PracticeServer.World;

namespace PracticeServer.Tests;

public class TallyTests
{
    [Fact]
    public void What_an_older_save_has_counted_stays_taken()
    {
        var role = new Role { Base = { CreateTime = ServerClock.Now } };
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
