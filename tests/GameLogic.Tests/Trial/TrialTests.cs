using GameLogic.Tests.Session;
using Q9Game;
using ResDef;

namespace GameLogic.Tests.Trial;

public class TrialTests : SessionTest
{
    [Fact]
    public void The_grotto_is_dug_only_from_open_ground_and_tells_each_gain_once()
    {
        Enter();
        var (grotto, server) = (MysticalGrottoDataMgr.Instance, MysticalGrottoNetMgr.Instance);
        server.MysticalGrottoStartReq();
        Until(() => grotto.Cells.Length == 1, "the entrance");
        var stamina = grotto.Data.Stma;
        Do(() => server.MysticalGrottoSmashGridReq(2, 4));
        Assert.Equal((stamina, 1, false), (grotto.Data.Stma, grotto.Cells.Length, grotto.CheckGridCanClick(2, 4)));

        Do(() => server.MysticalGrottoSmashGridReq(3, 4));
        Do(() => server.MysticalGrottoSmashGridReq(2, 4));
        Do(() => server.MysticalGrottoUseItemReq(2, 4));
        Assert.Equal((stamina - 2, true, false), (grotto.Data.Stma, grotto.GetGridData(3, 1) is not null, grotto.CheckGridCanClick(3, 1)));

        Do(() => server.MysticalGrottoSmashGridReq(2, 3));
        Do(() => server.MysticalGrottoSmashGridReq(1, 3));
        Assert.Equal((1, 0, 1, false), (grotto.TempShowBuff.Count, grotto.TempShowSkill.Count, grotto.Finds.Count, grotto.CheckGridCanClick(1, 2)));
        Do(() => server.MysticalGrottoSmashGridReq(3, 3));
        Do(() => server.MysticalGrottoSmashGridReq(3, 2));
        Assert.Equal((1, 1), (grotto.TempShowBuff.Count, grotto.TempShowSkill.Count));
        Do(server.MysticalGrottoNextTierReq);
        Assert.Equal(1u, grotto.Data.Tier);

        var skills = grotto.Skills.Count;
        Do(server.MysticalGrottoResetReq);
        Assert.Equal((1, 0, 0), (grotto.Cells.Length, grotto.TempShowBuff.Count, grotto.TempShowSkill.Count));
        Assert.InRange(grotto.Skills.Count, 2, skills);
    }

    [Fact]
    public void A_pass_pays_each_reached_level_once_and_only_its_free_track()
    {
        Enter();
        var towers = ElementTowerDataMgr.Instance;
        OnServer(player => player.Role.Of<PracticeServer.Trial.TowerRecords>().Floors = new() { [1] = 2, [3] = 2 });
        var pass = towers.GetShowList().Single().ZhanLingID;
        Do(() => ElementTowerNetMgr.Instance.ReqZlGetAllAward(pass));
        var (levels, gold) = (ElementTowerConfigMgr.Instance.GetElementTowerZlBootyConfigs(pass), Center.m_curPlayerData!.GetMoney(CurrencyType.CURRENCY_GOLD));
        Assert.Equal([1, 3], levels.Where(level => towers.CheckHadGetAward(level, ElementTowerAwardType.ELEMENT_TOWER_FREE_BOOTY)).Select(level => level.Floors));
        Assert.DoesNotContain(levels, level => towers.CheckHadGetAward(level, ElementTowerAwardType.ELEMENT_TOWER_EXTRA_BOOTY));
        Do(() => ElementTowerNetMgr.Instance.ReqZlGetAllAward(pass));
        Assert.Equal((gold, false), (Center.m_curPlayerData.GetMoney(CurrencyType.CURRENCY_GOLD), towers.IsShowZhanLingRed()));
        Assert.Equal(
            [ElementTowerFloorState.Pass, ElementTowerFloorState.CanSaoDang, ElementTowerFloorState.Fighting, ElementTowerFloorState.Lock], towers.GetShownFloors(1).Select(towers.GetFloorState));
    }

    private void Do(Action request)
    {
        request();
        Settle();
    }
}
