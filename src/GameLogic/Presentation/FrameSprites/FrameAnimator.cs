/*
 * Passes the animator calls of an actor to a pooled FrameAnimatorAgent, which chooses the clips
 * and changes the sprite of the main model.
 */
using Engine;

namespace Q9Game;

/// <summary>Animator of a monster that is drawn frame by frame. It has clips for idling, running, dying and one skill.</summary>
public sealed class FrameAnimator : ActorAnimator
{
    /// <summary>
    /// Held from Awake to OnDestroy; outside that span, the calls below do nothing.
    /// </summary>
    private FrameAnimatorAgent? m_frameAgent;

    public override void ReBindAnimationClip(string file, Action? loaderAction) => m_frameAgent?.Init(file, loaderAction);

    public override void SetBool(int id, bool value) => m_frameAgent?.SwitchAnim(id, value);

    public override void SetInteger(int id, int value) => m_frameAgent?.SwitchAnim(id, value);

    /// <summary>
    /// Ignored, as the agent selects clips by bool and integer parameters only.
    /// </summary>
    public override void SetFloat(int id, float val)
    {
    }

    protected override void Awake()
    {
        base.Awake();
        m_frameAgent = GameMemPool<FrameAnimatorAgent>.Instance.Alloc();
    }

    protected override void OnDestroy()
    {
        GameMemPool<FrameAnimatorAgent>.Instance.Free(m_frameAgent);
        m_frameAgent = null;
    }

    protected override void OnModelCreated(ModelType type)
    {
        // Other models are skipped, so they can't replace the renderer that the agent draws to.
        if (type == ModelType.MainModelType)
            m_frameAgent?.BindMonsterSpriteRender(m_actor.Display.GetModelGo(type).OrNull()?.GetInChildren<SpriteRenderer>(true));
    }

    protected override void OnModelShow(ModelType type)
    {
        if (type == ModelType.MainModelType)
            m_frameAgent?.StartAnim();
    }
}
