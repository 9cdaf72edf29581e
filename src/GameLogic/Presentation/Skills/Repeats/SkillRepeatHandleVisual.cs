using BattleCore;

namespace Q9Game;

/// <summary>View of one element of a triggered skill. The caster may be gone when the skill is triggered.</summary>
public abstract class SkillRepeatHandleVisual(uint handleId)
{
    public uint m_handleGID { get; } = handleId;

    public virtual void OnDestroy()
    {
    }

    /// <summary>Called when the skill shoots at a target.</summary>
    public virtual void OnShootTarget(GameActor caster, GameActor target)
    {
    }

    /// <summary>Called when the skill begins to move its caster.</summary>
    public virtual void OnTranslateStart(GameActor caster)
    {
    }

    public virtual void OnTranslateFinish(GameActor caster)
    {
    }

    /// <summary>Called when a bullet of the skill hits a wall or an obstacle.</summary>
    public virtual void OnHitScene(GameActor caster, HitWallTriggerData data)
    {
    }

    /// <summary>Called when the skill is triggered without a target.</summary>
    public virtual void OnSelfTrigger(GameActor caster)
    {
    }
}
