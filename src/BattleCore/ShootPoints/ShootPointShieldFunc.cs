/*
 * Puts one dynamic collider into the battle's 2D physics world and moves and turns it with the 3D
 * values handed in. Init has to run first, because the setters use the collider it creates, and
 * they must not be called after Destroy has removed it. The strike methods are empty, so a shield
 * takes up space but hits nobody.
 */
using BattleCore.Physics2D;

namespace BattleCore;

/// <summary>A shield: a collider that blocks the bullets of the other side.</summary>
public sealed class ShootPointShieldFunc : IShootPointFunc
{
    private BattleContext m_context = null!;
    private PhyGameObject? m_phyGo;

    public void Init(BattleContext context, SkillShootTestParam testParam, int shiledLayer, int colliderTag)
    {
        m_context = context;
        // Only SHOOTTEST_RADIUS gives a circle; sectors and both rectangle types become a box of
        // m_rect's width by length.
        m_phyGo = testParam.m_type == SkillShootTestType.SHOOTTEST_RADIUS
            ? context.world.AddCircleCollider(
                "shootpointshiled", TSVector2.zero, TSVector2.up, testParam.m_range.m_radiusOut, shiledLayer, BodyType.Dynamic, colliderTag)
            : context.world.AddBoxCollider(
                "shootpointshiled", TSVector2.zero, TSVector2.up, new TSVector2(testParam.m_rect.m_width, testParam.m_rect.m_length),
                shiledLayer, BodyType.Dynamic, colliderTag);
    }

    public void SetPosition(in TSVector pos) => m_phyGo!.Position = MoveUtil.ToPlane(pos);

    public void SetForward(in TSVector forward)
    {
        var flat = MoveUtil.ToPlane(forward);
        // Normalized after the projection, since a tilted unit vector gets shorter when flattened.
        TSVecterNormalizeUtil.TSVector2Normalize(ref flat);
        m_phyGo!.Forward = flat;
    }

    /// <summary>Does nothing: shields aren't scaled.</summary>
    public void SetScale(FP scaleNum)
    {
    }

    public void SetTargetType(SkillDispTargetType type)
    {
    }

    public void CheckFirstFireOnFree(FP nowTime, int shootId, ActorEntitySideFilter side)
    {
    }

    public bool TryFire(FP nowTime, int shootId, ActorEntitySideFilter side) => false;

    public void Destroy()
    {
        m_context.world.RemoveGameObject(m_phyGo);
        m_phyGo = null;
    }
}
