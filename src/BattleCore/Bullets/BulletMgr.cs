namespace BattleCore;

/// <summary>Owns the bullets of a battle.</summary>
public sealed class BulletMgr : BattleSystem
{
    public List<Bullet> m_listBullet { get; } = [];

    /// <summary>Takes the bullets that an actor shot with a skill out of the battle.</summary>
    public void ForceDestroySkillBullet(uint actorId, uint skillId)
    {
        for (int i = m_listBullet.Count - 1; i >= 0; i--)
        {
            Bullet bullet = m_listBullet[i];
            if (bullet.m_casterId != actorId || bullet.m_skillId != skillId)
                continue;
            m_listBullet.RemoveAt(i);
            bullet.DestoryVisual();
        }
    }

    /// <summary>Lets the actor's skill shoot again.</summary>
    public void RemoveForceDestroySkillBullet(uint actorId, uint skillId)
    {
    }

    /// <summary>Takes the flying bullets that may hit this side out of the battle. None can fly yet.</summary>
    public void ClearFlyBulletBySide(ActorEntitySide side)
    {
    }

    public override void OnDestroy()
    {
        foreach (Bullet bullet in m_listBullet)
            bullet.DestoryVisual();
        m_listBullet.Clear();
    }
}
