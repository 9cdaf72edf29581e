/*
 * Checks how a player grows stronger: arts, pills, cards and the shop's price rounding. Most tests
 * begin with EnterWith, which enters a session, raises the player to level 10 and hands out goods,
 * then send requests through the client's net managers and call Settle or Until before they
 * compare. Settle is enough for a plain answer; Until waits for a condition that may take longer,
 * such as a pill or a reconnection. Some tests also look at the server's side or change it
 * directly.
 */
using Engine;
using GameLogic.Tests.Session;
using net;
using PracticeServer;
using Q9Game;
using ResDef;

namespace GameLogic.Tests.MartialArts;

public class CultivationTests : SessionTest
{
    /// <summary>
    /// The numbers are unique only within their own table: 24001 is an item here, but also the ID
    /// of an inner art and of a bond further down.
    /// </summary>
    private const uint c_swords = 24021, c_gale = 24022, c_thunder = 24023, c_rootPill = 24011;
    private const uint c_innerPage = 24001, c_movePage = 24002, c_herb = 24005, c_cupToken = 200029;

    [Fact]
    public void Equipped_skills_trade_slots_and_have_their_levels_in_battle()
    {
        EnterWith(Prize.Goods(c_movePage, 4), Prize.Gold(1000));
        var (net, arts) = (WuXueNetMgr.Instance, PlayerWuXueData.Own);
        net.StudyWuXueReq(c_swords);
        net.StudyWuXueReq(c_gale);
        net.UpWuXueLvReq(c_swords);
        net.InstallWuXueReq(c_swords, WuXueInstallPos.WUXUE_INSTALL_POS_LEFT, 0);
        net.InstallWuXueReq(c_gale, WuXueInstallPos.WUXUE_INSTALL_POS_RIGHT, 0);
        // Moving the swords to the right names the art they replace, and the two trade places: the
        // gale ends up on the left instead of being taken off.
        net.InstallWuXueReq(c_swords, WuXueInstallPos.WUXUE_INSTALL_POS_RIGHT, c_gale);
        Settle();
        Assert.Equal(c_gale, arts.GetCurEquipZhaoShiWuXueInfo(WuXueInstallPos.WUXUE_INSTALL_POS_LEFT)?.WuXueID);
        var fighter = new CSActorBattleData();
        OnServer(player => player.Role.FillBattleData(fighter));
        var hero = fighter.PlayerData.BaseData;
        // Asks the server what a battle would be given: both moves are there, and the skill at
        // position 2 is the one for the level reached above.
        Assert.Equal((2, 24012), (hero.ZhaoShiSkillCount, hero.ZhaoShiSkillList.Single(static skill => skill.Pos == 2).SkillID));
    }

    [Fact]
    public void An_upgradable_art_has_a_red_dot_until_its_tab_is_opened()
    {
        EnterWith(Prize.Gold(1000));
        var home = Mgr.ShowWindow<GameMainUI>()!;
        Assert.True(PlayerWuXueData.Own.GetCheckLevelUpRed(WuXueConfigType.WuXueNone));
        // Opening the tab is what clears the dot; the art can still be upgraded.
        home.JumpPage(GameMainButton.BtnWuXue);
        Assert.False(PlayerWuXueData.Own.GetCheckLevelUpRed(WuXueConfigType.WuXueNone));
    }

