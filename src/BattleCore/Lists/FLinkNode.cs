namespace BattleCore;

/// <summary>An object that carries its own links, so that listing it allocates nothing.</summary>
public abstract class FLinkNode<T> where T : FLinkNode<T>
{
    public T? m_next;
    public T? m_prev;
}
