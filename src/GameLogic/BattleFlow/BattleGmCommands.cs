/*
 * Registers text commands with a ClientGm and carries them out. Register binds some names to
 * handlers of their own, which act on the battle, the UI or saved flags. The names in
 * s_coreCommands share SendCommand, which joins name and arguments into one line and hands it to
 * both BattleSys and BattleCoreSys. Handlers receive the arguments without the command's name, and
 * they check them before they change anything.
 */
using System.Globalization;

namespace Q9Game;

/// <summary>Test commands that start battles, change the running one or show its state.</summary>
public static class BattleGmCommands
{
    /// <summary>Commands for the simulation, which records all of them and executes those that it knows.</summary>
    private static readonly string[] s_coreCommands =
    [
        "addbuff", "rmvbuff", "seeattr", "seerundata", "nodeath", "playskill", "seeskill", "stopskill", "seebuff", "seesubskill", c_setSkillSpeed,
        "learnskill", "rmvskill", "smash", "maxhp", "niubi", "addmp", "setdecspeed", "setnodeath", "setshield", "setmp", "addexp", "diao", "wave",
        "setgod",
    ];

    private const string c_setSkillSpeed = "setskillspeed";

    private static BattleSys Battle => BattleSys.Instance;

    public static void Register(ClientGm gm)
    {
        gm.RegGmCmd("level", gomap);
        gm.RegGmCmd("mapid", static _ => mapid());
        gm.RegGmCmd("testbattle", static _ => TestBattleGm.testbattle());
        gm.RegGmCmd("visitbattle", visitbattle);
        gm.RegGmCmd("ShowBossAttr", static _ => GmCmdHandle.ShowText(BattleSys.DescribeAttrs(Battle.GetMainPlayerEntity()?.Target)));
        gm.RegGmCmd("debugE", debugE);
        gm.RegGmCmd("operatemenke", OperateMenKe);
        gm.RegGmCmd("seehatred", static _ => GameEvent.Get<IBattleUI>().ShowBossHatredGMUI());
        gm.RegGmCmd("SaveBattleRecord", _ => SaveBattleRecord(gm));
        gm.RegGmCmd("ShowHideBattleGm", _ => ShowHideBattleGm(gm));
        // Each pass has its own name variable, so each lambda keeps the command it was registered
        // for.
        foreach (var name in s_coreCommands)
            gm.RegGmCmd(name, args => SendCommand(name, args));
    }

    /// <summary>Sends the command to the running battle and keeps it for the start of the next one.</summary>
    private static void SendCommand(string name, List<string> args)
    {
        // The attributes are shown here, and the command still goes on to the simulation below.
        // Without a hero, DescribeAttrs gets null and returns an empty text.
        if (name == "seeattr")
            GmCmdHandle.ShowText(BattleSys.DescribeAttrs(Battle.GetMainPlayerEntity()));

        // The simulation takes the speed in percent.
        if (name == c_setSkillSpeed && args.Count > 0)
        {
            // The limit is 21474836, so the product stays at or below 2147483600 and fits an int;
            // a larger decimal would make the cast throw. A bad or too large number drops the
            // command before it is recorded or sent.
            if (!decimal.TryParse(args[0], CultureInfo.InvariantCulture, out var speed) || Math.Abs(speed) > int.MaxValue / 100)
                return;

            // "1.5" becomes 150. The cast cuts off what is left, so "1.239" becomes 123. This
            // overwrites the entry in the caller's list.
            args[0] = $"{(int)(speed * 100)}";
        }

        var command = string.Join(' ', [name, .. args]);
        Battle.AddBattleGM(command);
        BattleCoreSys.Instance.SendBattleGm(command);
    }

    private static void SaveBattleRecord(ClientGm gm)
    {
        // Flips the flag on the ClientGm alone; unlike the setting of ShowHideBattleGm, it isn't
        // written to the save data here.
        gm.SaveBattleRecord = !gm.SaveBattleRecord;
        GmCmdHandle.ShowText(gm.SaveBattleRecord ? "已开启保存战斗录像功能.\n保存路径为EditorData/BattleLog." : "已关闭保存战斗录像功能.");
    }

