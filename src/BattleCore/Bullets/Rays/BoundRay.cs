namespace BattleCore;

/// <summary>A beam in the hands of whoever fired it. The object may be another one's beam by now.</summary>
public readonly struct BoundRay(RayBullet bullet)
{
    private readonly uint m_bindSeq = bullet.m_sessSeq;

    public void End()
    {
        if (bullet.m_sessSeq == m_bindSeq)
            bullet.m_waitFree = true;
    }
}
