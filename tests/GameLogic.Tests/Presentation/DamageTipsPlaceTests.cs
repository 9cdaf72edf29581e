/*
 * Places ten damage numbers on one target and checks that their goals differ and lie less than 1.5
 * from it. Each search gets the list of those placed before it.
 */
using System.Numerics;
using Q9Game;

namespace GameLogic.Tests.Presentation;

public class DamageTipsPlaceTests
{
    [Fact]
    public void Numbers_on_one_target_stand_apart_and_close_to_it()
    {
        var room = new Vector2(0.9f, 0.44f);
        List<DamageTips> shown = [];
        for (var i = 0; i < 10; i++) shown.Add(new DamageTips { Goal = DamageTipsPlace.Find(Vector3.Zero, room, shown), Room = room });

        Assert.Equal(10, shown.Select(tip => tip.Goal).Distinct().Count());
        Assert.All(shown, tip => Assert.True(tip.Goal.Length() < 1.5f));
        // With ten numbers around it, the target's own position is returned again.
        Assert.Equal(Vector3.Zero, DamageTipsPlace.Find(Vector3.Zero, room, shown));
    }
}
