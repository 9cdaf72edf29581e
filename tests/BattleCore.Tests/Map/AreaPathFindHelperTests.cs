namespace BattleCore.Tests.Map;

public class AreaPathFindHelperTests
{
    [Theory]
    [InlineData(0, 0, 2, 5, 2, 5)] // In the same area.
    [InlineData(2, 1, 20, 0, 10, 1)] // Straight onto the bridge.
    [InlineData(2, 9, 20, 0, 10, 0)] // Beside the bridge: to its middle.
    [InlineData(9, 0, 20, 3, 20, 3)] // From the bridge.
    [InlineData(-9, 3, 20, 0, 0, 3)] // From outside the map: back in.
    public void Paths_between_areas_lead_over_the_connecting_area(int x, int z, int targetX, int targetZ, int nextX, int nextZ)
    {
        var path = new AreaPathFindHelper();
        path.Init(TestMaps.Field);
        var next = TSVector.zero;
        Assert.True(path.FindNextGrid(new TSVector(x, 0, z), new TSVector(targetX, 0, targetZ), true, ref next));
        Assert.Equal(new TSVector(nextX, 0, nextZ), next);
    }
}
