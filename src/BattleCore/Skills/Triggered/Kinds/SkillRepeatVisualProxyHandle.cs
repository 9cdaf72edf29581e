namespace BattleCore;

/// <summary>A triggered element that only the view knows how to run.</summary>
public abstract class SkillRepeatVisualProxyHandle<T>(T elemData) : SkillTemplateRepeatHandle<T>(elemData) where T : SkillElemData
{
    protected SkillRepeatVisualInterface Visual => m_repeatMgr.VisualInter;

    public override void OnShootTarget(ActorEntity caster, SkillTriggleShootData shootData)
    {
        foreach (SkillShootTargetData target in shootData.m_listTarget)
        {
            if (Context.shootUtil.CanTriggerTarget(GetRepeatTriggleParam(), target))
                Tell(Visual.OnShootTarget, target, nameof(Visual.OnShootTarget));
        }
    }

    public override void OnTranslateStart(ActorEntity caster, int transId) => Tell(Visual.OnTranslateStart, nameof(Visual.OnTranslateStart));

    public override void OnTranslateFinish(ActorEntity caster, int transId) => Tell(Visual.OnTranslateFinish, nameof(Visual.OnTranslateFinish));

    public override void OnHitScene(ActorEntity caster, HitWallTriggerData hitData) => Tell(Visual.OnHitScene, hitData, nameof(Visual.OnHitScene));

    public override void OnSelfTrigger(ActorEntity caster) => Tell(Visual.OnSelfTrigger, nameof(Visual.OnSelfTrigger));

    protected void Tell<TArg>(Action<uint, uint, TArg>? callback, TArg arg, string name)
    {
        if (callback != null)
            Tell((gid, skillId) => callback(gid, skillId, arg), name);
    }

    private void Tell(Action<uint, uint>? callback, string name)
    {
        try
        {
            callback?.Invoke(m_handleGID, m_skillId);
        }
        catch (Exception error)
        {
            VisualGuard.Report($"[Exception]SkillRepeatVisualInterface.{name}. skillId:{m_skillId}.", error);
        }
    }
}

public sealed class SkillRepeatEffectHandle(SkillElemEffect elemData) : SkillRepeatVisualProxyHandle<SkillElemEffect>(elemData)
{
    public override void OnInit() => Tell(Visual.OnCreateEffectHandle, ElemData, nameof(Visual.OnCreateEffectHandle));
}

public sealed class SkillRepeatSoundHandle(SkillElemSound elemData) : SkillRepeatVisualProxyHandle<SkillElemSound>(elemData)
{
    public override void OnInit() => Tell(Visual.OnCreateSoundHandle, ElemData, nameof(Visual.OnCreateSoundHandle));
}

public sealed class SkillRepeatHideObjHandle(SkillElemHideObj elemData) : SkillRepeatVisualProxyHandle<SkillElemHideObj>(elemData)
{
    public override void OnInit() => Tell(Visual.OnCreateHideObjHandle, ElemData, nameof(Visual.OnCreateHideObjHandle));
}
