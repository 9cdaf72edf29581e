using net;

namespace Q9Game;

public sealed partial class PlayerRankDataMgr
{
    private readonly Dictionary<CSRankIDCommonList, CSConsumeRankActBootyEntry[]> m_consumeRankAwards = [];

    public void SetConsumeRankAwards(CSRankIDCommonList type, CSConsumeRankActBootyEntry[] tiers)
    {
        m_consumeRankAwards[type] = tiers;
        GameEvent.Get<IPlayerRankUI>().OnPlayerRankChanged();
    }

    public CSConsumeRankActBootyEntry[] GetConsumeRankAwardLis(CSRankIDCommonList type) => m_consumeRankAwards.GetValueOrDefault(type) ?? [];

    /// <summary>The rewarded places of a spending ranking.</summary>
    public List<CostRankData> GetPlayerCostRankList(CSRankIDCommonList type)
    {
        if (RankConfigMgr.Instance.GetRankCfgById(type) is not { } cfg) return [];
        var places = CostRankData.Fill(GetConsumeRankAwardLis(type).Select(static tier => (tier.Ranklow, tier.RankHigh, tier.MinConsume)), GetCurTypeRankList(type));
        return [.. places.Take(cfg.MaxShow > 0 ? cfg.MaxShow : cfg.MaxRecord)];
    }
}

/// <summary>A place that only a player who has reached its least value can hold.</summary>
/// <param name="PlayerData">Null while it is vacant.</param>
public sealed record CostRankData(int Rank, int LowCost, CSPlayerRankData? PlayerData)
{
    /// <summary>A player who is short of a place is offered the next one.</summary>
    public static IEnumerable<CostRankData> Fill(IEnumerable<(int First, int Last, int Least)> tiers, IEnumerable<CSPlayerRankData> players)
    {
        var waiting = new Queue<CSPlayerRankData>(players);
        foreach (var (first, last, least) in tiers)
        {
            for (var rank = first; rank <= last; rank++) yield return new(rank, least, waiting.TryPeek(out var next) && next.SpecParam[0] >= least ? waiting.Dequeue() : null);
        }
    }
}
