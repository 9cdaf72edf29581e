/*
 * Checks that hasty taps on the button "again" of the chest window don't open chests that the
 * player didn't mean to open. Each test gives the hero keys, opens one free chest to get the
 * window, and then taps through simulated input. What the taps have cost is read from the number
 * of keys and the amount of jade.
 */
using Engine;
using GameLogic.Tests.Session;
using PracticeServer;
using Q9Game;
using ResDef;

namespace GameLogic.Tests.Shop;

public class ChestTests : SessionTest
{
    private const uint c_key = 33002;
    /// <summary>
    /// The second chest bought with jade costs less than the first, so two of them cost 200 + 190 =
    /// 390.
    /// </summary>
    private const int c_price = 200, c_nextPrice = 190;

    /// <summary>Two fingers tap together, and again as soon as the server has replied.</summary>
    [Fact]
    public void Quick_taps_that_open_chests_with_keys_dont_go_on_with_jade()
    {
        Enter();
        Mgr.CloseWindow<LoadingUI>();
        // One key and plenty of jade: a tap too many would succeed and show up as missing jade.
        OnServer(static player => player.Give(Prize.Goods(c_key, 1), new(BootyItemType.BOOTY_ITEM_TYPE_DIAMOND, 0, 999)));
        new BoxOffer(ShopDataMgr.Instance.GetBuyBoxConfig(BuyBoxType.BOX_TYPE_HYS)!) { SkipsAnim = true }.Open(isFree: true);
        Settle();
        var jade = CountJade();
        // The first pair of taps uses up the only key. The other taps follow each reply at once,
        // so they must not be taken as consent to pay with jade.
        for (var i = 0; i < 6; i++)
            TapWithTwoFingers();

        Assert.Equal((0u, jade), (ActorHelper.GetItemNum(c_key), CountJade()));
        // After a pause of a second a tap is meant, and jade may be spent. Two fingers still buy
        // only one chest each time.
        Step(1);
        TapWithTwoFingers();
        Step(1);
        TapWithTwoFingers();
        Assert.Equal(jade - c_price - c_nextPrice, CountJade());

        static long CountJade() => Cost.Money(CurrencyType.CURRENCY_DIAMOND, 0).Have;
    }

    [Fact]
    public void Who_taps_on_during_the_animation_opens_no_further_chest()
    {
        Enter();
        Mgr.CloseWindow<LoadingUI>();
        OnServer(static player => player.Give(Prize.Goods(c_key, 9)));
        new BoxOffer(ShopDataMgr.Instance.GetBuyBoxConfig(BuyBoxType.BOX_TYPE_HYS)!).Open(isFree: true);
        Settle();
        Wait(3);
        // The position is taken while the button is in view. Later taps go to the same spot,
        // whatever the animation shows there.
        var again = InputSimulator.PixelOf((RectTransform)Mgr.GetWindow<ShopOpenBoxUI>()!.transform.FindDeep("m_btnAgain")!)!.Value;
        Tap();
        Until(static () => !Client.IsAwaitingReply, "the reply");
        // Five more taps, 0.55 seconds apart, fall into the animation. Of 9 keys only the one for
        // the first tap may be gone.
        for (var i = 0; i < 5; i++)
            Tap();

        Settle();
        Assert.Equal(8u, ActorHelper.GetItemNum(c_key));
        Wait(1);
        Tap();
        Settle();
        Assert.Equal(7u, ActorHelper.GetItemNum(c_key));

        void Tap()
        {
            InputSimulator.Press(again);
            InputSimulator.Release(again);
            Wait(0.55f);
        }

        static void Wait(float seconds)
        {
            // The time passes in short frames, so that the animation runs through its course
            // instead of leaping to its end.
            for (var left = seconds; left > 0; left -= 0.05f)
                Step(0.05f);
        }
    }

    private void TapWithTwoFingers()
    {
        var button = Mgr.GetWindow<ShopOpenBoxUI>()!.transform.FindDeep("m_btnAgain")!;
        var pixel = InputSimulator.PixelOf((RectTransform)button)!.Value;
        // Both fingers go down before either goes up, and all four events are queued before the
        // next step, so the taps arrive together.
        foreach (var kind in new[] { InputKind.PointerDown, InputKind.PointerUp })
        {
            InputEvents.Add(new(kind, Pointer: 0, pixel));
            InputEvents.Add(new(kind, Pointer: 1, pixel));
        }

        Step(0.1f);
        Until(static () => !Client.IsAwaitingReply, "the reply");
    }
}
