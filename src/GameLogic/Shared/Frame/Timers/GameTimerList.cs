namespace Q9Game;

/// <summary>Linked list of timers, in the order in which they run.</summary>
public sealed class GameTimerList : ZorLinkList<GameTimer>
{
    public int m_count;

    /// <summary>Inserts a timer. Of timers due at the same time, the newest runs first.</summary>
    public void AddSorted(GameTimer node, float triggerTime)
    {
        node.m_triggerTime = triggerTime;
        GameTimer? next = null;
        for (var at = m_tail; at?.m_triggerTime >= triggerTime; at = at.m_prev)
            next = at;

        Insert(node, next);
    }

    public override void Remove(GameTimer node)
    {
        DLogger.Assert(node.m_ownList == this);
        base.Remove(node);
        node.m_ownList = null;
        m_count--;
    }

    /// <summary>Removes the timers up to and including <paramref name="last"/>, which stay linked to each other.</summary>
    /// <returns>The first of them.</returns>
    public GameTimer? RemoveUpTo(GameTimer? last)
    {
        if (last is null)
            return null;

        var first = m_head;
        m_head = last.m_next;
        if (m_head is null)
            m_tail = null;
        else
            m_head.m_prev = null;

        last.m_next = null;
        for (var at = first; at is not null; at = at.m_next)
        {
            at.m_ownList = null;
            m_count--;
        }

        return first;
    }

    protected override void Insert(GameTimer node, GameTimer? next)
    {
        DLogger.Assert(node.m_ownList is null);
        base.Insert(node, next);
        node.m_ownList = this;
        m_count++;
    }
}