    private static void ShowHideBattleGm(ClientGm gm)
    {
        gm.HideBattleGm = !gm.HideBattleGm;
        var flags = ClientSaveData.Instance.GetSaveData<CommFlagSaveData>();
        // Saved as 1 for hidden and 0 for shown, while the UI event below takes the opposite
        // sense: true shows the buttons.
        flags.HideBattleGm = gm.HideBattleGm ? 1 : 0;
        flags.Save();
        GameEvent.Get<IBattleUI>().ShowBattleGmUI(!gm.HideBattleGm);
    }

    /// <summary>Starts a level without the server; does nothing if there is no such level.</summary>
    private static void gomap(List<string> args)
    {
        if (args is not [var text, ..] || !uint.TryParse(text, out var levelId))
            return;

        // Checked before LeaveBattle, so that a mistyped level number doesn't end the battle that
        // is running.
        if (DataCenterSys.Instance.m_curPlayerData is null || LevelCfgMgr.Instance.GetLevelCfg(levelId) is null)
            return;

        // LeaveBattle resets the current level and the run data, so it has to come before the new
        // start. With jumpMain false, the home screen doesn't open in between.
        Battle.LeaveBattle(jumpMain: false);
        Battle.StartBattleClient(levelId);
        UISys.Mgr.CloseWindow<GMPanel>();
    }

    private static void mapid()
    {
        if (Battle.IsInBattle())
            GmCmdHandle.ShowText("MapID:{0}", Battle.m_levelMgr.GetCurMapId());
    }

    /// <summary>Replays a record file from the folder of battle records.</summary>
    private static void visitbattle(List<string> args)
    {
        // Only a bare file name passes: for "old/a.log", GetFileName gives "a.log", which differs,
        // and the usage is shown.
        if (args is not [var name, ..] || name != Path.GetFileName(name))
        {
            GmCmdHandle.ShowText("usage:visitbattle log_file");
            return;
        }

        var result = Battle.StartVisitLevel(Path.Combine(BattleCoreSys.RecordFolder, name));
        if (result != net.CSBattleCheckResult.CS_BATTLE_CHECK_OK)
            GmCmdHandle.ShowText("{0}", result);
    }

    /// <summary>Sets the <see cref="DebugEntityTransformMode"/> by its number. Without one, turns the debug mode on or off.</summary>
    private static void debugE(List<string> args)
    {
        // Without an argument the command toggles: None becomes Smooth, and either of the other
        // modes becomes None.
        var isOff = EntityTransformBinderPool.DebugEntityTransform == DebugEntityTransformMode.None;
        var mode = isOff ? DebugEntityTransformMode.Smooth : DebugEntityTransformMode.None;
        if (args is [var text, ..])
        {
            if (!int.TryParse(text, out var number))
                return;

            // 0 and 1 are cast to the mode of that value; other numbers, such as 7 or -1, select
            // Sync. Text that isn't a number has already returned and leaves the mode as it was.
            mode = number is 0 or 1 ? (DebugEntityTransformMode)number : DebugEntityTransformMode.Sync;
        }

        EntityTransformBinderPool.SetDebugTransform(mode);
        GmCmdHandle.ShowText("当前Entity Trasform 调试: {0}", mode switch
        {
            DebugEntityTransformMode.Smooth => "平滑开启",
            DebugEntityTransformMode.Sync => "同步开启",
            _ => "关闭",
        });
    }

    /// <summary>Makes the hero summon the retainer of a station.</summary>
    private static void OperateMenKe(List<string> args)
    {
        if (args is not [var text, ..] || !uint.TryParse(text, out var stationId) || !Battle.IsInBattle())
            return;

        if (!FuncOpenMgr.Instance.CheckFuncOpen(ResDef.FuncType.FUNC_TYPE_MEN_KE))
            return;

        // The pattern fails when the station has no data, no MenKeInfo or a MenKeID of 0, and then
        // no order is given.
        if (MenKeDataMgr.Instance.GetStationDataByStationId(stationId) is { MenKeInfo.MenKeID: not 0 and var menKeId })
            BattleCoreSys.Instance.ActorOperateOrder((uint)menKeId, (byte)BattleCore.ActorOperateType.CreateMenKe, 0);
    }
}
