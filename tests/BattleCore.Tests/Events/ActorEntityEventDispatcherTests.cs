namespace BattleCore.Tests.Events;

public class ActorEntityEventDispatcherTests
{
    private const ActorEntityEventType Event = ActorEntityEventType.ActorMpChg;

    private readonly ActorEntityEventDispatcher m_dispatcher = new();
    private readonly Dictionary<char, Action> m_listeners = [];
    private string m_calls = "";

    /// <summary>Adds listeners that write their letter, and do more if they are told to.</summary>
    private void Add(string letters, Action<char>? more = null)
    {
        foreach (char letter in letters)
        {
            m_dispatcher.AddEventListener(Event, m_listeners[letter] = () =>
            {
                m_calls += letter;
                more?.Invoke(letter);
            });
        }
    }

    private string Send()
    {
        m_calls = "";
        m_dispatcher.SendEvent(Event);
        return m_calls;
    }

    private void Remove(char letter) => m_dispatcher.RemoveEventListener(Event, m_listeners[letter]);

    [Fact]
    public void The_last_listener_takes_the_place_of_a_removed_one()
    {
        Add("ABCD");
        Remove('B');
        Assert.Equal("ADC", Send());
        m_dispatcher.AddEventListener(Event, m_listeners['A']);
        Assert.Equal("ADC", Send());
    }

    [Fact]
    public void Changes_during_a_delivery_count_from_the_next_one()
    {
        Add("A", _ =>
        {
            if (m_listeners.Count > 3)
                return;
            Remove('B');
            Add("D");
        });
        Add("BC");
        Assert.Equal("ABC", Send());
        Assert.Equal("ADC", Send());
    }

    [Fact]
    public void An_event_within_itself_reaches_everybody_and_drops_nobody_twice()
    {
        bool again = true;
        Add("A", _ =>
        {
            Remove('A');
            if (!again)
                return;
            again = false;
            m_dispatcher.SendEvent(Event);
        });
        Add("BC");
        Assert.Equal("AABCBC", Send());
        Assert.Equal("CB", Send());
    }

    [Fact]
    public void A_listener_of_another_shape_is_passed_over()
    {
        m_dispatcher.AddEventListener<int>(Event, _ => m_calls += "!");
        Add("A");
        Assert.Equal("A", Send());
    }
}
