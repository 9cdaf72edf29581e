/*
 * Runs the developers' text commands in a real session: starting a level, showing data, replaying
 * a record and switching the interpolation. The class is also the platform that the game asks, and
 * it claims to be a PC. Texts that the commands show are collected in Calls, on which the
 * assertions rest.
 */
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
        // Needed just while Init runs. The commands still work in the tests, where the switch is
        // off.
        GameCoreConfig.DeveloperTools = true;
        ClientGm.Instance.Init();
        GameCoreConfig.DeveloperTools = false;
        Battle.OnInit();
        Enter();
    }

    /// <summary>
    /// The platform and the listener are registered outside this object and would otherwise stay
    /// for later tests.
    /// </summary>
    public override void Dispose()
    {
        DPlatform.RegistImp(null!);
        GmCmdHandle.Shown.Remove(Calls.Add);
        base.Dispose();
    }

    [Fact]
    public void Commands_start_a_level_by_id_and_replay_its_record()
    {
        // None of these starts a battle, and together they show one empty text. It still heads the
        // list in the next check, as Calls isn't cleared between.
        Execute("level", "level 9", "mapid", "ShowBossAttr", "operatemenke 1");
        Assert.False(Battle.IsInBattle());
        Assert.Equal([""], Calls);

        Execute("level 101", "mapid", "visitbattle", "visitbattle nothing.bin");
        Assert.True(Battle.IsClientOnly);
        Assert.Equal(
            ["", $"MapID:{Battle.m_levelMgr.GetCurMapId()}", "usage:visitbattle log_file", nameof(CSBattleCheckResult.CS_BATTLE_CHECK_INPUT_INVALID)],
            Calls);

        Until(IsLoaded, "the level");
        var hero = Battle.GetMainPlayerEntity()!;
        // The hero becomes his own target, so that the shown attributes can be compared with his.
        hero.Target = hero;
        Calls.Clear();
        Execute("ShowBossAttr");
        var hp = Q9Game.AttrDataConfigMgr.Instance.GetShowAttrCfg().Find(static cfg => cfg.AttrID == (uint)BattleCore.ActorAttrDataType.MaxHp)!;
        Assert.Contains($"{hp.AttrName}     {hero.ActorData.AttrData.MaxHP}\n", Calls[0]);

        for (var i = 0; i < 10; i++)
        {
            Frame(0.04f);
            BattleCoreSys.Instance.OnUpdate();
        }

        // Saved while the battle still exists; the command then finds the record by its file name
        // alone.
        var record = BattleCoreSys.Instance.SaveCurBattleRecord()!;
        Battle.LeaveBattle(false);
        Execute($"visitbattle {Path.GetFileName(record)}");
        File.Delete(record);
        Until(IsLoaded, "the record");
        Assert.True(BattleCoreSys.Instance.IsVisitMode);
        Assert.Equal(101u, Battle.m_currLevelID);
        Assert.Empty(Errors);
    }

    [Fact]
    public void A_command_switches_between_the_modes_of_movement_interpolation()
    {
        // Five commands show four texts. The part after the colon names the mode.
        Execute("debugE", "debugE", "debugE 7", "debugE x", "debugE 0");
        Assert.Equal(["平滑开启", "关闭", "同步开启", "关闭"], Calls.Select(static text => text.Split(": ")[1]));
    }

    bool IPlatform.IsPcPlatform() => true;

    private static bool IsLoaded() => Battle.m_levelMgr.Status == Q9Game.LevelStatus.StatusLoaded;

    private static void Execute(params string[] lines)
    {
        foreach (var line in lines)
            GmLine.Execute("$" + line);
    }
}