    /// <summary>The first move needs a higher level after its upgrade, and the first inner art gold after it was learned, so the list is sorted anew.</summary>
    [Theory]
    [InlineData(WuXueConfigType.ZhaoShi, 9000, "24021:2 24022:1", "24021:2 24022:2")]
    [InlineData(WuXueConfigType.GongFa, 0, "24001:1", "24001:1 24002:1")]
    public void Quick_taps_dont_pay_for_the_art_that_moves_under_the_finger(WuXueConfigType type, uint gold, string quick, string later)
    {
        EnterWith(Prize.Goods(c_movePage, 4), Prize.Goods(c_innerPage, 6), Prize.Gold(gold));
        OnServer(player =>
        {
            // Leaves exactly the given gold, whatever the player had from elsewhere. The
            // subtraction is unsigned, so it relies on EnterWith having given at least that much.
            player.Pay(CurrencyType.CURRENCY_GOLD, (uint)player.Role.Money(CurrencyType.CURRENCY_GOLD) - gold);
            ArtRules.Teach(player, c_swords);
        });
        WuXueNetMgr.Instance.StudyWuXueReq(c_gale);
        Settle();
        var home = Mgr.ShowWindow<GameMainUI>()!;
        home.JumpPage(GameMainButton.BtnWuXue, (int)type);
        Mgr.CloseWindow<LoadingUI>();
        Step(0.1f);
        TapFirst(); // closes the picture of the new art
        Step(1);
        // Seven quick taps may pay for one step only. For the moves, the swords reach level 2 and
        // the gale, which then moves to the top, stays at level 1 until a tap after a pause of a
        // second.
        for (var tap = 0; tap < 7; tap++)
            TapFirst();

        Assert.Equal(quick, ListArts());
        Step(1);
        TapFirst();
        Assert.Equal(later, ListArts());

        void TapFirst()
        {
            // The first row is looked up again for each tap, so the tap hits whichever art has
            // moved there. An art that isn't learned yet offers m_btnActive instead of
            // m_btnLevelUp.
            var row = home.transform.FindDeep("WuXuePage")!.FindActive("WuXueItem")!.Transform;
            var button = row.FindActive("m_btnLevelUp") ?? row.FindActive("m_btnActive");
            var pixel = InputSimulator.PixelOf((RectTransform)button!.Transform)!.Value;
            InputSimulator.Press(pixel);
            InputSimulator.Release(pixel);
            for (var i = 0; i < 3; i++)
                Step(0.1f);

            Settle();
        }

        // Sorted by ID, so the text doesn't depend on the order in which the page lists the arts.
        string ListArts() => string.Join(' ', PlayerWuXueData.Own.GetWuXueShowInfos(type).Where(static art => art.IsActive)
            .OrderBy(static art => art.WuXueID).Select(static art => $"{art.WuXueID}:{art.WuXueLevel}"));
    }

    [Fact]
    public void An_art_that_isnt_listed_has_no_red_dot()
    {
        EnterWith(Prize.Goods(c_movePage, 10));
        var (net, arts) = (WuXueNetMgr.Instance, PlayerWuXueData.Own);
        net.StudyWuXueReq(c_swords);
        net.StudyWuXueReq(c_gale);
        net.InstallWuXueReq(c_swords, WuXueInstallPos.WUXUE_INSTALL_POS_LEFT, 0);
        net.InstallWuXueReq(c_gale, WuXueInstallPos.WUXUE_INSTALL_POS_RIGHT, 0);
        Settle();
        arts.SetCheckLevelUpRed(WuXueConfigType.ZhaoShi, false);
        // The third art could be learned, so the false below doesn't come from missing pages.
        Assert.True(arts.CheckCanActive(arts.GetWuXueInfoByWuXueID(c_thunder)));
        Assert.False(arts.CheckCanOperateByWuXueType(WuXueConfigType.ZhaoShi));
    }

    [Fact]
    public void Pills_that_take_time_come_by_themselves_once_they_are_done()
    {
        const uint time = 60;
        EnterWith(Prize.Goods(c_herb, 2));
        // The client and the practice server read this recipe from separate tables, so both rows
        // must get the same time.
        DanYaoConfig[] rows = [DanYaoConfigMgr.Instance.GetDanYaoCfg(c_rootPill)!, Tables<DanYaoConfig>.Get(static row => row.DanYaoItemID == c_rootPill)];
        try
        {
            Array.ForEach(rows, static row => row.ComposeTime = time);
            DanYaoNetMgr.Instance.DanYaoStartComposeReq(c_rootPill, 1);
            Settle();
            Assert.Equal(0u, ActorHelper.GetItemNum(c_rootPill));
            AdvanceTime(time);
            Until(static () => ActorHelper.GetItemNum(c_rootPill) == 1, "the pill");
        }
        finally
        {
            // The tables outlive the test, and the other pill tests expect their pills without
            // moving the clock.
            Array.ForEach(rows, static row => row.ComposeTime = 0);
        }
    }

    [Fact]
    public void A_pill_is_not_lost_with_the_line()
    {
        EnterWith(Prize.Goods(c_herb, 2));
        // The connection is lost around the request. Waiting for the loss first matters, as the
        // client still counts as entered at this point and the second wait would end at once.
        Server.SimulatedFaults.Drop = 1;
        DanYaoNetMgr.Instance.DanYaoStartComposeReq(c_rootPill, 1);
        Until(static () => !Client.IsEntered, "the loss");
        Until(static () => Client.IsEntered, "the return");
        Until(static () => ActorHelper.GetItemNum(c_rootPill) == 1, "the pill");
    }

