/*
 * Keeps a shared list of capsule colliders, which CapsuleColliderBehaviour joins in Start and
 * leaves in OnDestroy.
 */
using Engine;
using ZorGame;

namespace Q9Game;

/// <summary>List of the capsule colliders in the scene.</summary>
public sealed class ColliderMgr : BSingleton<ColliderMgr>
{
    private readonly List<CapsuleColliderBehaviour> m_CapsuleList = [];

    public void AddCapsuleCollider(CapsuleColliderBehaviour collider)
    {
        if (!m_CapsuleList.Contains(collider))
            m_CapsuleList.Add(collider);
    }

    public void RmvCapsuleCollider(CapsuleColliderBehaviour collider) => m_CapsuleList.Remove(collider);

    /// <summary>
    /// Returns the list itself, not a copy. A collider that starts or is destroyed during a foreach
    /// over it makes the loop throw.
    /// </summary>
    public List<CapsuleColliderBehaviour> GetCapsuleList() => m_CapsuleList;
}

/// <summary>Registers the capsule collider on its object.</summary>
public sealed class CapsuleColliderBehaviour : Component
{
    protected override void Start() => ColliderMgr.Instance.AddCapsuleCollider(this);

    protected override void OnDestroy() => ColliderMgr.Instance.RmvCapsuleCollider(this);
}
