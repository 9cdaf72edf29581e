/*
 * Turns a skill element into a bullet when it starts, and remembers that bullet only for
 * LifeBindWithSkill, so that stopping or destroying the element removes it too. With the other
 * life type nothing is kept here, and the end of the element leaves the bullet alone.
 */
namespace BattleCore;

/// <summary>Creates an area or a shield. It ends with the element, or independently of it.</summary>
public sealed class SkillShootPointHandle(SkillElemShootPoint elemData) : SkillShootBaseHandle<SkillElemShootPoint>(elemData)
{
    private ShootPointBullet? m_bindBullet;
    private uint m_bindBulletSeq;

    public override void OnStart(SkillPlayData playData, SkillTriggleEvent eventType)
    {
        var bullets = Context.bulletMgr;
        var bullet = bullets.CreateShootPointBullet(
            bullets.CreateBaseParam(CasterActor, m_skillId, m_damageAttr), ElemData, playData.m_targetActor, null, FP.One, FP.One);
        if (bullet is null || ElemData.m_shootPointLife.m_lifeType != SkillShootPointLifeType.LifeBindWithSkill)
            return;

        m_bindBullet = bullet;
        m_bindBulletSeq = bullet.m_sessSeq;
    }

    public override void OnStop() => OnDestroy();

    public override void OnDestroy()
    {
        if (m_bindBullet is not null)
            Context.bulletMgr.DestroyBindShootPointBullet(m_bindBullet, m_bindBulletSeq);

        // Cleared so that a destroy following a stop doesn't request the removal again.
        m_bindBullet = null;
    }
}
