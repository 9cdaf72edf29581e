namespace BattleCore;

/// <summary>Base of objects that contain their list links, so that adding them to a list allocates nothing.</summary>
public abstract class FLinkNode<T> where T : FLinkNode<T>
{
    public T? m_next;
    public T? m_prev;
}
