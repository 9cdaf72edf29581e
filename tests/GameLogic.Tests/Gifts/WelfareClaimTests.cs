/*
 * Plays welfare offers through a full session: a test prepares the player on the practice server
 * with OnServer, sends requests through WelfareNetMgr, and reads the outcome from WelfareDataMgr
 * and the player data. Settle or Until stands between a request and its check, because the
 * client's data changes only once the answer has arrived. Other tests hand data straight to the
 * client and watch a window or an event.
 */
using Engine;
using GameLogic.Tests.Session;
using net;
using PracticeServer;
using Q9Game;

namespace GameLogic.Tests.Gifts;

public class WelfareClaimTests : SessionTest
{
    private static WelfareDataMgr Data => WelfareDataMgr.Instance;

    private static WelfareNetMgr Net => WelfareNetMgr.Instance;

    [Fact]
    public void Only_earned_welfare_rewards_can_be_claimed_and_only_once()
    {
        EnterWithLevel(29);
        AdvanceToSeasonOf(ResDef.ActivityType.ACTIVITY_TYPE_RICE_FULL_ACT);
        // The balances are taken after the level and diamonds were given, so a claim that wrongly
        // pays gold or jade shows as a difference at the end.
        var (gold, jade) = (Center.m_curPlayerData!.Gold, Center.m_curPlayerData.Diamond);
        // Day 2 is asked for before and after day 1, and day 1 twice. One signed day and 20 of
        // item 1006 at the end show that just one of these requests was granted; the other rewards
        // have not been earned.
        Action[] claims =
        [
            () => Net.SignInDailyReq(2), () => Net.SignInDailyReq(1), () => Net.SignInDailyReq(1), () => Net.SignInDailyReq(2), () => Net.SignInTotalReq(3),
            () => Net.SendGetGrowFundAwardReq(5), Net.SendFirstChargeGiftAwardReq, () => Net.LuckyWeekCardAwardReq(1), () => Net.RiceFullActCellReq(11),
            () => Net.RiceFullActCumuBoxReq(14), () => Net.BuyTargetGiftReq(3), () => Net.LianXuAwardReq(true, 1, 60), () => Net.ReqMergeServerGetAward(4),
        ];
        // Settling after each claim makes the repeated request for day 1 meet a day that is
        // already signed, instead of overtaking the first answer.
        foreach (var claim in claims)
        {
            claim();
            Settle();
        }

        Assert.Equal((gold, jade, 20u), (Center.m_curPlayerData.Gold, Center.m_curPlayerData.Diamond, ActorHelper.GetItemNum(1006)));
        Assert.Equal((1, false), (Data.CurSignDayNum, Data.IsCanSignIn(false)));
    }

    /// <summary>Those for 300 Jade are for less now, and the amount stands for a higher reward.</summary>
    [Fact]
    public void Rewards_for_spent_notes_that_an_earlier_version_gave_count_as_taken()
    {
        EnterWithLevel(29);
        AdvanceToSeasonOf(ResDef.ActivityType.ACTIVITY_TYPE_CHARGE_GIFT);
        var (day, gold) = (0, Center.m_curPlayerData!.Gold);
        // The action fills in day, which the request below passes on, so it has to have run before
        // OnServer returns.
        OnServer(player =>
        {
            day = Season.Of(player.Role).Day;
            player.CountDeed(Deed.Recharge, 30);
            // Writes the old marks directly, both with the value 1. The weekly key contains the
            // day: on day 3 it is 30001 + 30 = 30031.
            new TallyPage("TopUpTotalRules").Of(player)[300] = new TallyPage("TopUpWeekRules").Of(player)[30001 + (day * 10)] = 1;
        });
        // These two rewards are covered by the old marks, so gold must not change. The old mark at
        // 300 must not block the reward that is now claimed with 300, which the last assertion
        // checks.
        Net.SendGetCumuChargeAwardReq(180);
        Net.LianXuAwardReq(true, day, 120);
        Settle();
        Assert.Equal(gold, Center.m_curPlayerData.Gold);
        Net.SendGetCumuChargeAwardReq(300);
        Settle();
        Assert.Equal(3u, ActorHelper.GetItemNum(33002));
    }

