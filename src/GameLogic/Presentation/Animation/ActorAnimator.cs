using Engine;

namespace Q9Game;

/// <summary>
/// Drives the animators of an actor's body, mount and wings together. Values also apply to animators that are added later. Events in animations are passed on
/// to the actor's components.
/// </summary>
public class ActorAnimator : ActorCmpt
{
    /// <summary>Ids of events in the animations.</summary>
    private const int c_footstep = 2, c_impactEnd = 3;

    private readonly ActorAnimatorAgent m_agent = new();
    private Animator? m_mainAnimator, m_horseAnimator, m_wingAnimator;

    public Animator? MainAnimator
    {
        get => m_mainAnimator.OrNull();
        set => ReplaceAnimator(ref m_mainAnimator, value);
    }

    public void SetLayerWeight(ActorAnimLayer LayerIndex, int num) => m_agent.SetLayerWeight((int)LayerIndex, num);

    public void SetAnimCullingMode(AnimatorCulling mode) => m_agent.SetAnimCullingMode(mode);

    /// <summary>Restarts the body's animator, as after mounting.</summary>
    public void ReBind() => m_agent.ReBindAnimator(m_mainAnimator);

    public void ReBindHorseAnim() => m_agent.ReBindAnimator(m_horseAnimator);

    public void ReBindWingAnim() => m_agent.ReBindAnimator(m_wingAnimator);

    /// <summary>Loads the frames of another monster; only for models that are drawn frame by frame.</summary>
    public virtual void ReBindAnimationClip(string file, Action? loaderAction)
    {
    }

    public virtual void SetBool(int id, bool value) => m_agent.SetBool(id, value);

    public virtual void SetInteger(int id, int value) => m_agent.SetInteger(id, value);

    public virtual void SetFloat(int id, float val) => m_agent.SetFloat(id, val);

    /// <summary>Plays a strike once. A body that is loaded later doesn't play it.</summary>
    public void PlayStrike() => MainAnimator?.SetTrigger(AnimatorParamDefine.Strike);

    protected override void Awake()
    {
        AddEventListener<ModelType>(ActorEventType.ModelCreated, OnModelCreated);
        AddEventListener<ModelType>(ActorEventType.ModelShow, OnModelShow);
        AddEventListener<ModelType>(ActorEventType.ModelDestroy, OnModelDestroy);
    }

    protected override void OnDestroy()
    {
        MainAnimator = null;
        m_horseAnimator = null;
        m_wingAnimator = null;
        m_agent.ClearAnimator();
    }

    protected virtual void OnModelCreated(ModelType type)
    {
    }

    protected virtual void OnModelShow(ModelType type)
    {
        var animator = m_actor.Display.GetModelGo(type).OrNull()?.Get<Animator>();
        switch (type)
        {
            case ModelType.MainModelType:
                MainAnimator = animator;
                if (animator is null)
                    return;

                animator.Warns = ZorPlatform.m_isEditor && DLogger.IsSetLevel((uint)DLogLevel.DEBUG);
                m_agent.RecoveryAnimator(animator);
                break;
            case ModelType.HorseModelType:
                ReplaceAnimator(ref m_horseAnimator, animator);
                break;
            case ModelType.WingModelType:
                ReplaceAnimator(ref m_wingAnimator, animator);
                break;
        }
    }

    private void OnModelDestroy(ModelType type)
    {
        if (type == ModelType.MainModelType)
            MainAnimator = null;
        else if (type == ModelType.HorseModelType)
            ReplaceAnimator(ref m_horseAnimator, null);
        else if (type == ModelType.WingModelType)
            ReplaceAnimator(ref m_wingAnimator, null);
    }

    /// <summary>Replaces one of the animators. If it is the same, it keeps running.</summary>
    private void ReplaceAnimator(ref Animator? current, Animator? animator)
    {
        if (ReferenceEquals(current, animator))
            return;

        if (current is { } old)
        {
            old.SceneObject.Get<AnimEventBehaviour>()?.RemoveEventHandle(OnAnimEventHandle);
            m_agent.RmvAnimator(old);
        }

        current = animator;
        if (animator is null)
            return;

        m_agent.ReBindAnimator(animator);
        animator.SceneObject.GetOrAdd<AnimEventBehaviour>().AddEventHandle(OnAnimEventHandle);
        m_agent.AddAnimator(animator);
    }

    private void OnAnimEventHandle(int animEventId)
    {
        if (animEventId == c_footstep)
            ActorEventHelper.SendAnimRun(m_actor);
        else if (animEventId == c_impactEnd)
            ActorEventHelper.SendAnimImpactEnd(m_actor);
    }
}
