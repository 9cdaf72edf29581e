/*
 * Finds a hero's place on a board and mails him the booty of the prize range that holds it.
 */
using PracticeServer.Friend;
using PracticeServer.Items;
using PracticeServer.Rank;
using PracticeServer.Rules;

namespace PracticeServer.Trial;

public static class RankPrizes
{
    /// <summary>Mails what the hero's place on the board earns, if he has one.</summary>
    public static void MailPrize(this Board board, Player player, string title, IEnumerable<(int First, int Last, uint Booty)> prizes)
    {
        // A hero who isn't on the board gives -1 + 1 = 0, which lies below any range that starts
        // at 1.
        var rank = board.Ranking(player.Server).FindIndex(entry => entry.Hero == player.Role) + 1;
        // Without a fitting range the default entry has booty 0, so the pattern fails and no mail
        // is sent.
        if (prizes.FirstOrDefault(prize => prize.First <= rank && rank <= prize.Last) is { Booty: > 0 } earned)
            player.Mail(title, $"你在上一期名列第{rank}。|You took place {rank} in the last period.", Prize.Booty(earned.Booty));
    }
}
