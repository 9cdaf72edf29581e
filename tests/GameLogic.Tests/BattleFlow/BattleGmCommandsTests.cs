using GameLogic.Tests.Session;
using net;
using Q9Game;
using ZorGame;

namespace GameLogic.Tests.BattleFlow;

public sealed class BattleGmCommandsTests : SessionTest, IPlatform
{
    private static BattleSys Battle => BattleSys.Instance;

    public BattleGmCommandsTests()
    {
        DPlatform.RegistImp(this);
        GmCmdHandle.Shown.Add(Calls.Add);
        GameCoreConfig.DeveloperTools = true;
        ClientGm.Instance.Init();
        GameCoreConfig.DeveloperTools = false;
        Battle.OnInit();
        Enter();
    }

    public override void Dispose()
    {
        DPlatform.RegistImp(null!);
        GmCmdHandle.Shown.Remove(Calls.Add);
        base.Dispose();
    }

    [Fact]
    public void Testers_fight_a_level_by_its_number_and_watch_it_again()
    {
        Run("level", "level 9", "mapid", "ShowBossAttr", "operatemenke 1");
        Assert.False(Battle.IsInBattle());
        Assert.Equal([""], Calls);

        Run("level 101", "mapid", "visitbattle", "visitbattle nothing.bin");
        Assert.True(Battle.IsClientOnly);
        Assert.Equal(
            ["", $"MapID:{Battle.m_levelMgr.GetCurMapId()}", "usage:visitbattle log_file", nameof(CSBattleCheckResult.CS_BATTLE_CHECK_INPUT_INVALID)],
            Calls);

        Until(IsLoaded, "the level");
        var hero = Battle.GetMainPlayerEntity()!;
        hero.Target = hero;
        Calls.Clear();
        Run("ShowBossAttr");
        var hp = Q9Game.AttrDataConfigMgr.Instance.GetShowAttrCfg().Find(static cfg => cfg.AttrID == (uint)BattleCore.ActorAttrDataType.MaxHp)!;
        Assert.Contains($"{hp.AttrName}     {hero.ActorData.AttrData.MaxHP}\n", Calls[0]);

        for (var i = 0; i < 10; i++)
        {
            Frame(0.04f);
            BattleCoreSys.Instance.OnUpdate();
        }

        var record = BattleCoreSys.Instance.SaveCurBattleRecord()!;
        Battle.LeaveBattle(false);
        Run($"visitbattle {Path.GetFileName(record)}");
        File.Delete(record);
        Until(IsLoaded, "the record");
        Assert.True(BattleCoreSys.Instance.IsVisitMode);
        Assert.Equal(101u, Battle.m_currLevelID);
        Assert.Empty(Errors);
    }

    [Fact]
    public void The_movement_of_things_can_be_seen_step_by_step()
    {
        Run("debugE", "debugE", "debugE 7", "debugE x", "debugE 0");
        Assert.Equal(["平滑开启", "关闭", "同步开启", "关闭"], Calls.Select(static text => text.Split(": ")[1]));
    }

    bool IPlatform.IsPcPlatform() => true;

    private static bool IsLoaded() => Battle.m_levelMgr.Status == Q9Game.LevelStatus.StatusLoaded;

    private static void Run(params string[] lines)
    {
        foreach (var line in lines) GmLine.Execute("$" + line);
    }
}
