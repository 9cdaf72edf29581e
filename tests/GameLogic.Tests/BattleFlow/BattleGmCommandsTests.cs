using GameLogic.Tests.Session;
using net;
using Q9Game;
using ZorGame;

namespace GameLogic.Tests.BattleFlow;

public sealed class BattleGmCommandsTests : SessionTest
{
    private static BattleSys Battle => BattleSys.Instance;

    public BattleGmCommandsTests()
    {
        GmCmdHandle.Shown.Add(Calls.Add);
        GameCoreConfig.DeveloperTools = true;
        ClientGm.Instance.Init();
        GameCoreConfig.DeveloperTools = false;
        Battle.OnInit();
        Enter();
    }

    public override void Dispose()
    {
        GmCmdHandle.Shown.Remove(Calls.Add);
        base.Dispose();
    }

    [Fact]
    public void Testers_fight_a_level_by_its_number()
    {
        Run("level", "level 9", "mapid", "ShowBossAttr", "operatemenke 1");
        Assert.False(Battle.IsInBattle());
        Assert.Equal([""], Calls);

        Run("level 101", "mapid", "visitbattle", "visitbattle nothing.bin");
        Assert.True(Battle.IsClientOnly);
        Assert.Equal(["", $"MapID:{Battle.m_levelMgr.GetCurMapId()}", "usage:visitbattle log_file", nameof(CSBattleCheckResult.CS_BATTLE_CHECK_INPUT_INVALID)], Calls);
    }

    [Fact]
    public void The_movement_of_things_can_be_seen_step_by_step()
    {
        Run("debugE", "debugE", "debugE 7", "debugE x", "debugE 0");
        Assert.Equal(["平滑开启", "关闭", "同步开启", "关闭"], Calls.Select(static text => text.Split(": ")[1]));
    }

    private static void Run(params string[] lines)
    {
        foreach (var line in lines) GmLine.Excute("$" + line);
    }
}
