namespace BattleCore;

/// <summary>The queued events for an entity's view.</summary>
internal sealed class EntityVisualEventCache(Entity ownEntity)
{
    private readonly List<(EntityVisualEvent Id, object? Param)> m_listEvent = [];

    /// <summary>Index of the next event to deliver in the current flush.</summary>
    private int m_next;

    /// <summary>Queues an event. If it is mergeable, it replaces a queued one with the same id and moves to the end of the queue.</summary>
    public void SendEvent(EntityVisualEvent eventId, object? param, bool canMerge)
    {
        if (canMerge)
        {
            for (var i = m_next; i < m_listEvent.Count; i++)
            {
                if (m_listEvent[i].Id != eventId)
                    continue;

                m_listEvent.RemoveAt(i);
                break;
            }
        }

        m_listEvent.Add((eventId, param));
    }

    /// <summary>Delivers all events, including those added meanwhile. Does nothing while the frame's job runs.</summary>
    public void Flush()
    {
        if (m_listEvent.Count == 0 || ownEntity.Context.IsJobStatus)
            return;

        while (m_next < m_listEvent.Count && ownEntity.visual is { } visual)
        {
            (var id, var param) = m_listEvent[m_next++];
            Deliver(visual, id, param);
        }

        Clear();
    }

    public void Clear()
    {
        m_listEvent.Clear();
        m_next = 0;
    }

    private void Deliver(IEntityVisual visual, EntityVisualEvent id, object? param)
    {
        ownEntity.EventParam.BeginDispatchEvent(id, param);
        try
        {
            visual.OnEntityEvent(id);
        }
        catch (Exception error)
        {
            VisualErrors.Report($"[Exception]sendVisualEvent error!eventId:{(int)id}.", error);
        }
        finally
        {
            ownEntity.EventParam.EndDispatchEvent();
        }
    }
}
