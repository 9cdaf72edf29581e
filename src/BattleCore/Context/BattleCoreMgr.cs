namespace BattleCore;

/// <summary>Entry point for the host: registers its driver, creates and destroys battles. Call it on the thread that steps them.</summary>
public static class BattleCoreMgr
{
    [ThreadStatic] private static List<Battle>? t_unfinished;

    /// <summary>Destroyed battles of this thread whose frame job hadn't finished.</summary>
    private static List<Battle> Unfinished => t_unfinished ??= [];

    public static void RegDriver(IBattleCoreDriver driver) => BattleContext.Driver = driver;

    /// <summary>Registers a driver for the current thread only: for a second host in the process, which runs its battles without frame jobs.</summary>
    public static void RegThreadDriver(IBattleCoreDriver driver) => BattleContext.ThreadDriver = driver;

    public static BattleContext CreateContext(int fps, int randSeed, byte skipFrameMode)
    {
        FinishDestroyedBattles();
        var context = new BattleContext();
        context.Init(fps, randSeed, skipFrameMode);
        return context;
    }

    /// <summary>Creates a battle. Null when one of its systems fails to start.</summary>
    public static Battle? CreateBattle(BattleContext context)
    {
        var battle = new Battle(context);
        context.battle = battle;
        return battle.Create() ? battle : null;
    }

    /// <summary>
    /// Waits for the frame's job and destroys the battle. If the job hangs, this is reported, and the battle is destroyed later,
    /// when another one is created or destroyed.
    /// </summary>
    public static void DestroyBattle(Battle battle)
    {
        Unfinished.Add(battle);
        FinishDestroyedBattles(battle);
    }

    public static void ClearLevelCache() => BattleLevelConfigMgr.Instance.ClearCache();

    /// <summary>Battles recorded with another version can't be replayed.</summary>
    public static int GetBattleVersion() => ParamConfigMgr.Instance.GetIntParam(FuncIdDef.BattleVersion);

    /// <summary>Always false: battles have no debug mode.</summary>
    public static bool IsDebugMode() => false;

    /// <summary>Destroys the battles whose job has ended. The others are left for the next call.</summary>
    /// <param name="waitFor">A battle for whose job this waits, instead of leaving it for the next call.</param>
    private static void FinishDestroyedBattles(Battle? waitFor = null)
    {
        for (var i = Unfinished.Count - 1; i >= 0; i--)
        {
            var battle = Unfinished[i];
            var isLeftForLater = battle.IsJobPending && battle != waitFor;
            if (isLeftForLater || !battle.Destroy())
                continue;

            battle.Context.pools.ClearAllPool();
            Unfinished.RemoveAt(i);
        }
    }
}
