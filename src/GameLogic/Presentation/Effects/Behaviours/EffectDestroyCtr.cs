using Engine;

namespace Q9Game;

/// <summary>Ends an effect smoothly: some parts vanish, others stop emitting particles or play an animation. No effect of the game has it so far.</summary>
public sealed class EffectDestroyCtr : Component
{
    private static readonly int s_destroy = Animator.Hash("Destroy");

    private bool m_setDisappeared;

    public Transform[] DestroyImmediatelyGameObjects { get; set; } = [];

    public ParticleSystem[] DestroyLateParticles { get; set; } = [];

    public Animator[] DestroyAnimators { get; set; } = [];

    public void DelayDestroy()
    {
        m_setDisappeared = true;
        Show(false);
        foreach (var animator in DestroyAnimators)
            animator.OrNull()?.SetBool(s_destroy, true);
    }

    /// <summary>Shows the parts again when the pooled effect is used again. The animators' "Destroy" stays set.</summary>
    protected override void OnEnable()
    {
        if (m_setDisappeared)
            Show(true);

        m_setDisappeared = false;
    }

    private void Show(bool isShown)
    {
        foreach (var part in DestroyImmediatelyGameObjects)
            part.OrNull()?.SceneObject.SetActive(isShown);

        foreach (var particles in DestroyLateParticles)
            particles.OrNull()?.Emits = isShown;
    }
}
