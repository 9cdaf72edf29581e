using net;
using ResDef;

namespace Q9Game;

/// <summary>Lists of rewards as they come over the wire: longer than what is in use.</summary>
public static class AwardLists
{
    public static CSBootyAwardItem? FirstAward(this CSBootyAwardList? rewards) => rewards is { AwardItemCnt: > 0 } ? rewards.AwardItem[0] : null;

    public static IEnumerable<CSBootyAwardItem> Awards(this CSBootyAwardList? rewards) => rewards?.AwardItem.Take(rewards.AwardItemCnt) ?? [];

    /// <summary>A battle's result names the experience even where there is none.</summary>
    public static CSBootyAwardItem[] AwardsOfBattle(this CSBootyAwardList? rewards) =>
        [.. rewards.Awards().Where(static award => award is not { AwardItemType: (int)BootyItemType.BOOTY_ITEM_TYPE_EXP, AwardItemCnt: 0 })];

    /// <summary>For showing; it has no bound, and can't be sent.</summary>
    public static CSBootyAwardList ToAwardList(this IEnumerable<CSBootyAwardItem> awards)
    {
        CSBootyAwardItem[] all = [.. awards];
        return new() { AwardItemCnt = all.Length, AwardItem = all };
    }
}
