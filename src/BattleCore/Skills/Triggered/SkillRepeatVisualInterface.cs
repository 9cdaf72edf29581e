namespace BattleCore;

/// <summary>Callbacks with which the view follows an actor's triggered skills. The first arguments are the ids of element and skill.</summary>
public sealed class SkillRepeatVisualInterface
{
    public Action<uint, uint, SkillElemEffect>? OnCreateEffectHandle;
    public Action<uint, uint, SkillElemSound>? OnCreateSoundHandle;
    public Action<uint, uint, SkillElemHideObj>? OnCreateHideObjHandle;
    public Action<uint, uint>? OnDestroyHandle;

    /// <summary>Called when these skills are destroyed.</summary>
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
