using net;

namespace PracticeServer.Tests;

public class ScheduleTests
{
    /// <summary>The schedule has a maximum number of entries. One more would break the login of every hero who has unlocked them all.</summary>
    [Fact]
    public void No_season_exceeds_the_maximum_number_of_activities()
    {
        var room = CSNotifyActivityOpenConfig.ActivityListMax;
        foreach (var edition in (Edition[])[new("desktop", 1, 0, 0), new(Regions.Channel, 1, 0, 0), new("desktop", 1, 1, 0), new("desktop", 1, 2, 0)])
        {
            for (uint season = 0; season < Calendar.Turns; season++)
            {
                var role = new Role { Base = { CreateTime = GameServer.Now - (season * Season.Days * ServerClock.DaySeconds) } };
                var player = new Player(null!, null!) { Edition = edition };
                player.Enter(role);
                var activities = RequestDispatcher.ShownTo(player)
                    .SelectMany(feature => feature.ActivitiesFor(player).Concat(feature.Festivals)).Distinct().ToArray();
                Assert.True(activities.Length <= room, $"{edition}, season {season + 1}: {activities.Length} activities for {room} places");
            }
        }
    }
}
