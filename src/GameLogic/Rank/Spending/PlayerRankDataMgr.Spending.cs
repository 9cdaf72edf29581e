using net;

namespace Q9Game;

/// <summary>The rewards of the spending rankings, and who holds their ranks.</summary>
public sealed partial class PlayerRankDataMgr
{
    private readonly Dictionary<CSRankIDCommonList, RankTier[]> m_consumeRankAwards = [];

    public void SetConsumeRankAwards(CSRankIDCommonList type, CSConsumeRankActBootyEntry[] tiers)
    {
        m_consumeRankAwards[type] = Array.ConvertAll(tiers, static tier => new RankTier(tier.Ranklow, tier.RankHigh, tier.MinConsume, tier.BootyAwardList));
        GameEvent.Get<IPlayerRankUI>().OnPlayerRankChanged();
    }

    public RankTier[] GetConsumeRankAwardLis(CSRankIDCommonList type) => m_consumeRankAwards.GetValueOrDefault(type) ?? [];

    /// <summary>The rewarded ranks of a spending ranking, with their holders.</summary>
    public List<CostRankData> GetPlayerCostRankList(CSRankIDCommonList type)
    {
        if (RankConfigMgr.Instance.GetRankCfgById(type) is not { } cfg)
            return [];

        var places = CostRankData.AssignRanks(GetConsumeRankAwardLis(type), GetCurTypeRankList(type));
        return [.. places.Take(cfg.MaxShow > 0 ? cfg.MaxShow : cfg.MaxRecord)];
    }

    /// <summary>
    /// The minimum and the holder of a rank. In the cross-server ranking it also works for ranks below the listed ones: their minimum is that of the
    /// next better tier. For the rank before a tier's last one it finds none.
    /// </summary>
    public CostRankData? GetPlayerCostRankDataByRank(CSRankIDCommonList type, int rank)
    {
        if (GetPlayerCostRankList(type).Find(place => place.Rank == rank) is { } listed)
            return listed;

        var tiers = GetConsumeRankAwardLis(type);
        var below = Array.FindIndex(tiers, tier => tier.First <= rank + 1 && rank + 1 < tier.Last);
        return type == CSRankIDCommonList.RANKID_PLAYER_CROSS_SVR_CONSUME_ACT && below >= 0 ? new(rank, tiers[Math.Max(0, below - 1)].Minimum, null) : null;
    }
}

/// <summary>A rank with a minimum value, and its holder.</summary>
/// <param name="PlayerData">Null for a vacant rank.</param>
public sealed record CostRankData(int Rank, int LowCost, CSPlayerRankData? PlayerData)
{
    /// <summary>The player's rank; 0 if he holds none.</summary>
    public static int GetOwnRank(List<CostRankData> places) =>
        places.Find(static place => place.PlayerData is { } entry && ActorHelper.IsSelfRoleId(entry.BaseData.RoleID))?.Rank ?? 0;

    /// <summary>Gives each rank to the next player who has reached its minimum. The other ranks stay vacant.</summary>
    public static IEnumerable<CostRankData> AssignRanks(IEnumerable<RankTier> tiers, IEnumerable<CSPlayerRankData> players)
    {
        var waiting = new Queue<CSPlayerRankData>(players);
        foreach (var (first, last, least, _) in tiers)
        {
            for (var rank = first; rank <= last; rank++)
            {
                var isHeld = waiting.TryPeek(out var next) && next.SpecParam.FirstOrDefault() >= least;
                yield return new(rank, least, isHeld ? waiting.Dequeue() : null);
            }
        }
    }
}
