/*
 * Loads up to four effects for a bullet and moves them all with one EntityTransformBinder. The
 * constructor prepares binder, mirroring and delay before it starts the loads, and OnLoaded passes
 * each object to the base class and the binder. Destroy ends the binder before the base class
 * destroys the objects it moves.
 */
using System.Numerics;
using BattleCore;
using Engine;

namespace Q9Game;

/// <summary>View of a flying bullet.</summary>
public sealed class FlyBulletVisual : BulletVisual<FlyBullet>
{
    private readonly EntityTransformBinder m_binder = new();

    /// <summary>-1 if the bullet is mirrored, as its caster was when he shot it.</summary>
    private readonly int m_mirror = 1;

    public FlyBulletVisual(FlyBullet entity)
        : base(entity)
    {
        var data = entity.m_bulletData;
        if (data.m_isSameCasterForward)
            m_mirror = BattleCoreUtil.GetOrientation(BattleCoreUtil.TsToQuat(entity.m_casterQuaternion));

        m_binder.Create(entity.transform, BattleCoreUtil.SmoothDeltaTime, ignoreScale: false, ignoreRot: data.m_keepSelfRot);
        m_binder.SetMirrorValue_X(m_mirror);
        // Set before the loads start, so that even an object that arrives at once is hidden.
        SetDelayShowTime(data.m_delayShowBullet.AsFloat());
        m_oper.Begin();
        var place = BattleCoreUtil.TsToVec(entity.transform.position);
        // With m_keepSelfRot the binder ignores rotation, so the effects start along the Z axis
        // and not along the flight.
        var forward = data.m_keepSelfRot ? Vector3.UnitZ : BattleCoreUtil.TsToVec(entity.transform.forward);
        foreach (var effect in new[] { data.m_bulletEffect, data.m_bulletEffect2, data.m_bulletEffect3, data.m_bulletEffect4 })
        {
            if (effect.m_prefabPath.Length > 0)
                DResources.AllocGameObjectAsync(effect.m_prefabPath, OnLoaded, null, place, forward, m_oper);
        }
    }

    public override void OnEntityEvent(EntityVisualEvent eventId) => m_binder.OnEntityEvent(eventId);

    public override void Destroy()
    {
        m_binder.Destroy();
        base.Destroy();
    }

    private void OnLoaded(SceneObject? go)
    {
        if (go is null)
            return;

        AddBulletGo(go);
        m_binder.AddTrans(go.Transform);
        // Abs makes the sign depend on m_mirror alone: with -1, an X scale of 2 or -2 becomes -2.
        if (Entity.m_bulletData.m_isSameCasterForward)
            go.Transform.LocalScale = go.Transform.LocalScale with { X = m_mirror * MathF.Abs(go.Transform.LocalScale.X) };
    }
}
