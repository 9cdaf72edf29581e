namespace PracticeServer;

/// <summary>Mails the rewards that the hero hadn't claimed when their event ended.</summary>
public static class UnclaimedRewards
{
    /// <summary>Called first at each login and on each new day. After the end of a season it sends one letter for each event.</summary>
    public static void Send(Player player)
    {
        var (role, season) = (player.Role, Season.Of(player.Role).Number);
        if (role.LastDay is not { } last) return;
        List<(string Event, Prize Prize)> unclaimed = [];
        role.LookBack(last, () =>
        {
            if (Season.Of(role).Number == season) return;
            RequestDispatcher.ShownTo(player).TryForEach(player, (feature, player) =>
            {
                if (feature.Button is not { } button || !FuncOpenRules.IsOpen(role, button) || !FuncOpenRules.IsOpen(role, feature.Gate)) return;
                var name = FuncOpenRules.NameOf(button);
                Prize[] prizes = [.. feature.TakeUnclaimed(player)];

                // Nothing may fail after this line, because then the rewards are unclaimed again.
                unclaimed.AddRange(prizes.Select(prize => (name, prize)));
            });
        });
        foreach (var letter in unclaimed.GroupBy(static reward => reward.Event, static reward => reward.Prize)) Mail(player, letter.Key, letter);
    }

    /// <param name="title">The name of what the rewards belong to, in both languages.</param>
    public static void Mail(Player player, string title, IEnumerable<Prize> prizes) =>
        player.Mail(title, "这些奖励尚未领取，现在一并送上。|These rewards were still unclaimed, so here they are.", [.. prizes.MergeEqual()]);
}
