namespace PracticeServer;

/// <summary>Mails the reward for a rank when a board's period has ended.</summary>
public static class RankMail
{
    /// <returns>The player's rank; 0 for none.</returns>
    public static int PlaceOf(this Board board, Player player) => board.Ranking(player.Server).FindIndex(entry => entry.Hero == player.Role) + 1;

    /// <summary>Mails the reward for the player's current rank, if there is one.</summary>
    public static void MailPrize(this Board board, Player player, string title, IEnumerable<(int First, int Last, uint Booty)> bands)
    {
        var place = board.PlaceOf(player);
        var earned = bands.FirstOrDefault(band => band.First <= place && place <= band.Last).Booty;
        if (earned > 0)
            player.MailPlace(title, place, Prize.Booty(earned));
    }

    /// <summary>Mails the reward for a rank. The text names the hero's last day in that round, because he may have been away for long.</summary>
    /// <param name="place">The rank; 0 when an older save holds only the reward.</param>
    public static void MailPlace(this Player player, string title, int place, Prize[] prizes)
    {
        var day = player.Role.LastDay ?? Season.Today.AddDays(-1);
        var text = place > 0
            ? $"{day:yyyy年M月d日}那一期，你是第{place}名。|Your rank in the round of {day:yyyy-M-d}: {place}"
            : $"这是你{day:yyyy年M月d日}那一期名次的奖励。|Here is the reward for your rank in the round of {day:yyyy-M-d}.";
        player.Mail(title, text, prizes);
    }
}
