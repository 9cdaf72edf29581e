/*
 * Redeems gift codes: a code is looked up in a fixed table, noted in the hero's Used record, and
 * its gifts are then given and listed in the reply. Both refusals come before the first reward.
 */
using net;
using PracticeServer.Items;
using PracticeServer.Rules;
using ResDef;

namespace PracticeServer.Profile;

/// <summary>Gives for the codes that the notices tell, once to each hero.</summary>
public sealed class GiftRules : Feature
{
    private static readonly Dictionary<string, (BootyItemType Type, uint Item, uint Count)[]> s_codes = new(StringComparer.OrdinalIgnoreCase)
    {
        ["JIANGHU"] = [(BootyItemType.BOOTY_ITEM_TYPE_DIAMOND, 0, 200), (BootyItemType.BOOTY_ITEM_TYPE_GOLD, 0, 20000), (BootyItemType.BOOTY_ITEM_TYPE_GOODS, 1001, 1)],
        ["YUNSHAN"] = [(BootyItemType.BOOTY_ITEM_TYPE_GOODS, 1101, 1), (BootyItemType.BOOTY_ITEM_TYPE_GOODS, 1102, 1), (BootyItemType.BOOTY_ITEM_TYPE_GOODS, 1103, 1)],
    };

    public GiftRules() => On<CSGetChannelGiftReq, CSGetChannelGiftRes>(static (player, req, res) =>
    {
        if (!s_codes.TryGetValue(req.Seq, out var gifts)) throw new Refusal(RefusalReason.NoSuchCode);
        // The table ignores case but this set doesn't, so the code is stored in capitals.
        // Otherwise "jianghu" and "JiangHu" would each pay once.
        if (!player.Role.Of<Used>().Codes.Add(req.Seq.ToUpperInvariant())) throw new Refusal(RefusalReason.TooMany);
        foreach (var (type, item, count) in gifts) player.Reward(res.BootyAwardList, type, item, count);
    });

    private sealed class Used
    {
        public HashSet<string> Codes = [];
    }
}
