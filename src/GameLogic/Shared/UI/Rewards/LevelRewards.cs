using net;
using ResDef;

namespace Q9Game;

/// <summary>Possible rewards of chapters and reward tables, for previews.</summary>
public static class LevelRewards
{
    public static CSBootyAwardList Of(ChapterConfig chapter) => OfBooty(chapter.BootyID);

    /// <summary>The rewards in a reward table, without those for other player levels.</summary>
    public static CSBootyAwardList OfBooty(long bootyId) =>
        (BootyConfigMgr.Instance.GetBootyConfigByBootyID((int)bootyId) ?? []).Where(IsForOwnLevel).Select(ToAward).ToAwardList();

    private static bool IsForOwnLevel(BootyConfig row)
    {
        var level = DataCenterSys.Instance.m_curPlayerData?.Level ?? 0;
        // Equal limits mean that the reward is for all levels.
        return row.MinLevel == row.MaxLevel || (row.MinLevel <= level && level <= row.MaxLevel);
    }

    private static CSBootyAwardItem ToAward(BootyConfig row)
    {
        var award = new CSBootyAwardItem { AwardItemType = row.ItemType, AwardItemID = row.ItemID, AwardItemCnt = row.ItemCnt };
        if (row.ItemType == (int)BootyItemType.BOOTY_ITEM_TYPE_EQUIP)
            award.AwardItemParam[0] = row.ItemParam[0] != 0 ? row.ItemParam[0] : (int)row.BootyQuality;

        return award;
    }
}
