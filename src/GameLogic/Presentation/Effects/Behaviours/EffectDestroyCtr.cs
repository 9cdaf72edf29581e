using Engine;

namespace Q9Game;

/// <summary>Lets an effect go gently: some parts vanish, others stop giving off particles or play their end.</summary>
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
        foreach (var animator in DestroyAnimators) animator.OrNull()?.SetBool(s_destroy, true);
    }

    /// <summary>Effects are used again.</summary>
    protected override void OnEnable()
    {
        if (m_setDisappeared) Show(true);
        m_setDisappeared = false;
    }

    private void Show(bool isShown)
    {
        foreach (var part in DestroyImmediatelyGameObjects) part.OrNull()?.SceneObject.SetActive(isShown);
        foreach (var particles in DestroyLateParticles) particles.OrNull()?.Emits = isShown;
    }
}
