using System.Collections;
using Engine;

namespace Q9Game;

/// <summary>Who is hit flashes and recoils.</summary>
public sealed partial class SkillImpactCmptVisual
{
    private const float c_recoilTime = 0.3f;

    /// <summary>Starts anew with each hit.</summary>
    private void StartFlash()
    {
        StopFlash();
        m_flashCort = CoroutineMgr.Instance.StartGlobalCoroutine("DisplayFlashEffect", DisplayFlash());
    }

    private void StopFlash()
    {
        if (m_flashCort is { } running) CoroutineMgr.Instance.StopCoroutine(running);
        m_flashCort = null;
    }

    private IEnumerator DisplayFlash()
    {
        yield return null;
        if (ModelCfg is not { } cfg) yield break;
        m_actor.Display.EnableHighLight(new Color(cfg.HitFlashColorR, cfg.HitFlashColorG, cfg.HitFlashColorB, 255), cfg.HitFlashVal);
        for (var time = 0f; time <= cfg.HitFullFlashTime;)
        {
            time += GameTime.deltaTime;
            if (time > cfg.HitFlashTime) m_actor.Display.UpdateHighLight(time);
            yield return null;
        }

        m_actor.Display.DisableHighLight();
        m_flashCort = null;
    }

    private void StartDisplayHitRecoveryEffect()
    {
        if (m_enableRecovery && m_hitRecoveryCort is null) m_hitRecoveryCort = CoroutineMgr.Instance.StartGlobalCoroutine("hitRecovery", HitRecovery());
    }

    /// <summary>Recoils at most that long; hits in the meantime don't begin it anew.</summary>
    private IEnumerator HitRecovery()
    {
        m_actor.Animator?.SetInteger(AnimatorParamDefine.ImpactId, 1);
        for (var time = 0f; time < c_recoilTime; time += GameTime.deltaTime) yield return null;
        OnImpactAnimEnd();
        m_hitRecoveryCort = null;
    }

    private void OnImpactAnimEnd() => m_actor.Animator?.SetInteger(AnimatorParamDefine.ImpactId, 0);
}
