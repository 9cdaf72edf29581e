/*
 * Stores chat lines and pushes them to players who are online. Spread is the entry: a line with To
 * 0 is public and goes into the town's history and the speaker's own Said, any other into the
 * Lines of both sides. Hear then decides per player whether the line is shown. Recall rebuilds the
 * town's history from the Said of a hero.
 */
using net;

namespace PracticeServer;

/// <summary>A hero's saved chat messages, private and public.</summary>
public sealed class Whispers
{
    public List<Speech> Lines = [];

    /// <summary>What he has said in public.</summary>
    public List<Speech> Said = [];

    /// <summary>
    /// Changes only what the partner wrote; the hero's own lines count as read in Hear anyway.
    /// </summary>
    public void Read(ulong partner) => Lines.FindAll(line => line.From == partner).ForEach(static line => line.IsUnread = false);

    public void Forget(ulong roleId) => Lines.RemoveAll(line => line.From == roleId || line.To == roleId);
}

/// <summary>Brings what is said to those who may hear it.</summary>
public static class Speaking
{
    private const int c_mostKept = 60;

    public static IEnumerable<Player> Present(this GameServer server) => server.Players.Where(static player => player.RoleId != 0);

    public static void Spread(this GameServer server, Speech speech)
    {
        speech.IsUnread = speech.To != 0;
        if (speech.To == 0)
        {
            Keep(server.Town.Speeches, speech);
            // A line with a card isn't saved with its speaker, so Recall can't bring it back.
            if (speech.Card == 0 && server.FindHero(speech.From) is { } speaker && !speaker.IsTownsfolk()) Keep(speaker.Of<Whispers>().Said, speech);
            foreach (var player in server.Present()) player.Hear(speech);
            return;
        }

        foreach (var role in new[] { speech.From, speech.To }.Select(server.Hero).Where(static role => !role.IsTownsfolk()))
        {
            Keep(role.Of<Whispers>().Lines, speech);
            server.FindRole(role.Base.RoleID)?.Hear(speech);
        }
    }

    /// <summary>Puts the public messages saved with a hero back into the chat history, which is empty after a server restart.</summary>
    public static void Recall(this GameServer server, Role role)
    {
        var speeches = server.Town.Speeches;
        // Except keeps lines that are still in the history from appearing twice. ToList must run
        // before Clear, because the query reads the same list.
        var all = role.Of<Whispers>().Said.Except(speeches).Concat(speeches).OrderBy(static speech => speech.Time).TakeLast(c_mostKept).ToList();
        speeches.Clear();
        speeches.AddRange(all);
    }

    public static void Hear(this Player player, Speech speech)
    {
        var isOwn = speech.From == player.RoleId;
        // For the hero's own private line the profile shown is the partner's, so that it lands in
        // that conversation; otherwise it is the speaker's.
        if (player.Server.FindHero(isOwn && speech.To != 0 ? speech.To : speech.From) is not { } shown || player.Role.HasBlocked(speech.From)) return;
        if (speech.Channel == CS_CHAT_TYPE.CS_CHAT_WORLD && !shown.IsTownsfolk() && shown.Base.WorldID != player.Role.Base.WorldID) return;
        var card = player.Server.Town.Cards.GetValueOrDefault(speech.Card);
        // A line whose card the town no longer has is dropped.
        if (speech.Card != 0 && card is null) return;
        player.Push<CSChatNotifySpeak>(push =>
        {
            var item = push.ChatItemData[push.ChatItmeCnt++];
            shown.Tell(item.RoleBaseData);
            (item.ChatType, item.Time, item.IsSender) = ((byte)speech.Channel, speech.Time, (byte)(isOwn ? 1 : 0));
            item.IsRead = (byte)(isOwn || !speech.IsUnread ? 1 : 0);
            item.Text = Townsfolk.IsTownsfolk(speech.From) ? player.Words(speech.Text) : speech.Text;
            (item.VoiceID, item.VoiceUrl, item.VoiceTime) = (speech.VoiceId, speech.VoiceUrl, speech.VoiceTime);
            if (card is null) return;
            (item.IsTeamCard, item.TeamCardData) = (1, new() { TeamCardID = speech.Card, LevelID = card.Level, LevelDiffcult = card.Difficulty });
        });
    }

    /// <summary>The longest conversation loses its oldest line: nobody can talk so much that what others have said is gone.</summary>
    private static void Keep(List<Speech> lines, Speech speech)
    {
        lines.Add(speech);
        // From + To is the same in both directions, so a private talk forms one group; public
        // lines, with To 0, group by speaker. With 61 lines, 40 from one talk and 21 from another,
        // the talk of 40 loses its first.
        if (lines.Count > c_mostKept) lines.Remove(lines.GroupBy(static line => line.From + line.To).MaxBy(static talk => talk.Count())!.First());
    }
}
