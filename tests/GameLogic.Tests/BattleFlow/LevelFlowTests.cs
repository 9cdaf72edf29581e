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
        Battle.m_isIgnoreLearnSkill = false;
        base.Dispose();
    }

    [Fact]
    public void A_level_begins_with_the_hero_in_it()
    {
        StartLevel();
        Assert.Equal(Center.m_curPlayerData!.roleid, ((PlayerEntity)Battle.GetMainPlayerEntity()!).m_roleId);
    }

    [Fact]
    public void A_lost_connection_takes_neither_the_battle_nor_its_reward()
    {
        Battle.m_isIgnoreLearnSkill = true;
        StartLevel();
        var (hero, gid) = (Battle.GetMainPlayerEntity(), Battle.GID);
        Server.Trouble.Drop = 1;
        Client.Ask<CSUpdateScreenRatioReq, CSUpdateScreenRatioRes>();
        Until(() => !Client.IsEntered, "the loss");
        Until(() => Client.IsEntered, "the return");
        for (var i = 0; i < 100; i++) Step(0.001f);
        Assert.Equal((hero, gid, LevelStatus.StatusLoaded), (Battle.GetMainPlayerEntity(), Battle.GID, Battle.m_levelMgr.Status));

        var gold = Center.m_curPlayerData!.Gold;
        Server.Trouble.Drop = 1;
        Fight();
        Until(() => !Client.IsEntered, "the loss of the result");
        Until(IsOver, "the result", faster: 5);
        Until(() => Center.m_curPlayerData.Gold > gold, "the reward");
        Assert.Equal(gold + PracticeServer.Items.Prize.Booty((uint)Battle.m_curLevelCfg!.BaseBooty)[0].Count, Center.m_curPlayerData.Gold);
    }

    /// <summary>Asks for the result again until it comes.</summary>
    private static bool IsOver()
    {
        Battle.OnUpdate();
        return Battle.m_levelMgr.Status == LevelStatus.StatusWaitExitHome;
    }

    private void StartLevel()
    {
        Battle.OnInit();
        Enter();
        var level = Center.m_curPlayerData!.LevelData.GetNextLevelCfg()!;
        LevelNetMsgMgr.Instance.StartLevelReq((int)level.LevelID, (int)LevelDifficultType.DifficultNormal);
        Until(() => Battle.m_levelMgr.Status == LevelStatus.StatusLoaded, "the battle");
    }

    /// <summary>A fight that the hero can't lose, while the connection rests.</summary>
    private static void Fight()
    {
        const int longest = 9000;
        var hero = Battle.GetMainPlayerEntity()!.ActorData;
        for (var frame = 0; frame < longest && Battle.m_levelMgr.Status == LevelStatus.StatusLoaded; frame++)
        {
            hero.HP = hero.AttrData.MaxHP;
            hero.AttrData.Damage = 10_000;
            Frame(1 / 30f);
            BattleCoreSys.Instance.OnUpdate();
        }

        Assert.True(BattleCoreUtil.CurrBattle!.IsBattleWin);
    }
}
