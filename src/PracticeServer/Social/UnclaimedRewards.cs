namespace PracticeServer;

/// <summary>Mails the rewards that the hero hadn't claimed when their event or their day ended.</summary>
public static class UnclaimedRewards
{
    /// <summary>Called first at each login and on each new day. After the end of a season it sends one letter for each event.</summary>
    /// <returns>What was unclaimed on the hero's last day and begins anew every day. It comes with the <see cref="DailyLetter"/>.</returns>
    public static Prize[] Send(Player player)
    {
        var (role, season) = (player.Role, Season.Of(player.Role).Number);
        if (role.LastDay is not { } last) return [];
        List<(string Event, Prize Prize)> ofSeason = [];
        List<Prize> ofDay = [];
        role.LookBack(last, () => RequestDispatcher.ShownTo(player).TryForEach(player, (feature, player) =>
        {
            if (feature.Button is not { } button || !FuncOpenRules.IsOpen(role, button) || !FuncOpenRules.IsOpen(role, feature.Gate)) return;
            var name = FuncOpenRules.NameOf(button);
            Prize[] daily = [.. feature.TakeUnclaimedOfDay(player)];
            Prize[] seasonal = Season.Of(role).Number == season ? [] : [.. feature.TakeUnclaimed(player)];

            // These come last: what fails before leaves the rewards unclaimed, and the next login of the day tries again.
            ofDay.AddRange(daily);
            ofSeason.AddRange(seasonal.Select(prize => (name, prize)));
        }));
        foreach (var letter in ofSeason.GroupBy(static reward => reward.Event, static reward => reward.Prize)) Mail(player, letter.Key, letter);
        return [.. ofDay];
    }

    /// <param name="title">The name of what the rewards belong to, in both languages.</param>
    public static void Mail(Player player, string title, IEnumerable<Prize> prizes) =>
        player.Mail(title, "这些奖励尚未领取，现在一并送上。|These rewards were still unclaimed, so here they are.", [.. prizes.MergeEqual()]);
}
