namespace BattleCore.Tests.Map;

public class AreaPathFindHelperTests
{
    [Theory]
    [InlineData(0, 0, 2, 5, 2, 5)] // in the same area
    [InlineData(2, 1, 20, 0, 10, 1)] // straight onto the bridge
    [InlineData(2, 9, 20, 0, 10, 0)] // beside it: to its middle
    [InlineData(9, 0, 20, 3, 20, 3)] // from the bridge on
    [InlineData(-9, 3, 20, 0, 0, 3)] // from outside: back in
    public void The_way_leads_over_what_connects_the_areas(int x, int z, int targetX, int targetZ, int nextX, int nextZ)
    {
        var path = new AreaPathFindHelper();
        path.Init(TestMaps.Field);
        TSVector next = TSVector.zero;
        Assert.True(path.FindNextGrid(new TSVector(x, 0, z), new TSVector(targetX, 0, targetZ), true, ref next));
        Assert.Equal(new TSVector(nextX, 0, nextZ), next);
    }
}
