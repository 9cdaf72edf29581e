using GameLogic.Tests.Session;
using PracticeServer;
using Q9Game;

namespace GameLogic.Tests.MainHall;

public sealed class GuideTaskTests : SessionTest
{
    private static BeginnerGuideDataMgr Data => BeginnerGuideDataMgr.Instance;

    [Fact]
    public void Who_has_lost_is_led_to_what_makes_him_stronger_until_he_is_and_keeps_an_earned_reward()
    {
        var (gearUp, toTheBag, toTheForge) = (1, GuideSteps.All.Count + 1, GuideSteps.All.Count + 2);
        Enter();
        Assert.Equal(gearUp, Data.CurTask?.TaskID);
        Lose();
        Assert.Equal(toTheBag, Data.CurTask?.TaskID);

        foreach (var piece in Center.m_curPlayerData!.EquipData.GetAllEquipDatas())
        {
            EquipNetMgr.Instance.WearEquipReq(piece.ItemGID);
            Settle();
        }

        Assert.Equal((gearUp, true), (Data.CurTask?.TaskID, Data.CheckTaskAwardIsHave()));

        OnServer(static player => player.GrowTo(2));
        Lose();
        Assert.Equal(gearUp, Data.CurTask?.TaskID);
        BeginnerGuideNetMgr.Instance.NewGuideTaskRewardReq(gearUp);
        Settle();
        Assert.Equal(toTheForge, Data.CurTask?.TaskID);

        OnServer(static player => player.Pay(ResDef.CurrencyType.CURRENCY_GOLD, player.Role.Base.Gold));
        Settle();
        Assert.Equal(gearUp + 1, Data.CurTask?.TaskID);
    }

    private void Lose()
    {
        OnServer(static player => player.Did(Deed.LoseLevel));
        Settle();
    }
}
