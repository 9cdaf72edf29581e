using ResDef;

namespace PracticeServer;

/// <summary>Mails what the hero had earned in an event and not claimed when it ended.</summary>
public static class UnclaimedRewards
{
    /// <summary>
    /// Called first at each login and on each new day. After the end of a season it sends one letter for each event. Looks only once at each season that has
    /// ended: what the hero unlocks today, he didn't have then.
    /// </summary>
    public static void Send(Player player)
    {
        var role = player.Role;
        var season = Season.Of(role).Number;
        if (role.LastDay is not { } last)
            return;

        var settled = role.Get<SettledDay>();
        var today = role.Today;
        if ((settled.Day, settled.Next) == (last, today))
            return;

        List<(FuncType Event, Prize Prize)> unclaimed = [];
        List<Feature> left = [];
        role.LookBack(last, () =>
        {
            if (Season.Of(role).Number == season)
                return;

            // Earlier versions had these two in other seasons. They owe nothing to a hero who wasn't there.
            var moved = RequestDispatcher.Features.Where(static feature => feature is ThemeShopRules or XianJunBaoKuRules);
            left.AddRange(RequestDispatcher.ShownTo(player).Union(moved).Where(feature =>
                feature.Button is { } button && FuncOpenRules.IsOpen(role, button) && FuncOpenRules.IsOpen(role, feature.Gate)));
            left.ToArray().TryForEach(player, (feature, player) =>
            {
                unclaimed.AddRange(feature.TakeUnclaimed(player).ToList().Select(prize => (feature.Button!.Value, prize)));

                // This comes last: what fails before leaves the rewards unclaimed, and the next login of the day tries again.
                left.Remove(feature);
            });
        });
        if (left.Count == 0)
        {
            settled.Day = last;
            settled.Next = today;
        }

        foreach (var letter in unclaimed.GroupBy(static reward => reward.Event, static reward => reward.Prize))
        {
            player.Mail(
                FuncOpenRules.NameOf(letter.Key),
                "这些奖励尚未领取，现在一并送上。|These rewards were still unclaimed, so here they are.",
                [.. letter.MergeEqual()]);
        }
    }

    /// <summary>The day whose unclaimed rewards were mailed last, and the day on which they were. After a clock that was wrong, both may come again.</summary>
    private sealed class SettledDay
    {
        public DateOnly Day, Next;
    }
}
