/*
 * Checks when and in what order battle timers run, by stepping a test battle to a given frame and
 * comparing what the callbacks recorded. xUnit creates a new instance for each test, so the battle
 * and the list of names start fresh, and Dispose ends the battle. The expected frames rest on 30
 * frames to a second of timer time.
 */
namespace BattleCore.Tests;

public sealed class FTimerMgrTests : IDisposable
{
    private readonly TestBattle m_battle = new();
    private readonly List<string> m_ran = [];

    private FTimerMgr Timers => m_battle.Context.timerMgr;

    public void Dispose() => m_battle.Dispose();

    [Fact]
    public void Timers_run_in_order_of_time_and_the_newest_first_among_equals()
    {
        Once("late", 2);
        Once("early", 1);
        Once("also late", 2);
        m_battle.RunTo(1);
        Assert.Equal([], m_ran);
        m_battle.RunTo(70);
        Assert.Equal(["early", "also late", "late"], m_ran);
    }

    [Fact]
    public void A_loop_timers_interval_starts_with_the_frame_that_ran_it()
    {
        FTimer? timer = null;
        var frames = new List<uint>();
        m_battle.RunTo(30);
        Timers.CreateLoopTimer(ref timer, "test", FP.One / 2, () => frames.Add(m_battle.Battle.m_currFrameId));
        m_battle.RunTo(77);
        // Half a second is 15 frames, counted from creation in frame 30: 30 + 15 = 45, then 60 and
        // 75.
        Assert.Equal([45u, 60u, 75u], frames);

        FTimer? fast = null;
        var count = 0;
        // An interval of zero runs once a frame instead of endlessly within one, so frames 78 to
        // 87 give ten calls.
        Timers.CreateLoopTimer(ref fast, "test", 0, () => count++);
        m_battle.RunTo(87);
        Assert.Equal(10, count);
    }

    [Fact]
    public void Timer_callbacks_can_destroy_and_create_timers()
    {
        FTimer? own = null;
        Timers.CreateLoopTimer(ref own, "test", FP.EN1, () =>
        {
            m_ran.Add("own");
            Timers.DestroyTimer(ref own);
        });
        // Due together with the killer below but created before it, so the killer runs first and
        // destroys this one before its turn.
        var victim = Timers.CreateOnceTimer("test", 1, () => m_ran.Add("victim"));
        Timers.CreateOnceTimer("test", 1, () =>
        {
            m_ran.Add("killer");
            Timers.DestroyTimer(ref victim);
        });
        m_battle.RunTo(40);
        Assert.Equal(["own", "killer"], m_ran);
        Assert.True(FTimer.IsNull(own) && FTimer.IsNull(victim));

        m_ran.Clear();
        FTimer? every = null;
        Timers.CreateLoopFrameTimer(ref every, "test", () =>
        {
            m_ran.Add("every");
            // Only the first run adds a timer, as the list was just cleared. "next" must then come
            // between the runs of frames 41 and 42.
            if (m_ran.Count == 1)
                Timers.CreateOnceFrameTimer("test", AddNext);
        });
        m_battle.RunTo(42);
        Timers.DestroyTimer(ref every);
        m_battle.RunTo(44);
        Assert.Equal(["every", "next", "every", "after"], m_ran);
        Assert.Equal(0, Timers.GetAllLoopTimerCount());

        void AddNext()
        {
            m_ran.Add("next");
            Timers.CreateOnceFrameTimer("test", () => m_ran.Add("after"));
        }
    }

    private void Once(string name, FP elapse) => Timers.CreateOnceTimer("test", elapse, () => m_ran.Add(name));
}
