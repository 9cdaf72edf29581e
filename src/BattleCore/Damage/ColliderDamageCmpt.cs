/*
 * Makes its owner the victim of body contact: a loop timer started in Awake searches the grid for
 * enemies near the owner, tests their shapes exactly and collects those that touch it. Only then
 * is damage calculated and sent for each of them, with the enemy as the source. The result and hit
 * objects are reused from check to check, so their contents last only until the next use.
 */
namespace BattleCore;

/// <summary>Damages the actor when it touches enemies with collision damage. Checked at fixed intervals.</summary>
public sealed class ColliderDamageCmpt : ActorEntityCmpt
{
    private readonly GridListCollectActorResult m_resultList = new();
    private readonly List<ActorEntity> m_findList = [];
    private readonly HitInfo m_hitInfo = new() { hitType = SkillHitDamageType.BodyCollider };
    private readonly DamageInfo m_dmgInfo = new();
    private readonly SkillImpactData m_impactData = new()
    {
        m_damageType = SkillHitDamageType.BodyCollider,
        m_ImpactType = SkillImpactType.NORMAL_HIT,
    };

    private FTimer? m_checkColliderTimer;
    private TSVector2 m_colliderOffset;
    private bool m_isMulit;

    public override void Awake()
    {
        // Without a MoveCmpt no timer is created, so such an actor takes no contact damage from
        // here.
        if (OwnActor.MoveCmpt is null)
            return;

        var interval = ParamConfigMgr.Instance.GetFloatParam(FuncIdDef.CheckMonsterColliderDurTime);
        Context.timerMgr.CreateLoopTimer(ref m_checkColliderTimer, "ColliderDamageCmpt", interval, CheckCollider);
    }

    public override void OnDestroy() => Context.timerMgr.DestroyTimer(ref m_checkColliderTimer);

    /// <summary>Enlarges the actor's box. With isMulit all enemies that touch it cause damage, otherwise only the first.</summary>
    public void SetCheckAllColliderInfo(in TSVector2 colliderOffset, bool isMulit = false)
    {
        // Added to the half size, so it counts on both sides: an x of 0.5 makes the box 1 wider. A
        // new call replaces the old offset.
        m_colliderOffset = colliderOffset;
        m_isMulit = isMulit;
    }

    private void CheckCollider()
    {
        if (OwnActor.IsDied)
            return;

        CheckColliderActor();
        foreach (var collider in m_findList)
            OnColliderByActor(collider);
    }

    private void CheckColliderActor()
    {
        m_findList.Clear();
        var half = GetHalfSize(OwnActor) + m_colliderOffset;
        m_resultList.Clear(ActorEntityHelper.GetEnemySide(OwnActor));
        Context.levelMapGrid2dMgr.GetNeighbourActor(OwnActor.transform.position2d, half * 2, m_resultList);
        foreach (var actor in m_resultList.ListActor)
        {
            var config = actor.ConfigData;
            // The null test matters later too: OnColliderByActor uses the attribute without
            // checking it.
            if (config.m_colliderDamageAttr is null || !actor.ColliderEnable || !config.m_hasColliderDamage || !IsTouching(half, actor))
                continue;

            m_findList.Add(actor);
            // Takes the first match in the grid's order, without comparing distances.
            if (!m_isMulit)
                return;
        }
    }

    /// <summary>Whether the actor touches the other one. Each of them is a box or a circle.</summary>
    private bool IsTouching(in TSVector2 ownHalf, ActorEntity actor)
    {
        var own = OwnActor.transform.position2d;
        var other = actor.transform.position2d;
        var otherHalf = GetHalfSize(actor);
        if (!OwnActor.ConfigData.m_isOverlapByAABB)
        {
            // Only fences are enlarged, and they are boxes: a circle needs no offset here.
            return actor.ConfigData.m_isOverlapByAABB
                ? ActorPhysics.CheckBoxOverlapCircle(other, otherHalf * 2, own, OwnActor.ConfigData.RuntimeCapusRadius)
                : ActorPhysics.CheckCircleOverlapCircle(own, ownHalf.x, other, otherHalf.x);
        }

        if (!actor.ConfigData.m_isOverlapByAABB)
            return ActorPhysics.CheckBoxOverlapCircle(own, ownHalf * 2, other, otherHalf.x);

        var apart = other - own;
        // Boxes overlap only if they do so on both axes, and touching edges count: half widths of
        // 1 and 0.5 still meet at an x distance of 1.5.
        return FP.Abs(apart.x) <= ownHalf.x + otherHalf.x && FP.Abs(apart.y) <= ownHalf.y + otherHalf.y;
    }

    /// <summary>
    /// The radius is already half the width, so only the height is halved: radius 1 and height 4
    /// give (1, 2). For circles, x serves as the radius.
    /// </summary>
    private static TSVector2 GetHalfSize(ActorEntity actor) =>
        new(actor.ConfigData.RuntimeCapusRadius, actor.ConfigData.RuntimeCapusHeight * FP.Half);

    private void OnColliderByActor(ActorEntity collider)
    {
        m_hitInfo.sourceActor = collider;
        m_hitInfo.targetActor = OwnActor;
        Context.damageHelper.CalWeaponDamage(m_hitInfo, m_dmgInfo, ratio: 1, collider.ConfigData.m_colliderDamageAttr!, fiveEleDamageRatio: 1);
        // A result of 0 or less sends no impact at all.
        if (m_dmgInfo.damage > 0)
            ActorEntityEventHelper.SendSkillImpacted(OwnActor, collider, m_dmgInfo, m_impactData, null);
    }
}
