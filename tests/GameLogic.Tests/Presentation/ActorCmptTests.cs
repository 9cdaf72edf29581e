/*
 * Checks the life cycle of an actor's component by the order in which Counting records its calls.
 * AddCmpt creates the component from its type alone, so the record is a static list, which the
 * constructor empties before each test.
 */
using Engine;
using GameLogic.Tests.Frame;
using Q9Game;

namespace GameLogic.Tests.Presentation;

public sealed class ActorCmptTests : FrameTest
{
    private static readonly List<string> s_calls = [];

    private readonly UIActorModel m_actor = new(new SceneObject("window").Transform);

    public ActorCmptTests() => s_calls.Clear();

    [Fact]
    public void A_component_starts_one_frame_later_and_updates_only_on_request()
    {
        var cmpt = m_actor.AddCmpt<Counting>()!;
        // A second request for the same type returns the existing component, and no second "awake"
        // is recorded.
        Assert.Same(cmpt, m_actor.AddCmpt<Counting>());
        Assert.Equal(["awake"], s_calls);
        Frame();
        Frame();
        cmpt.StopLoopUpdate();
        Frame();
        // The two frames before the stop give one start and one update; the third adds nothing.
        Assert.Equal(["awake", "start", "update"], s_calls);
        m_actor.RemoveCmpt<Counting>();
        Assert.Equal("gone", s_calls[^1]);
    }

    [Fact]
    public void A_component_destroyed_before_its_first_frame_never_starts()
    {
        m_actor.AddCmpt<Counting>();
        m_actor.Destroy();
        Frame();
        Assert.Equal(["awake", "gone"], s_calls);
        // A destroyed actor accepts no more components and returns null.
        Assert.Null(m_actor.AddCmpt<Counting>());
    }

    private sealed class Counting : ActorCmpt
    {
        protected override void Awake()
        {
            s_calls.Add("awake");
            // Updates come only after this request.
            RequestLoopUpdate();
        }

        protected override void Start() => s_calls.Add("start");

        protected override void Update() => s_calls.Add("update");

        protected override void OnDestroy() => s_calls.Add("gone");
    }
}
