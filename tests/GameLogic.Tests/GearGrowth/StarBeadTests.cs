using GameLogic.Tests.Frame;
using PracticeServer;
using Q9Game;

namespace GameLogic.Tests.GearGrowth;

public class StarBeadTests : FrameTest
{
    [Fact]
    public void A_grown_bead_gives_the_experience_that_the_window_promises()
    {
        const int blue = 20213;
        var (eater, food) = (new StarBead { Kind = blue, Level = 6 }, new StarBead { Kind = blue, Level = 3 });
        var promised = food.Entry().Yield();
        eater.Devour(food);
        Assert.Equal((6, promised), (eater.Level, eater.Exp));
    }
}
