using BattleCore;

namespace Q9Game;

/// <summary>Something that a triggered skill shows when it is triggered. The caster may be gone by then.</summary>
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
