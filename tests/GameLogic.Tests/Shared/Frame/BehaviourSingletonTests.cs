/*
 * Runs behaviour singletons through simulated frames and checks when they are created, started,
 * updated and lost. The recorders write their calls into one static list, which the test points at
 * its own Calls first.
 */
using Engine;
using Q9Game;
using ZorGame;

namespace GameLogic.Tests.Frame;

public class BehaviourSingletonTests : FrameTest
{
    /// <summary>
    /// Static because the singletons are created through Instance, which leaves no way to hand them
    /// a list.
    /// </summary>
    private static List<string> s_calls = [];

    [Fact]
    public void A_singleton_created_in_another_ones_Start_starts_in_the_same_frame()
    {
        s_calls = Calls;
        Assert.NotNull(First.Instance);
        Assert.Equal(["First wakes"], Calls);

        Frame();

        // First wakes when Instance is read but starts only in the frame. Second, created in that
        // Start, still gets its own start and update there. Only Second asks for late updates.
        Assert.Equal(["First wakes", "First starts", "Second wakes", "Second starts", "First", "Second", "Second late"], Calls);
    }

    [Fact]
    public void A_bound_singleton_stays_missing_once_it_is_destroyed()
    {
        // Has to come before Instance is read, since reading it creates the object.
        Assert.False(Bound.HasInstance);
        var host = Bound.Instance.SceneObject;
        Assert.Equal(("_" + typeof(Bound).FullName, "__instset_root"), (host.Name, host.Transform.Parent!.Name));

        EngineObject.DestroyNow(host);

        // Reading Instance again doesn't build a replacement for the destroyed host.
        Assert.True(Bound.Instance == null);
        Assert.False(Bound.HasInstance);
    }

    private sealed class Bound : BBehaviourSingleton<Bound>;

    private sealed class First : Recorder<First>
    {
        public override void Start()
        {
            base.Start();
            Assert.NotNull(Second.Instance);
        }
    }

    private sealed class Second : Recorder<Second>
    {
        public override bool IsHaveLateUpdate() => true;
    }

    private abstract class Recorder<T> : BehaviourSingleton<T> where T : Recorder<T>, new()
    {
        public override void Awake() => s_calls.Add(typeof(T).Name + " wakes");

        public override void Start() => s_calls.Add(typeof(T).Name + " starts");

        public override void Update() => s_calls.Add(typeof(T).Name);

        public override void LateUpdate() => s_calls.Add(typeof(T).Name + " late");
    }
}
