using System.Runtime.InteropServices;

namespace Q9Game;

/// <summary>
/// The listeners of one event. On removal the last one moves into the gap, which changes the order. Listeners removed during a call are only marked,
/// and skipped.
/// </summary>
public sealed class EventListEntry
{
    private readonly List<EventRegInfo> m_listRegInfo = [];
    private int m_procesing; // number of calls in progress
    private bool m_haveDeleted;

    public void Add(int eventId, Delegate callback, object? owner)
    {
        foreach (ref var known in CollectionsMarshal.AsSpan(m_listRegInfo))
        {
            if (!known.Callback.Equals(callback))
                continue;

            if (known.IsDeleted)
                DLogger.EditorWarning("AddEvent hashId deleted, repeat add: {0}", eventId);
            else
                DLogger.EditorFatal("AddEvent hashId repeated: {0}", eventId);

            known.IsDeleted = false;
            return;
        }

        m_listRegInfo.Add(new(callback, owner));
    }

    /// <summary>Calls all listeners. One that is added meanwhile is called from the next event on.</summary>
    public void Send<THandler, TArg>(int eventId, TArg arg, Action<THandler, TArg> call) where THandler : Delegate
    {
        m_procesing++;
        try
        {
            var count = m_listRegInfo.Count;
            for (var i = 0; i < count && i < m_listRegInfo.Count; i++)
            {
                var reg = m_listRegInfo[i];
                if (reg.IsDeleted)
                    continue;

                if (reg.Callback is THandler handler)
                    call(handler, arg);
                else
                    DLogger.EditorFatal("Invalid event data type: {0}", eventId);
            }
        }
        finally
        {
            if (--m_procesing == 0 && m_haveDeleted)
                RemoveDeleted();
        }
    }

    public void RemoveByOwner(object owner)
    {
        foreach (ref var reg in CollectionsMarshal.AsSpan(m_listRegInfo))
        {
            if (ReferenceEquals(reg.Owner, owner))
                m_haveDeleted = reg.IsDeleted = true;
        }

        if (m_procesing == 0 && m_haveDeleted)
            RemoveDeleted();
    }

    public void Clear() => m_listRegInfo.Clear();

    private void RemoveDeleted()
    {
        m_haveDeleted = false;
        for (var i = 0; i < m_listRegInfo.Count;)
        {
            if (!m_listRegInfo[i].IsDeleted)
            {
                i++;
                continue;
            }

            m_listRegInfo[i] = m_listRegInfo[^1];
            m_listRegInfo.RemoveAt(m_listRegInfo.Count - 1);
        }
    }

    private record struct EventRegInfo(Delegate Callback, object? Owner, bool IsDeleted = false);
}
