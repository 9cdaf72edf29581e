namespace BattleCore;

/// <summary>Takes whoever stands on it long enough to another level item.</summary>
public sealed class TeleporterPos(BattleContext context) : AreaItemEntity(context)
{
    private readonly List<(uint ActorId, FP BeginTime)> m_loading = [];

    /// <summary>Those who came here by a teleporter; they have to step off before it takes them on.</summary>
    private readonly List<uint> m_arrivedIds = [];
    private uint m_targetPosId; // ItemID of MapItemCfg
    private FP m_castTime; // seconds

    protected override TSVector AreaCenter => GetCenterPos();

    /// <summary>Fills the list with the actors whose time on the teleporter runs.</summary>
    public void GetLoadingActorIdList(List<uint> list)
    {
        list.Clear();
        foreach ((uint actorId, _) in m_loading)
            list.Add(actorId);
    }

    /// <summary>Battle time; 0 for an actor whose time doesn't run.</summary>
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
        List<ActorEntity> actors = FindActors(s_players);
        for (int i = m_arrivedIds.Count - 1; i >= 0; i--)
        {
            if (!Contains(actors, m_arrivedIds[i]))
                m_arrivedIds.RemoveAt(i);
        }

        bool changed = UpdateLoading(actors);
        for (int i = 0; i < m_loading.Count;)
        {
            (uint actorId, FP beginTime) = m_loading[i];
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
        foreach (ActorEntity actor in actors)
        {
            if (actor.ActorID == actorId)
                return true;
        }

        return false;
    }

    /// <summary>Lets the time of those run who stand on it.</summary>
    private bool UpdateLoading(List<ActorEntity> actors)
    {
        bool changed = false;
        for (int i = m_loading.Count - 1; i >= 0; i--)
        {
            if (Contains(actors, m_loading[i].ActorId))
                continue;
            m_loading.RemoveAt(i);
            changed = true;
        }

        foreach (ActorEntity actor in actors)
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
        foreach ((uint id, _) in m_loading)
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
        TSVector center = target.GetCenterPos();
        actor.transform.SetInitPos(new TSVector(center.x, actor.Position.y, center.z), actor.Forward);
        (target as TeleporterPos)?.m_arrivedIds.Add(actorId);
    }
}
