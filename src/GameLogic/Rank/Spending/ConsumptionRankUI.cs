using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>Who has spent most while the event runs, what the places bring, and what the player lacks for the next.</summary>
public sealed class ConsumptionRankUI : UIWindow
{
    private readonly List<ConsumptionAwardItem> m_tiers = [];
    [Child] private UILoopListViewWidget<RankRow> m_list;
    [Child] private RankRow m_self;
    [Child] private TimeLeftLabel m_timeLeft;
    private ZorText m_textNeed;
    private Toggle m_toggleAwards;
    private Transform m_tfTiers;
    private SceneObject m_goAwards, m_itemTier;
    private Button m_btnClose, m_btnRule;
    private CSRankIDCommonList m_rankType;

    private static PlayerRankDataMgr Data => PlayerRankDataMgr.Instance;

    private bool IsCrossServer => m_rankType == CSRankIDCommonList.RANKID_PLAYER_CROSS_SVR_CONSUME_ACT;

    public override ModalType GetModalType() => ModalType.NormalHaveClose;

    public override bool NeedBlur() => true;

    /// <param name="type">0 for this server's ranking, 1 for that of all.</param>
    public void InitRankType(uint type)
    {
        m_rankType = type == 0 ? CSRankIDCommonList.RANKID_PLAYER_CONSUME_ACT : CSRankIDCommonList.RANKID_PLAYER_CROSS_SVR_CONSUME_ACT;
        ShowTime(IsCrossServer ? ActivityType.ACTIVITY_TYPE_CROSS_SVR_CONSUM_RANK : ActivityType.ACTIVITY_TYPE_CONSUM_RANK);
        Refresh();
        if (RankConfigMgr.Instance.GetRankCfgById(m_rankType) is { } cfg) PlayerRankNetMgr.Instance.PlayerRankReq(m_rankType, cfg.MaxRecord);
    }

    protected override void BindMemberProperty()
    {
        m_btnClose.Clicked.Add(Close);
        m_btnRule.Clicked.Add(static () => CommonRuleUI.Open(TextDefine.ID_TIPS_CROSS_SERVER_CONSUMER_RANKINGS));
        m_toggleAwards.Changed.Add(_ => Refresh());
    }

    protected override void RegisterEvent() => AddUIEvent(IPlayerRankUI_Event.OnPlayerRankChanged, Refresh);

    private void ShowTime(ActivityType activity)
    {
        var schedule = ActivityDataMgr.Instance;
        if (schedule.IsActivityDelayDisappear(activity) && schedule.GetDelayActivityEntry(activity) is { } ended)
        {
            m_timeLeft.CountTo(ended.EndTime + ended.DelayTime, static left => G.R(TextDefine.ID_LABEL_CONSU_RANK_END_TIP, TimeUtil.GetFormatTimeAuto(left, ":")));
            return;
        }

        m_timeLeft.CountTo(activity);
    }

    private void Refresh()
    {
        var (places, tiers) = (Data.GetPlayerCostRankList(m_rankType), Data.GetConsumeRankAwardLis(m_rankType));
        m_goAwards.SetActive(m_toggleAwards.IsOn);
        m_list.Show(!m_toggleAwards.IsOn);
        AdjustIconNum(m_tiers, tiers.Length, m_tfTiers, m_itemTier);
        foreach (var (item, tier) in m_tiers.Zip(tiers)) item.SetValue(tier);
        if (m_list.Visible) m_list.SetItems(places.Count, (row, i) => ShowPlace(row, places[i]));
        if (Data.GetCurTypeSelfInfo(m_rankType) is not { } own) return;
        var rank = IsCrossServer ? own.Ranking : places.Find(static place => place.PlayerData is { } entry && ActorHelper.IsSelfRoleId(entry.BaseData.RoleID))?.Rank ?? 0;
        m_self.ShowSelf(m_rankType, rank);
        m_textNeed.Text = WriteNeed(own, rank, places.Find(place => place.Rank == rank - 1), tiers.LastOrDefault()?.MinConsume ?? 0);
    }

    private void ShowPlace(RankRow row, CostRankData place)
    {
        if (place.PlayerData is null) row.ShowVacant(m_rankType, place.Rank, $"≥ {place.LowCost}");
        else row.Refresh(m_rankType, place.PlayerData, place.Rank);
    }

    private string WriteNeed(CSSelfInfo own, int rank, CostRankData? above, int least)
    {
        if (rank == 1) return G.R(TextDefine.LabelId21180310);
        if (IsCrossServer && own.SpecParam[2] != 0) return G.R(TextDefine.ID_LABEL_CONSU_RANK_NEED_COST, own.SpecParam[2]);
        return above is null
            ? G.R(TextDefine.ID_LABEL_CONSU_RANK_LOW_COST, least)
            : G.R(TextDefine.ID_LABEL_CONSU_RANK_NEED_COST, ((above.PlayerData?.SpecParam[0] + 1) ?? above.LowCost) - own.SpecParam[0]);
    }
}

/// <summary>What a range of places brings.</summary>
public sealed class ConsumptionAwardItem : UIWindowWidget
{
    [Child] private RewardRow m_rewards;
    private Image m_imgMedal;
    private ZorText m_textRank, m_textLeast;

    public void SetValue(CSConsumeRankActBootyEntry tier)
    {
        var hasMedal = tier.Ranklow == tier.RankHigh && tier.Ranklow <= RankPodium.Places;
        m_imgMedal.SceneObject.SetActive(hasMedal);
        if (hasMedal) UICommonCfg.SetSprite(m_imgMedal, UICommonCfg.GetRankImg(tier.Ranklow));
        (m_textRank.Text, m_textLeast.Text) = (hasMedal ? "" : $"{tier.Ranklow}-{tier.RankHigh}", $"≥ {tier.MinConsume}");
        m_rewards.ShowRewards(tier.BootyAwardList);
    }
}
