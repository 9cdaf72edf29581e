using net;
using ResDef;

namespace Q9Game;

/// <summary>The goal of spending a sum of a currency.</summary>
/// <param name="Level">Identifies the tier to the server.</param>
public readonly record struct SpendingGoal(int Level, byte Currency, int Sum)
{
    public string CurrencyName => UICommonCfg.GetCurrencyName((CurrencyType)Currency);
}

/// <param name="Title">Title from the server; empty where the window words it itself.</param>
public sealed record SpendingTier(SpendingGoal Goal, CSBootyAwardList Rewards, string Title = "");

/// <summary>Rewards of an event for spending currencies while it lasts, with the player's progress.</summary>
public sealed class SpendingRewards
{
    private readonly Dictionary<byte, int> m_spent = [];

    /// <summary>Goals whose reward was claimed. A tier whose goal has changed since then counts as new.</summary>
    private readonly HashSet<SpendingGoal> m_taken = [];

    public SpendingTier[] Tiers { get; private set; } = [];

    /// <summary>Server time when spending stops counting.</summary>
    public int CurCostActiveTime { get; private set; }

    /// <summary>The sum of a currency that the player has spent during the event.</summary>
    public int GetCostNumByCurrencyType(byte type) => m_spent.GetValueOrDefault(type);

    /// <summary>Whether the reward of the goal was claimed.</summary>
    public bool GetIsAwardByCostLevel(SpendingGoal goal) => m_taken.Contains(goal);

    /// <summary>Whether a reward can be claimed.</summary>
    public bool IsHavaDoneActive() =>
        Tiers.Any(tier => GetCostNumByCurrencyType(tier.Goal.Currency) >= tier.Goal.Sum && !GetIsAwardByCostLevel(tier.Goal));

    /// <summary>Converts the tier for a list, with the player's progress.</summary>
    /// <param name="claim">Requests the reward of a level from the server.</param>
    public Tier ToTier(SpendingTier tier, Action<int> claim)
    {
        var (level, currency, sum) = tier.Goal;
        return Tier.ForCount(tier.Title, GetCostNumByCurrencyType(currency), sum, tier.Rewards, GetIsAwardByCostLevel(tier.Goal), Claim) with
        {
            Icon = UICommonCfg.GetCurrencyIconName((CurrencyType)currency),
        };

        void Claim()
        {
            if (Offers.Check(TimeUtil.GetServerSeconds() < CurCostActiveTime, TextDefine.ID_LABEL_WELFARE_ACTIVE_TIME_END_AWARD))
                claim(level);
        }
    }

    public void SetTiers(IEnumerable<SpendingTier> tiers, int endTime)
    {
        Tiers = [.. tiers];
        CurCostActiveTime = endTime;
    }

    public void SetProgress(IEnumerable<(byte Currency, int Sum)> spent, IEnumerable<SpendingGoal> taken)
    {
        m_spent.Clear();
        foreach (var (currency, sum) in spent)
            m_spent[currency] = sum;

        m_taken.Clear();
        m_taken.UnionWith(taken);
    }

    public void Clear()
    {
        SetTiers([], 0);
        SetProgress([], []);
    }
}
