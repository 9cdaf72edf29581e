/*
 * Keeps a view object for each effect, line effect and sound of a cast skill. The constructor
 * hooks into the SkillPlayVisualInterface: the create callbacks add a handle to a shared list, and
 * the start, stop and destroy callbacks find it there by its id. Destroy ends the view and stops
 * what the list still holds.
 */
using BattleCore;

namespace Q9Game;

/// <summary>View of a cast skill, with the views of its elements.</summary>
public sealed class SkillPlayDataVisual
{
    private readonly List<SkillHandleVisual> m_listHandle = [];

    public SkillPlayDataVisual(GameActor caster, uint skillId, SkillPlayVisualInterface visualInter)
    {
        m_casterActor = caster;
        m_skillId = skillId;
        visualInter.OnCreateEffectHandle = (id, elem) => m_listHandle.Add(new SkillEffectHandleVisual(id, this, elem));
        visualInter.OnCreateLineEffectHandle = (id, elem) => m_listHandle.Add(new SkillLineEffectHandleVisual(id, this, elem));
        visualInter.OnCreateSoundHandle = (id, elem) => m_listHandle.Add(new SkillSoundHandleVisual(id, this, elem));
        // An id without a handle is ignored, here as on stop and destroy.
        visualInter.OnHandleStart = id => FindHandle(id)?.Start();
        visualInter.OnHandleStop = id => FindHandle(id)?.Stop();
        visualInter.OnHandleDestroy = DestroyHandle;
    }

    public GameActor m_casterActor { get; }

    public uint m_skillId { get; }

    /// <summary>Called when the cast has ended. The simulation destroys all its elements before.</summary>
    public void Destroy()
    {
        DLogger.EditorAssert(m_listHandle.Count == 0, "Invalid visual handle count: {0}, SkillID:{1}", m_listHandle.Count, m_skillId);
        foreach (var handle in m_listHandle)
            handle.Stop();

        m_listHandle.Clear();
    }

    private SkillHandleVisual? FindHandle(uint id) => m_listHandle.Find(handle => handle.m_skillHandleGID == id);

    private void DestroyHandle(uint id)
    {
        if (FindHandle(id) is not { } handle)
            return;

        // Stopped before it leaves the list, since Destroy reaches only handles that are still in
        // it.
        handle.Stop();
        m_listHandle.Remove(handle);
    }
}
