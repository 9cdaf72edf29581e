namespace BattleCore;

/// <summary>The events that wait for an entity's view.</summary>
internal sealed class EntityVisualEventCache(Entity ownEntity)
{
    private readonly List<(EntityVisualEvent Id, object? Param)> m_listEvent = [];

    /// <summary>The first event that the running flush has not delivered yet.</summary>
    private int m_next;

    /// <summary>A mergeable event takes the place of a waiting one of its id, but at the end of the queue.</summary>
    public void SendEvent(EntityVisualEvent eventId, object? param, bool canMerge)
    {
        if (canMerge)
        {
            for (int i = m_next; i < m_listEvent.Count; i++)
            {
                if (m_listEvent[i].Id != eventId)
                    continue;
                m_listEvent.RemoveAt(i);
                break;
            }
        }

        m_listEvent.Add((eventId, param));
    }

    /// <summary>Delivers everything, also what is sent meanwhile. While the frame job runs, events go on waiting.</summary>
    public void Flush()
    {
        if (m_listEvent.Count == 0 || ownEntity.Context.IsJobStatus)
            return;

        while (m_next < m_listEvent.Count && ownEntity.visual is { } visual)
        {
            (EntityVisualEvent id, object? param) = m_listEvent[m_next++];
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
