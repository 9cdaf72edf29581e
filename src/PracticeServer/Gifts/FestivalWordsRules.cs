using net;
using ResDef;
using static PracticeServer.Gifts;

namespace PracticeServer;

/// <summary>Four words (Gifts/WordsAndLogins). Each won battle brings the next of four words, and sets of them are traded a few times each season.</summary>
public sealed class FestivalWordsRules : Festival
{
    /// <summary>Item id of the first word; those of the others follow.</summary>
    private const uint c_firstWord = 34001;
    private const int c_words = 4;

    /// <summary>The exchanges. Each takes the words of a range.</summary>
    private static readonly (Range Words, int Limit, Prize Prize)[] s_sets =
        [(..4, 2, GoldenKeys(1)), (..3, 3, Jade(30)), (..2, 5, Iron(15)), (2.., 5, Gold(5000))];

    private static readonly uint[] s_words = [.. Enumerable.Range((int)c_firstWord, c_words).Select(static id => (uint)id)];

    public FestivalWordsRules() : base(FuncType.FUNC_TYPE_ACTIVITY) => OnClaim<CSFestivalExchangeExchangeReq, CSFestivalExchangeExchangeRes>((player, req) =>
    {
        var set = Numbered(s_sets, req.DangWei);
        foreach (var word in s_words[set.Words])
            player.Pay(word, 1);

        return ThisSeason(player.Role).Take(req.DangWei, [set.Prize], limit: set.Limit);
    });

    public override ActivityType[] Festivals => [ActivityType.ACTIVITY_TYPE_FESTIVAL_EXCHANGE];

    public override string SavedAs => "FourWordsRules";

    public override void OnDeed(Player player, Deed deed, int amount)
    {
        base.OnDeed(player, deed, amount);
        if (deed != Deed.WinLevel || !IsOpen(player.Role))
            return;

        for (var i = 0; i < amount; i++)
            player.Give(s_words[AllTime(player.Role)[0]++ % c_words], 1);
    }

    /// <summary>Sends the configuration. The banner alternates from season to season.</summary>
    protected override void PushConfig(Player player) => player.Push<CSNotifyFestivalExchangeCfg>(push =>
    {
        if (Season.Of(player.Role).Number % 2 == 0)
            push.Name = "welfare_banner_book";

        foreach (var (words, limit, prize) in s_sets)
        {
            var entry = push.ConfigList.AddNew();
            entry.DangWei = (uint)push.ConfigCnt;
            entry.ExchangeCnt = (uint)limit;
            entry.BootyAwardList.AddPrizes(prize);
            foreach (var word in s_words[words])
                entry.ConsumeList.Add(new() { ItemID = word, ItemCnt = 1 });
        }
    });

    protected override void PushProgress(Player player) => player.Push<CSNotifyFestivalExchangeData>(push =>
    {
        foreach (var (set, count) in ThisSeason(player.Role).Counts)
            push.GiftList.Add(new() { DangWei = (uint)set, ExchangeCnt = (uint)count });
    });
}
