/*
 * Builds reward lists from the booty config. The public methods get their rows from the private
 * Of, which looks them up by booty ID and filters them if asked, and ToList wraps the result. An
 * unknown booty gives an empty list.
 */
using net;
using ResDef;

namespace Q9Game;

/// <summary>What can be won in levels and chapters.</summary>
public static class LevelRewards
{
    /// <summary>
    /// The experience comes first, before the items.
    /// </summary>
    public static CSBootyAwardList Of(LevelBaseConfig level) =>
        ToList([new() { AwardItemType = (int)BootyItemType.BOOTY_ITEM_TYPE_EXP, AwardItemCnt = level.AddExp }, .. Of(level.BaseBooty)]);

    public static CSBootyAwardList Of(ChapterConfig chapter) => OfBooty((uint)chapter.BootyID);

    public static CSBootyAwardList OfBooty(uint bootyId) => ToList([.. Of((int)bootyId)]);

    /// <summary>Without what is meant for heroes of other levels.</summary>
    public static CSBootyAwardList ForOwnLevel(long bootyId)
    {
        // Level 0 stands in while there is no player data. A row for levels 10 to 20 fits level 15
        // but not 21; one with equal bounds fits everyone.
        var level = DataCenterSys.Instance.m_curPlayerData?.Level ?? 0;
        return ToList([.. Of((int)bootyId, row => row.MinLevel == row.MaxLevel || (row.MinLevel <= level && level <= row.MaxLevel))]);
    }

    private static IEnumerable<CSBootyAwardItem> Of(int bootyId, Predicate<BootyConfig>? fits = null) => (BootyConfigMgr.Instance.GetBootyConfigByBootyID(bootyId) ?? [])
        .Where(row => fits?.Invoke(row) ?? true)
        .Select(static row => new CSBootyAwardItem { AwardItemType = row.ItemType, AwardItemID = row.ItemID, AwardItemCnt = row.ItemCnt });

    public static CSBootyAwardList ToList(CSBootyAwardItem[] rewards) => new() { AwardItemCnt = rewards.Length, AwardItem = rewards };
}
