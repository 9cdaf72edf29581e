using BattleCore;
using GameLogic.Tests.Session;
using Q9Game;

namespace GameLogic.Tests.BattleFlow;

/// <summary>From home into a level and back, against the practice server.</summary>
public sealed class LevelFlowTests : SessionTest
{
    [Fact]
    public void A_level_begins_with_the_hero_in_it()
    {
        BattleSys.Instance.OnInit();
        Enter();
        var level = Center.m_curPlayerData!.LevelData.GetNextLevelCfg()!;
        LevelNetMsgMgr.Instance.StartLevelReq((int)level.LevelID, 1);
        Until(() => BattleSys.Instance.m_levelMgr.Status == Q9Game.LevelStatus.StatusLoaded, "the battle");
        Assert.Equal(Center.m_curPlayerData.roleid, ((PlayerEntity)BattleSys.Instance.GetMainPlayerEntity()!).m_roleId);
    }
}
