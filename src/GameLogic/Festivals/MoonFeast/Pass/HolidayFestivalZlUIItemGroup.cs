/*
 * Fills one row of the pass list from a level and the player's current progress. The page calls
 * Init through its list on each refresh, so Init sets every part of the row, including what has to
 * be hidden.
 */
using Engine;
using net;

namespace Q9Game;

/// <summary>A level of the pass, with its free and its paid reward.</summary>
public sealed class HolidayFestivalZlUIItemGroup : UIWindowWidget
{
    [Child] private RewardSlot m_free, m_extra;
    private ZorText m_textLv;
    private SceneObject m_goReached, m_goCurrent;

    private static HolidayActDataMgr Data => HolidayActDataMgr.Instance;

    public void Init(CSFestivalZLLevelCfgEnrty level)
    {
        m_textLv.Text = $"{level.Level}";
        m_goReached.SetActive(level.Level <= Data.GetFestivalZlLevel());
        m_goCurrent.SetActive(level.Level == Data.GetFestivalZlLevel());
        ShowTrack(m_free, level, FestivalZhanLingLevelAwardType.FZLLAT_FREE, isLocked: false);
        ShowTrack(m_extra, level, FestivalZhanLingLevelAwardType.FZLLAT_EXTRA, !Data.HaveBuyFestivalZl());
        // Depends on the claim alone, so the paid reward twinkles even while it is locked or its
        // level isn't reached.
        m_extra.Twinkles = !Data.CheckHadGetAward(level.Level, FestivalZhanLingLevelAwardType.FZLLAT_EXTRA);
    }

    /// <summary>
    /// The slot gets a click action only when the reward can be claimed; otherwise it is null. The
    /// award may be null as well, for a level with nothing on this track.
    /// </summary>
    private static void ShowTrack(RewardSlot slot, CSFestivalZLLevelCfgEnrty level, FestivalZhanLingLevelAwardType track, bool isLocked) => slot.ShowAward(
        HolidayActDataMgr.AwardOf(level, track), Data.CheckHadGetAward(level.Level, track), isLocked,
        Data.CanGetAward(level, track) ? () => HolidayActNetMgr.Instance.ReqZlGetAward(level.Level, track) : null);
}
