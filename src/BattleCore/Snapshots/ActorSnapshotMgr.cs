namespace BattleCore;

/// <summary>
/// Keeps snapshots of dead monsters for effects that last longer than their caster. An effect registers at its start and releases
/// the snapshot at its end; it is freed when no effect uses it any more.
/// </summary>
public sealed class ActorSnapshotMgr : BattleSystem
{
    private readonly List<ActorSnapshot> m_actorSnapshotList = [];
    private readonly Dictionary<uint, int> m_dicIndexSnapshotNum = [];
    private readonly Dictionary<uint, ActorSnapshot> m_dicSnapshotData = [];

    public void NeedActorSnapshot(uint actorId) =>
        m_dicIndexSnapshotNum[actorId] = m_dicIndexSnapshotNum.GetValueOrDefault(actorId) + 1;

    public ActorSnapshot? GetActorSnapshot(uint actorId) => m_dicSnapshotData.GetValueOrDefault(actorId);

    /// <summary>Called when a monster dies.</summary>
    public void CheckNeedActorSnapshotByDestroy(ActorEntity? actor)
    {
        if (ActorEntityHelper.Exists(actor) && m_dicIndexSnapshotNum.ContainsKey(actor.ActorID))
            CreateActorSnapshot(actor);
    }

    public void CreateActorSnapshot(ActorEntity actor)
    {
        if (m_dicSnapshotData.ContainsKey(actor.ActorID))
            return;

        var snapshot = Context.pools.Alloc<ActorSnapshot>();
        snapshot.Init(actor);
        m_dicSnapshotData.Add(actor.ActorID, snapshot);
        m_actorSnapshotList.Add(snapshot);
    }

    /// <summary>Releases a snapshot. The last release frees it.</summary>
    public void DestroyActorSnapshot(uint actorId)
    {
        if (!m_dicIndexSnapshotNum.TryGetValue(actorId, out var users))
            return;

        if (users > 1)
        {
            m_dicIndexSnapshotNum[actorId] = users - 1;
            return;
        }

        m_dicIndexSnapshotNum.Remove(actorId);
        if (!m_dicSnapshotData.Remove(actorId, out var snapshot))
            return;

        m_actorSnapshotList.Remove(snapshot);
        Context.pools.Free(snapshot);
    }

    public List<ActorSnapshot> GetActorSnapshotForDebug() => m_actorSnapshotList;

    public override void OnDestroy()
    {
        foreach (var snapshot in m_actorSnapshotList)
            Context.pools.Free(snapshot);

        m_actorSnapshotList.Clear();
        m_dicIndexSnapshotNum.Clear();
        m_dicSnapshotData.Clear();
    }
}
