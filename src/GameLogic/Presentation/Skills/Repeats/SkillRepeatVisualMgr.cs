/*
 * Connects the simulation's callbacks for triggered skills to a list of views. The create
 * callbacks add a view under the id they are given, the trigger callbacks find it by that id and
 * pass it the owning actor, and the destroy callback ends and removes it. The views hold no
 * reference to the owner from their creation, so it is handed over with each trigger.
 */
using BattleCore;

namespace Q9Game;

/// <summary>Creates and runs the views of an actor's triggered skills. Each plays once per trigger and ends by itself.</summary>
public sealed class SkillRepeatVisualMgr
{
    private readonly GameActor m_ownActor;
    private readonly List<SkillRepeatHandleVisual> m_listHandle = [];

    /// <summary>
    /// The callbacks are assigned, not added, so a second manager on the same interface would take
    /// them away from the first.
    /// </summary>
    public SkillRepeatVisualMgr(GameActor ownActor, SkillRepeatVisualInterface visualInter)
    {
        m_ownActor = ownActor;
        visualInter.OnCreateEffectHandle = (id, _, elem) => m_listHandle.Add(new SkillRepeatEffectHandleVisual(id, elem));
        visualInter.OnCreateSoundHandle = (id, _, elem) => m_listHandle.Add(new SkillRepeatSoundHandleVisual(id, elem));
        visualInter.OnCreateHideObjHandle = (id, _, elem) => m_listHandle.Add(new SkillRepeatHideObjHandleVisual(id, elem));
        visualInter.OnDestroyHandle = OnDestroyHandle;
        // The simulation has to destroy each view before it destroys itself.
        visualInter.OnSelfDestroy = () => DLogger.Assert(m_listHandle.Count == 0);
        visualInter.OnShootTarget = OnShootTarget;
        visualInter.OnTranslateStart = (id, skillId) => FindHandle(id, skillId)?.OnTranslateStart(m_ownActor);
        visualInter.OnTranslateFinish = (id, skillId) => FindHandle(id, skillId)?.OnTranslateFinish(m_ownActor);
        visualInter.OnHitScene = (id, skillId, hit) => FindHandle(id, skillId)?.OnHitScene(m_ownActor, hit);
        visualInter.OnSelfTrigger = (id, skillId) => FindHandle(id, skillId)?.OnSelfTrigger(m_ownActor);
    }

    /// <summary>
    /// The target comes as an entity and is shown only if it has an actor; otherwise the shot is
    /// skipped without a message.
    /// </summary>
    private void OnShootTarget(uint id, uint skillId, SkillShootTargetData data)
    {
        if (FindHandle(id, skillId) is { } handle && ActorManager.Instance.GetActorByEntity(data.m_target) is { } target)
            handle.OnShootTarget(m_ownActor, target);
    }

    private void OnDestroyHandle(uint id, uint skillId)
    {
        if (FindHandle(id, skillId) is not { } handle)
            return;

        // Lets the view undo what it still has in effect, such as models it has hidden.
        handle.OnDestroy();
        m_listHandle.Remove(handle);
    }

    /// <summary>
    /// Matches by id alone, so ids must be unique in the list; skillId serves just the error
    /// message. Callers must accept null.
    /// </summary>
    private SkillRepeatHandleVisual? FindHandle(uint id, uint skillId)
    {
        var handle = m_listHandle.Find(handle => handle.m_handleGID == id);
        if (handle is null)
            DLogger.EditorFatal("find repeat visual handle failed:{0}, SKillID[{1}]", id, skillId);

        return handle;
    }
}
