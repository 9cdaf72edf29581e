namespace BattleCore;

/// <summary>What one player sees of the ground. Without a box it sees nothing.</summary>
public sealed class BattleCameraEntity
{
    public TSVector2 Min { get; set; }

    public TSVector2 Max { get; set; }

    public bool CheckPosInBox(in TSVector pos, bool containBoundary) => containBoundary
        ? pos.x >= Min.x && pos.x <= Max.x && pos.z >= Min.y && pos.z <= Max.y
        : pos.x > Min.x && pos.x < Max.x && pos.z > Min.y && pos.z < Max.y;
}
