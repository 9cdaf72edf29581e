using BattleCore;

namespace Q9Game;

/// <summary>View of one element of a triggered skill. The caster may be gone when the skill is triggered.</summary>
public abstract class SkillRepeatHandleVisual(uint handleId)
{
    public uint m_handleGID { get; } = handleId;

    public virtual void OnDestroy()
    {
    }

    public virtual void OnShootTarget(GameActor caster, GameActor target)
    {
    }

    public virtual void OnTranslateStart(GameActor caster)
    {
    }

    public virtual void OnTranslateFinish(GameActor caster)
    {
    }

    public virtual void OnHitScene(GameActor caster, HitWallTriggerData data)
    {
    }

    public virtual void OnSelfTrigger(GameActor caster)
    {
    }
}
