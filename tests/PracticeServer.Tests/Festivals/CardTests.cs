/*
 * Checks that a fund or card counts its days from its own purchase and not from the start of its
 * event. The hero spends three days in the event without one, then buys each in turn and claims
 * its first two days at once.
 */
using net;
using PracticeServer.Tests.Requests;
using ResDef;

namespace PracticeServer.Tests.Festivals;

public sealed class CardTests : ServerTest
{
    [Fact]
    public void The_days_of_cards_and_funds_begin_with_their_purchase()
    {
        using var client = Enter("hero");
        OnServer(client, player =>
        {
            player.GrowTo(60);
            player.Give(ChargeRules.NoteId, 100);
            MachineClock.Seconds += Season.Of(player.Role).SecondsUntil(ActivityType.ACTIVITY_TYPE_XINCHUN_WEEK_CARD);
        });
        for (var day = 0; day < 3; day++)
        {
            // With three days seen, a count that began with the event would already allow day 2.
            client.Call<CSHeatBeatReq, CSHeatBeatRes>();
            MachineClock.Seconds += ServerClock.DaySeconds;
        }

        foreach (var day in new uint[] { 3, 7 })
            client.Call<CSChangeLuckyWeekCardReq, CSChangeLuckyWeekCardRes>(req => (req.Day, req.BootyID) = (day, 1));

        foreach (var (card, claim) in new (uint, Func<int, ProtoResult>)[]
        {
            (34001, day => client.Call<CSReceiveSuperValueFundAwardReq, CSReceiveSuperValueFundAwardRes>(req => req.LoginDay = day).Result),
            (34007, day => client.Call<CSLuckyWeekCardAwardReq, CSLuckyWeekCardAwardRes>(req => req.Day = day).Result),
            (36004, day => client.Call<CSXinChunWeekCardAwardReq, CSXinChunWeekCardAwardRes>(req => req.SignDay = (byte)day).Result),
        })
        {
            Assert.Equal(0, client.Call<CSUseCouponBuyGoodsReq, CSUseCouponBuyGoodsRes>(req => req.GoodsID = card).Result.Ret);
            // Day 1 is granted right after the purchase, and day 2 is refused as not yet due.
            Assert.Equal((0, (int)RefusalReason.NotYet), (claim(1).Ret, claim(2).Ret));
        }
    }
}
