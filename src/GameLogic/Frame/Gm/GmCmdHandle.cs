/*
 * Fills ClientGm's command table when Init is called and holds the handlers for part of those
 * names. A typed line reaches a handler through ClientGm, which passes on the words after the
 * name. Several handlers answer through ShowText, which raises Shown, so their text goes only to
 * whoever listens at that moment. The switches they flip live in ClientGm, so the instance isn't
 * needed after Init.
 */
using System.Collections;
using Engine;
using ZorGame;

namespace Q9Game;

/// <summary>The client commands that need nothing but the frame. Features add theirs with <see cref="ClientGm.RegGmCmd"/>.</summary>
public sealed class GmCmdHandle
{
    /// <summary>
    /// ClientGm keeps the first handler of a name, so a name listed here wins over one that is
    /// registered after the loop in Init.
    /// </summary>
    private static readonly string[] s_battleCommands =
    [
        "addbuff", "rmvbuff", "seeattr", "seerundata", "nodeath", "playskill", "seeskill", "stopskill", "seebuff", "seesubskill",
        "setskillspeed", "learnskill", "rmvskill", "smash", "maxhp", "niubi", "addmp", "setdecspeed", "setnodeath", "setshield",
        "setmp", "addexp", "diao", "wave", "setgod",
    ];

    /// <summary>The panel listens while it is open.</summary>
    public static Signal<string> Shown { get; } = new();

    private static ClientGm Gm => ClientGm.Instance;

    /// <summary>
    /// Without arguments the text skips string.Format, so braces in it are harmless.
    /// </summary>
    public static void ShowText(string format, params object?[] args) => Shown.Raise(args.Length == 0 ? format : string.Format(format, args));

    /// <summary>Registers nothing unless the developer's tools are on.</summary>
    public void Init()
    {
        // A platform with m_isSdk set gets none of these commands, even when the developer's tools
        // are on.
        if (!GameCoreConfig.DeveloperTools || ZorPlatform.m_isSdk) return;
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
        Gm.RegGmCmd("SaveBattleRecord", _ => SaveBattleRecord());
        Gm.RegGmCmd("ShowHideBattleGm", _ => ShowHideBattleGm());
        Gm.RegGmCmd("setF", _ => setF());
        // Each name gets its own wrapper, and only setskillspeed is given a list that holds 0.
        foreach (var name in s_battleCommands) Gm.RegGmCmd(name, new BattleCoreGmWrap(name, name == "setskillspeed" ? [0] : []).Dispatch);
        BattleGmCommands.Register(Gm);
        Gm.RegGmCmd("seehatred", _ => GameEvent.Get<IBattleUI>().ShowBossHatredGMUI());
    }

    private static void gc()
    {
        ZorUtil.CollectGC();
        DResources.UnloadUnusedAssets();
    }

    /// <summary>The next login asks for the player's consent again.</summary>
    private static void clearPrivacy()
    {
        LoginSys.Instance.SetFirstOpenUserPrivacy(true);
        LoginSys.Instance.SetAgreeUserPrivacy(false);
        ShowText("clearPrivacy");
    }

    private static void seeab()
    {
        DResources.UnloadUnusedAb(false);
        DResources.SeeAllAssetBundle();
    }

    private static void seepreload(List<string> args)
    {
        // Only the first word counts; without one nothing is shown.
        if (args is [var path, ..]) ShowText("{0} preload:{1}", path, DWebGLHelper.IsCurrInPreload(path));
    }

    private static IEnumerator testcort()
    {
        yield return null;
        Log.Error("test null");
        yield return Wait.Seconds(0.5f);
    }

    private static void testprofile(List<string> args)
    {
        // "tp" alone sets level -1 and "tp 2" sets 2, while "tp x" fails to parse and changes
        // nothing.
        if (int.TryParse(args.FirstOrDefault("-1"), out var level)) ZorProfiler.SetProfileLevel(level);
    }

    private static void setbenchtest(List<string> args)
    {
        // A missing or non-numeric count leaves the old one in place and shows nothing.
        if (args is not [var text, ..] || !int.TryParse(text, out var count)) return;
        PerformBenchSys.Instance.m_testCount = count;
        ShowText("curr: {0}", count);
    }

    private static void SaveBattleRecord()
    {
        Gm.SaveBattleRecord = !Gm.SaveBattleRecord;
        ShowText(Gm.SaveBattleRecord ? "已开启保存战斗录像功能.\n保存路径为EditorData/BattleLog." : "已关闭保存战斗录像功能.");
    }

    private static void ShowHideBattleGm()
    {
        // The flip comes first, as the saved flag and the UI both follow the new value: from true
        // it becomes false, 0 is saved and the UI is told to show.
        Gm.HideBattleGm = !Gm.HideBattleGm;
        var flags = ClientSaveData.Instance.GetSaveData<CommFlagSaveData>();
        flags.HideBattleGm = Gm.HideBattleGm ? 1 : 0;
        flags.Save();
        GameEvent.Get<IBattleUI>().ShowBattleGmUI(!Gm.HideBattleGm);
    }

    private static void setF()
    {
        // Any rate other than 30 goes to 30, so 120 becomes 30 and the next call gives 60.
        DEngineUtil.SetFrameRate(DEngineUtil.GetFrameRate() == 30 ? 60 : 30);
        ShowText("当前帧率: {0}", DEngineUtil.GetFrameRate());
    }
}
