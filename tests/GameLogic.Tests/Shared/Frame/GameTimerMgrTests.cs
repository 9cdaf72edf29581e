/*
 * Checks the order and lifetime of the timers of GameTimerMgr: timers with a delay, timers that
 * run by frames, and unscaled ones. A test creates timers, advances the simulated clock with Frame
 * and compares the names in Calls. In a frame the due timed timers come first, then looped frame
 * timers, then those that run once. Loop timers are held in fields, which the manager fills when
 * it creates them and clears when it destroys them.
 */
using Engine;
using Q9Game;

namespace GameLogic.Tests.Frame;

public class GameTimerMgrTests : FrameTest
{
    private static GameTimerMgr m_timers => GameTimerMgr.Instance;
    private GameTimer? m_loop, m_other;

    public GameTimerMgrTests() => GameTime.StartFrame();

    [Fact]
    public void Due_timers_run_by_time_and_the_newest_of_one_time_first()
    {
        m_timers.CreateOnceTimer("", 0.5f, Call("late"));
        m_timers.CreateOnceTimer("", 0.2f, Call("old"));
        m_timers.CreateOnceTimer("", 0.2f, Call("new"));
        m_timers.CreateOnceTimer("", 9, Call("never"));

        // One long frame makes three timers due at once. They run by due time, 0.2 before 0.5, and
        // the two at 0.2 in reverse order of creation.
        Frame(1);

        Assert.Equal(["new", "old", "late"], Calls);
    }

    [Fact]
    public void A_loop_timer_skips_missed_calls_and_can_destroy_itself()
    {
        m_timers.CreateLoopTimer(ref m_loop, "", 0.3f, Call("tick"));
        Frame(1);
        Frame(0.2f);
        // The first frame spans three intervals of 0.3 but gives a single tick, and at 1.2 seconds
        // the next one isn't due yet.
        Assert.Equal(["tick"], Calls);

        m_timers.DestroyTimer(ref m_loop);
        m_timers.CreateLoopTimer(ref m_loop, "", 0, () =>
        {
            Calls.Add("last");
            // Destroys the timer while its own callback is running. The second frame shows that it
            // isn't scheduled again.
            m_timers.DestroyTimer(ref m_loop);
        });
        Frame();
        Frame();

        Assert.Equal(["tick", "last"], Calls);
        Assert.Null(m_loop);
    }

    [Fact]
    public void A_timer_destroyed_by_an_earlier_one_in_the_same_frame_does_not_run()
    {
        m_timers.CreateLoopTimer(ref m_loop, "", 0.1f, Call("destroyed"));
        // Due at 0.05 and so run before the loop timer at 0.1, which is due in the same frame but
        // must not run any more.
        m_timers.CreateOnceTimer("", 0.05f, () => m_timers.DestroyTimer(ref m_loop));
        m_timers.CreateLoopFrameTimer(ref m_other, "", Call("destroyed"));
        // Timed timers run before frame timers, so this one also comes in time.
        var destroyer = m_timers.CreateOnceTimer("", 0.05f, () => m_timers.DestroyTimer(ref m_other));

        Frame(1);

        Assert.Empty(Calls);
        // The handle of a timer that has run once counts as null afterwards.
        Assert.True(GameTimer.IsNull(destroyer));
    }

    [Fact]
    public void New_frame_timers_start_in_the_same_frame_when_looped_and_in_the_next_when_run_once()
    {
        m_timers.CreateLoopFrameTimer(ref m_loop, "", () =>
        {
            // Creates the second timer only once, although this callback runs in both frames.
            if (m_other is null)
                m_timers.CreateLoopFrameTimer(ref m_other, "", Call("each"));
        });
        // The inner timer is created while the first frame runs its one-time timers, and has to
        // wait for the second.
        m_timers.CreateOnceFrameTimer("", () => m_timers.CreateOnceFrameTimer("", Call("once")));

        Frame();
        Assert.Equal(["each"], Calls);
        Frame();
        Assert.Equal(["each", "each", "once"], Calls);
        m_timers.DestroyTimer(ref m_loop);
        m_timers.DestroyTimer(ref m_other);
    }

    [Fact]
    public void A_failing_timer_doesnt_stop_the_others()
    {
        m_timers.CreateLoopTimer(ref m_loop, "", 0.1f, () => Fail("loop"));
        m_timers.CreateLoopFrameTimer(ref m_other, "", () => Fail("frame"));
        m_timers.CreateOnceFrameTimer("", () => Fail("once"));
        m_timers.CreateOnceTimer("", 0.15f, Call("after"));
        m_timers.CreateOnceFrameTimer("", Call("after once"));

        Frame(0.2f);
        Frame(0.2f);

        // The first five entries are from the first frame. In the second, the loop and frame
        // timers run again despite their exceptions, while those that run once are gone.
        Assert.Equal(["loop", "after", "frame", "once", "after once", "loop", "frame"], Calls);
        m_timers.DestroyTimer(ref m_loop);
        m_timers.DestroyTimer(ref m_other);
        Frame();
        Assert.Equal(7, Calls.Count);
    }

    [Fact]
    public void Unscaled_timers_run_while_the_game_is_paused()
    {
        // Stops the scaled game time, so the normal timer doesn't come due however long the frame
        // is.
        Clock.TimeScale = 0;
        m_timers.CreateOnceTimer("", 0.1f, Call("game"));
        m_timers.CreateUnscaleOnceTimer("", 0.1f, Call("real"));

        Frame(1);

        Assert.Equal(["real"], Calls);
    }

    private void Fail(string name)
    {
        // Recorded before the exception, so Calls shows that the timer did run.
        Calls.Add(name);
        throw new InvalidOperationException();
    }
}
