namespace PracticeServer;

/// <summary>
/// Sends the day's free gifts together, so that a hero needn't collect them in one window after another. The welcome letter, which comes first, has those that
/// he starts with. What opens later that day he collects himself, and gets to know the windows.
/// </summary>
public static class DailyLetter
{
    /// <summary>Claims the gifts and mails them. Called at each login and on each new day; what was claimed earlier isn't sent again.</summary>
    public static void Send(Player player)
    {
        if (Season.Of(player.Role) is { Number: 1, Day: 1 } || player.Role.Get<Mailbox>().LastId == 0)
            return;

        var gifts = TakeGifts(player);
        if (gifts.Length == 0)
            return;

        player.Mail(
            "今日好礼|Today's gifts",
            "驿站替你收下了这些好礼，随时可取。|The post station has collected these gifts for you: take them whenever you like.",
            gifts);
    }

    /// <summary>Claims all gifts that are due today.</summary>
    public static Prize[] TakeGifts(Player player)
    {
        List<Prize> gifts = [];
        RequestDispatcher.ShownTo(player).TryForEach(player, (feature, player) => gifts.AddRange(feature.TakeDailyGifts(player)));
        return [.. gifts.MergeEqual()];
    }
}
