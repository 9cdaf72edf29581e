using Engine;
using net;

namespace Q9Game;

/// <summary>A range of ranks, the minimum value for them, and their rewards.</summary>
public sealed record RankTier(int First, int Last, int Minimum, CSBootyAwardList Rewards);

/// <summary>
/// A leaderboard without titles, whose ranks have a minimum value, with a second tab for their rewards. Bound to a <c>TieredRanks</c> node of the template.
/// </summary>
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

    /// <summary>Shown above the minimum value of a vacant rank.</summary>
    public TextDefine? VacantTip { get; set; }

    public void ShowRanks(CSRankIDCommonList type, RankTier[] tiers, List<CostRankData> places, int ownPlace, long? ownScore = null)
    {
        m_type = type;
        m_places = places;
        AdjustIconNum(m_tiers, tiers.Length, m_tfTiers, m_itemTier);
        foreach (var (row, tier) in m_tiers.Zip(tiers))
        {
            row.SetValue(tier);
            ShowMedalColours(row, tier.First);
        }

        m_self.ShowSelf(type, ownPlace, ownScore);
        m_self.HideTitle();
        if (ShowsSects)
            m_self.ShowSectAndMinimum(MenPaiDataMgr.Instance.GetCurMenPaiId());

        ShowTab();
    }

    /// <summary>Text for the minimum that a rank requires.</summary>
    public static string FormatLeast(long minimum) => G.R(TextDefine.ID_LABEL_RANK_AT_LEAST, minimum);

    protected override void BindMemberProperty() => m_toggleAwards.Changed.Add(_ => ShowTab());

    private void ShowTab()
    {
        m_goAwards.SetActive(m_toggleAwards.IsOn);
        m_list.Show(!m_toggleAwards.IsOn);
        if (m_list.Visible)
            m_list.SetItems(m_places.Count, (row, i) => ShowPlace(row, m_places[i]));
    }

    private void ShowPlace(RankRow row, CostRankData place)
    {
        var least = place.LowCost > 0 ? FormatLeast(place.LowCost) : "";
        if (place.PlayerData is null)
            row.ShowVacant(m_type, place.Rank, VacantTip is { } tip ? $"{G.R(tip)}\n{place.LowCost}" : least);
        else
            row.Refresh(m_type, place.PlayerData, place.Rank);

        row.HideTitle();
        ShowMedalColours(row, place.Rank);
        if (ShowsSects)
            row.ShowSectAndMinimum(place.PlayerData?.BaseData.MenPaiID, place.PlayerData is null ? "" : least);
    }

    /// <summary>Rows of the first three spenders have the colours of their medals.</summary>
    private void ShowMedalColours(UIBase row, int rank)
    {
        if (ShowsSects)
            UICommonCfg.SetSprite(row.gameObject.Get<Image>(), UICommonCfg.GetRankImgBgByXiaoFei(rank));
    }
}

/// <summary>A range of ranks, with its minimum and its rewards.</summary>
public sealed class RankTierRow : UIWindowWidget
{
    [Child] private RewardRow m_rewards;
    private Image m_imgMedal;
    private ZorText m_textRank, m_textLeast;

    public void SetValue(RankTier tier)
    {
        var hasMedal = tier.First == tier.Last && tier.First <= RankPodium.Places;
        m_imgMedal.SceneObject.SetActive(hasMedal);
        if (hasMedal)
            UICommonCfg.SetSprite(m_imgMedal, UICommonCfg.GetRankImg(tier.First));

        m_textRank.Text = hasMedal ? "" : G.R(TextDefine.ID_LABEL_RANK_FROM_TO, tier.First, tier.Last);
        m_textLeast.Text = TieredRanks.FormatLeast(tier.Minimum);
        m_rewards.ShowRewards(tier.Rewards);
    }
}
