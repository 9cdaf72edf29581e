namespace BattleCore;

public static class BattleCoreConfig
{
    /// <summary>Maximum life of bullets and beams in seconds.</summary>
    public static readonly FP MaxBulletLife = 10;
}
