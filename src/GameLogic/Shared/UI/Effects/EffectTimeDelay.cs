using System.Collections;
using Engine;

namespace Q9Game;

public enum EffectTimeDelayMode
{
    None = 0,
    GameObjectOn = 1,
    GameObjectOff = 2,
    EmitterOn = 3,
    EmitterOff = 4,
    AnimationStart = 5,
    AnimationStop = 6,
}

/// <summary>Switches a part of an effect on or off some time after the effect began.</summary>
public sealed class EffectTimeDelay : Component
{
    private bool m_isTriggered;

    public EffectTimeDelayMode ModeSet { get; set; }

    /// <summary>Delay in seconds of game time.</summary>
    public float timeDelay { get; set; }

    public Transform? trans { get; set; }

    /// <summary>Switches the part. It is called by name, so that it also runs if the effect has been disabled meanwhile.</summary>
    public void OnEffectEventFire()
    {
        m_isTriggered = true;
        if (trans.OrNull()?.SceneObject is not { } target)
            return;

        switch (ModeSet)
        {
            case EffectTimeDelayMode.GameObjectOn or EffectTimeDelayMode.GameObjectOff:
                target.SetActive(ModeSet == EffectTimeDelayMode.GameObjectOn);
                break;
            case EffectTimeDelayMode.EmitterOn:
                target.Get<ParticleSystem>()?.Play();
                break;
            case EffectTimeDelayMode.EmitterOff:
                target.Get<ParticleSystem>()?.Stop();
                break;
            case EffectTimeDelayMode.AnimationStart:
                target.Get<ClipPlayer>()?.Play();
                break;
            case EffectTimeDelayMode.AnimationStop:
                target.Get<ClipPlayer>()?.Stop();
                break;
        }
    }

    protected override void OnEnable()
    {
        if (trans != null && ModeSet != EffectTimeDelayMode.None)
            StartRoutine(Wait());
    }

    /// <summary>Restores the part for the next time.</summary>
    protected override void OnDisable()
    {
        if (m_isTriggered && ModeSet is EffectTimeDelayMode.GameObjectOn or EffectTimeDelayMode.GameObjectOff)
            trans.OrNull()?.SceneObject.SetActive(ModeSet == EffectTimeDelayMode.GameObjectOff);
    }

    private IEnumerator Wait()
    {
        yield return null;
        CallLater(nameof(OnEffectEventFire), timeDelay);
    }
}
