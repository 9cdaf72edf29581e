/*
 * Creates, finds and destroys the views of battle entities. CreateActor picks the class by entity
 * type, registers the view, lets it build itself and announces it only if that worked.
 * DestroyActor reverses the registration and also cleans up after a failed creation. Lookups
 * return null for unknown ids.
 */
using BattleCore;
using ZorGame;

namespace Q9Game;

/// <summary>The views of all actors in the battle.</summary>
public sealed class ActorManager : BaseLogicSys<ActorManager>
{
    private readonly Dictionary<uint, GameActor> m_dictAllActor = [];
    /// <summary>
    /// Holds only players whose entity has player parameters, keyed by role id instead of actor id.
    /// </summary>
    private readonly Dictionary<ulong, GameActor> m_dictRoleIDActor = [];
    private readonly List<GameActor> m_listMonsterForDebug = [];
    private GameActor? m_ctrlActor;

    public event Action<GameActor>? OnActorCreate;

    /// <summary>Raised when a view is destroyed, also for an actor whose view couldn't be created.</summary>
    public event Action<GameActor>? OnActorDestory;

    /// <summary>The local player's hero.</summary>
    public GameActor? CtrlActor => m_ctrlActor;

    public override bool OnInit()
    {
        ActorHelper.GroundHeight = ParamConfigMgr.Instance.GetFloatParam(ResDef.FuncIdDef.GroundHeight);
        // DMoveUtil has its own copy of the height, so both must be set together.
        DMoveUtil.GroundHeight = ActorHelper.GroundHeight;
        return true;
    }

    public override void OnLateUpdate()
    {
        ActorNameAgentPool.LateUpdate();
        ActorBindTransformPool.LateLoop();
    }

    public GameActor? CreateActor(EntityTypeDefine typeId, ActorEntity entity)
    {
        GameActor? actor = typeId switch
        {
            EntityTypeDefine.EntityHero => new GamePlayer(),
            EntityTypeDefine.EntityMonster => new GameMonster(),
            EntityTypeDefine.EntityPet => new GamePet(),
            EntityTypeDefine.EntityNpc => new GameNpc(),
            EntityTypeDefine.EntityEscortCard => new GameEscortCar(),
            _ => null,
        };
        if (actor is null)
            return null;

        // Registered before Create, so that code running inside it can already find the actor by
        // id.
        Register(actor, entity);
        if (!actor.Create(entity))
        {
            DestroyActor(actor);
            return null;
        }

        // Set before the event, so that its listeners can already read CtrlActor.
        if (actor.IsCtrlActor)
            m_ctrlActor = actor;

        OnActorCreate?.Invoke(actor);
        return actor;
    }

    public bool DestroyActor(GameActor? actor)
    {
        if (actor == null)
            return false;

        // Compares the instance, not just the id: if a newer actor has taken id 7, destroying the
        // older one must leave the new entry in place.
        if (ReferenceEquals(m_dictAllActor.GetValueOrDefault(actor.ActorID), actor))
            m_dictAllActor.Remove(actor.ActorID);

        if (ReferenceEquals(actor, m_ctrlActor))
            m_ctrlActor = null;

        // The entry is searched by its value. Removing during the loop is allowed, as
        // Dictionary.Remove doesn't invalidate its enumerators in modern .NET.
        foreach (var (roleId, known) in m_dictRoleIDActor)
        {
            if (ReferenceEquals(known, actor))
                m_dictRoleIDActor.Remove(roleId);
        }

        m_listMonsterForDebug.Remove(actor);
        // Asked before Destroy, while the actor still has its data. It is raised whenever a boss's
        // view is removed, whatever the cause.
        if (actor.GetActorType() == ActorType.eMonster && actor.IsBoss())
            GameEvent.Get<IBattleUI>().OnBossActorDie();

        actor.Destroy();
        // Listeners get an actor that is already destroyed and that the lookups no longer return.
        OnActorDestory?.Invoke(actor);
        return true;
    }

    public GameActor? GetActorByID(uint actorId) => m_dictAllActor.GetValueOrDefault(actorId);

    public GameActor? GetActorByEntity(ActorEntity? entity) => ActorEntityHelper.Exists(entity) ? GetActorByID(entity.ActorID) : null;

    public GameActor? GetActorByRoleID(ulong roleId) => m_dictRoleIDActor.GetValueOrDefault(roleId);

    /// <summary>Adds the actors of a type to the list.</summary>
    public void GetActorsByType(ActorType actorType, List<GameActor> list)
    {
        foreach (var actor in m_dictAllActor.Values)
        {
            if (actor.GetActorType() == actorType)
                list.Add(actor);
        }
    }

    /// <summary>Number of monsters. They are only counted with developer tools.</summary>
    /// <param name="summonedCount">Number of living monsters that the player's hero has summoned.</param>
    public int GetCurMonsterCount(out int summonedCount)
    {
        var heroId = m_ctrlActor?.ActorID ?? 0;
        summonedCount = m_listMonsterForDebug.Count(IsCalledByHero);
        return m_listMonsterForDebug.Count;

        // A dead monster drops out of the summoned count at once, but stays in the total until its
        // view is destroyed.
        bool IsCalledByHero(GameActor monster) =>
            monster.BindEntity is { IsDied: false, CreateData.m_monsterParam: { } param } && param.m_ownerActorID == heroId;
    }

    private void Register(GameActor actor, ActorEntity entity)
    {
        actor.ActorID = entity.ActorID;
        DLogger.EditorAssert(!m_dictAllActor.ContainsKey(actor.ActorID));
        // The indexer replaces an entry with the same id, where Add would throw. DestroyActor's
        // comparison by reference allows for this.
        m_dictAllActor[actor.ActorID] = actor;
        if (actor.GetActorType() == ActorType.eGamePlayer && entity.CreateData.m_playerParam is { } player)
            m_dictRoleIDActor[player.roleId] = actor;

        if (GameCoreConfig.DeveloperTools && entity is MonsterEntity monster && monster.IsRealMonster())
            m_listMonsterForDebug.Add(actor);
    }
}
