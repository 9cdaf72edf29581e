/*
 * Tests what is shown briefly above the windows: queued tips, scrolling broadcasts and screen
 * effects. Each test asks for several of them and then steps frame by frame, looking at the scene
 * to see what is visible and for how long. The broadcast test drives the real-time clock itself.
 * One test registers a web platform, on which effects appear only after they have loaded.
 */
using Engine;
using net;
using Q9Game;

namespace GameLogic.Tests.UI;

public class TipTests : WindowTest
{
    public override void Dispose()
    {
        // The platform is registered globally, so it is taken back before the next test.
        DPlatform.RegistImp(null!);
        base.Dispose();
    }

    [Fact]
    public void Tips_are_queued_and_a_waiting_one_is_not_added_twice()
    {
        // The first "a" is shown at once, the second waits, the third equals the waiting one and
        // is dropped, and "b" waits behind it.
        foreach (var tip in (string[])["a", "a", "a", "b"])
            Mgr.ShowTipMsg(tip);

        // Each is shown for a second, with a short pause between them.
        Assert.Equal("a a b", string.Join(' ', Shown().Where(t => t.Length > 0)));
        Assert.Null(Mgr.GetWindow<TipUI>());

        IEnumerable<string> Shown()
        {
            for (var (i, last) = (0, "?"); i < 50 && Mgr.GetWindow<TipUI>() is { } window; i++)
            {
                var text = window.FindChildComponent<ZorText>("BgImg/Text")!.Text;
                // Reports a text only when it changes. The empty text in the pause between two
                // tips is what makes the second "a" count as a new one.
                if (text != last)
                    yield return last = text;

                Frame();
            }
        }
    }

    /// <summary>
    /// The limit lies between 21 characters, which stay on one line, and 22, which get a break
    /// after the 15th. A text that already has a line break or contains spaces is left as it is.
    /// </summary>
    [Theory]
    [InlineData("一二三四五六七八九十一二三四五六七八九十一", false)]
    [InlineData("一二三四五六七八九十一二三四五六七八九十一二", true)]
    [InlineData("一二三四五六七八九十\n一二三四五六七八九十一二", false)]
    [InlineData("Twenty-two letters or more", false)]
    public void A_long_tip_without_spaces_is_wrapped(string tip, bool isBroken)
    {
        Mgr.ShowTipMsg(tip);
        Assert.Equal(isBroken ? tip.Insert(15, "\n") : tip, Scene.Find("BgImg")!.GetInChildren<ZorText>()!.Text);
    }

    [Fact]
    public void Each_broadcast_scrolls_through_twice()
    {
        var now = 0.0;
        // Reads the captured variable on each call, so the loop below moves the clock by 0.1
        // seconds per frame.
        Clock.RealTimeSource = () => now;
        Send(new() { Msg = "{0} beats {1}", FormatMsg = Values("Li Bai", "a bear") });
        // With this type the amount is shown in its short form, as the expected text below says.
        Send(new() { Msg = "won {1}", Type = 15, FormatMsg = Values("Du Fu", "2500000") });
        // The brace makes this an invalid format string; the message must then appear unchanged.
        Send(new() { Msg = "a stray { brace", FormatMsg = Values("x") });
        var seen = new List<string>();
        var lastX = float.MinValue;
        for (; Mgr.GetWindow<GameWorldTip>() is { } window && now < 60; now += 0.1)
        {
            var text = window.FindChildComponent<ZorText>("m_tfTipPanel/tipNode/m_textTip")!;
            // The text moves to the left, so a larger X than before means that a new pass has
            // begun. The initial minimum makes the first pass count too.
            if (text.Transform.LocalPosition.X > lastX)
                seen.Add(text.Text);

            lastX = text.Transform.LocalPosition.X;
            Frame();
        }

        var money = "won " + TextConfigMgr.Instance.GetMillionFormatStr(2_500_000);
        Assert.Equal(["Li Bai beats a bear", "Li Bai beats a bear", money, money, "a stray { brace", "a stray { brace"], seen);
        Assert.Null(Mgr.GetWindow<GameWorldTip>());

        static void Send(CSBroadcastNotifyRes msg) => GameEvent.Get<ICommUI>().ShowGameWorldTip(msg);
        static ProtoResult Values(params string[] values) => new() { Params = [.. values] };
    }

    [Fact]
    public void Screen_effects_play_once_for_each_source_and_end_after_their_time()
    {
        const uint effect = 8;
        LowEffectUIMgr.PlayUIEffect(effect, "me");
        LowEffectUIMgr.PlayUIEffect(effect, "me");
        Assert.Equal(1, CountPlaying());
        LowEffectUIMgr.PlayUIEffect(effect, null);
        LowEffectUIMgr.PlayUIEffect(effect, null, forever: true);
        Assert.Equal(3, CountPlaying());
        // Takes over an effect that is already playing instead of adding a fourth. That is why the
        // one left at the end goes away with the source "other".
        LowEffectUIMgr.PlayUIEffect(effect, "other", isOnlyOne: true, forever: true);
        Assert.Equal(3, CountPlaying());

        Frame(0.9f);
        Assert.Equal(3, CountPlaying());
        // 1.1 seconds in all: the two limited effects are over and only the endless one remains.
        Frame(0.2f);
        Frame();
        Assert.Equal(1, CountPlaying());

        LowEffectUIMgr.DestroyUIEffectBySource("other");
        Frame();
        Assert.Equal(0, CountPlaying());
    }

    [Fact]
    public void An_effect_loaded_later_plays_for_its_full_time()
    {
        DPlatform.RegistImp(new Web());
        for (var i = 0; i < 2; i++)
            LowEffectUIMgr.PlayUIEffect(8, "me");

        Assert.Equal(0, CountPlaying());

        // Loading takes real time, so frames are run until the effect appears, for at most 30
        // seconds.
        Assert.True(SpinWait.SpinUntil(static () =>
        {
            Frame();
            return CountPlaying() > 0;
        }, TimeSpan.FromSeconds(30)));
        // The time counts from the appearance, not from the request, and two requests of one
        // source have led to a single effect.
        Frame(0.8f);
        Assert.Equal(1, CountPlaying());
        for (var i = 0; i < 4; i++)
            Frame();

        Assert.Equal(0, CountPlaying());
    }

    /// <summary>
    /// Only active nodes count; a node may still be there after its effect has been switched off.
    /// </summary>
    private static int CountPlaying() => Scene.Find("m_rectLowAnchors")!.Transform.Children.ToArray().Count(c => c.SceneObject.ActiveSelf);

    private sealed class Web : IPlatform
    {
        public bool IsWebGLMode() => true;
    }
}