    [Fact]
    public void Pills_can_be_taken_up_to_their_limit_and_add_the_shown_attributes()
    {
        EnterWith(Prize.Goods(c_herb, 14));
        var (pills, health) = (DanYaoDataMgr.Instance, Center.m_curPlayerData!.AttrData.MaxHP);
        DanYaoNetMgr.Instance.DanYaoStartComposeReq(c_rootPill, 7);
        Until(() => ActorHelper.GetItemNum(c_rootPill) == 7, "the pills to be fetched");
        DanYaoNetMgr.Instance.DanYaoUseAllReq();
        Settle();
        // Two herbs make a pill, so 14 give seven. Five are taken, which is the limit, and two are
        // left that can't be eaten.
        Assert.Equal((5u, 2u, false), (pills.GetDanYaoUseCnt(c_rootPill), ActorHelper.GetItemNum(c_rootPill), pills.CheckCanEating()));
        Assert.Equal(110, pills.GetAttrDict().Values.Single().Value, 2);
        Assert.Equal(health + 110, Center.m_curPlayerData.AttrData.MaxHP);
    }

    [Fact]
    public void A_chapters_bonus_is_added_once_with_its_last_bond()
    {
        EnterWith([.. Enumerable.Range(24101, 5).Select(static card => new Prize(BootyItemType.BOOTY_ITEM_TYPE_CARD, (uint)card, 2))]);
        var (cards, health) = (QunYingDataMgr.Instance, Center.m_curPlayerData!.AttrData.MaxHP);
        // The last bond is requested twice; the chapter's bonus of 140 must still be counted once.
        foreach (var bond in (uint[])[24001, 24002, 24003, 24003])
            QunYingNetMgr.Instance.SendCardActivateReq(bond);

        Settle();
        Assert.Equal(140, cards.GetAllActivedAttrImpactDataList().Single(static bonus => bonus.DataType == (short)ActorAttrDataType.MaxHp).Value);
        Assert.Equal((health + 140, 70, false), (Center.m_curPlayerData.AttrData.MaxHP, cards.YuanFenJiFen, cards.IsCanActiveYFUnlockChapter()));
    }

    [Fact]
    public void The_first_card_draw_is_free_and_later_ones_use_tokens_before_gold()
    {
        EnterWith(Prize.Goods(c_cupToken, 3), Prize.Gold(1000));
        var gold = Center.m_curPlayerData!.GetMoney(CurrencyType.CURRENCY_GOLD);
        CardDraw.Create(takeCardType: 1, isMulti: false)!.RequestDraw();
        Settle();
        // A draw is created anew to see the state after the first one, which has used up the free
        // draw.
        Assert.False(CardDraw.Create(takeCardType: 1, isMulti: false)!.IsFree);
        var five = CardDraw.Create(takeCardType: 1, isMulti: true)!;
        // Three tokens cover three of the five cards, and the 1000 gold pays for the other two.
        Assert.Equal((3u, 1000u), (five.Tokens, five.Price));
        five.RequestDraw();
        Settle();
        var cards = QunYingDataMgr.Instance;
        Assert.Equal(gold - 1000, Center.m_curPlayerData.GetMoney(CurrencyType.CURRENCY_GOLD));
        // One card from the free draw and five from the second make six.
        Assert.Equal((6, 24), (cards.CardList.Sum(static card => card.HadNum), cards.CardChipNum));
    }

    /// <summary>
    /// 15 less 10% is 13.5 and becomes 14; 15 plus 50% is 22.5 and becomes 22, where rounding up
    /// would give 23.
    /// </summary>
    [Theory]
    [InlineData(0.1f, 14)]
    [InlineData(-0.5f, 22)]
    public void Shop_discounts_round_the_price_up_and_surcharges_round_a_half_to_even(float discount, int price) =>
        Assert.Equal(price, SkillInfoItem.GetPrice(15, 1, discount));

    /// <summary>
    /// Settles at the end, so the client already knows the level and the goods when a test sends
    /// its first request.
    /// </summary>
    private void EnterWith(params Prize[] prizes)
    {
        Enter();
        OnServer(player =>
        {
            player.GrowTo(10);
            player.Reward(new(), prizes);
        });
        Settle();
    }
}
