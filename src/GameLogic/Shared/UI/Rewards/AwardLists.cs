using net;
using ResDef;

namespace Q9Game;

/// <summary>Extensions for the reward lists of the protocol. Their arrays have a fixed size, of which only the counted entries are used.</summary>
public static class AwardLists
{
    public static CSBootyAwardItem? FirstAward(this CSBootyAwardList? rewards) => rewards is { AwardItemCnt: > 0 } ? rewards.AwardItem[0] : null;

    public static IEnumerable<CSBootyAwardItem> Awards(this CSBootyAwardList? rewards) => rewards?.AwardItem.Take(rewards.AwardItemCnt) ?? [];

    /// <summary>The rewards of a battle's result, without the entry for experience if that is 0.</summary>
    public static CSBootyAwardItem[] AwardsOfBattle(this CSBootyAwardList? rewards) =>
        [.. rewards.Awards().Where(static award => award is not { AwardItemType: (int)BootyItemType.BOOTY_ITEM_TYPE_EXP, AwardItemCnt: 0 })];

    /// <summary>Makes a list for display. It may be longer than the protocol allows, so don't send it.</summary>
    public static CSBootyAwardList ToAwardList(this IEnumerable<CSBootyAwardItem> awards)
    {
        CSBootyAwardItem[] all = [.. awards];
        return new() { AwardItemCnt = all.Length, AwardItem = all };
    }
}
