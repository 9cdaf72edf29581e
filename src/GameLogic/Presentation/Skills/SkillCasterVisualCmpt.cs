/*
 * Listens to the visual events of the actor's entity and turns them into views and animator
 * values. A cast gets a SkillPlayDataVisual when it is played, which is kept under its m_skillGID
 * until the destroy event or the end of this component. Animation events copy the current index or
 * speed from the entity to the animator. Triggered skills go through a separate
 * SkillRepeatVisualMgr, which is made when the entity asks for it.
 */
using BattleCore;

namespace Q9Game;

/// <summary>Shows the skills that an actor casts, as the simulation starts and stops them.</summary>
public sealed class SkillCasterVisualCmpt : ActorCmpt
{
    /// <summary>
    /// Keyed by the id of the cast, not of the skill, so two casts of one skill have separate
    /// entries.
    /// </summary>
    private readonly Dictionary<uint, SkillPlayDataVisual> m_dictSkillPlay = [];
    private SkillRepeatVisualMgr? m_repeatMgr;

    protected override void Awake()
    {
        AddEntityEventListener(EntityVisualEvent.ACTOR_SKILL_PLAY, OnSkillPlay);
        AddEntityEventListener(EntityVisualEvent.ACTOR_SKILL_DESTROY, OnSkillDestroy);
        AddEntityEventListener(EntityVisualEvent.ACTOR_SKILL_ANIM_ID_CHANGE, OnSkillAnimChanged);
        AddEntityEventListener(EntityVisualEvent.ACTOR_SKILL_ANIM_SCALE_CHANGE, OnSkillAnimScaleChanged);
        AddEntityEventListener(EntityVisualEvent.ACTOR_SKILL_CREATE_REPEAT_MGR, OnCreateRepeatMgr);
        AddEntityEventListener(EntityVisualEvent.ACTOR_SUMMON_OVER, static _ => GameEvent.Get<IBattleUI>().OnPlayerSummon());
    }

    /// <summary>
    /// Ends the views of casts for which no destroy event has come.
    /// </summary>
    protected override void OnDestroy()
    {
        foreach (var play in m_dictSkillPlay.Values)
            play.Destroy();

        m_dictSkillPlay.Clear();
    }

    /// <summary>
    /// Handlers receive only the event's id, so the data is fetched from the entity. The result is
    /// null without an entity or if the parameter has another type.
    /// </summary>
    private T? GetParam<T>(EntityVisualEvent eventId) where T : class => m_actor.BindEntity?.EventParam.GetCurrentParam(eventId) as T;

    private void OnSkillPlay(EntityVisualEvent eventId)
    {
        // Add throws on a key that is present, so an id may be played again only after its destroy
        // event.
        if (GetParam<EntityVisualSkillPlayParam>(eventId) is { } param)
            m_dictSkillPlay.Add(param.m_skillGID, new SkillPlayDataVisual(m_actor, param.m_skillId, param.m_entityPlayData.VisualInterface));
    }

    private void OnSkillDestroy(EntityVisualEvent eventId)
    {
        if (GetParam<EntityVisualSkillDestroyParam>(eventId) is not { } param)
            return;

        if (m_dictSkillPlay.Remove(param.m_skillGID, out var play))
            play.Destroy();
        else
            DLogger.EditorFatal("Invalid skillGId: {0} from {1}", param.m_skillGID, ActorName);
    }

    /// <summary>
    /// The index is read from the entity's state, not from an event parameter. Without an animator,
    /// BindEntity isn't touched; with one, it must be set.
    /// </summary>
    private void OnSkillAnimChanged(EntityVisualEvent eventId) =>
        m_actor.Animator?.SetInteger(AnimatorParamDefine.SkillIndex, m_actor.BindEntity!.VisualRuntime.SkillAnimIndex);

    private void OnSkillAnimScaleChanged(EntityVisualEvent eventId) =>
        m_actor.Animator?.SetFloat(AnimatorParamDefine.SkillSpeedScale, m_actor.BindEntity!.VisualRuntime.SkillAnimScale);

    private void OnCreateRepeatMgr(EntityVisualEvent eventId)
    {
        // An actor gets one manager, so this event is expected once.
        DLogger.Assert(m_repeatMgr is null);
        if (GetParam<EntityVisualSkillCreateRepeatMgrParam>(eventId) is { } param)
            m_repeatMgr = new SkillRepeatVisualMgr(m_actor, param.visualInter);
        else
            DLogger.Assert(false);
    }
}