    [Fact]
    public void The_sign_in_opens_at_the_row_of_today_and_stays_there()
    {
        EnterWithLevel(29);
        Data.UpdateSignInData(new() { SignDay = 17, SignAwardBootyList = Data.DaySignInData });
        var window = UISys.Mgr.ShowWindow<SignInUI>()!;
        window.Init(SignInType.SignInWelfare);
        // Thirty steps of 0.05 are 1.5 seconds, enough to notice a list that opens at the right
        // row and then moves away.
        for (var frame = 0; frame < 30; frame++)
            Step(0.05f);

        Assert.InRange(((RectTransform)window.transform.FindDeep("m_days")!).AnchoredPosition.Y, 300, 500);
    }

    [Fact]
    public void A_sale_can_be_bought_only_once_its_price_is_loaded()
    {
        EnterWithLevel(21);
        // The shop has no goods 999999 yet, so the sale has no price and its buy button stays
        // hidden until UpdateData delivers them. The largest possible EndTime keeps the sale from
        // running out meanwhile.
        Data.UpdateSpecialSaleData(new() { ActivitySubID = 1, GoodID = 999999, ModelShowType = 1, ModelPath = "welfare_tall_cup", EndTime = int.MaxValue });
        SpecialSaleGiftUI? sale = null;
        UISys.Mgr.ShowWindowAsync<SpecialSaleGiftUI>(window => sale = window);
        Until(() => sale is not null, "the sale");
        Settle();
        var button = sale!.transform.FindDeep("m_btnBuy")!.SceneObject;
        Assert.False(button.ActiveSelf);
        ShopDataMgr.Instance.UpdateData(new() { GoodsList = [new() { GoodsID = 999999 }] });
        Until(() => button.ActiveSelf, "its price");
    }

    [Fact]
    public void The_first_top_up_offer_shows_once_but_not_right_after_creating_a_hero()
    {
        EnterWithLevel(29);
        var offers = 0;
        GameEvent.AddListener(IWelfareUI_Event.ShowFirstChargeUI, () => offers++);
        Data.ForceHideFirstTime = true;
        // The flag holds back the first offer, the second raises the event and the third adds
        // nothing, hence the counts 0, 1, 1.
        Assert.Equal([0, 1, 1], Enumerable.Range(0, 3).Select(_ =>
        {
            Data.OfferFirstCharge();
            return offers;
        }));
    }

    [Fact]
    public void The_offer_after_a_defeat_comes_at_once_and_refers_to_the_lost_chapter()
    {
        Enter();
        // A defeat before the hero has grown to level 20 must not leave a gift behind. The null
        // check below relies on this defeat having been settled first.
        Lose(1);
        EnterWithLevel(20);
        Assert.Null(Data.GetTargetGiftEntry(TargetGiftType.TARGET_GIFT_TYPE_LOSE_CHAPTER));
        Lose(Progress.FirstElite.ChapterID);
        Assert.Equal((uint)Progress.FirstElite.ChapterID, Data.GetTargetGiftEntry(TargetGiftType.TARGET_GIFT_TYPE_LOSE_CHAPTER)?.TargetParam);
        Assert.Contains(TargetGiftType.TARGET_GIFT_TYPE_LOSE_CHAPTER, Data.NewTargetGifts);

        void Lose(int chapter)
        {
            OnServer(player =>
            {
                // The chapter is stored before the defeat is counted, so whatever reacts to the
                // deed finds the chapter that was just lost.
                player.Role.Get<Progress>().LostChapter = chapter;
                player.CountDeed(Deed.LoseLevel);
            });
            Settle();
        }
    }

