using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>The spending ranking of an event: its ranks and rewards, and how much the player is short of the next rank.</summary>
public sealed class ConsumptionRankUI : UIWindow
{
    [Child] private TieredRanks m_ranks;
    [Child] private TimeLeftLabel m_timeLeft;
    private ZorText m_textNeed;
    private Button m_btnRule;
    private CSRankIDCommonList m_rankType;

    private static PlayerRankDataMgr Data => PlayerRankDataMgr.Instance;

    private bool IsCrossServer => m_rankType == CSRankIDCommonList.RANKID_PLAYER_CROSS_SVR_CONSUME_ACT;

    public override ModalType GetModalType() => ModalType.NormalType;

    public override bool NeedBlur() => true;

    /// <param name="type">0 for this server's ranking, 1 for the cross-server one.</param>
    public void InitRankType(uint type)
    {
        m_rankType = type == 0 ? CSRankIDCommonList.RANKID_PLAYER_CONSUME_ACT : CSRankIDCommonList.RANKID_PLAYER_CROSS_SVR_CONSUME_ACT;
        Refresh();
        if (RankConfigMgr.Instance.GetRankCfgById(m_rankType) is { } cfg)
            PlayerRankNetMgr.Instance.PlayerRankReq(m_rankType, cfg.MaxRecord);
    }

    protected override void BindMemberProperty()
    {
        m_ranks.ShowsSects = true;
        m_btnRule.Clicked.Add(static () => CommonRuleUI.Open(TextDefine.ID_TIPS_CROSS_SERVER_CONSUMER_RANKINGS));
    }

    protected override void RegisterEvent() => AddUIEvent(IPlayerRankUI_Event.OnPlayerRankChanged, Refresh);

    /// <summary>Lets the buttons of the home screen check again whether the event is still open.</summary>
    protected override void OnCreate() => GameEvent.Get<ICommUI>().OnActivityOpenChg();

    protected override void OnDestroy() => Data.ClearALLRank();

    /// <summary>Counts down to the event's end, then to the end of the time for which the ranking is still shown.</summary>
    private void ShowTime()
    {
        var schedule = ActivityDataMgr.Instance;
        var activity = IsCrossServer ? ActivityType.ACTIVITY_TYPE_CROSS_SVR_CONSUM_RANK : ActivityType.ACTIVITY_TYPE_CONSUM_RANK;
        var entry = schedule.GetActivityEntry(activity) ?? schedule.GetDelayActivityEntry(activity);
        var end = (long)(entry?.EndTime ?? 0);
        var lastShown = end + (entry?.DelayTime ?? 0);
        m_timeLeft.CountTo(lastShown, left => FormatTimeLeft(left, (int)(left - (lastShown - end))));
    }

    private static string FormatTimeLeft(int shown, int running)
    {
        if (shown == 0)
            return G.R(TextDefine.ID_LABEL_WELFARE_ACTIVE_TIME_END);

        var (text, left) = running > 0 ? (TextDefine.ID_LABEL_CONSU_RANK_TIME, running) : (TextDefine.ID_LABEL_CONSU_RANK_END_TIP, shown);
        return G.R(text, TimeUtil.GetFormatTime(left, FormatTimeType.ChineseDayHourMinSecType, " : "));
    }

    private void Refresh()
    {
        var places = Data.GetPlayerCostRankList(m_rankType);
        var tiers = Data.GetConsumeRankAwardLis(m_rankType);
        var own = Data.GetCurTypeSelfInfo(m_rankType);
        var rank = IsCrossServer ? own?.Ranking ?? 0 : CostRankData.GetOwnRank(places);
        ShowTime();
        m_ranks.ShowRanks(m_rankType, tiers, places, rank);
        if (own is not null)
            m_textNeed.Text = FormatShortfall(own, rank, tiers.LastOrDefault()?.Minimum ?? own.SpecParam.FirstOrDefault());
    }

    /// <param name="own">Its first parameter is what the player has spent.</param>
    private string FormatShortfall(CSSelfInfo own, int rank, int least)
    {
        if (rank == 1)
            return G.R(TextDefine.ID_LABEL_SPENDING_NOBODY_ABOVE);

        // The cross-server ranking sends the shortfall itself.
        if (IsCrossServer && own.SpecParam is [_, _, not 0 and var shortfall, ..])
            return G.R(TextDefine.ID_LABEL_CONSU_RANK_NEED_COST, shortfall);

        if (rank == 0)
            return G.R(TextDefine.ID_LABEL_CONSU_RANK_LOW_COST, least);

        if (Data.GetPlayerCostRankDataByRank(m_rankType, rank - 1) is not { } above)
            return "";

        var need = above.PlayerData is { } holder ? holder.SpecParam.FirstOrDefault() + 1 : above.LowCost;
        return G.R(TextDefine.ID_LABEL_CONSU_RANK_NEED_COST, need - own.SpecParam.FirstOrDefault());
    }
}
