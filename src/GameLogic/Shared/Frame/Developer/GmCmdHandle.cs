/*
 * Registers client commands in ClientGm under the names that testers type after "$", and passes
 * their output to the static Shown signal. ClientGm.Init creates an instance just to call Init;
 * the handlers use static members only, so nobody has to keep it. A handler receives the words
 * after the name and checks them itself.
 */
using System.Collections;
using Engine;
using ZorGame;

namespace Q9Game;

/// <summary>Implements the client commands, except those for battles, which are in <see cref="BattleGmCommands"/>.</summary>
public sealed class GmCmdHandle
{
    /// <summary>Raised with each line of output. The command panel shows it.</summary>
    public static Signal<string> Shown { get; } = new();

    private static ClientGm Gm => ClientGm.Instance;

    /// <summary>
    /// Text without arguments is not formatted, so braces in it cannot cause a format exception.
    /// </summary>
    public static void ShowText(string format, params object?[] args) => Shown.Raise(args.Length == 0 ? format : string.Format(format, args));

    /// <summary>Registers the commands. Does nothing without the developer's tools.</summary>
    public void Init()
    {
        // With m_isSdk set nothing is registered either, battle commands included, and
        // HandleClientGM ignores names it does not know.
        if (!GameCoreConfig.DeveloperTools || ZorPlatform.m_isSdk)
            return;

        Gm.RegGmCmd("gc", _ => gc());
        Gm.RegGmCmd("snap", _ => DLogger.Warning("not support snap"));
        Gm.RegGmCmd("snapcmp", _ => DLogger.Warning("not support snapcmp"));
        Gm.RegGmCmd("testcort", _ => CoroutineMgr.Instance.StartGlobalCoroutine("test", testcort()));
        Gm.RegGmCmd("tp", testprofile);
        Gm.RegGmCmd("bt", setbenchtest);
        Gm.RegGmCmd("DebugNScreen", _ => Gm.debugNotchScreen = !Gm.debugNotchScreen);
        Gm.RegGmCmd("DebugWXScreen", _ => Gm.debugWXScreen = !Gm.debugWXScreen);
        Gm.RegGmCmd("clearPrivacy", _ => clearPrivacy());
        Gm.RegGmCmd("seeab", _ => seeab());
        Gm.RegGmCmd("seepreload", seepreload);
        Gm.RegGmCmd("setF", _ => setF());
        // RegGmCmd keeps the first handler of a name, so a battle command cannot replace one
        // registered above.
        BattleGmCommands.Register(Gm);
    }

    private static void gc()
    {
        ZorUtil.CollectGC();
        DResources.UnloadUnusedAssets();
    }

    /// <summary>Makes the next login ask for consent to the privacy terms again.</summary>
    private static void clearPrivacy()
    {
        LoginSys.Instance.SetFirstOpenUserPrivacy(true);
        LoginSys.Instance.SetAgreeUserPrivacy(false);
        ShowText("clearPrivacy");
    }

    private static void seeab()
    {
        // Unloads unused bundles first, so that the listing is made afterwards. Those that never
        // expire are spared.
        DResources.UnloadUnusedAb(unloadNeverExpireAb: false);
        DResources.SeeAllAssetBundle();
    }

    private static void seepreload(List<string> args)
    {
        // Does nothing without a path; further words are ignored.
        if (args is [var path, ..])
            ShowText("{0} preload:{1}", path, DWebGLHelper.IsCurrInPreload(path));
    }

    private static IEnumerator testcort()
    {
        // Pauses once at the null, logs a line when it is resumed, then waits half a second and
        // ends.
        yield return null;
        Log.Error("test null");
        yield return Wait.Seconds(0.5f);
    }

    private static void testprofile(List<string> args)
    {
        // "tp 2" sets level 2, "tp" alone counts as -1 and turns profiling off, and "tp x" leaves
        // the level as it is.
        if (int.TryParse(args.FirstOrDefault("-1"), out var level))
            ZorProfiler.SetProfileLevel(level);
    }

    private static void setbenchtest(List<string> args)
    {
        // Unlike in testprofile, a missing number changes nothing.
        if (args is not [var text, ..] || !int.TryParse(text, out var count))
            return;

        PerformBenchSys.Instance.m_testCount = count;
        ShowText("curr: {0}", count);
    }

    /// <summary>Switches between 30 and 60 frames per second.</summary>
    private static void setF()
    {
        // Any rate other than 30 becomes 30, so 45 does too. The output reads the rate back
        // instead of assuming that it was set.
        DEngineUtil.SetFrameRate(DEngineUtil.GetFrameRate() == 30 ? 60 : 30);
        ShowText("当前帧率: {0}", DEngineUtil.GetFrameRate());
    }
}