    [Fact]
    public void The_growth_gift_is_new_each_day_for_who_plays_past_midnight()
    {
        EnterWithLevel(35);
        // Remove proves that today's gift was announced and also clears it, so the gift awaited
        // below can only be a new one.
        Assert.True(Data.NewTargetGifts.Remove(TargetGiftType.TARGET_GIFT_TYPE_GROWTH));
        AdvanceTime(86400);
        Until(static () => Data.NewTargetGifts.Contains(TargetGiftType.TARGET_GIFT_TYPE_GROWTH), "the next day's gift");
    }

    [Fact]
    public void Ten_island_draws_win_all_prizes_and_an_eleventh_is_refused()
    {
        EnterWithLevel(23);
        var jade = Center.m_curPlayerData!.Diamond;
        // The bound is inclusive, so one request more is sent than there are draws. Ten draws cost
        // 1630 together, and an eleventh that was accepted would lower the jade further.
        for (var draw = 0; draw <= WelfareDataMgr.IslandGiftDraws; draw++)
        {
            Net.IslandGiftDrawReq();
            Settle();
        }

        Assert.Equal((10, jade - 1630), (Data.IslandGiftCells.Count(static cell => Data.IsIslandGiftWon(cell.CellID)), Center.m_curPlayerData.Diamond));
    }

    [Fact]
    public void A_custom_pack_keeps_purchases_and_choices_when_its_data_is_sent_again()
    {
        EnterWithLevel(23);
        AdvanceToSeasonOf(ResDef.ActivityType.ACTIVITY_TYPE_PERSON_DIAMOND_DIY);
        var gifts = Data.DiamondGifts;
        var (pack, box) = (gifts.Packs[0], gifts.Packs[0].Boxes[1]);
        // Each pair holds a step and the reward that must be shown after it. Choice 2 survives the
        // purchase and the resent configuration. Choice 99 does not exist and shows nothing until
        // the data is requested again, which brings back 2, so the server has not taken over the
        // invalid choice.
        foreach (var (step, shown) in ((Action, uint?)[])
            [(() => gifts.ChooseReward(pack, box, 2), 2), (() => gifts.Buy(pack), 2), (Net.DiamondDiyConfigReq, 2),
                (() => gifts.ChooseReward(pack, box, 99), null), (Net.DiamondDiyDataReq, 2)])
        {
            step();
            Settle();
            // The pack is looked up again instead of using the variable from above, so the check
            // sees the objects that the resent data may have put in place.
            Assert.Equal(shown, gifts.ContentOf(gifts.Packs[0], gifts.Packs[0].Boxes[1])?.BootyID);
        }

        Assert.Equal(1, gifts.GetBoughtCount(gifts.Packs[0]));
    }

    [Fact]
    public void The_questionnaire_is_rewarded_only_for_a_valid_answer()
    {
        EnterWithLevel(30);
        var page = Data.QuestionnaireCfg!.Url.Split('?')[0];
        using var web = new HttpClient();
        // The first address has a 0 appended to its path and fails. The second reaches the page,
        // but its parameter is no valid answer, so it succeeds without earning the reward.
        Assert.Equal((false, true), (Get($"{page}0?stars=3"), Get($"{page}?who=1;1")));
        Assert.False(Data.IsDoneQuestionAward);
        Assert.True(Get($"{page}?stars=3"));
        Until(() => Data.IsDoneQuestionAward, "the answer to be told");

        bool Get(string url) => web.Send(new(HttpMethod.Get, url)).IsSuccessStatusCode;
    }

    /// <summary>
    /// Settles before returning, so the client already knows the level and the diamonds when a test
    /// reads its starting balance. The 2000 diamonds cover the 1630 for the island draws.
    /// </summary>
    private void EnterWithLevel(int level)
    {
        Enter();
        OnServer(player =>
        {
            player.GrowTo(level);
            player.Give(Prize.Diamond(2000));
        });
        Settle();
    }
}
