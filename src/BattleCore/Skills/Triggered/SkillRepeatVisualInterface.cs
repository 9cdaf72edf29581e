namespace BattleCore;

/// <summary>What the view of an actor wants to hear of its triggered skills; the arguments begin with element and skill.</summary>
public sealed class SkillRepeatVisualInterface
{
    public Action<uint, uint, SkillElemEffect>? OnCreateEffectHandle;
    public Action<uint, uint, SkillElemSound>? OnCreateSoundHandle;
    public Action<uint, uint, SkillElemHideObj>? OnCreateHideObjHandle;
    public Action<uint, uint>? OnDestroyHandle;

    /// <summary>No more will come from these skills.</summary>
    public Action? OnSelfDestroy;
    public Action<uint, uint, SkillShootTargetData>? OnShootTarget;
    public Action<uint, uint>? OnTranslateStart;
    public Action<uint, uint>? OnTranslateFinish;
    public Action<uint, uint, HitWallTriggerData>? OnHitScene;
    public Action<uint, uint>? OnSelfTrigger;

    public void Clear()
    {
        OnCreateEffectHandle = null;
        OnCreateSoundHandle = null;
        OnCreateHideObjHandle = null;
        OnDestroyHandle = null;
        OnSelfDestroy = null;
        OnShootTarget = null;
        OnTranslateStart = null;
        OnTranslateFinish = null;
        OnHitScene = null;
        OnSelfTrigger = null;
    }
}
