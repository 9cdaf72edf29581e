using Engine;

namespace Q9Game;

/// <summary>Keeps an object at the position of another one, such as a rider on a mount.</summary>
public sealed class ActorBindTransformAgent
{
    private Transform? m_tranActorBind, m_transHorseBind;

    public bool IsValid => m_tranActorBind != null && m_transHorseBind != null;

    /// <summary>Binds an object to the one that it follows.</summary>
    /// <param name="tranActorBind">The object that is moved.</param>
    public void SetBindTransform(Transform tranActorBind, Transform transHorseBind) => (m_tranActorBind, m_transHorseBind) = (tranActorBind, transHorseBind);

    public void Unbind() => m_tranActorBind = m_transHorseBind = null;

    public void LateUpdate() => DTransform.BindTransformEx(m_tranActorBind, m_transHorseBind);
}
