using Engine;
using net;

namespace Q9Game;

/// <summary>A range of places, the least that they take, and what they bring.</summary>
public sealed record RankTier(int First, int Last, int Least, CSBootyAwardList Rewards);

/// <summary>A board whose places take a least value, and behind a second tab what they bring. Lives on a <c>TieredRanks</c> of the template.</summary>
public sealed class TieredRanks : UIWindowWidget
{
    private readonly List<RankTierRow> m_tiers = [];
    [Child] private UILoopListViewWidget<RankRow> m_list;
    [Child] private RankRow m_self;
    private Toggle m_toggleAwards;
    private Transform m_tfTiers;
    private SceneObject m_goAwards, m_itemTier;
    private List<CostRankData> m_places = [];
    private CSRankIDCommonList m_type;

    public bool ShowsSects { get; set; }

    /// <summary>Stands above the least value of a vacant place.</summary>
    public TextDefine? VacantTip { get; set; }

    public void ShowRanks(CSRankIDCommonList type, RankTier[] tiers, List<CostRankData> places, int ownPlace, long? ownScore = null)
    {
        (m_type, m_places) = (type, places);
        AdjustIconNum(m_tiers, tiers.Length, m_tfTiers, m_itemTier);
        foreach (var (row, tier) in m_tiers.Zip(tiers))
        {
            row.SetValue(tier);
            Dress(row, tier.First);
        }

        m_self.ShowSelf(type, ownPlace, ownScore);
        if (ShowsSects) m_self.ShowStake(MenPaiDataMgr.Instance.GetCurMenPaiId());
        ShowTab();
    }

    protected override void BindMemberProperty() => m_toggleAwards.Changed.Add(_ => ShowTab());

    private void ShowTab()
    {
        m_goAwards.SetActive(m_toggleAwards.IsOn);
        m_list.Show(!m_toggleAwards.IsOn);
        if (m_list.Visible) m_list.SetItems(m_places.Count, (row, i) => ShowPlace(row, m_places[i]));
    }

    private void ShowPlace(RankRow row, CostRankData place)
    {
        var least = place.LowCost > 0 ? $"≥ {place.LowCost}" : "";
        if (place.PlayerData is null) row.ShowVacant(m_type, place.Rank, VacantTip is { } tip ? $"{G.R(tip)}\n{place.LowCost}" : least);
        else row.Refresh(m_type, place.PlayerData, place.Rank);
        Dress(row, place.Rank);
        if (ShowsSects) row.ShowStake(place.PlayerData?.BaseData.MenPaiID, place.PlayerData is null ? "" : least);
    }

    /// <summary>The first three spenders have their medals' colours.</summary>
    private void Dress(UIBase row, int rank)
    {
        if (ShowsSects) UICommonCfg.SetSprite(row.gameObject.Get<Image>(), UICommonCfg.GetRankImgBgByXiaoFei(rank));
    }
}

public sealed class RankTierRow : UIWindowWidget
{
    [Child] private RewardRow m_rewards;
    private Image m_imgMedal;
    private ZorText m_textRank, m_textLeast;

    public void SetValue(RankTier tier)
    {
        var hasMedal = tier.First == tier.Last && tier.First <= RankPodium.Places;
        m_imgMedal.SceneObject.SetActive(hasMedal);
        if (hasMedal) UICommonCfg.SetSprite(m_imgMedal, UICommonCfg.GetRankImg(tier.First));
        m_textRank.Text = hasMedal ? "" : G.R(TextDefine.ID_LABEL_RANK_FROM_TO, tier.First, tier.Last);
        m_textLeast.Text = $"≥ {tier.Least}";
        m_rewards.ShowRewards(tier.Rewards);
    }
}
