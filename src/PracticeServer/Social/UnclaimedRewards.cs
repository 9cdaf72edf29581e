namespace PracticeServer;

/// <summary>Mails the rewards that the hero hadn't claimed when their event or their day ended.</summary>
public static class UnclaimedRewards
{
    /// <summary>
    /// Called first at each login and on each new day. Sends one letter for what begins anew every day, and after the end of a season one for each event.
    /// Looks only once at each day that has ended: what the hero unlocks today, or joins, he didn't have then.
    /// </summary>
    public static void Send(Player player)
    {
        var role = player.Role;
        var season = Season.Of(player.Role).Number;
        if (role.LastDay is not { } last)
            return;

        var settled = role.Get<SettledDay>();
        var today = role.Today;
        if ((settled.Day, settled.Next) == (last, today))
            return;

        List<(string Title, Prize Prize)> unclaimed = [];
        List<Feature> left = [];
        role.LookBack(last, () =>
        {
            left.AddRange(RequestDispatcher.ShownTo(player).Where(feature =>
                feature.Button is { } button && FuncOpenRules.IsOpen(role, button) && FuncOpenRules.IsOpen(role, feature.Gate)));
            left.ToArray().TryForEach(player, (feature, player) =>
            {
                var name = FuncOpenRules.NameOf(feature.Button!.Value);
                Prize[] daily = [.. feature.TakeUnclaimedOfDay(player)];
                Prize[] seasonal = Season.Of(role).Number == season ? [] : [.. feature.TakeUnclaimed(player)];

                // These come last: what fails before leaves the rewards unclaimed, and the next login of the day tries again.
                unclaimed.AddRange(daily.Select(static prize => ("上次的酬劳|Rewards from last time", prize)));
                unclaimed.AddRange(seasonal.Select(prize => (name, prize)));
                left.Remove(feature);
            });
        });
        if (left.Count == 0)
        {
            settled.Day = last;
            settled.Next = today;
        }

        foreach (var letter in unclaimed.GroupBy(static reward => reward.Title, static reward => reward.Prize))
            Mail(player, letter.Key, letter);
    }

    /// <param name="title">The name of what the rewards belong to, in both languages.</param>
    public static void Mail(Player player, string title, IEnumerable<Prize> prizes) =>
        player.Mail(title, "这些奖励尚未领取，现在一并送上。|These rewards were still unclaimed, so here they are.", [.. prizes.MergeEqual()]);

    /// <summary>The day whose unclaimed rewards were mailed last, and the day on which they were. After a clock that was wrong, both may come again.</summary>
    private sealed class SettledDay
    {
        public DateOnly Day, Next;
    }
}
