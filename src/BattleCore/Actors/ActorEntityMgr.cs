namespace BattleCore;

/// <summary>
/// Owns the actors of a battle. Players are updated every frame; the others take turns, with a longer time step. All loops over
/// actors follow the order of creation.
/// </summary>
public sealed partial class ActorEntityMgr : BattleSystem
{
    private readonly Dictionary<uint, ActorEntity> m_actorPool = [];
    private readonly List<ActorEntity> m_listActor = [];
    private readonly List<ActorEntity>[] m_listSide = new List<ActorEntity>[(int)ActorEntitySide.SideCnt];
    private readonly List<ActorEntity> m_listPlayer = [];
    private readonly List<ActorEntity> m_listDiedActor = [];

    /// <summary>Last assigned id; the first actor gets 2.</summary>
    private uint m_nextActorId = 1;

    public ActorEntityMgr()
    {
        Physics = new ActorPhysics(this);
        m_nearestFirst = CompareDistance;
        for (var i = 0; i < m_listSide.Length; i++)
            m_listSide[i] = [];
    }

    public event Action<ActorEntity>? OnActorCreate;

    public event Action<ActorEntity>? OnActorDieAction;

    public Action<ActorEntity>? OnActorDestory { get; set; }

    /// <summary>Called with the killer, the victim and the assisting actors. Nothing listens to it so far.</summary>
    public Action<ActorEntity?, ActorEntity, List<ActorEntity>?>? OnActorKillAction { get; set; }

    public ActorPhysics Physics { get; }

    public override void FixedUpdate()
    {
        var frameId = m_ownBattle.m_currFrameId;

        // Actors created during this loop are updated in the same frame.
        for (var i = 0; i < m_listActor.Count; i++)
        {
            var actor = m_listActor[i];
            var isSkipped = IsNeedSkipFrame(actor, frameId, out var deltaTime);
            if (!isSkipped)
                actor.CallFixedUpdate(deltaTime);

            // Views of players are notified in this frame, all others in the next one.
            if (isSkipped || actor.ActorType == ActorEntityType.eGamePlayer)
                actor.FlushVisualEvent();
        }

        CheckDiedActor();
    }

    public override void JobUpdate()
    {
        var frameId = m_ownBattle.m_currFrameId;
        for (var i = 0; i < m_listActor.Count; i++)
        {
            if (!IsNeedSkipFrame(m_listActor[i], frameId, out var deltaTime))
                m_listActor[i].CallJobUpdate(deltaTime);
        }
    }

    public override void OnDestroy()
    {
        for (var i = 0; i < m_listActor.Count; i++)
            m_listActor[i].Destroy();

        m_listActor.Clear();
        m_actorPool.Clear();
        m_listPlayer.Clear();
        foreach (var list in m_listSide)
            list.Clear();
    }

    /// <summary>Creates an actor. Null when the type is unknown or its creation fails; the id is used up all the same.</summary>
    public ActorEntity? CreateActorEntity(ActorEntityCreateData createData, bool isStartActor)
    {
        m_nextActorId++;
        if (CreateActorEntityObject(createData.m_actorType, m_nextActorId, createData.m_side) is not { } actor)
            return null;

        actor.IsStartActor = isStartActor;
        if (!actor.Create(createData))
        {
            DestroyActor(actor);
            return null;
        }

        OnActorCreate?.Invoke(actor);
        return actor;
    }

    /// <summary>Destroys an actor and removes it from all lists. False if it was destroyed before.</summary>
    public bool DestroyActor(ActorEntity actor)
    {
        if (actor.IsDestroyed)
            return false;

        GetAllActorsBySide(actor.ActorEntitySide).Remove(actor);
        OnActorDestory?.Invoke(actor);
        actor.Destroy();
        m_actorPool.Remove(actor.ActorID);
        m_listActor.Remove(actor);
        m_listPlayer.Remove(actor);
        return true;
    }

    public void OnActorDied(ActorEntity actor)
    {
        if (actor.ActorType != ActorEntityType.eGamePlayer && !m_listDiedActor.Contains(actor))
            m_listDiedActor.Add(actor);

        actor.Die();
        OnActorDieAction?.Invoke(actor);
    }

    public void OnActorRelive(ActorEntity actor)
    {
        actor.Relive();
        m_listDiedActor.Remove(actor);
    }

    public void OnActorKill(ActorEntity? killer, ActorEntity victim, List<ActorEntity>? assistList) =>
        OnActorKillAction?.Invoke(killer, victim, assistList);

    /// <summary>Moves all players to where they were created, then calls <paramref name="callback"/>.</summary>
    public void ResetPlayerPos(Action callback)
    {
        foreach (var player in m_listPlayer)
        {
            if (!player.IsDestroyed)
                player.Position = player.CreateData.m_bornPos;
        }

        callback();
    }

    /// <summary>Moves all pets to their owners.</summary>
    public void ResetPetPos()
    {
        foreach (var player in m_listPlayer)
        {
            if (!player.IsDestroyed)
                player.GetCmpt<PetMgrCmpt>()?.ResetPetPos();
        }
    }

    /// <summary>Whether the actor isn't updated in this frame. If it is, <paramref name="deltaTime"/> includes the skipped frames.</summary>
    public bool IsNeedSkipFrame(ActorEntity entity, uint frameId, out FP deltaTime)
    {
        deltaTime = Context.deltaTime;
        if (entity.ActorType == ActorEntityType.eGamePlayer)
            return false;

        // Actors are updated in every fourth frame in mode 2, otherwise in every second. Their ids spread them over the frames.
        var turn = frameId ^ entity.ActorID;
        if (Context.skipFrameMode == 2 ? (turn & 3) != 0 : (turn & 1) == 0)
            return true;

        deltaTime *= Context.skipFrameRatio;
        return false;
    }

    private ActorEntity? CreateActorEntityObject(ActorEntityType actorType, uint actorID, ActorEntitySide side)
    {
        ActorEntity? actor = actorType switch
        {
            ActorEntityType.eGamePlayer => new PlayerEntity(Context),
            ActorEntityType.eMonster => new MonsterEntity(Context),
            ActorEntityType.ePet => new PetEntity(Context),
            ActorEntityType.EscortCar => new EscortCarEntity(Context),
            ActorEntityType.eNpc or ActorEntityType.eShenJi or ActorEntityType.eMenKe => new NpcEntity(Context),
            _ => null,
        };
        if (actor is null)
            return null;

        actor.SetBaseData(actorID, side);
        m_actorPool.Add(actorID, actor);
        m_listActor.Add(actor);
        GetAllActorsBySide(side).Add(actor);
        if (actorType == ActorEntityType.eGamePlayer)
            m_listPlayer.Add(actor);

        return actor;
    }

    /// <summary>Destroys dead actors whose waiting time is over.</summary>
    private void CheckDiedActor()
    {
        for (var i = 0; i < m_listDiedActor.Count;)
        {
            var actor = m_listDiedActor[i];
            if (!actor.IsDestroyed && actor.m_waitDestroyTime > Context.time)
            {
                i++;
                continue;
            }

            DestroyActor(actor);
            m_listDiedActor.RemoveAt(i);
        }
    }
}
