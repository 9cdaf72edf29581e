using net;
using ResDef;

namespace Q9Game;

/// <summary>Extensions for the reward lists of the protocol.</summary>
public static class AwardLists
{
    public static CSBootyAwardItem? FirstAward(this CSBootyAwardList? rewards) => rewards?.AwardItem.FirstOrDefault();

    public static IEnumerable<CSBootyAwardItem> Awards(this CSBootyAwardList? rewards) => rewards?.AwardItem ?? [];

    /// <summary>The rewards of a battle's result, without the entry for experience if that is 0.</summary>
    public static CSBootyAwardItem[] AwardsOfBattle(this CSBootyAwardList? rewards) =>
        [.. rewards.Awards().Where(static award => award is not { AwardItemType: (int)BootyItemType.BOOTY_ITEM_TYPE_EXP, AwardItemCnt: 0 })];

    /// <summary>Makes a list for display. It may be longer than the protocol allows, so don't send it.</summary>
    public static CSBootyAwardList ToAwardList(this IEnumerable<CSBootyAwardItem> awards) => new() { AwardItem = [.. awards] };
}
