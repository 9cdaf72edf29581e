using System.Numerics;
using Q9Game;

namespace GameLogic.Tests.Presentation;

public class DamageTipsPlaceTests
{
    [Fact]
    public void Numbers_on_one_target_stand_apart_and_close_to_it()
    {
        List<DamageTips> shown = [];
        for (var i = 0; i < 9; i++) shown.Add(new DamageTips { Goal = DamageTipsPlace.Find(Vector3.Zero, shown) });

        Assert.Equal(9, shown.Select(tip => tip.Goal).Distinct().Count());
        Assert.All(shown, tip => Assert.True(tip.Goal.Length() < 1.5f));
        Assert.Equal(Vector3.Zero, DamageTipsPlace.Find(Vector3.Zero, shown));
    }
}
