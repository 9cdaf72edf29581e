namespace BattleCore;

public static class BattleCoreConfig
{
    /// <summary>Seconds after which every bullet and beam ends.</summary>
    public static readonly FP MaxBulletLife = 10;
}
