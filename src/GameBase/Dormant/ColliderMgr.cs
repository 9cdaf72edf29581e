using Engine;
using ZorGame;

namespace Q9Game;

/// <summary>Knows the capsules that are in the scene.</summary>
public sealed class ColliderMgr : BSingleton<ColliderMgr>
{
    private readonly List<CapsuleColliderBehaviour> m_CapsuleList = [];

    public void AddCapsuleCollider(CapsuleColliderBehaviour collider)
    {
        if (!m_CapsuleList.Contains(collider)) m_CapsuleList.Add(collider);
    }

    public void RmvCapsuleCollider(CapsuleColliderBehaviour collider) => m_CapsuleList.Remove(collider);

    public List<CapsuleColliderBehaviour> GetCapsuleList() => m_CapsuleList;
}

/// <summary>Tells of the capsule on its object.</summary>
public sealed class CapsuleColliderBehaviour : Component
{
    protected override void Start() => ColliderMgr.Instance.AddCapsuleCollider(this);

    protected override void OnDestroy() => ColliderMgr.Instance.RmvCapsuleCollider(this);
}
