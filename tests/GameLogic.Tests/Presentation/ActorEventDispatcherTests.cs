/*
 * Checks how the dispatcher copes with listeners that change its registrations, or send an event,
 * while an event is being delivered. Each listener is registered under an owner, by which it can
 * be removed, and the calls are recorded in order.
 */
using Q9Game;

namespace GameLogic.Tests.Presentation;

public sealed class ActorEventDispatcherTests
{
    private readonly ActorEventDispatcher m_events = new();
    private readonly List<string> m_calls = [];

    [Fact]
    public void Listeners_removed_during_an_event_are_skipped_and_added_ones_wait_for_the_next()
    {
        m_events.AddEventListener(
            1,
            () =>
            {
                m_calls.Add("first");
                m_events.RemoveAllListenerByOwner("second");
                m_events.AddEventListener(1, Call("late"), "late");
            },
            "first");
        m_events.AddEventListener(1, Call("second"), "second");
        m_events.AddEventListener(1, Call("third"), "third");

        // The first listener removes the second before its turn, and the one it adds is not called
        // in this round.
        m_events.SendEvent(1);
        Assert.Equal(["first", "third"], m_calls);
        // Otherwise the first listener would register another "late" in the second round.
        m_events.RemoveAllListenerByOwner("first");
        m_calls.Clear();
        m_events.SendEvent(1);
        Assert.Equal(["third", "late"], m_calls);
    }

    [Fact]
    public void A_listener_can_send_the_same_event_again()
    {
        var depth = 0;
        m_events.AddEventListener<int>(
            2,
            left =>
            {
                depth++;
                if (left == 0)
                    m_events.RemoveAllListenerByOwner("own");
                else
                    m_events.SendEvent(2, left - 1);
            },
            "own");
        m_events.AddEventListener<int>(2, left => m_calls.Add($"{left}"), "other");

        m_events.SendEvent(2, 2);
        // The calls nest: 2 sends 1, which sends 0, which removes "own". The other listener then
        // runs from the innermost event outwards, which gives 0, 1, 2.
        Assert.Equal(["0", "1", "2"], m_calls);
        // With "own" gone nothing is sent again, so depth keeps the 3 of the first round.
        m_events.SendEvent(2, 5);
        Assert.Equal(3, depth);
    }

    private Action Call(string name) => () => m_calls.Add(name);
}
