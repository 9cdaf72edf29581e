namespace BattleCore;

/// <summary>Limits for all battles.</summary>
public static class BattleCoreConfig
{
    /// <summary>Maximum life of bullets and beams in seconds.</summary>
    public static readonly FP MaxBulletLife = 10;
}
