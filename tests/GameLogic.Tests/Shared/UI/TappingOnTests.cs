/*
 * Checks that a hasty second tap never costs the player more than the first. One test taps a
 * single button of the theme shop twice and compares an item count; the other goes through the
 * windows and their tabs and taps the first paying button it can reach. TapTwice does the tapping
 * and derives each payment from the drop in jade between two frames.
 */
using System.Numerics;
using Engine;
using Q9Game;

namespace GameLogic.Tests.UI;

public class TappingOnTests : SampleTest
{
    private static uint Jade => DataCenterSys.Instance.m_curPlayerData!.Diamond;

    [Fact]
    public void Who_taps_twice_pays_for_no_offer_that_his_first_tap_opens()
    {
        const uint note = 1003;
        var game = StartGame();
        game.Show(typeof(ThemeShopMainUI));
        Frame(1);
        var before = ActorHelper.GetItemNum(note);
        TapTwice(game, InputSimulator.PixelOf((RectTransform)InputSimulator.Find("m_btnTopUp")!.Transform)!.Value);
        game.Settle();
        Assert.Equal(before, ActorHelper.GetItemNum(note));
    }

    /// <summary>Taps twice on the first paying button of each page of each window.</summary>
    [Fact]
    public void Who_taps_twice_pays_no_higher_price_than_the_first()
    {
        var game = StartGame();
        List<string> dearer = [];
        foreach (var type in Windows)
        {
            game.Show(type);
            // Collected before the first tap, which may change the window; hence the check for
            // destroyed tabs below.
            var tabs = FindControls<Selectable>().Where(IsTab).ToArray();
            TapFirst();
            foreach (var tab in tabs)
            {
                if (tab.IsDestroyed || !InputSimulator.Tap(tab.SceneObject))
                    continue;

                Frame();
                game.Settle();
                TapFirst();
            }

            // Looks the window up anew each time, since a tap may have closed it; then the list is
            // empty.
            List<T> FindControls<T>() where T : Selectable =>
                Mgr.GetUIWindowByType(type.Name) is { IsCreated: true } window ? window.gameObject.GetAllInChildren<T>() : [];

            void TapFirst()
            {
                if (FindControls<Button>().Find(static button => button.IsSingle?.Invoke() == true && PlaceOf(button) is not null) is not { } button)
                    return;

                // Taken before tapping, while the button is sure to have a parent.
                var name = $"{type.Name} {NameOf(button.Transform)}";
                var payments = TapTwice(game, PlaceOf(button)!.Value);
                // Payments of 50 and 80 are reported, 80 and 50 aren't. With no payments the
                // condition is never evaluated, so the first element isn't missed.
                if (payments.Exists(payment => payment > payments[0]))
                    dearer.Add($"{name}: {string.Join(", ", payments)}");
            }
        }

        Assert.Empty(dearer);

        // A button counts only if a press at its place would reach it, and not something that
        // covers it.
        static Vector2? PlaceOf(Button button) =>
            InputSimulator.PixelOf(button.Rect) is { } place && HitTest.Find(place, out _)?.GetInParents<Button>() == button ? place : null;
    }

    /// <summary>Taps twice within a second.</summary>
    /// <returns>What was paid in jade, one payment after the other.</returns>
    private static List<uint> TapTwice(SampleGame game, Vector2 place)
    {
        // Of the frames 0 to 19, only 0 and 11 are multiples of 11, so the taps are 11 / 20 = 0.55
        // seconds apart.
        const int framesPerSecond = 20, framesPerTap = 11;
        List<uint> payments = [];
        for (var frame = 0; frame < framesPerSecond; frame++)
        {
            var jade = Jade;
            if (frame % framesPerTap == 0)
            {
                InputSimulator.Press(place);
                InputSimulator.Release(place);
            }

            Frame(1f / framesPerSecond);
            // Waits for the server's answer, so that a payment shows in the frame that caused it
            // and two payments don't merge into one.
            game.Session.Until(static () => !GameClient.Instance.IsAwaitingReply, "the reply");
            // Only a drop is a payment. The amounts are unsigned, so subtracting after a gain
            // would wrap round.
            if (Jade < jade)
                payments.Add(jade - Jade);
        }

        return payments;
    }
}
