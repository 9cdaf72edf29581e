/*
 * Keeps the timers of FTimerMgr in running order. The links are stored in the timers themselves,
 * so a timer can be in only one list at a time and is removed without a search. CutHead detaches
 * the due timers in one step, and the caller then walks them by m_next.
 */
namespace BattleCore;

/// <summary>A doubly linked list of timers.</summary>
internal sealed class FTimerList
{
    public FTimer? m_head;
    public FTimer? m_tail;
    public int m_count;

    public void AddTail(FTimer node) => InsertBefore(null, node);

    /// <summary>Inserts a timer by its trigger time; before others with the same time.</summary>
    public void AddSorted(FTimer node, FP triggerTime)
    {
        node.m_triggerTime = triggerTime;
        var later = m_head;
        // Strictly less, so adding 2 to 1, 2, 2 puts it right after the 1.
        while (later is not null && later.m_triggerTime < triggerTime)
            later = later.m_next;

        InsertBefore(later, node);
    }

    public void Remove(FTimer node)
    {
        // The node must be in this list: one without neighbours is taken for the only timer, which
        // empties the list.
        if (node.m_prev is null)
            m_head = node.m_next;
        else
            node.m_prev.m_next = node.m_next;

        if (node.m_next is null)
            m_tail = node.m_prev;
        else
            node.m_next.m_prev = node.m_prev;

        Unlink(node);
        m_count--;
    }

    /// <summary>Removes the first <paramref name="count"/> timers. They remain linked to each other.</summary>
    public void CutHead(int count, FTimer? newHead)
    {
        // The count must match the timers before newHead, or the whole list if newHead is null.
        m_head = newHead;
        m_count -= count;
        if (newHead is null)
        {
            m_tail = null;
            return;
        }

        // Needs at least one timer before newHead; UpdateTimeTimers returns earlier when none is
        // due.
        newHead.m_prev!.m_next = null;
        newHead.m_prev = null;
    }

    public static void Unlink(FTimer node)
    {
        node.m_next = null;
        node.m_prev = null;
        node.m_ownList = null;
    }

    private void InsertBefore(FTimer? next, FTimer node)
    {
        var prev = next is null ? m_tail : next.m_prev;
        node.m_prev = prev;
        node.m_next = next;
        node.m_ownList = this;
        if (prev is null)
            m_head = node;
        else
            prev.m_next = node;

        if (next is null)
            m_tail = node;
        else
            next.m_prev = node;

        m_count++;
    }
}
