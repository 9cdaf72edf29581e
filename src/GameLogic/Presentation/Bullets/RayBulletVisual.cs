/*
 * Loads one line effect for a beam and lets a LineRenderTransformBinder shape it after the
 * entity's transform. The event for the initial position calls SyncInit, the one for changes calls
 * Sync, and others are ignored.
 */
using BattleCore;
using Engine;

namespace Q9Game;

/// <summary>View of a beam that grows from its source.</summary>
public sealed class RayBulletVisual : BulletVisual<RayBullet>
{
    private readonly LineRenderTransformBinder m_lineRenderBinder = new();

    public RayBulletVisual(RayBullet entity)
        : base(entity)
    {
        m_lineRenderBinder.Create(entity.transform, BattleCoreUtil.SmoothDeltaTime);
        // A beam without an effect path loads nothing, but its binder exists and is still ended by
        // Destroy.
        if (entity.m_bulletData.m_bulletEffect.m_prefabPath is not { Length: > 0 } path)
            return;

        m_oper.Begin();
        DResources.AllocGameObjectAsync(
            path, OnEffectGoCreated, null, BattleCoreUtil.TsToVec(entity.transform.position), BattleCoreUtil.TsToVec(entity.transform.forward), m_oper);
    }

    public override void OnEntityEvent(EntityVisualEvent eventId)
    {
        if (eventId == EntityVisualEvent.BASE_TRANSFROM_INIT_POS)
            m_lineRenderBinder.SyncInit();
        else if (eventId == EntityVisualEvent.BASE_TRANSFROM_CHANGE)
            m_lineRenderBinder.Sync();
    }

    public override void Destroy()
    {
        // Ended first, as the base class destroys the objects it works on.
        m_lineRenderBinder.Destroy();
        base.Destroy();
    }

    private void OnEffectGoCreated(SceneObject? go)
    {
        if (go is null)
            return;

        AddBulletGo(go);
        m_lineRenderBinder.AddTrans(go);
    }
}
