using net;
using ResDef;
using static PracticeServer.Gifts;

namespace PracticeServer;

/// <summary>First gift, second gift (Gifts/FirstGift). Gives a reward for the first purchase with notes, and a second one for more of them.</summary>
public sealed class FirstChargeRules : Festival
{
    /// <summary>Tally keys of the two gifts.</summary>
    private const int c_first = 1, c_second = 2;

    /// <summary>Notes to spend for the second gift.</summary>
    private const int c_secondPrice = 30;

    /// <summary>Id of the effect round the second gift's title.</summary>
    private const int c_titleSparks = 72;

    private static readonly Prize[] s_first = [Prize.Goods(20602), Jade(60), GoldenKeys(3), Gold(8000)];
    private static readonly Prize[] s_second = [Prize.Goods(22003), Jade(100), Treats(20), Iron(60)];

    public FirstChargeRules() : base(FuncType.FUNC_TYPE_FIRST_CHARGE, Deed.Recharge)
    {
        OnClaim<CSFirstChargeGiftAwardReq, CSFirstChargeGiftAwardRes>((player, _) =>
        {
            // Pushes go first: one of them opens the second gift's window, which must not cover the reward.
            player.PushesFirst = true;
            return AllTime(player.Role).Take(c_first, s_first, NotesSpent(player) > 0);
        });
        OnClaim<CSSecondChargeGiftAwardReq, CSSecondChargeGiftAwardRes>((player, _) =>
            AllTime(player.Role).Take(c_second, s_second, NotesSpent(player) >= c_secondPrice));
    }

    public override ActivityType[] Activities => [ActivityType.ACTIVITY_TYPE_FIRST_CHARGE, ActivityType.ACTIVITY_TYPE_SECOND_CHARGE];

    protected override void PushConfig(Player player)
    {
        player.Push<CSNotifyFirstChargeActCfg>(push =>
        {
            push.Title = player.Localize("初入江湖|Dress like a hero");
            push.MinTitle = player.Localize("丹枫袍与一份厚礼|The maple robe, and more");
            push.ShowText = player.Localize("用银票买过任意一样东西，便可领取|Yours for buying anything with notes");
            push.BootyList.AddPrizes(s_first);
        });
        player.Push<CSNotifySecondChargeActCfg>(push =>
        {
            push.Title = player.Localize("累计花费|Spend");
            push.TitleNum = $"💴{c_secondPrice}";
            push.RequiredRmb = AsShown(player, c_secondPrice);
            push.TitleEffectID = c_titleSparks;
            push.MinTitle = player.Localize("好事成双|Good things come in pairs.");
            push.ShowText = player.Localize("小虎愿随你闯江湖|A tiger cub wants to join you.");
            push.BootyList.AddPrizes(s_second);
        });
    }

    /// <summary>Sends the progress. The client only checks whether the times are set.</summary>
    protected override void PushProgress(Player player)
    {
        player.Push<CSNotifySecondChargeActData>(push =>
            (push.AwardTime, push.ChargeRmb) = (Flag(AllTime(player.Role).Has(c_second)), AsShown(player, NotesSpent(player))));
        player.Push<CSNotifyFirstChargeActData>(push =>
            (push.AwardTime, push.LastChargeTime) = (Flag(AllTime(player.Role).Has(c_first)), Flag(NotesSpent(player) > 0)));
    }

    /// <summary>An amount as the second gift's window reads it.</summary>
    private static uint AsShown(Player player, int notes) => (uint)player.ForClientsOf(notes, "TW", "US", "TH");

    private static int NotesSpent(Player player) => player.Role.Get<Deeds>()[Deed.Recharge];
}
