/*
 * Defines the two columns of quick buttons, which BindMemberProperty turns into scene buttons, and
 * the longer actions behind them. An entry holds either an action or a command text; the text goes
 * through GmLine, so a leading "$" keeps it in the client and other text goes to the server. The
 * bulk actions read a config table and send a request for each matching row, without waiting for
 * the answers.
 */
using ResDef;

namespace Q9Game;

/// <summary>The buttons that run a command with one click.</summary>
public sealed partial class GMPanel
{
    /// <summary><see cref="FashionConfig.ShowType"/> of hidden mounts.</summary>
    private const int c_hidden = 1;

    /// <summary><see cref="FashionActiveData.ActiveType"/> of mounts that an item unlocks.</summary>
    private const int c_byItem = 2;

    /// <summary>The commands that add money. Bound diamonds are added twice.</summary>
    private static readonly string[] s_money =
    [
        "addcountrymoney", "addwarmerit", "addg", "addd", "addbinddiamond", "addpvpmoney", "addexploit", "addguildmoney",
        "addguildcontribute", "adddouqi", "addyin", "addbinddiamond", "addmoney 8", "addmoney 5",
    ];

    private static BattleSys Battle => BattleSys.Instance;

    /// <summary>
    /// A label given as a function names what the next click does, not the current state: while
    /// IsCloseLog is true, the log button offers to open the log.
    /// </summary>
    private QuickGmButton[] LeftButtons() =>
    [
        new("宠物大全", "addbooty 999907"),
        new("招式大全", AddAllMoves),
        new("坐骑大全", AddAllHorses),
        new("货币大全", () => Execute(s_money.Select(money => money + " 9999999"))),
        new("清理背包", "clearbag"),
        new(() => DLogger.IsCloseLog ? "打开日志" : "关闭日志", SwitchLog),
        new("道具大全", () => UISys.Mgr.ShowWindowAsync<GMGoodsUI>()),
        new("装备大全", () => UISys.Mgr.ShowWindowAsync<GMEquipUI>()),
        // Has no command.
        new("不死伤害", static () => { }),
        new("百万血量", "$maxhp"),
        new("增加mp", () => ExecuteAndClose("$addmp")),
        new("加1w经验", () => ExecuteAndClose("$addexp 10000")),
        new(
            () => Battle.m_isIgnoreLearnSkill ? "开启局内学技能" : "关闭局内学技能",
            () => Battle.m_isIgnoreLearnSkill = !Battle.m_isIgnoreLearnSkill),
        new("免疫伤害", "$setgod 1"),
    ];

    private QuickGmButton[] RightButtons() =>
    [
        new("查看当前时间", "seetime"),
        new("还原服务器时间", "settime"),
        new("服务器时间加24H", SetNextDay),
        new("快一小时", "nexthour"),
        new("测试刘海屏", "$DebugNScreen"),
        new("测试微信屏", "$DebugWXScreen"),
        new("跳过新手引导", PassGuide),
        new("解锁关卡", "unlockalllevel"),
        new("查看属性", "$seeattr"),
        new("百万攻击", "$smash"),
        new("目标属性", "$ShowBossAttr"),
        new("直接胜利", "$quickopen"),
        new(() => ClientGm.Instance.HideBattleGm ? "开启战斗GMUI" : "关闭战斗GMUI", () => ExecuteAndClose("$ShowHideBattleGm")),
        new("测试关卡1", "$level 8001"),
        new("测试关卡2", "$level 8002"),
        new("测试关卡3", "$level 8003"),
    ];

    private static void PassGuide()
    {
        // A battle in progress is left first, so that the guide is passed outside it.
        if (Battle.IsInBattle())
            Battle.LeaveBattle(jumpMain: true);

        GuideSys.Instance.PassGuide();
    }

    private static void Execute(IEnumerable<string> lines)
    {
        // The queries are lazy, so each line is built just before it runs. The entry "addmoney 8"
        // becomes "addmoney 8 9999999".
        foreach (var line in lines)
            GmLine.Execute(line);
    }

    /// <summary>
    /// Runs the command while the panel still listens for output. A server reply that arrives after
    /// the panel is destroyed is not shown in it.
    /// </summary>
    private void ExecuteAndClose(string line)
    {
        GmLine.Execute(line);
        Close();
    }

    /// <summary>
    /// Sends one addwuxue for each row of the type ZhaoShi. A table that reads as null gives no
    /// commands.
    /// </summary>
    private static void AddAllMoves() => Execute(
        from move in ResBinUtil.ReadResBin<WuXueBaseConfig>() ?? []
        where move.WuXueType == (int)WuXueConfigType.ZhaoShi
        select $"addwuxue {move.WuXueID}");

    private static void AddAllHorses()
    {
        foreach (var horse in ResBinUtil.ReadResBin<FashionConfig>() ?? [])
        {
            // The table also holds fashion that is no mount, so the type is checked along with the
            // hidden flag.
            if (horse.FashionType != (int)FashionType.HorseFashionType || horse.ShowType == c_hidden)
                continue;

            // For these mounts ConditionParam1 is the id of the unlocking item. One piece is
            // requested before the activation below, which needs it.
            if (horse.ActiveData.ActiveType == c_byItem)
                GmLine.Execute($"additem {horse.ActiveData.ConditionParam1} 1");

            // Sent for the other visible mounts too, without requesting an item.
            FashionNetMgr.Instance.ActiveFashionReq(horse.FashionID);
        }
    }

    private static void SwitchLog()
    {
        DLogger.IsCloseLog = !DLogger.IsCloseLog;
        // The setter above only saves the flag. This call applies it to both loggers, and has no
        // effect except on desktops.
        DLogger.UpdateLogLevel();
    }

    /// <summary>Sets the server's clock one day ahead. The command expects the time in the tester's time zone.</summary>
    private static void SetNextDay() =>
        GmLine.Execute($"settime {TimeUtil.UtcToLocalDateTime((uint)(TimeUtil.GetServerSeconds() + TimeUtil.DaySeconds)):yyyy-MM-dd HH:mm:ss}");
}
