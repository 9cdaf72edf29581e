using Engine;
using Q9Game;

namespace GameLogic.Tests.UI;

public class TappingOnTests : SampleTest
{
    private const uint c_note = 1003, c_compass = 28011, c_word = 34001;

    /// <summary>Taps twice a second for ten seconds. Whoever does so means what was there when he began, not what comes there.</summary>
    /// <param name="tab">Index among the tabs that aren't open at first; null for none of them.</param>
    /// <param name="item">What would be paid again, or for something else.</param>
    [Theory]
    [InlineData(typeof(MysticalTreasureMainUI), null, "m_btnFindTreasure", c_compass, 1)]
    [InlineData(typeof(ChaoZhiLiBaoUI), null, "GiftPackRow/m_btnBuy", c_note, 0)]
    [InlineData(typeof(WelfareUI), 1, "TradeRow/m_btnExchange", c_word, 2)]
    [InlineData(typeof(ThemeShopMainUI), null, "m_btnTopUp", c_note, 0)]
    [InlineData(typeof(GameMainUI), null, "m_pack/m_textLimit", c_note, 6)]
    public void Who_taps_on_doesnt_pay_for_what_comes_there(Type window, int? tab, string button, uint item, int paid)
    {
        var game = StartGame();
        game.Show(window);
        if (window == typeof(GameMainUI))
            GameMainUIController.GoToPage(GameMainButton.BtnShop);

        if (tab is { } index)
        {
            ((Button)Mgr.GetUIWindowByType(window.Name)!.gameObject.GetAllInChildren<Selectable>().Where(IsTab).ElementAt(index)).Clicked.Raise();
            game.Settle();
        }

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
