using ResDef;

namespace PracticeServer;

/// <summary>A task of a festival. What the hero has done since the season began counts.</summary>
public sealed record FestivalTask(Goal Goal, int Need, params Prize[] Prizes)
{
    /// <summary>The currency to spend, for tasks about spending.</summary>
    public CurrencyType Currency => Goal == Goal.SpendGold ? CurrencyType.CURRENCY_GOLD : CurrencyType.CURRENCY_DIAMOND;

    public string Text(Player player) => player.Localize(Goal switch
    {
        Goal.ReachLevel => $"达到{Need}级|Reach level {Need}",
        Goal.Visit => $"登录{Need}天|{(Need == 1 ? "Log in" : $"Log in on {Need} days")}",
        Goal.WinLevel => $"赢得{Need}场主线战斗|Win {Counted("story stage")}",
        Goal.KillMonster => $"击败{Need}名敌人|Defeat {Need} enemies",
        Goal.SpendGold => $"消耗{Need}金币|Spend {Need} Gold",
        Goal.SpendDiamond => $"消耗{Need}玉叶子|Spend {Need} Jade",
        Goal.SpendStamina => $"消耗{Need}体力|Spend {Need} Stamina",
        Goal.OpenBox => $"从宝箱获得{Need}件宝物|Draw {Counted("prize")} from chests",
        Goal.Tour => $"领取{Need}次游历收获|Claim your travels' finds{(Need == 1 ? "" : $" {Need} times")}",
        Goal.Chat => $"发言{Need}次|Send {Counted("chat message")}",
        _ => throw new InvalidOperationException($"No festival has words for {Goal}."),
    });

    /// <summary>The level for which an earlier version gave the reward; null for none.</summary>
    public int? FormerLevel { get; init; }

    public int Progress(Player player) => FormerLevel is { } level && LevelAtUpdate.Reaches(player.Role, level)
        ? Need
        : player.Role.GetProgress(Goal, 0, player.Role.GetThisSeason<Deeds>());

    public bool IsDone(Player player) => Progress(player) >= Need;

    private string Counted(string thing) => Need == 1 ? $"a {thing}" : $"{Need} {thing}s";
}
