namespace BattleCore;

/// <summary>Puts up what stands on a map tile when the tile comes into view, and takes it down again.</summary>
public interface IMapItemBuilderHandle
{
    /// <summary>The id of what was built; 0 for nothing.</summary>
    uint AddObstacles(ObstacleData data, in TSVector2 basePos);

    void RmvObstacles(uint uid);
}
