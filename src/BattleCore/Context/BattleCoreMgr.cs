namespace BattleCore;

/// <summary>The host's door to the battle core. Called on the thread that steps the battles.</summary>
public static class BattleCoreMgr
{
    [ThreadStatic] private static List<Battle>? t_unfinished;

    /// <summary>This thread's battles whose frame job was still running when they were destroyed.</summary>
    private static List<Battle> Unfinished => t_unfinished ??= [];

    public static void RegDriver(IBattleCoreDriver driver) => BattleContext.Driver = driver;

    /// <summary>For a second host in the process, whose battles run on threads of its own and without frame jobs.</summary>
    public static void RegThreadDriver(IBattleCoreDriver driver) => BattleContext.ThreadDriver = driver;

    public static BattleContext CreateContext(int fps, int randSeed, byte skipFrameMode)
    {
        FinishDestroyedBattles();
        var context = new BattleContext();
        context.Init(fps, randSeed, skipFrameMode);
        return context;
    }

    /// <summary>The battle on a new context, or null when one of its systems can't start.</summary>
    public static Battle? CreateBattle(BattleContext context)
    {
        var battle = new Battle(context);
        context.battle = battle;
        return battle.Create() ? battle : null;
    }

    /// <summary>
    /// Waits for the frame job and takes the battle apart. A job that hangs is reported; the rest then follows with the next
    /// battle that is made or destroyed after the job has ended.
    /// </summary>
    public static void DestroyBattle(Battle battle)
    {
        Unfinished.Add(battle);
        FinishDestroyedBattles(battle);
    }

    public static void ClearLevelCache() => BattleLevelConfigMgr.Instance.ClearCache();

    /// <summary>Recorded battles of another version are not replayed.</summary>
    public static int GetBattleVersion() => ParamConfigMgr.Instance.GetIntParam(FuncIdDef.BattleVersion);

    public static bool IsDebugMode() => false;

    /// <param name="waitFor">The one whose job may still take a moment.</param>
    private static void FinishDestroyedBattles(Battle? waitFor = null)
    {
        for (int i = Unfinished.Count - 1; i >= 0; i--)
        {
            Battle battle = Unfinished[i];
            if (battle != waitFor && battle.IsJobPending || !battle.Destroy())
                continue;
            battle.Context.pools.ClearAllPool();
            Unfinished.RemoveAt(i);
        }
    }
}
