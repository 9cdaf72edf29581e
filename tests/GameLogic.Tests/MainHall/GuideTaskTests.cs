using GameLogic.Tests.Session;
using PracticeServer;
using Q9Game;

namespace GameLogic.Tests.MainHall;

public sealed class GuideTaskTests : SessionTest
{
    private static BeginnerGuideDataMgr Data => BeginnerGuideDataMgr.Instance;

    [Fact]
    public void Guide_tasks_that_are_already_done_are_rewarded_with_the_one_before()
    {
        const int gearUp = 1, hammerAndAnvil = 4;
        Enter();
        OnServer(static player =>
        {
            player.GrowTo(3);
            player.Role.Get<Progress>().Won[Progress.Story[0].LevelID] = 1;
        });
        WearAll();
        var promised = Data.CurTask!.BootyAwardList.Awards().Single(static award => award.AwardItemType == (int)ResDef.BootyItemType.BOOTY_ITEM_TYPE_DIAMOND);
        Assert.Equal(20, promised.AwardItemCnt);
        var before = Center.m_curPlayerData!.Diamond;
        BeginnerGuideNetMgr.Instance.NewGuideTaskRewardReq(gearUp);
        Settle();
        Assert.Equal((hammerAndAnvil, before + 20), (Data.CurTask?.TaskID, Center.m_curPlayerData!.Diamond));
    }

    private void WearAll()
    {
        foreach (var piece in Center.m_curPlayerData!.EquipData.GetAllEquipDatas())
        {
            EquipNetMgr.Instance.WearEquipReq(piece.ItemGID);
            Settle();
        }
    }
}
