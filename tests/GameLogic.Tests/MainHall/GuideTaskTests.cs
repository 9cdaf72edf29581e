using GameLogic.Tests.Session;
using PracticeServer;
using Q9Game;

namespace GameLogic.Tests.MainHall;

public sealed class GuideTaskTests : SessionTest
{
    private static BeginnerGuideDataMgr Data => BeginnerGuideDataMgr.Instance;

    [Fact]
    public void After_a_defeat_the_guide_leads_to_upgrades_but_keeps_a_claimable_reward()
    {
        var (gearUp, toTheBag, toTheForge, toTheShop) = (1, FindHelp("Wear your best"), FindHelp("Back to the anvil"), FindHelp("A free chest"));
        Enter();
        Assert.Equal(gearUp, Data.CurTask?.TaskID);
        LoseLevel();
        Assert.Equal(toTheBag, Data.CurTask?.TaskID);

        WearAll();
        Assert.Equal((gearUp, true), (Data.CurTask?.TaskID, Data.CheckTaskAwardIsHave()));

        OnServer(static player => player.GrowTo(2));
        LoseLevel();
        Assert.Equal(gearUp, Data.CurTask?.TaskID);
        BeginnerGuideNetMgr.Instance.NewGuideTaskRewardReq(gearUp);
        Settle();
        Assert.Equal(toTheForge, Data.CurTask?.TaskID);

        OnServer(static player => player.Pay(ResDef.CurrencyType.CURRENCY_GOLD, player.Role.Base.Gold));
        Settle();
        Assert.Equal(toTheShop, Data.CurTask?.TaskID);

        // Any gain in strength ends the help.
        OnServer(static player =>
        {
            player.Role.Worn().First().Level++;
            player.PushStrength();
        });
        Settle();
        Assert.Equal(gearUp + 1, Data.CurTask?.TaskID);

        static int FindHelp(string name) => GuideSteps.All.Count + 1 + DefeatHelp.All.Index().First(step => step.Item.Name.EndsWith(name)).Index;
    }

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

    private void LoseLevel()
    {
        OnServer(static player => player.CountDeed(Deed.LoseLevel));
        Settle();
    }
}
