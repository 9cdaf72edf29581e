namespace PracticeServer;

/// <summary>The letter that pays a place on a board when its period is over.</summary>
public static class RankMail
{
    /// <returns>0 for none.</returns>
    public static int PlaceOf(this Board board, Player player) => board.Ranking(player.Server).FindIndex(entry => entry.Hero == player.Role) + 1;

    /// <summary>For the place that he holds now, if it earns anything.</summary>
    public static void MailPrize(this Board board, Player player, string title, IEnumerable<(int First, int Last, uint Booty)> bands)
    {
        var place = board.PlaceOf(player);
        var earned = bands.FirstOrDefault(band => band.First <= place && place <= band.Last).Booty;
        if (earned > 0) player.MailPlace(title, place, Prize.Booty(earned));
    }

    /// <param name="place">0 where an older save has kept only the prize.</param>
    public static void MailPlace(this Player player, string title, int place, Prize[] prizes)
    {
        var text = place > 0
            ? $"上一轮你名列第{place}。|Your rank in the last round: {place}"
            : "这是你上一轮名次的奖励。|Here is the reward for your rank in the last round.";
        player.Mail(title, text, prizes);
    }
}
