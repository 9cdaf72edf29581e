/*
 * Holds the triggered elements of one skill and decides which of them an event reaches.
 * AddElementHandle files each valid element under its event, either in m_listByEvent or, for
 * global elements, in the manager's lists. Init must follow once the elements are added. The On
 * methods then walk the list of their event and compare the ids in the element's trigger
 * parameters before calling it. Destroy takes the elements out of both kinds of lists and releases
 * the shared hit limit.
 */
using ZorGame;

namespace BattleCore;

/// <summary>The triggered elements of one of the actor's skills.</summary>
public sealed class SkillRepeatPlayData(SkillRepeatMgr repeatMgr, uint skillId, int skillDispId)
{
    /// <summary>
    /// Shorter intervals count as none in TryGetOrCreateShareLimit.
    /// </summary>
    private static readonly FP s_minShareInterval = FP.EN4;

    /// <summary>
    /// Holds all accepted elements, including global ones and those whose event has no list, so
    /// that each gets its Init and Destroy.
    /// </summary>
    private readonly List<SkillElementRepeatHandle> m_listHandle = [];

    /// <summary>Elements by the event of this skill that triggers them.</summary>
    private readonly Dictionary<SkillRepeatTriggleEvent, SkillRepeatHandleList> m_listByEvent = new()
    {
        [SkillRepeatTriggleEvent.ShootEvent] = new(),
        [SkillRepeatTriggleEvent.TranslateStartEvent] = new(),
        [SkillRepeatTriggleEvent.TranslateFinishEvent] = new(),
        [SkillRepeatTriggleEvent.HitSceneEvent] = new(),
        [SkillRepeatTriggleEvent.KillTarget] = new(),
        [SkillRepeatTriggleEvent.TriggerSelf] = new(),
    };

    private uint m_gcdId;
    private SkillShootPointNumLimit? m_shareShootlimit;

    public SkillRepeatMgr m_repeatMgr { get; } = repeatMgr;

    public uint m_skillId { get; } = skillId;

    public int m_skillDispId { get; } = skillDispId;

    /// <summary>Number of times that the skill was cast while its elements existed.</summary>
    public int m_stackCount { get; set; } = 1;

    public BattleContext Context => m_repeatMgr.Context;

    public void Init(SkillBaseConfg skillBaseConfig)
    {
        // Set before the elements are initialised, so that IsInGCD already checks the right group
        // in their OnInit.
        m_gcdId = skillBaseConfig.GCDID;
        foreach (var handle in m_listHandle)
            handle.Init(this, skillBaseConfig);
    }

    public void Destroy()
    {
        m_stackCount = 0;
        foreach (var handle in m_listHandle)
        {
            // Removed before it is destroyed, so that an enumeration in progress skips it.
            GetList(handle)?.Remove(handle);
            handle.Destroy();
        }

        m_listHandle.Clear();
        m_shareShootlimit?.Destroy();
        m_shareShootlimit = null;
    }

    /// <summary>Adds an element, unless its data is invalid.</summary>
    public void AddElementHandle(SkillElementRepeatHandle handle)
    {
        // Set ahead of the check and of Init, so both can already use the skill id.
        handle.m_skillId = m_skillId;
        // A null or empty message means that the data is valid. A rejected element is logged and
        // dropped; the rest of the skill still works.
        if (handle.CheckElementConfig(out _) is { Length: > 0 } error)
        {
            BLogger.EditorWarning("skill elemnet config[{0}] error: {1}, RandomSkillLibraryId[{2}]", handle.GetType().Name, error, m_skillId);
            return;
        }

        m_listHandle.Add(handle);
        GetList(handle)?.Add(handle);
    }

    public bool IsInGCD() => m_repeatMgr.GCDMgr.IsInGCD(m_gcdId);

    public void RecordGCD() => m_repeatMgr.GCDMgr.RecordGCD(m_gcdId);

    /// <summary>Returns the common limit for hits on one actor. The first call sets the interval. Null without an interval.</summary>
    public SkillShootPointNumLimit? TryGetOrCreateShareLimit(FP durTime)
    {
        // Tested on each call, so an element without an interval gets null even if others already
        // share a limit.
        if (durTime < s_minShareInterval)
            return null;

        if (m_shareShootlimit is null)
        {
            m_shareShootlimit = new SkillShootPointNumLimit();
            m_shareShootlimit.Init(durTime);
        }

        // A later call with another interval gets the same object: after a first call with 0.5, a
        // call with 2 still returns the limit of 0.5.
        return m_shareShootlimit;
    }

