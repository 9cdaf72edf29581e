/*
 * Checks the queries that find actors by ray, sphere, sector, swept sphere and box, and the
 * overlap test for two boxes. The queries write to one shared list, and each replaces what the
 * previous one left there. Expected lists are compared in order.
 */
namespace BattleCore.Tests.Physics;

public sealed class ActorPhysicsTests : IDisposable
{
    /// <summary>
    /// It names the attackers' side, yet the queries find monsters with it, so it selects the
    /// opponents of that side.
    /// </summary>
    private static readonly ActorEntitySideFilter s_enemies = new(ActorEntitySide.SideAtk, true);

    private readonly TestBattle m_battle = new();
    private readonly List<ActorEntity> m_found = [];

    private ActorPhysics Physics => m_battle.Context.actorMgr.Physics;

    public void Dispose() => m_battle.Dispose();

    [Fact]
    public void Physics_queries_find_the_actors_that_they_touch()
    {
        var near = m_battle.AddMonster(TestTables.Fence, new TSVector(2, 0, 0));
        var side = m_battle.AddMonster(TestTables.Fence, new TSVector(2, 0, 2));
        m_battle.RunTo(8);

        Physics.RaycastActor(TSVector.zero, TSVector.right, 2, m_found, s_enemies, true);
        Assert.Equal([near], m_found);
        Physics.RaycastActor(TSVector.zero, TSVector.right, 1, m_found, s_enemies, true);
        Assert.Empty(m_found);
        Physics.SphereOverlapActor(TSVector.zero, 3, m_found, s_enemies, true);
        Assert.Equal([near, side], m_found);
        // The second monster stands 45 degrees off the axis and 2.83 away. The angle is the whole
        // opening, so 88 degrees reach 44 to each side and miss it, while 92 reach 46 and find it.
        Physics.RangeOverlapActor(TSVector.zero, 3, TSVector.right, 88, m_found, s_enemies, true);
        Assert.Equal([near], m_found);
        Physics.RangeOverlapActor(TSVector.zero, 3, TSVector.right, 92, m_found, s_enemies, true);
        Assert.Equal([near, side], m_found);
        Physics.SphereCastActor(TSVector.zero, 1, new TSVector(1, 0, 1), 3, false, m_found, s_enemies, false);
        Assert.Contains(side, m_found);
        Physics.BoxOverlapActor(new TSVector(2, 0, 1), 1, 4, TSVector.forward, m_found, s_enemies, true);
        Assert.Equal([near, side], m_found);

        // A killed actor must disappear from the results, though the same sphere found it before.
        TestBattle.Hit(near, 500);
        Physics.SphereOverlapActor(TSVector.zero, 3, m_found, s_enemies, true);
        Assert.Equal([side], m_found);
    }

    [Fact]
    public void Boxes_that_cross_without_containing_a_corner_dont_overlap()
    {
        var lying = new AABBBoxVer(TSVector2.zero, new TSVector2(4, 1));
        // Both boxes share a centre, but each is longer than the other in one direction, so no
        // corner lies inside the other box. The flatter box below has its corners inside and does
        // overlap.
        Assert.False(ActorPhysics.CheckBoxOverlapAABBBox(lying, TSVector2.zero, new TSVector2(1, 4)));
        Assert.True(ActorPhysics.CheckBoxOverlapAABBBox(lying, TSVector2.zero, new TSVector2(1, FP.Half)));
    }
}
