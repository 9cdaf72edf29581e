/*
 * Adds and removes nodes in constant time without searching, because each node carries its own
 * links; a node can therefore be in one list at a time.
 */
namespace BattleCore;

/// <summary>A doubly linked list whose nodes contain the links.</summary>
public sealed class FLinkList<T> where T : FLinkNode<T>
{
    public T? m_head;
    public T? m_tail;

    public void AddTail(T node)
    {
        node.m_prev = m_tail;
        node.m_next = null;
        if (m_tail is null)
            m_head = node;
        else
            m_tail.m_next = node;

        m_tail = node;
    }

    /// <summary>
    /// The node must be in this list. Its links are reset at the end, so a loop must read m_next
    /// before removing.
    /// </summary>
    public void Remove(T node)
    {
        if (node.m_prev is not null)
            node.m_prev.m_next = node.m_next;

        if (node.m_next is not null)
            node.m_next.m_prev = node.m_prev;

        if (m_head == node)
            m_head = node.m_next;

        if (m_tail == node)
            m_tail = node.m_prev;

        node.m_next = null;
        node.m_prev = null;
    }

    /// <summary>Clears the list. The nodes keep their links.</summary>
    public void Clear()
    {
        m_head = null;
        m_tail = null;
    }
}
