/*
 * Passes the events of effect, sound and hide-object elements on to the callbacks of the manager's
 * SkillRepeatVisualInterface. Each subclass reports its creation from OnInit through
 * NotifyCreated, and the base class forwards hits, translations, self triggers and destruction.
 * Kills, casts and hits taken aren't forwarded. Callbacks get the handle's id and the skill id,
 * and an exception in one is reported instead of reaching the battle logic.
 */
namespace BattleCore;

/// <summary>Base of triggered elements that are run by the view only.</summary>
public abstract class SkillRepeatVisualProxyHandle<T>(T elemData) : SkillTemplateRepeatHandle<T>(elemData) where T : SkillElemData
{
    private bool m_isShown;

    protected SkillRepeatVisualInterface Visual => m_repeatMgr.VisualInter;

    /// <summary>Notifies the view only if it was notified of the creation.</summary>
    public override void OnDestroy()
    {
        if (m_isShown)
            NotifyView(Visual.OnDestroyHandle, nameof(Visual.OnDestroyHandle));
    }

    public override void OnShootTarget(ActorEntity caster, SkillTriggleShootData shootData)
    {
        // One notification is sent for each target that CanTriggerTarget accepts, so a shot with
        // three hits can notify the view three times.
        foreach (var target in shootData.m_listTarget)
        {
            if (Context.shootUtil.CanTriggerTarget(GetRepeatTriggleParam(), target))
                NotifyView(Visual.OnShootTarget, target, nameof(Visual.OnShootTarget));
        }
    }

    /// <summary>
    /// The view isn't told the transId, here or at the finish.
    /// </summary>
    public override void OnTranslateStart(ActorEntity caster, int transId) => NotifyView(Visual.OnTranslateStart, nameof(Visual.OnTranslateStart));

    public override void OnTranslateFinish(ActorEntity caster, int transId) => NotifyView(Visual.OnTranslateFinish, nameof(Visual.OnTranslateFinish));

    public override void OnHitScene(ActorEntity caster, HitWallTriggerData hitData) => NotifyView(Visual.OnHitScene, hitData, nameof(Visual.OnHitScene));

    public override void OnSelfTrigger(ActorEntity caster) => NotifyView(Visual.OnSelfTrigger, nameof(Visual.OnSelfTrigger));

    /// <summary>
    /// Call it from OnInit, not from a constructor: Init assigns m_repeatMgr and m_handleGID just
    /// before OnInit.
    /// </summary>
    protected void NotifyCreated(Action<uint, uint, T>? callback, string name)
    {
        // Set before the call, so a creation callback that throws is still followed by
        // OnDestroyHandle.
        m_isShown = callback is not null;
        NotifyView(callback, ElemData, name);
    }

    // Two overloads instead of one with a closure, which would allocate at every hit.
    private void NotifyView<TArg>(Action<uint, uint, TArg>? callback, TArg arg, string name)
    {
        try
        {
            // Without a subscriber nothing happens.
            callback?.Invoke(m_handleGID, m_skillId, arg);
        }
        catch (Exception error)
        {
            Report(name, error);
        }
    }

    private void NotifyView(Action<uint, uint>? callback, string name)
    {
        try
        {
            callback?.Invoke(m_handleGID, m_skillId);
        }
        catch (Exception error)
        {
            Report(name, error);
        }
    }

    /// <summary>
    /// The name is that of the interface's callback, so the message shows which one failed.
    /// </summary>
    private void Report(string name, Exception error) =>
        VisualErrors.Report($"[Exception]SkillRepeatVisualInterface.{name}. skillId:{m_skillId}.", error);
}

public sealed class SkillRepeatEffectHandle(SkillElemEffect elemData) : SkillRepeatVisualProxyHandle<SkillElemEffect>(elemData)
{
    public override void OnInit() => NotifyCreated(Visual.OnCreateEffectHandle, nameof(Visual.OnCreateEffectHandle));
}

public sealed class SkillRepeatSoundHandle(SkillElemSound elemData) : SkillRepeatVisualProxyHandle<SkillElemSound>(elemData)
{
    public override void OnInit() => NotifyCreated(Visual.OnCreateSoundHandle, nameof(Visual.OnCreateSoundHandle));
}

public sealed class SkillRepeatHideObjHandle(SkillElemHideObj elemData) : SkillRepeatVisualProxyHandle<SkillElemHideObj>(elemData)
{
    public override void OnInit() => NotifyCreated(Visual.OnCreateHideObjHandle, nameof(Visual.OnCreateHideObjHandle));
}
