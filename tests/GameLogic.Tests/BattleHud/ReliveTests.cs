/*
 * Opens the revival window in a session with the practice server and checks what stops, resumes or
 * ends its countdown. The tests read the time left from the label and press the window's buttons.
 * Settle lets the server's reply arrive, whereas Frame only lets time pass, which is how a test
 * can look at the window while a request is still open.
 */
using Engine;
using GameLogic.Tests.Session;
using net;
using Q9Game;

namespace GameLogic.Tests.BattleHud;

public sealed class ReliveTests : SessionTest
{
    public override void Dispose()
    {
        // Cleared first, so the base class ends the session without the delay.
        Server.SimulatedFaults.Clear();
        base.Dispose();
    }

    /// <summary>The server refuses, because there is no battle. Only the countdown matters here.</summary>
    [Fact]
    public void The_revival_countdown_stops_while_the_server_is_asked()
    {
        Enter();
        Mgr.ShowWindowAsync<ReliveUI>(static window => window.Init());
        var left = Scene.Find("m_textLeftTime")!.Get<ZorText>()!;
        // With one second left, a countdown that kept running would close the window during the
        // three seconds below.
        Until(() => left.Text == "1", "the last second", faster: 600);
        Server.SimulatedFaults.Delay = 0.2;
        Scene.Find("m_btnFree")!.Get<Button>()!.Clicked.Raise();
        for (var second = 0; second < 3; second++)
            Frame(1);

        // The close button must do nothing either while the reply is outstanding.
        Scene.Find("m_btnCloseTop")!.Get<Button>()!.Clicked.Raise();
        Assert.Equal((true, "1"), (Mgr.GetWindow<ReliveUI>() is not null, left.Text));

        // The refusal lets the countdown go on from 1, so one more second closes the window.
        Settle();
        Frame(1);
        Assert.Null(Mgr.GetWindow<ReliveUI>());
    }

    [Fact]
    public void Nobody_is_offered_a_revival_once_the_battle_is_over()
    {
        Enter();
        Mgr.ShowWindowAsync<ReliveUI>(static window => window.Init());
        Assert.NotNull(Mgr.GetWindow<ReliveUI>());
        GameEvent.Get<IBattleLogic>().OnLevelClear();
        Frame(1);
        Assert.Null(Mgr.GetWindow<ReliveUI>());
    }

    /// <summary>
    /// The window opens 0.9 s after the last touch, and a click on its close button right then must
    /// be ignored. The same click a second later closes it, which proves that the pixel was right.
    /// </summary>
    [Fact]
    public void The_hand_that_steers_doesnt_answer_the_offer_of_a_revival()
    {
        Enter();
        Mgr.CloseWindow<LoadingUI>();
        InputSimulator.Press(default);
        InputSimulator.Release(default);
        Frame();
        Frame(0.9f);
        Mgr.ShowWindowAsync<ReliveUI>(static window => window.Init());
        Frame();
        var pixel = InputSimulator.PixelOf((RectTransform)Scene.Find("m_btnCloseTop")!.Transform)!.Value;
        Assert.NotNull(Click());
        Frame(1);
        Assert.Null(Click());

        // Returns the window if it is still open after the click, or null if the click has closed
        // it.
        ReliveUI? Click()
        {
            InputSimulator.Press(pixel);
            InputSimulator.Release(pixel);
            Frame();
            return Mgr.GetWindow<ReliveUI>();
        }
    }

    /// <summary>The second video is refused, because it comes too soon after the first.</summary>
    [Fact]
    public void The_revival_countdown_continues_after_a_refused_video()
    {
        Enter();
        AdDataMgr.Instance.GetAdConfigDataEntry(AdType.AD_TYPE_DEATH)!.WatchInterval = 10;
        Watch();
        Watch();
        var left = Scene.Find("m_textLeftTime")!.Get<ZorText>()!;
        // Read after the refusal, so the change below can only come from the resumed countdown.
        var before = left.Text;
        for (var second = 0; second < 2; second++)
            Frame(1);

        Assert.NotEqual(before, left.Text);

        void Watch()
        {
            Mgr.ShowWindowAsync<ReliveUI>(static window => window.Init());
            Scene.Find("m_btnAdRelive")!.Get<Button>()!.Clicked.Raise();
            Settle();
            Frame(1);
        }
    }
}
