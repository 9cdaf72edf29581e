using System.Diagnostics.CodeAnalysis;

namespace BattleCore;

/// <summary>The level's waves of monsters. None come yet, so they have no bounds.</summary>
public sealed class LevelMonsterMgr
{
    public bool GetLevelWavesBorder(out TSVector centerPos, [NotNullWhen(true)] out BornPoolConfig? bornConfig)
    {
        centerPos = TSVector.zero;
        bornConfig = null;
        return false;
    }
}
