/*
 * Registers listeners named by letters and compares the order of their calls as a string. Send
 * clears the string, raises the event and returns the letters heard. The tests cover removal,
 * changes made by a listener during an event, nested events and listeners of another signature.
 */
namespace BattleCore.Tests.Events;

public class ActorEntityEventDispatcherTests
{
    private const ActorEntityEventType c_event = ActorEntityEventType.ActorMpChg;

    private readonly ActorEntityEventDispatcher m_dispatcher = new();
    /// <summary>
    /// Removal needs the same delegate that was added, so it is kept here by letter. Remove leaves
    /// the entry in place.
    /// </summary>
    private readonly Dictionary<char, Action> m_listeners = [];
    private string m_calls = "";

    /// <summary>Adds listeners that record their letter, then run the action.</summary>
    private void AddListeners(string letters, Action<char>? more = null)
    {
        foreach (var letter in letters)
        {
            m_dispatcher.AddEventListener(c_event, m_listeners[letter] = () =>
            {
                m_calls += letter;
                more?.Invoke(letter);
            });
        }
    }

    private string Send()
    {
        m_calls = "";
        m_dispatcher.SendEvent(c_event);
        return m_calls;
    }

    private void Remove(char letter) => m_dispatcher.RemoveEventListener(c_event, m_listeners[letter]);

    [Fact]
    public void A_removed_listener_is_replaced_by_the_last_one()
    {
        AddListeners("ABCD");
        Remove('B');
        Assert.Equal("ADC", Send());
        m_dispatcher.AddEventListener(c_event, m_listeners['A']);
        // Adding A again changes nothing, as it is still registered.
        Assert.Equal("ADC", Send());
    }

    [Fact]
    public void Listener_changes_during_an_event_apply_from_the_next()
    {
        AddListeners("A", _ =>
        {
            // Three entries exist during the first event. D makes it four, so later events change
            // nothing.
            if (m_listeners.Count > 3)
                return;

            Remove('B');
            AddListeners("D");
        });
        AddListeners("BC");
        Assert.Equal("ABC", Send());
        Assert.Equal("ADC", Send());
    }

    [Fact]
    public void A_nested_event_reaches_all_listeners_and_removes_each_once()
    {
        var again = true;
        AddListeners("A", _ =>
        {
            Remove('A');
            if (!again)
                return;

            again = false;
            // Send would clear the letters noted so far, so the dispatcher is called directly.
            m_dispatcher.SendEvent(c_event);
        });
        AddListeners("BC");
        // The outer A starts the nested event, which still runs A, B and C. Then the outer event
        // goes on with B and C.
        Assert.Equal("AABCBC", Send());
        // A was removed twice, but only one slot is closed: C, the last, moves into it and B
        // stays.
        Assert.Equal("CB", Send());
    }

    [Fact]
    public void Listeners_with_other_parameters_are_skipped()
    {
        m_dispatcher.AddEventListener<int>(c_event, _ => m_calls += "!");
        AddListeners("A");
        Assert.Equal("A", Send());
    }
}
