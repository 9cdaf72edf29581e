/*
 * Keeps the table of pass levels and the player's progress as the server last sent them, and works
 * out from both which rewards can be claimed. Each of the two notify methods replaces its half and
 * then raises OnFestivalZlDataChange, on which the pass page redraws. The rule for claiming is in
 * CanGetAward; the first claimable row and the red dot are both derived from it. The halves come
 * in separate messages, so the queries also give an answer while one is missing.
 */
using net;

namespace Q9Game;

/// <summary>The holiday's pass (moon pass): its levels, and the rewards that the player has claimed.</summary>
public sealed partial class HolidayActDataMgr
{
    /// <summary>
    /// Null until the first push. Until then the pass counts as level 1 with no experience, not
    /// bought, and with nothing to claim.
    /// </summary>
    private CSFestivalZhanLingData? m_pass;

    public CSFestivalZLLevelCfgEnrty[] PassLevels { get; private set; } = [];

    /// <summary>
    /// DefaultIfEmpty gives 0 for an empty table, where Max alone would throw.
    /// </summary>
    public int MaxLevel => PassLevels.Select(static level => level.Level).DefaultIfEmpty().Max();

    /// <summary>
    /// A track other than the free one reads the extra list. Null means that the level has no
    /// reward on that track, and CanGetAward relies on this.
    /// </summary>
    public static CSBootyAwardItem? AwardOf(CSFestivalZLLevelCfgEnrty level, FestivalZhanLingLevelAwardType track) =>
        (track == FestivalZhanLingLevelAwardType.FZLLAT_FREE ? level.FreeBootyList : level.ExtraBootyList).FirstAward();

    public void NotifyFestivalZlLevelConfig(CSFestivalZLLevelConfig push)
    {
        // The entries keep the server's order. HolidayFestivalZlUI takes level - 1 as a row's
        // index, so it counts on levels 1, 2, 3 and so on without gaps.
        PassLevels = push.CfgList.CopyAll();
        Event.OnFestivalZlDataChange();
    }

    public void NotifyFestivalZlData(CSFestivalZhanLingData push)
    {
        // Keeps the message itself and not a copy, so the caller must pass one that isn't reused
        // afterwards.
        m_pass = push;
        Event.OnFestivalZlDataChange();
    }

    public int GetFestivalZlLevel() => m_pass?.Level ?? 1;

    public uint GetFestivalZlExp() => m_pass?.Exp ?? 0;

    /// <summary>Experience from the current level to the next.</summary>
    public int GetFestivalZlNeedExp() => Array.Find(PassLevels, level => level.Level == GetFestivalZlLevel())?.NeedExp ?? 0;

    public bool HaveBuyFestivalZl() => m_pass is { BuyZhanlingTime: not 0 };

    public bool CheckHadGetAward(int level, FestivalZhanLingLevelAwardType track)
    {
        if (m_pass?.FestivalZhanLingAwardData is not { } taken)
            return false;

        var isFree = track == FestivalZhanLingLevelAwardType.FZLLAT_FREE;
        // The flags are numbers, and 1 means claimed. A level without an entry counts as not
        // claimed.
        return taken.AwardList.Any(entry => entry.Level == level && (isFree ? entry.IsGetFreeAward : entry.IsGetExtraAward) == 1);
    }

    public bool CanGetAward(CSFestivalZLLevelCfgEnrty level, FestivalZhanLingLevelAwardType track)
    {
        // The null check must come first, as the next test reads the pass. With the pass at level
        // 5, row 5 gets through and row 6 doesn't.
        if (m_pass is null || level.Level > m_pass.Level || AwardOf(level, track) is null)
            return false;

        // The free track needs no purchase. At level 5 without a purchase, row 5 gives its free
        // reward once and its extra one not at all.
        return (track == FestivalZhanLingLevelAwardType.FZLLAT_FREE || HaveBuyFestivalZl()) && !CheckHadGetAward(level.Level, track);
    }

    /// <returns>Index in <see cref="PassLevels"/>; -1 for none.</returns>
    public int GetFirstCanGetIndex() => Array.FindIndex(
        PassLevels, level => CanGetAward(level, FestivalZhanLingLevelAwardType.FZLLAT_FREE) || CanGetAward(level, FestivalZhanLingLevelAwardType.FZLLAT_EXTRA));

    public bool IsShowFestivalZlRed() => GetFirstCanGetIndex() >= 0;

    /// <summary>The rewards of several levels, with equal items added up and the best first.</summary>
    public static IEnumerable<CSBootyAwardItem> GetBootyListPreview(
        IEnumerable<CSFestivalZLLevelCfgEnrty> levels, params FestivalZhanLingLevelAwardType[] tracks) => levels
        .SelectMany(_ => tracks, AwardOf)
        .OfType<CSBootyAwardItem>()
        .GroupBy(static award => (award.AwardItemType, award.AwardItemID))
        .Select(static same => new CSBootyAwardItem
        {
            AwardItemType = same.Key.AwardItemType,
            AwardItemID = same.Key.AwardItemID,
            AwardItemCnt = same.Sum(static award => award.AwardItemCnt),
        })
        .OrderByDescending(static award => BootyHelper.GetBaseShowData(award).Quality)
        .ThenBy(static award => award.AwardItemID);
}
