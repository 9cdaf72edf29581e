using Engine;
using Q9Game;

namespace GameLogic.Tests.UI;

public class TappingOnTests : SampleTest
{
    private const uint c_compass = 28011;

    /// <summary>Taps twice a second for ten seconds. Whoever does so means what was there when he began, not what comes there.</summary>
    /// <param name="item">What would be paid again, or for something else.</param>
    [Theory]
    [InlineData(typeof(MysticalTreasureMainUI), "m_btnFindTreasure", c_compass, 1)]
    public void Who_taps_on_doesnt_pay_for_what_comes_there(Type window, string button, uint item, int paid)
    {
        var game = StartGame();
        game.Show(window);
        Frame(1);
        var place = InputSimulator.PixelOf((RectTransform)InputSimulator.Find(button)!.Transform)!.Value;
        var before = ActorHelper.GetItemNum(item);
        for (var frame = 0; frame < 200; frame++)
        {
            if (frame % 11 == 0)
            {
                InputSimulator.Press(place);
                InputSimulator.Release(place);
            }

            Frame(0.05f);
            game.Session.Until(static () => !GameClient.Instance.IsAwaitingReply, "the reply");
        }

        game.Settle();
        Assert.Equal(paid, (int)(before - ActorHelper.GetItemNum(item)));
    }
}