    public void OnShootTarget(ActorEntity caster, SkillTriggleShootData shootData)
    {
        foreach (var handle in m_listByEvent[SkillRepeatTriggleEvent.ShootEvent])
        {
            // The id must match exactly; unlike for kills, a negative one isn't a wildcard.
            if (GetTriggerParam(handle).m_shootId == shootData.m_shootId)
                handle.OnShootTarget(caster, shootData);
        }
    }

    public void OnKillTarget(ActorEntity caster, int shootId, ActorEntity target)
    {
        foreach (var handle in m_listByEvent[SkillRepeatTriggleEvent.KillTarget])
        {
            var wanted = GetTriggerParam(handle).m_shootId;
            // With -1 an element reacts to a kill by any shot of this skill, with 3 just to kills
            // by shot 3.
            if (wanted < 0 || wanted == shootId)
                handle.OnKillTarget(caster, target);
        }
    }

    public void OnTranslateStart(ActorEntity caster, int transId)
    {
        foreach (var handle in m_listByEvent[SkillRepeatTriggleEvent.TranslateStartEvent])
        {
            if (GetTriggerParam(handle).m_translateId == transId)
                handle.OnTranslateStart(caster, transId);
        }
    }

    public void OnTranslateFinish(ActorEntity caster, int transId)
    {
        foreach (var handle in m_listByEvent[SkillRepeatTriggleEvent.TranslateFinishEvent])
        {
            if (GetTriggerParam(handle).m_translateId == transId)
                handle.OnTranslateFinish(caster, transId);
        }
    }

    public void OnHitScene(ActorEntity caster, HitWallTriggerData hitData)
    {
        foreach (var handle in m_listByEvent[SkillRepeatTriggleEvent.HitSceneEvent])
        {
            var param = GetTriggerParam(handle);
            // Both the shot and the layer that was hit must match.
            if (param.m_shootId == hitData.shootId && IsLayerWanted(param, hitData.wallLayer))
                handle.OnHitScene(caster, hitData);
        }
    }

    public void OnSelfTrigger(ActorEntity caster, int eventId)
    {
        foreach (var handle in m_listByEvent[SkillRepeatTriggleEvent.TriggerSelf])
        {
            // The event id serves to select the elements and isn't passed on to them.
            if (GetTriggerParam(handle).m_triggerSelfId == eventId)
                handle.OnSelfTrigger(caster);
        }
    }

    /// <summary>
    /// Elements without parameters never get into a list, because GetList returns null for them, so
    /// the result isn't null here.
    /// </summary>
    private static SkillRepeatTriggleParam GetTriggerParam(SkillElementRepeatHandle handle) => handle.GetRepeatTriggleParam()!;

    /// <summary>
    /// Ground hits pass regardless of the masks, the boundary depends on m_maskWall, and scene,
    /// attack and defence boxes on m_maskItem. With m_maskItem set, other layers are still refused.
    /// </summary>
    private static bool IsLayerWanted(SkillRepeatTriggleParam param, int layer)
    {
        if (layer == BattleLayer.WalkerLayer)
            return true;

        if (layer == BattleLayer.BounderLayer)
            return param.m_maskWall;

        return param.m_maskItem
            && (layer == BattleLayer.ColliderSceneBoxLayer || layer == BattleLayer.ColliderAtkBox || layer == BattleLayer.ColliderDefBox);
    }

    /// <summary>The list for the element's event; null for an event that never occurs.</summary>
    private SkillRepeatHandleList? GetList(SkillElementRepeatHandle handle)
    {
        if (handle.GetRepeatTriggleParam() is not { } param)
            return null;

        // Used for both adding and removing, so an element's trigger type and event must not
        // change in between, or it would be looked for in the wrong list. Types other than
        // TriggerGlobalRepeat go to this skill's own lists.
        return handle.GetTriggerType() == SkillElemTriggerType.TriggerGlobalRepeat
            ? m_repeatMgr.GetGlobalList(param.m_eventType)
            : m_listByEvent.GetValueOrDefault(param.m_eventType);
    }
}
