/*
 * Checks the collision grid: the conversion of positions to cells, the neighbour search and the
 * circle cast. The tests that need a grid take it from the battle's context, and xUnit creates the
 * class anew for each test, so colliders and actors don't carry over.
 */
namespace BattleCore.Tests.Map;

public sealed class LevelMapGrid2dMgrTests : IDisposable
{
    private readonly TestBattle m_battle = new();

    private LevelMapGrid2dMgr Grid => m_battle.Context.levelMapGrid2dMgr;

    public void Dispose() => m_battle.Dispose();

    [Theory]
    [InlineData(-0.5f, 0)]
    [InlineData(-1, -1)]
    [InlineData(1, 1)]
    [InlineData(2, 2)]
    [InlineData(2.5f, 2)]
    [InlineData(-2, -2)]
    public void The_cell_around_zero_is_twice_as_wide(float x, int cell)
    {
        // The fraction is cut off towards zero, so everything between -1 and 1 falls into cell 0,
        // while -1 itself belongs to cell -1.
        LevelMapGrid2dMgr.GetGridPos(TSVector2.FromFloat(x, 0), out var gx, out var gy);
        Assert.Equal((cell, 0), (gx, gy));
    }

    [Fact]
    public void Actors_are_neighbours_until_one_moves_away()
    {
        var a = m_battle.AddMonster(TestTables.Fence);
        var b = m_battle.AddMonster(TestTables.Fence, new TSVector(FP.Half, 0, 0));
        Assert.Equal($"{b.ActorID} {a.ActorID}", $"{Neighbours(a)} {Neighbours(b)}");
        b.Position = new TSVector(9, 0, 0);
        Assert.Equal(" ", $"{Neighbours(a)} {Neighbours(b)}");

        string Neighbours(ActorEntity actor)
        {
            var result = new FlockListActorResult();
            // Sets the filters for the search, so it has to come before the query.
            result.Clear(new ActorEntitySideFilter { MatchAllSide = true }, ActorFlyFilterType.eFilterNone);
            Grid.GetFlockNeighborActor(actor.ActorID, result);
            return string.Join(',', result.ListActor.Select(other => other.ActorID));
        }
    }

    [Fact]
    public void A_circle_cast_hits_the_nearest_face()
    {
        Grid.AddBoxCollider(new TSVector2(5, 0), new TSVector2(2, 2), 3, 0, null);
        Grid.AddBoxCollider(new TSVector2(6, 0), new TSVector2(2, 2), 3, 0, null);
        // This box is nearest but lies in layer 4, and the mask 1 << 3 lets only layer 3 through.
        Grid.AddBoxCollider(new TSVector2(3, 0), new TSVector2(1, 1), 4, 0, null);
        Assert.True(Grid.CircleCast(TSVector2.zero, FP.Half, TSVector2.right, 5, 1 << 3, out var hit));
        // The nearest face is at 5 - 1 = 4. The circle with radius 0.5 touches it after 3.5 units,
        // and 3.5 squared is 12.25. That is also why a cast of length 3 finds nothing.
        Assert.Equal("(4.0, 0.0) (-1.0, 0.0) 12.25", $"{hit.point} {hit.normal} {hit.distanceSqr}");
        Assert.False(Grid.CircleCast(TSVector2.zero, FP.Half, TSVector2.right, 3, 1 << 3, out _));

        // The simple cast tests cells. The first one that the box touches begins at 3.15.
        Assert.True(Grid.CircleCast(TSVector2.zero, FP.Half, TSVector2.right, 5, 1 << 3, out hit, simple: true));
        Assert.Equal("(3.2, 0.0) (-1.0, 0.0)", $"{hit.point} {hit.normal}");
    }
}
