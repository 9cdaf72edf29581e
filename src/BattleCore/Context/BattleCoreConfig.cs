namespace BattleCore;

public static class BattleCoreConfig
{
    /// <summary>Seconds after which a ray bullet's owner ends it.</summary>
    public static readonly FP MaxBulletLife = 10;
}
