/*
 * Checks the timing, looping, cancelling and easing of tweens. Tweens are started through the
 * static Tweens class and advance when the engine loop steps, so the tests call Step with chosen
 * frame lengths and compare values and callbacks after it. The loop is reset around each test,
 * since tweens are shared state.
 */
using System.Numerics;
using Engine;

namespace EngineTests;

public sealed class TweenTests : IDisposable
{
    private readonly SceneObject m_object;

    public TweenTests()
    {
        EngineLoop.Reset();
        m_object = new SceneObject("moved", isRect: true);
    }

    public void Dispose() => EngineLoop.Reset();

    [Fact]
    public void A_delayed_tween_starts_from_the_targets_current_value()
    {
        var calls = new List<string>();
        Tweens.MoveLocal(m_object.Transform, new Vector3(10, 0, 0), 1).After(0.5f).Eased(Ease.InQuad)
            .OnStep(way => calls.Add($"{way:0.00}")).Then(() => calls.Add("end"));
        // Set after the tween was made but before its delay is over, so the tween must start from
        // 2 and not from 0.
        m_object.Transform.LocalPosition = new Vector3(2, 0, 0);
        Step(0.5f, 1);
        // The delay ends exactly with this frame, which reports the start of the way.
        Assert.Equal(["0.00"], calls);
        Step(0.5f, 1);
        // Half the time has passed, and InQuad makes 0.5 * 0.5 = 0.25 of it. The way is 8 long,
        // from 2 to 10, so x is 4.
        Assert.Equal(2 + (8 * 0.25f), m_object.Transform.LocalPosition.X);
        // One frame would be enough; the other two show that nothing is called after the end.
        Step(0.5f, 3);
        Assert.Equal(["0.00", "0.25", "1.00", "end"], calls);
        Assert.Equal(10, m_object.Transform.LocalPosition.X);
    }

    [Fact]
    public void Tween_loops_restart_or_reverse()
    {
        float there = 0, again = 0;
        var ended = 0;
        Tweens.Value(null, 0, 1, 1, v => there = v).PingPong(1).Then(() => ended++);
        var endless = Tweens.Value(null, 0, 1, 1, v => again = v).Loop();
        Step(0.75f, 2);
        // After 1.5 seconds the first tween is halfway back from 1, and the endless one is halfway
        // through its second round.
        Assert.Equal((0.5f, 0.5f, 0), (there, again, ended));
        Step(0.75f, 1);
        // After 2.25 seconds the first ended at 2, back at 0, and the other is a quarter into its
        // third round.
        Assert.Equal((0, 0.25f, 1), (there, again, ended));
        Assert.True(endless.IsRunning);
    }

    [Fact]
    public void A_cancelled_tween_or_one_without_its_target_never_completes()
    {
        var ended = new List<string>();
        var other = new SceneObject("other").Add<SpriteRenderer>();
        var byId = Tweens.Value(null, 0, 1, 0.2f, _ => { }).Then(() => ended.Add("by id"));
        Tweens.Alpha(other, 0, 0.2f).Then(() => ended.Add("by object"));
        Tweens.Scale(m_object.Transform, Vector3.Zero, 0.2f).Then(() => ended.Add("orphan"));
        // Completes although its value never changes, and so proves that the others would have had
        // the time to end.
        Tweens.Value(null, 1, 1, 0.2f, _ => { }).Then(() => ended.Add("from 1 to 1"));
        Step(0.1f, 1);
        Tweens.Cancel(byId.Id);
        Tweens.CancelAll(other.SceneObject);
        EngineObject.DestroyNow(m_object);
        // An id that belongs to no tween must be ignored.
        Tweens.Cancel(-1);
        Step(0.1f, 5);
        Assert.Equal(["from 1 to 1"], ended);
        // Cancelling leaves the value where it was, halfway to 0, instead of jumping to either
        // end.
        Assert.Equal(0.5f, other.Color.A, 0.01f);
    }

    [Fact]
    public void Tween_callbacks_can_start_and_cancel_tweens_and_throw()
    {
        var ended = new List<string>();
        // Declared ahead because the first callback captures it. Callbacks run in a later step and
        // not on creation, so the real tween is assigned by then.
        Tween victim = default;
        Tweens.Value(null, 0, 1, 0, _ => { }).Then(() =>
        {
            victim.Cancel();
            Tweens.Value(null, 0, 1, 0, _ => { }).Then(() => ended.Add("chained"));
        });
        victim = Tweens.Value(null, 0, 1, 0, _ => { }).Then(() => ended.Add("victim"));
        // The exception from the setter must neither stop this tween from ending nor disturb the
        // others.
        Tweens.Value(null, 0, 1, 0.2f, _ => throw new InvalidOperationException("broken")).Then(() => ended.Add("failed"));
        Tween self = default;
        self = Tweens.MoveLocal(m_object.Transform, Vector3.One, 1).OnStep(_ => self.Cancel()).Then(() => ended.Add("self"));
        Step(0.1f, 5);
        Assert.Equal(["chained", "failed"], ended);
    }

    [Fact]
    public void Tweens_follow_the_time_scale_unless_set_otherwise()
    {
        float scaled = 0, unscaled = 0;
        Tweens.Value(null, 0, 1, 1, v => scaled = v);
        Tweens.Value(null, 0, 1, 1, v => unscaled = v).Unscaled();
        Clock.TimeScale = 0;
        Step(0.25f, 2);
        // Two frames of 0.25 seconds move just the tween that ignores the time scale.
        Assert.Equal((0, 0.5f), (scaled, unscaled));
    }

    [Fact]
    public void A_running_tween_allocates_nothing()
    {
        Tweens.MoveLocal(m_object.Transform, Vector3.One, 1000).PingPong();
        // Warms up first, so that compiling code and growing buffers are over before allocations
        // are counted.
        for (var i = 0; i < 3; i++)
        {
            Tweens.Cancel(Tweens.Scale(m_object.Transform, Vector3.One, 1).Id);
            Step(0.1f, 1);
        }

        // Counts this thread's allocations alone, so tests that run in parallel don't disturb it.
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 10; i++)
        {
            Tweens.Scale(m_object.Transform, Vector3.One, 0.1f);
            EngineLoop.Step(0.1f);
        }

        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());
    }

    /// <summary>
    /// The values follow from the usual formulas at 0.25: OutQuad is 1 - 0.75² = 0.4375, and InExpo
    /// is 2 to the power of -7.5, about 0.0055.
    /// </summary>
    [Theory]
    [InlineData(Ease.Linear, 0.25f)]
    [InlineData(Ease.OutQuad, 0.4375f)]
    [InlineData(Ease.InOutQuad, 0.125f)]
    [InlineData(Ease.OutQuint, 0.7627f)]
    [InlineData(Ease.InExpo, 0.0055f)]
    [InlineData(Ease.OutBack, 0.8174f)]
    public void Easings_have_their_values(Ease ease, float atQuarter) => Assert.Equal(atQuarter, ease.At(0.25f), 0.0005f);

    private static void Step(float seconds, int frames)
    {
        for (var i = 0; i < frames; i++)
            EngineLoop.Step(seconds);
    }
}
