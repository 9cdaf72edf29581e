using net;
using ResDef;

namespace Q9Game;

/// <param name="Need">The sum that must be topped up. It identifies the tier to the server, too.</param>
/// <param name="Title">Title from the server; empty where the window words it itself.</param>
public sealed record TopUpTier(int Need, CSBootyAwardList Rewards, string Title = "");

/// <summary>Rewards of an event for topping up while it lasts, with the player's progress.</summary>
public sealed class TopUpRewards
{
    private readonly HashSet<int> m_taken = [];

    /// <summary>The tiers, the lowest first.</summary>
    public TopUpTier[] CumuChargeActEntryList { get; private set; } = [];

    /// <summary>The sum that the player has topped up during the event.</summary>
    public int CurCumuMoneyNum { get; private set; }

    /// <summary>Whether a reward can be claimed.</summary>
    public bool HasRedDot => CumuChargeActEntryList.Any(tier => CurCumuMoneyNum >= tier.Need && !GetGiftIsRwardByDangwei(tier.Need));

    /// <summary>Whether the reward for this sum was claimed.</summary>
    public bool GetGiftIsRwardByDangwei(int cumuMoneyNum) => m_taken.Contains(cumuMoneyNum);

    /// <summary>Converts the tier for a list, with the player's progress.</summary>
    /// <param name="claim">Requests the reward of a sum from the server.</param>
    /// <param name="otherwise">State while too little has been topped up.</param>
    public Tier ToTier(TopUpTier tier, Action<int> claim, TierState otherwise = TierState.Waiting)
    {
        var state = Tier.StateOf(GetGiftIsRwardByDangwei(tier.Need), CurCumuMoneyNum >= tier.Need, otherwise);
        var row = new Tier(tier.Title, tier.Rewards, state, () => claim(tier.Need))
        {
            Progress = (CurCumuMoneyNum, tier.Need),
            Icon = UICommonCfg.GetCurrencyIconName(CurrencyType.CURRENCY_DIAMOND),
        };
        return row.WithoutOldProgress;
    }

    public void SetTiers(IEnumerable<TopUpTier> tiers) => CumuChargeActEntryList = [.. tiers.OrderBy(static tier => tier.Need)];

    public void SetProgress(int sum, IEnumerable<int> taken)
    {
        CurCumuMoneyNum = sum;
        m_taken.Clear();
        m_taken.UnionWith(taken);
    }

    public void Clear()
    {
        SetTiers([]);
        SetProgress(0, []);
    }
}
