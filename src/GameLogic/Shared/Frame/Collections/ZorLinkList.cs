namespace Q9Game;

/// <summary>Base class of the nodes of an intrusive linked list: each holds its own links, so that adding one allocates nothing.</summary>
public abstract class ZorLinkNode<T> where T : ZorLinkNode<T>
{
    public T? m_next, m_prev;
}

/// <summary>An intrusive doubly linked list. Iterate from <see cref="m_head"/> over <see cref="ZorLinkNode{T}.m_next"/>.</summary>
public class ZorLinkList<T> where T : ZorLinkNode<T>
{
    public T? m_head, m_tail;

    public void AddTail(T node) => Insert(node, null);

    public virtual void Remove(T node)
    {
        if (node.m_prev is { } prev)
            prev.m_next = node.m_next;
        else
            m_head = node.m_next;

        if (node.m_next is { } next)
            next.m_prev = node.m_prev;
        else
            m_tail = node.m_prev;

        node.m_next = node.m_prev = null;
    }

    /// <param name="next">The node to insert before; null appends.</param>
    protected virtual void Insert(T node, T? next)
    {
        DLogger.Assert(node.m_next is null && node.m_prev is null);
        node.m_prev = next is null ? m_tail : next.m_prev;
        node.m_next = next;
        if (node.m_prev is { } before)
            before.m_next = node;
        else
            m_head = node;

        if (next is null)
            m_tail = node;
        else
            next.m_prev = node;
    }
}
