namespace BattleCore;

/// <summary>Teleports actors who stand on it for a time to another level item.</summary>
public sealed class TeleporterPos(BattleContext context) : AreaItemEntity(context)
{
    private readonly List<(uint ActorId, FP BeginTime)> m_loading = [];

    /// <summary>Ids of actors who arrived here by a teleporter. They must leave the area before it teleports them again.</summary>
    private readonly List<uint> m_arrivedIds = [];
    private uint m_targetPosId; // ItemID of MapItemCfg
    private FP m_castTime; // seconds

    protected override TSVector AreaCenter => GetCenterPos();

    /// <summary>Fills the list with the actors whose waiting time is running.</summary>
    public void GetLoadingActorIdList(List<uint> list)
    {
        list.Clear();
        foreach ((var actorId, _) in m_loading)
            list.Add(actorId);
    }

    /// <summary>Battle time at which the actor's waiting time began; 0 if it isn't running.</summary>
    public FP GetLoadingBeginTime(uint actorId) => m_loading.Find(loading => loading.ActorId == actorId).BeginTime;

    public FP GetCastTime() => m_castTime;

    protected override void OnInit()
    {
        m_targetPosId = (uint)m_itemCfg.param[0].AsInt();
        m_castTime = m_itemCfg.param[1];
        if (m_targetPosId != 0 && m_castTime != FP.Zero)
            StartTimer();
    }

    protected override void OnUpdate()
    {
        var actors = FindActors(s_players);
        for (var i = m_arrivedIds.Count - 1; i >= 0; i--)
        {
            if (!Contains(actors, m_arrivedIds[i]))
                m_arrivedIds.RemoveAt(i);
        }

        var changed = UpdateLoading(actors);
        for (var i = 0; i < m_loading.Count;)
        {
            (var actorId, var beginTime) = m_loading[i];
            if (Context.time - beginTime < m_castTime)
            {
                i++;
                continue;
            }

            m_loading.RemoveAt(i);
            changed = true;
            Teleport(actorId);
        }

        if (changed)
            SendVisualEvent(EntityVisualEvent.LEVEL_TELEPORTER_POS_LOADING_CHG);
    }

    private static bool Contains(List<ActorEntity> actors, uint actorId)
    {
        foreach (var actor in actors)
        {
            if (actor.ActorID == actorId)
                return true;
        }

        return false;
    }

    /// <summary>Starts the waiting time of new arrivals and drops actors who have left. Returns whether anything changed.</summary>
    private bool UpdateLoading(List<ActorEntity> actors)
    {
        var changed = false;
        for (var i = m_loading.Count - 1; i >= 0; i--)
        {
            if (Contains(actors, m_loading[i].ActorId))
                continue;

            m_loading.RemoveAt(i);
            changed = true;
        }

        foreach (var actor in actors)
        {
            if (m_arrivedIds.Contains(actor.ActorID) || IsLoading(actor.ActorID))
                continue;

            m_loading.Add((actor.ActorID, Context.time));
            changed = true;
        }

        return changed;
    }

    private bool IsLoading(uint actorId)
    {
        foreach ((var id, _) in m_loading)
        {
            if (id == actorId)
                return true;
        }

        return false;
    }

    private void Teleport(uint actorId)
    {
        if (Context.actorMgr.GetActorById(actorId) is not { } actor || Context.logic?.GetItemEntityByCfgId(m_targetPosId) is not { } target)
            return;

        var center = target.GetCenterPos();
        actor.transform.SetInitPos(new TSVector(center.x, actor.Position.y, center.z), actor.Forward);
        (target as TeleporterPos)?.m_arrivedIds.Add(actorId);
    }
}
