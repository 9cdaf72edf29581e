/*
 * Adds to the shared main screen what is special to the martial hall: a fixed board of the best,
 * the challenge button with its count, and the weekly season. The base class is given the rows
 * once, and the overrides then fill the board, the counts and the time left.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Main screen of the martial hall: the ten best, and the button for challenges.</summary>
public sealed class WuGuanMainUI() : LineupMainUI(WuGuanDataMgr.Mode, TopDisplayItemType.TOP_DIS_ITEM_TYPE_WuGuan, ExchangeShopType.EXCHANGE_SHOP_WUGUAN)
{
    private Button m_btnChallenge;
    private ZorText m_textCount;
    private SceneObject m_goRedDot;

    protected override TextDefine Rules => TextDefine.ID_LABEL_WUGUAN_RULE;

    protected override void BindMemberProperty()
    {
        base.BindMemberProperty();
        CreatePlaces(BoardSize);
        m_btnChallenge.Clicked.Add(() =>
        {
            // The visit is marked before the tries are checked, so it counts even if only a
            // purchase is offered.
            Mode.MarkVisit();
            if (Mode.Standing.ChallengesLeft != 0)
                UISys.Mgr.ShowWindowAsync<WuGuanChallengeUI>();
            else
                Mode.OfferChallengePurchase(TextDefine.ID_TIPS_LINEUP_NO_TRIES_LEFT);
        });
    }

    protected override void OpenAwards() => UISys.Mgr.ShowWindowAsync<WuGuanAwardUI>();

    protected override bool IsOnBoard(int rank) => rank is >= 1 and <= BoardSize;

    protected override void ShowBoard()
    {
        // A place beyond the end of the leaderboard gets null: with seven entries, row 8 has no
        // rival. The rank comes from the position in the list.
        foreach (var (index, place) in Places.Index())
            place.RefreshData(index + 1, Leaderboard.ElementAtOrDefault(index) is { } entry ? Mode.CreateRival(entry.BaseData, index + 1) : null);
    }

    protected override void ShowCounts()
    {
        m_textCount.Text = G.R(
            Mode.Standing.ChallengesLeft == 0 ? TextDefine.ID_LABEL_WUGUAN_TODAY_NONE_LEFT : TextDefine.ID_LABEL_WUGUAN_TODAY,
            Mode.Standing.ChallengesLeft, Mode.ChallengesOfToday);
        m_goRedDot.SetActive(Mode.IsFirstVisitToday);
    }

    protected override void ShowSeason(TimeLeftLabel time)
    {
        // The season's first day is derived from its end: with two days left, it began five days
        // ago.
        var left = ModeTime.UntilWeeklyReset().Seconds;
        time.CountTo(TimeUtil.GetServerSeconds() + left, static seconds => G.R(TextDefine.ID_LABEL_WUGUAN_SEASON_ENDS_IN, FormatTimeLeft(seconds)), RefreshUI);

        // A season is numbered by the date of its first day, such as 20261228.
        var first = TimeUtil.GetSvrDateTime(isUTC: true).AddSeconds(left).AddDays(-7);
        // Year, month and day in this order make a later season the larger number, so the
        // comparison below also holds across months and years.
        var season = (first.Year * 10000) + (first.Month * 100) + first.Day;
        if (Mode.GetSaveData().LastShownSeason < season)
            ShowLastSeasonsBest(season);
    }
}
