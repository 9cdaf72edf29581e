namespace BattleCore;

/// <summary>Reference to a pooled beam. End() does nothing when the object has been reused for another beam.</summary>
public readonly struct BoundRay(RayBullet bullet)
{
    private readonly uint m_bindSeq = bullet.m_sessSeq;

    public void End()
    {
        if (bullet.m_sessSeq == m_bindSeq)
            bullet.m_waitFree = true;
    }
}
