using net;
using ResDef;

namespace Q9Game;

/// <summary>What can be won in levels and chapters.</summary>
public static class LevelRewards
{
    public static CSBootyAwardList Of(LevelBaseConfig level) =>
        ToList([new() { AwardItemType = (int)BootyItemType.BOOTY_ITEM_TYPE_EXP, AwardItemCnt = level.AddExp }, .. Of(level.BaseBooty)]);

    public static CSBootyAwardList Of(ChapterConfig chapter) => OfBooty((uint)chapter.BootyID);

    public static CSBootyAwardList OfBooty(uint bootyId) => ToList([.. Of((int)bootyId)]);

    private static IEnumerable<CSBootyAwardItem> Of(int bootyId) => (BootyConfigMgr.Instance.GetBootyConfigByBootyID(bootyId) ?? [])
        .Select(static row => new CSBootyAwardItem { AwardItemType = row.ItemType, AwardItemID = row.ItemID, AwardItemCnt = row.ItemCnt });

    private static CSBootyAwardList ToList(CSBootyAwardItem[] rewards) => new() { AwardItemCnt = rewards.Length, AwardItem = rewards };
}
