namespace PracticeServer;

/// <summary>
/// Sends the day's free gifts together, so that a hero needn't collect them in one window after another. The welcome letter, which comes first, has those that
/// he starts with. What opens later that day he collects himself, and gets to know the windows.
/// </summary>
public static class DailyLetter
{
    /// <summary>Claims the gifts and mails them. Called at each login and on each new day; what was claimed earlier isn't sent again.</summary>
    /// <param name="unclaimed">What the hero had earned on his last day.</param>
    public static void Send(Player player, Prize[] unclaimed)
    {
        var isNewcomer = Season.Of(player.Role) is { Number: 1, Day: 1 } || player.Role.Get<Mailbox>().LastId == 0;
        Prize[] gifts = [.. unclaimed.Concat(isNewcomer ? [] : TakeGifts(player)).MergeEqual()];
        if (gifts.Length == 0)
            return;

        player.Mail("今日好礼|Today's gifts",
            unclaimed.Length == 0
                ? "驿站替你收下了这些好礼，随时可取。|The post station has collected these gifts for you: take them whenever you like."
                : "驿站替你收下了这些好礼，上次未领的酬劳也在其中，随时可取。"
                    + "|The post station has collected today's gifts for you, and what you had earned but not claimed. Take them whenever you like.",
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
