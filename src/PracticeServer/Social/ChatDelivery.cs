using net;

namespace PracticeServer;

/// <summary>A hero's saved chat messages, private and public.</summary>
public sealed class Whispers
{
    /// <summary>The hero's private messages, sent and received.</summary>
    public List<Speech> Lines = [];

    /// <summary>The hero's public messages.</summary>
    public List<Speech> Said = [];

    public void MarkAsRead(ulong partner) => Lines.FindAll(line => line.From == partner).ForEach(static line => line.IsUnread = false);

    public bool Includes(ulong roleId) => Lines.Exists(line => line.From == roleId || line.To == roleId);

    public void RemoveMessages(ulong roleId) => Lines.RemoveAll(line => line.From == roleId || line.To == roleId);
}

/// <summary>Delivers chat messages to the players who may read them.</summary>
public static class ChatDelivery
{
    /// <summary>Number of messages in the public history, and in each of a hero's lists.</summary>
    private const int c_maxKept = 60;

    /// <summary>Adds a message to the history and sends it to its readers: to all players, or to the two of a private talk.</summary>
    public static void SendMessage(this GameServer server, Speech speech)
    {
        speech.IsUnread = speech.To != 0;
        if (speech.To == 0)
        {
            AddMessage(server.Town.Speeches, speech);
            if (speech.Card == 0 && server.FindRole(speech.From) is { } speaker && !speaker.IsBot())
                AddMessage(speaker.Get<Whispers>().Said, speech);

            foreach (var player in server.Playing)
                player.PushMessage(speech);

            return;
        }

        foreach (var role in new[] { speech.From, speech.To }.Select(server.GetRole).Where(static role => !role.IsBot()))
        {
            AddMessage(role.Get<Whispers>().Lines, speech);
            server.FindPlayer(role.Base.RoleID)?.PushMessage(speech);
        }
    }

    /// <summary>Puts the public messages that are saved with the heroes back into the chat history, which is empty after a server restart.</summary>
    public static void RestorePublicMessages(this GameServer server)
    {
        var speeches = server.Town.Speeches;
        var heroes = server.Save.Accounts.Accounts.SelectMany(static account => account.Roles.Values);
        var all = heroes.SelectMany(static role => role.Get<Whispers>().Said).Concat(speeches).OrderBy(static speech => speech.Time).ToList();
        speeches.Clear();
        all.ForEach(speech => AddMessage(speeches, speech));
    }

    /// <summary>Sends a message to a player, unless he has blocked the sender or plays on another server than a message for one server.</summary>
    public static void PushMessage(this Player player, Speech speech)
    {
        var isOwn = speech.From == player.RoleId;
        if (player.Server.FindRole(isOwn && speech.To != 0 ? speech.To : speech.From) is not { } shown || player.Role.HasBlocked(speech.From))
            return;

        if (speech.Channel == CS_CHAT_TYPE.CS_CHAT_WORLD && !shown.IsBot() && shown.Base.WorldID != player.Role.Base.WorldID)
            return;

        var card = player.Server.Town.Cards.GetValueOrDefault(speech.Card);
        if (speech.Card != 0 && card is null)
            return;

        player.Push<CSChatNotifySpeak>(push =>
        {
            var item = push.ChatItemData.AddNew();
            shown.FillProfile(item.RoleBaseData);
            item.ChatType = (byte)speech.Channel;
            item.Time = speech.Time;
            item.IsSender = (byte)(isOwn ? 1 : 0);
            item.IsRead = (byte)(isOwn || !speech.IsUnread ? 1 : 0);
            item.Text = Bots.IsBot(speech.From) ? player.Localize(speech.Text) : speech.Text;
            item.VoiceID = speech.VoiceId;
            item.VoiceUrl = speech.VoiceUrl;
            item.VoiceTime = speech.VoiceTime;
            if (card is null)
                return;

            item.IsTeamCard = 1;
            item.TeamCardData = new() { TeamCardID = speech.Card, LevelID = card.Level, LevelDiffcult = card.Difficulty };
        });
    }

    /// <summary>
    /// Adds a message. When there are too many, the longest conversation loses its oldest, so that nobody can push out what others have said.
    /// </summary>
    private static void AddMessage(List<Speech> lines, Speech speech)
    {
        lines.Add(speech);
        if (lines.Count > c_maxKept)
            lines.Remove(lines.GroupBy(static line => line.From + line.To).MaxBy(static talk => talk.Count())!.First());
    }
}
