/*
 * Checks retainers, their equipment, formations and the pass against a practice server. Each test
 * enters the game, gives the hero goods through OnServer, sends requests through a net manager and
 * reads the outcome from the matching data manager. Settle has to stand between a request and the
 * check of its result, because replies and pushes arrive only while the game runs.
 */
using GameLogic.Tests.Session;
using PracticeServer;
using Q9Game;
using ResDef;

namespace GameLogic.Tests.Retainers;

public class RetinueTests : SessionTest
{
    private const int c_zhao = 21001, c_swallow = 21002;
    private const uint c_letter = 21010, c_guestTea = 21011, c_brocade = 21013, c_heavenScroll = 21021;

    [Fact]
    public void A_replaced_retainer_leaves_battle_and_shows_when_he_can_be_upgraded()
    {
        Enter();
        var (data, net) = (MenKeDataMgr.Instance, MenKeNetMgr.Instance);
        OnServer(static player =>
        {
            player.Give(c_zhao, 1);
            player.Give(c_swallow, 1);
        });
        // Both retainers are sent to station 1, so the second one displaces the first, who stays
        // active but is no longer in battle.
        foreach (var id in (int[])[c_zhao, c_swallow])
        {
            net.MenKeActivateReq(id);
            Settle();
            net.MenKeSetStationReq(id, 1);
            Settle();
        }

        var first = data.GetMenKeInfo(c_zhao)!;
        Assert.Equal((true, false, false), (first.IsActive, first.IsInBattle, first.IsCanUpgrade));
        // The retainer in battle is listed before the one he has replaced.
        Assert.Equal([c_swallow, c_zhao], data.GetAllMenKeListByType(0).Take(2).Select(static info => info.ID));
        OnServer(static player => player.Give(c_guestTea, 10));
        Settle();
        // The object fetched before the gift is read again, so the push must show in that same
        // instance.
        Assert.True(first.IsCanUpgrade);
    }

    [Fact]
    public void Retainer_equipment_has_a_red_dot_only_at_an_occupied_station()
    {
        Enter();
        OnServer(static player =>
        {
            player.Give(c_zhao, 1);
            player.Give(c_brocade, 2);
            player.Give(CurrencyType.CURRENCY_GOLD, 100);
        });
        // The goods for the equipment are already there; only the retainer at the station is
        // missing.
        Assert.False(MenKeDataMgr.Instance.CheckEquipmentRedNode());
        MenKeNetMgr.Instance.MenKeActivateReq(c_zhao);
        MenKeNetMgr.Instance.MenKeSetStationReq(c_zhao, 1);
        Settle();
        Assert.True(MenKeDataMgr.Instance.CheckEquipmentRedNode());
    }

    [Fact]
    public void Filling_a_formation_needs_chips_for_all_missing_volumes()
    {
        Enter();
        var net = ZhenFaNetMgr.Instance;
        OnServer(static player =>
        {
            player.Give(Prize.Goods(c_heavenScroll));
            player.Give(CurrencyType.CURRENCY_VOLUME_CHIP, 29);
        });
        net.ZhenFaActivateReq(1);
        Settle();
        // With 29 of the 30 chips needed, the request must fill nothing: four slots stay empty.
        net.ZhenFaAutoInsetReq(1);
        Settle();
        Assert.Equal((30u, false, 4), (Formation().MissingChips.Need, Formation().CanOneKeyInlay, Formation().EmptySlots.Count()));
        OnServer(static player => player.Give(CurrencyType.CURRENCY_VOLUME_CHIP, 1));
        Settle();
        var slots = Formation().Stage!.Slot;
        (var second, slots[1]) = (slots[1], slots[0]);
        Assert.False(Formation().CanOneKeyInlay, "one volume is owned, and two slots need it");
        slots[1] = second;
        Assert.True(Formation().CanOneKeyInlay);
        net.ZhenFaAutoInsetReq(1);
        Settle();
        Assert.Empty(Formation().EmptySlots);
        // The 30 chips are used up, and the server's fight value must agree with the one computed
        // from the client's attributes.
        Assert.Equal((0u, Strength.FightValue(Formation().Attrs)), (ZhenFaDataMgr.Instance.VolumeChip, Formation().Entry.FightVal));

        // Fetches the formation anew for each check, so no test step holds on to data from before
        // a reply.
        static ZhenFaInfo Formation() => ZhenFaDataMgr.Instance.GetZhenFaData(1)!;
    }

    [Fact]
    public void Pass_levels_are_rewarded_once_and_the_second_row_needs_the_token()
    {
        Enter();
        var pass = XiaKeXingDataMgr.Instance;
        OnServer(static player => player.CountDeed(Deed.SpendStamina, 25));
        XiaKeXingNetMgr.Instance.ReqGetAward(1, XiaKeXingAwardType.XIAKEXING_AWARD_NORMAL);
        Settle();
        // Spending 25 stamina makes level 2, with 5 left over towards the next.
        Assert.Equal((2u, 5u, 1), (pass.GetSelfXiaKeXingLv(), pass.GetXiaKeStma(), pass.GetFristCanGet()));
        var diamonds = Center.m_curPlayerData!.Diamond;
        XiaKeXingNetMgr.Instance.ReqGetAllAward();
        Settle();
        // Unchanged diamonds show that claiming everything didn't pay out the second row, as the
        // hero has no token.
        Assert.Equal((false, diamonds), (pass.HaveAward(), Center.m_curPlayerData.Diamond));
        Assert.Equal((1u, 20u), (ActorHelper.GetItemNum(c_letter), ActorHelper.GetItemNum(c_guestTea)));
    }
}
