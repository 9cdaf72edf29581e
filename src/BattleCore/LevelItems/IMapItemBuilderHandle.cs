namespace BattleCore;

/// <summary>Creates the items of a map tile when it comes into view, and removes them again.</summary>
public interface IMapItemBuilderHandle
{
    /// <summary>Creates an item and returns its id; 0 if nothing was created.</summary>
    uint AddObstacles(ObstacleData data, in TSVector2 basePos);

    void RmvObstacles(uint uid);
}
