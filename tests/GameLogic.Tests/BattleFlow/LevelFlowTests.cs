using BattleCore;
using GameLogic.Tests.Session;
using net;
using Q9Game;
using ResDef;
using LevelStatus = Q9Game.LevelStatus;

namespace GameLogic.Tests.BattleFlow;

/// <summary>From home into a level and back, against the practice server.</summary>
public sealed class LevelFlowTests : SessionTest
{
    private static BattleSys Battle => BattleSys.Instance;

    public override void Dispose()
    {
        Server.Trouble.Clear();
        base.Dispose();
    }

    [Fact]
    public void A_level_begins_with_the_hero_in_it()
    {
        StartLevel();
        Assert.Equal(Center.m_curPlayerData!.roleid, ((PlayerEntity)Battle.GetMainPlayerEntity()!).m_roleId);
    }

    [Fact]
    public void A_battle_outlasts_a_lost_connection()
    {
        StartLevel();
        var (hero, gid) = (Battle.GetMainPlayerEntity(), Battle.GID);
        Server.Trouble.Drop = 1;
        Client.Ask<CSUpdateScreenRatioReq, CSUpdateScreenRatioRes>();
        Until(() => !Client.IsEntered, "the loss");
        Until(() => Client.IsEntered, "the return");
        for (var i = 0; i < 100; i++) Step(0.001f);
        Assert.Equal((hero, gid, LevelStatus.StatusLoaded), (Battle.GetMainPlayerEntity(), Battle.GID, Battle.m_levelMgr.Status));
    }

    private void StartLevel()
    {
        Battle.OnInit();
        Enter();
        var level = Center.m_curPlayerData!.LevelData.GetNextLevelCfg()!;
        LevelNetMsgMgr.Instance.StartLevelReq((int)level.LevelID, (int)LevelDifficultType.DifficultNormal);
        Until(() => Battle.m_levelMgr.Status == LevelStatus.StatusLoaded, "the battle");
    }
}
