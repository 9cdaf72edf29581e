/*
 * Loads the effect of a damage area, ties it to the entity's transform with a binder and scales it
 * by the caster's range. The constructor can return early, at the limit or without a prefab;
 * binder and timers then exist without an object, and Destroy handles both cases. The timers run
 * independently of the load: the base class's ends the delay, the other starts the closing
 * animation.
 */
using System.Numerics;
using BattleCore;
using Engine;

namespace Q9Game;

/// <summary>
/// Damage area of a skill; scales with the caster's range bonus. Only a limited number is shown at once, besides those of players and bosses.
/// </summary>
public sealed class ShootPointBulletVisual : BulletVisual<ShootPointBullet>
{
    /// <summary>
    /// Must match the name of a bool parameter in the animators of the prefabs.
    /// </summary>
    private static readonly int s_destroy = Animator.Hash("Destroy");

    private readonly EntityTransformBinder m_binder = new();
    private readonly SkillEffectInfo m_info;
    /// <summary>
    /// Whether this view was added to the shared count, so that Destroy frees only what was taken.
    /// </summary>
    private readonly bool m_isCounted;
    private GameTimer? m_setDestroyAnimTimer;
    /// <summary>
    /// Empty until the object is loaded, so ShowDestroyAnim has nothing to switch if its timer
    /// fires first.
    /// </summary>
    private List<Animator> m_destroyAnimators = [];
    private LocalTrailRender? m_localTrailRender;

    public ShootPointBulletVisual(ShootPointBullet entity)
        : base(entity)
    {
        m_info = entity.m_elemData.m_effectInfo;
        m_binder.Create(entity.transform, BattleCoreUtil.SmoothDeltaTime);
        SetDelayShowTime(m_info.m_delayShowTime.AsFloat());
        if (m_info.m_showDestroyAnimTime > 0)
        {
            m_setDestroyAnimTimer = GameTimerMgr.Instance.CreateOnceTimer(
                "Bullet SetDestroyAnimTime", m_info.m_showDestroyAnimTime.AsFloat(), ShowDestroyAnim);
        }

        // Players and bosses skip the check but are counted all the same: with a cap of 10 and 10
        // boss areas shown, a monster's area is refused.
        var isForced = entity.m_caster is { } caster && (caster.IsBoss() || caster.ActorType == ActorEntityType.eGamePlayer);
        if (!isForced && !ShootPointEffectNumCtrl.Instance.CheckCnt())
        {
            DLogger.EditorWarning("ShootPointEffectNum Max!");
            return;
        }

        if (m_info.m_prefabPath.Length == 0)
            return;

        // Counted when the load starts, so that areas created before it ends already see this one.
        ShootPointEffectNumCtrl.Instance.AddCnt();
        m_isCounted = true;
        m_oper.Begin();
        // A place of (2, 1, 3) is loaded at (2, 0, 4).
        var place = BattleCoreUtil.TsToVec(entity.transform.position);
        // Height is added to the depth, as everything is seen from above.
        DResources.AllocGameObjectAsync(
            m_info.m_prefabPath, OnLoaded, null, new(place.X, 0, place.Y + place.Z), BattleCoreUtil.TsToVec(entity.transform.forward), m_oper);
    }

    public override void OnEntityEvent(EntityVisualEvent eventId) => m_binder.OnEntityEvent(eventId);

    public override void Destroy()
    {
        if (m_isCounted)
            ShootPointEffectNumCtrl.Instance.FreeCnt();

        GameTimerMgr.Instance.DestroyTimer(ref m_setDestroyAnimTimer);
        // The trail lets go of the actor's transform before its own object is destroyed.
        m_localTrailRender.OrNull()?.SetAnchorTransform(null);
        m_binder.Destroy();
        base.Destroy();
    }

    private void OnLoaded(SceneObject? go)
    {
        if (go is null)
            return;

        AddBulletGo(go);
        m_binder.AddTrans(go.Transform);
        m_destroyAnimators = go.GetAllInChildren<Animator>(true);
        go.Transform.LocalScale = GetScale();
        ActorSortingHelper.RefreshEffectOrder(go, m_info.m_sortlayer);
        // The rest is only for local trails, and needs an actor with a LogicTrans to anchor them
        // to.
        if (!m_info.m_isLocalTrailEffect || ActorManager.Instance.GetActorByEntity(Entity.m_bindActor)?.LogicTrans is not { } anchor)
            return;

        m_localTrailRender = go.GetInChildren<LocalTrailRender>(true);
        m_localTrailRender?.SetAnchorTransform(anchor);
    }

    private Vector3 GetScale()
    {
        var scale = m_info.GetScale();
        if (Entity.m_caster is not { } caster)
            return scale;

        // The caster's attribute counts for all his skills, his buffs for this one.
        var isFixed = SkillConfigMgr.Instance.GetSkillBaseConfig(Entity.m_skillId) is { NotAffectByAttr: 1 };
        // With a scale of 2, a bonus of 0.5 and no change by ProcessSkillAttr, the result is 2 *
        // 1.5 = 3. A skill with NotAffectByAttr 1 stays at 2, though ProcessSkillAttr still
        // applies to it.
        var reach = isFixed ? 1 : 1 + caster.ActorData.AttrData.SkillAttckRangeEnhance.AsFloat();
        return new Vector3(Modify(scale.X), Modify(scale.Y), Modify(scale.Z)) * reach;

        float Modify(float value) =>
            caster.ProcessSkillAttr(Entity.m_skillId, ActorAttrDataType.SkillAttckRangeEnhance, FP.FromFloat(value)).AsFloat();
    }

    private void ShowDestroyAnim()
    {
        m_setDestroyAnimTimer = null;
        // An animator may have been destroyed since it was collected, hence OrNull.
        foreach (var animator in m_destroyAnimators)
            animator.OrNull()?.SetBool(s_destroy, true);
    }
}
