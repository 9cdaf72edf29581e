/*
 * Checks how DEventDispatcher adds, removes and calls listeners, and how DEventMgr turns a call of
 * an event interface into such an event. The tests of the dispatcher send under an id of their own
 * and mostly read the outcome from m_calls. The last test goes the whole way from a registered
 * interface through its sender to a listener.
 */
using Q9Game;

namespace GameLogic.Tests.Frame;

public class DEventDispatcherTests
{
    private readonly DEventDispatcher m_events = new();
    /// <summary>
    /// A random name gives each test an id that no other listener uses.
    /// </summary>
    private readonly int m_id = StringId.StringToHash(Guid.NewGuid().ToString());
    private readonly List<string> m_calls = [];

    [Fact]
    public void Listeners_changed_during_an_event_take_effect_with_the_next_one()
    {
        void Late(uint value) => m_calls.Add("late");
        void Last(uint value) => m_calls.Add("last");
        // Changes the list while it is being called. The first send still reaches Last and not yet
        // Late. In the second, Late is already there and Last is gone, so repeating both changes
        // has no effect.
        void First(uint value)
        {
            m_calls.Add("first");
            m_events.AddListener(m_id, (Action<uint>)Late);
            m_events.RemoveListener(m_id, (Action<uint>)Last);
        }

        Assert.True(m_events.AddListener(m_id, (Action<uint>)First));
        Assert.True(m_events.AddListener(m_id, (Action<uint>)Last));
        // The same listener can't be added twice to one event, so it isn't called twice either.
        Assert.False(m_events.AddListener(m_id, (Action<uint>)Last));

        m_events.Send(m_id, 1u);
        Assert.Equal(["first", "last"], m_calls);
        m_events.Send(m_id, 1u);
        Assert.Equal(["first", "last", "first", "late"], m_calls);
    }

    [Fact]
    public void A_failing_listener_doesnt_stop_the_others()
    {
        // Added first, so that the exception comes before the other listener has had its turn.
        m_events.AddListener(m_id, (Action)(() => throw new InvalidOperationException()));
        m_events.AddListener(m_id, () => m_calls.Add("second"));

        m_events.Send(m_id);

        Assert.Equal(["second"], m_calls);
    }

    [Fact]
    public void Listeners_with_other_parameters_are_refused_or_not_called()
    {
        m_events.AddListener(m_id, (uint _) => m_calls.Add("called"));

        // The first listener fixes the parameter types of an event. Adding one with other types
        // throws, but sending other types or another number of arguments just reaches nobody.
        Assert.Throws<ArgumentException>(() => m_events.AddListener(m_id, (int _) => { }));
        m_events.Send(m_id, 1);
        m_events.Send(m_id, 1u, "");

        Assert.Empty(m_calls);
    }

    [Fact]
    public void A_send_to_ten_listeners_allocates_nothing()
    {
        var sum = 0L;
        foreach (var step in Enumerable.Range(1, 10))
            m_events.AddListener(m_id, (uint a, string b) => { sum += step; });

        // A send before the measurement keeps one-time allocations out of it.
        m_events.Send(m_id, 1u, "x");

        var before = GC.GetAllocatedBytesForCurrentThread();
        m_events.Send(m_id, 1u, "x");

        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
        // Both sends count: 2 × (1 + 2 + … + 10) = 110.
        Assert.Equal(110, sum);
    }

    [Fact]
    public void A_registered_event_interface_calls_its_listeners()
    {
        var senders = new DEventMgr();
        senders.m_dispatcher.AddListener(ISceneLogic_Event.OnSceneLeave, (uint level, int index) => m_calls.Add($"{level} {index}"));
        // Ids are numbered one after another, so the one before OnSceneLeave belongs to
        // OnSceneLoaded.
        Assert.Equal("ISceneLogic.OnSceneLoaded", StringId.HashToString(ISceneLogic_Event.OnSceneLeave - 1));

        // Until the senders are registered there is no object to call, and registering them a
        // second time throws.
        Assert.Null(senders.GetInterface<ISceneLogic>());
        RegisterEventInterface_Logic.Register(senders);
        senders.GetInterface<ISceneLogic>()!.OnSceneLeave(7, 2);

        Assert.Equal(["7 2"], m_calls);
        Assert.ThrowsAny<Exception>(() => RegisterEventInterface_Logic.Register(senders));
    }
}
