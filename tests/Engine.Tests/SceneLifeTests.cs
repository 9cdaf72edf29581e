/*
 * Checks the life of scene objects: the order of callbacks, coroutines, copies, time and
 * transforms. Recorder components write each callback to the shared list s_calls while a test
 * drives frames by hand with EngineLoop.Step, so time passes only in these calls. The loop is
 * reset before and after every test, because scene and clock are shared by all tests.
 */
using System.Collections;
using System.Numerics;
using Engine;

namespace EngineTests;

public class SceneLifeTests : IDisposable
{
    private static readonly List<string> s_calls = [];

    public SceneLifeTests()
    {
        EngineLoop.Reset();
        s_calls.Clear();
    }

    public void Dispose() => EngineLoop.Reset();

    [Fact]
    public void Component_callbacks_run_in_order_and_Start_always_precedes_Update()
    {
        var first = new SceneObject("a").Add<Recorder>();
        // The second object is created in the middle of the first one's Start. It must still get
        // its own Start before anything is updated in that frame.
        first.OnStart = () => new SceneObject("b").Add<Recorder>();
        EngineLoop.Step(0.1f);
        // Destroy waits for the end of the frame, so the object gets one more Update and
        // LateUpdate before it is disabled and destroyed.
        EngineObject.Destroy(first.SceneObject);
        EngineLoop.Step(0.1f);
        Assert.Equal(
            ["a wake", "a on", "a start", "b wake", "b on", "b start", "a update", "b update", "a late", "b late",
             "a update", "b update", "a late", "b late", "a off", "a end"],
            s_calls);
        // The variable still holds the object. The comparison is overloaded and treats a destroyed
        // object as null.
        Assert.True(first == null);
    }

    [Fact]
    public void A_failing_callback_doesnt_stop_the_others()
    {
        var failing = new SceneObject("a").Add<Recorder>();
        failing.OnUpdate = () => throw new InvalidOperationException("broken");
        new SceneObject("b").Add<Recorder>();
        EngineLoop.Step(0.1f);
        EngineLoop.Step(0.1f);
        Assert.Equal(2, s_calls.Count(c => c == "b update"));
        // The failing component isn't switched off either: its LateUpdate runs in both frames.
        Assert.Equal(2, s_calls.Count(c => c == "a late"));
    }

    [Fact]
    public void A_coroutine_starts_at_once_waits_and_ends_with_its_host()
    {
        var host = new SceneObject("a").Add<Recorder>();
        var steps = 0;
        IEnumerator Work()
        {
            steps++;
            yield return Wait.Seconds(0.15f);
            steps++;
            yield return Inner();
            steps++;
        }

        IEnumerator Inner()
        {
            yield return null;
            steps += 10;
            yield return null;
        }

        var routine = host.StartRoutine(Work());
        // The routine runs up to its first yield within StartRoutine, without waiting for a frame.
        Assert.Equal(1, steps);
        EngineLoop.Step(0.1f);
        Assert.Equal(1, steps);
        EngineLoop.Step(0.1f);
        // 0.2 seconds have passed, more than the 0.15 to wait. Inner has started in the same frame
        // too, but stops at its first yield, so its 10 come a frame later.
        Assert.Equal(2, steps);
        EngineLoop.Step(0.1f);
        Assert.Equal(12, steps);
        // An inactive host ends its routines for good, so the last increment is never reached.
        host.SceneObject.SetActive(false);
        EngineLoop.Step(0.1f);
        Assert.Equal(12, steps);
        Assert.True(routine.IsDone);
        EngineObject.DestroyNow(host.SceneObject);
        // Stopping a routine that is done, and whose host is destroyed, must do no harm.
        routine.Stop();
    }

    [Fact]
    public void A_copys_references_point_into_the_copy_when_it_awakes()
    {
        var source = new SceneObject("source");
        source.SetActive(false);
        var child = new SceneObject("child", source.Transform);
        var recorder = source.Add<Recorder>();
        recorder.Friend = child;
        recorder.Label = "copied";
        var copy = source.Copy();
        // The copy is as inactive as its source, so nothing wakes until it is activated. By then
        // its references must be complete, because Awake may use them.
        Assert.Empty(s_calls);
        copy.SetActive(true);
        Assert.Same(copy.Transform.Find("child")!.SceneObject, copy.Get<Recorder>()!.Friend);
        Assert.Equal("copied", copy.Get<Recorder>()!.Label);
        // The copy bears the name of its source. The source itself stays inactive, so these calls
        // are the copy's.
        Assert.Equal(["source wake", "source on"], s_calls);
    }

    [Fact]
    public void The_time_scale_affects_game_time_and_fixed_steps_only()
    {
        Clock.FixedStep = 0.05f;
        var fixedSteps = 0;
        void Count() => fixedSteps++;
        EngineLoop.AddSystem(Phase.Fixed, Count);
        EngineLoop.Step(0.2f);
        Clock.TimeScale = 0;
        EngineLoop.Step(0.2f);
        EngineLoop.RemoveSystem(Phase.Fixed, Count);
        // 0.2 / 0.05 gives 4 steps, or 3 if rounding leaves the last one just short. The second
        // frame, with a time scale of 0, adds none.
        Assert.InRange(fixedSteps, 3, 4);
        Assert.Equal(0.2f, Clock.Time, 5);
        Assert.Equal(0.4f, Clock.UnscaledTime, 5);
    }

    [Fact]
    public void Reparenting_keeps_the_world_or_the_local_position()
    {
        var parent = new SceneObject("p").Transform;
        parent.Position = new Vector3(10, 0, 0);
        parent.LocalEuler = new Vector3(0, 90, 0);
        parent.LocalScale = new Vector3(2);
        var child = new SceneObject("c").Transform;
        child.Position = new Vector3(1, 2, 3);
        child.SetParent(parent);
        Assert.True(Vector3.Distance(new Vector3(1, 2, 3), child.Position) < 1e-4);
        child.SetParent(null, keepWorld: false);
        // The local position stays and becomes the world position. It is the distance (-9, 2, 3),
        // turned back by 90 degrees and halved by the scale: (-1.5, 1, -4.5).
        Assert.True(Vector3.Distance(new Vector3(-1.5f, 1, -4.5f), child.Position) < 1e-4, child.Position.ToString());
    }

    [Theory]
    [InlineData(90, 0, 0)]
    [InlineData(0, 270, 0)]
    [InlineData(30, 200, 45)]
    [InlineData(0, 0, 359)]
    public void Euler_angles_are_returned_as_they_were_set(float x, float y, float z)
    {
        var back = Angles.ToEuler(Angles.FromEuler(new Vector3(x, y, z)));
        Assert.True(Vector3.Distance(new Vector3(x, y, z), back) < 0.05f, back.ToString());
    }

    /// <summary>
    /// Notes each callback under its object's name before it runs the action of a test, so a call
    /// is listed even if the action throws.
    /// </summary>
    private sealed class Recorder : Component
    {
        public Action? OnStart, OnUpdate;
        public SceneObject? Friend;
        public string? Label;

        protected internal override void Awake() => Note("wake");

        protected internal override void OnEnable() => Note("on");

        protected internal override void Start()
        {
            Note("start");
            OnStart?.Invoke();
        }

        protected internal override void Update()
        {
            Note("update");
            OnUpdate?.Invoke();
        }

        protected internal override void LateUpdate() => Note("late");

        protected internal override void OnDisable() => Note("off");

        protected internal override void OnDestroy() => Note("end");

        private void Note(string what) => s_calls.Add($"{Name} {what}");
    }
}
