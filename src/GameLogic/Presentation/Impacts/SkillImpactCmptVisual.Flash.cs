using System.Collections;

namespace Q9Game;

/// <summary>Flash and recoil of an actor that is hit.</summary>
public sealed partial class SkillImpactCmptVisual
{
    /// <summary>Duration of the recoil in seconds.</summary>
    private const float c_recoilTime = 0.3f;

    /// <summary>Starts the flash, or restarts it if it is running.</summary>
    private void StartFlash()
    {
        StopFlash();
        m_flashCort = CoroutineMgr.Instance.StartGlobalCoroutine("DisplayFlashEffect", DisplayFlash());
    }

    private void StopFlash()
    {
        if (m_flashCort is { } running)
            CoroutineMgr.Instance.StopCoroutine(running);

        m_flashCort = null;
    }

    private IEnumerator DisplayFlash()
    {
        yield return null;
        if (ModelCfg is not { } cfg)
            yield break;

        m_actor.Display.EnableHighLight(new(cfg.HitFlashColorR / 255, cfg.HitFlashColorG / 255, cfg.HitFlashColorB / 255), cfg.HitFlashVal);
        for (var time = 0f; time <= cfg.HitFullFlashTime;)
        {
            time += GameTime.deltaTime;
            if (time > cfg.HitFlashTime)
                m_actor.Display.UpdateHighLight(time); // by a share that grows with the time

            yield return null;
        }

        m_actor.Display.DisableHighLight();
        m_flashCort = null;
    }

    private void StartDisplayHitRecoveryEffect()
    {
        if (m_enableRecovery && m_hitRecoveryCort is null)
            m_hitRecoveryCort = CoroutineMgr.Instance.StartGlobalCoroutine("hitRecovery", HitRecovery());
    }

    /// <summary>Plays the recoil for a fixed time. Hits during it don't restart it.</summary>
    private IEnumerator HitRecovery()
    {
        m_actor.Animator?.SetInteger(AnimatorParamDefine.ImpactId, 1);
        for (var time = 0f; time < c_recoilTime; time += GameTime.deltaTime)
            yield return null;

        OnImpactAnimEnd();
        m_hitRecoveryCort = null;
    }

    private void OnImpactAnimEnd() => m_actor.Animator?.SetInteger(AnimatorParamDefine.ImpactId, 0);
}
