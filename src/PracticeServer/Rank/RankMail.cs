namespace PracticeServer;

/// <summary>Mails the reward for a rank when a board's period has ended.</summary>
public static class RankMail
{
    /// <returns>The player's rank; 0 for none.</returns>
    public static int PlaceOf(this Board board, Player player) => board.Ranking(player.Server).FindIndex(entry => entry.Hero == player.Role) + 1;

    /// <summary>Mails the reward for the rank that the player had when his last round ended, if there is one.</summary>
    public static void MailPrize(this Board board, Player player, string title, IEnumerable<(int First, int Last, uint Booty)> bands)
    {
        var place = EndedRounds.TakeRank(player.Role, board) ?? board.PlaceOf(player);
        var earned = bands.FirstOrDefault(band => band.First <= place && place <= band.Last).Booty;
        if (earned > 0)
            player.MailPlace(title, place, Prize.Booty(earned));
    }

    /// <summary>Mails the reward for a rank. The text names no day, because the hero may have been away for long after the round.</summary>
    /// <param name="place">The rank; 0 when an older save holds only the reward.</param>
    public static void MailPlace(this Player player, string title, int place, Prize[] prizes)
    {
        var text = place > 0
            ? $"你上次参加的榜单已结算，名列第{place}，奖励随信附上。|Here is your reward. Your rank in the last round you joined: {place}"
            : "你上次参加的榜单已结算，名次奖励随信附上。|Here is the reward for your rank in the last round you joined.";
        player.Mail(title, text, prizes);
    }
}
