using net;

namespace PracticeServer;

/// <summary>State that all players share: chat, teams and invitations. Only the teams are saved.</summary>
/// <param name="teams">The saved list.</param>
public sealed class Town(List<Team> teams)
{
    /// <summary>The latest public chat messages.</summary>
    public List<Speech> Speeches { get; } = [];

    public List<Team> Teams => teams;

    public List<BountyTeam> BountyTeams { get; } = [];

    public List<Invitation> Invitations { get; } = [];

    /// <summary>Public team invitations that can still be accepted, by id.</summary>
    public Dictionary<int, Invitation> Cards { get; } = [];

    /// <summary>
    /// The last id of a public invitation. Begins with the time, because games that stay open while the server restarts remember the earlier ones.
    /// </summary>
    public int LastId { get; set; } = (int)GameServer.Now;

    /// <returns>An action that restores the current state.</returns>
    internal Action TakeSnapshot()
    {
        Action[] parts =
        [
            TakeSnapshot(Speeches), TakeSnapshot(Teams), TakeSnapshot(BountyTeams), TakeSnapshot(Invitations), TakeSnapshot(Cards),
            .. Teams.Select(static team => team.TakeSnapshot()),
            .. BountyTeams.Select(static team => team.TakeSnapshot()),
        ];
        return () => Array.ForEach(parts, static part => part());
    }

    /// <returns>An action that restores the list's current entries.</returns>
    internal static Action TakeSnapshot<T>(ICollection<T> list)
    {
        T[] entries = [.. list];
        return () =>
        {
            list.Clear();
            foreach (var entry in entries)
                list.Add(entry);
        };
    }
}

/// <summary>Removes a deleted hero from his team, from all red packets, and from the lists of his friends and of those who have blocked him.</summary>
public static class DeletedRoles
{
    public static void RemoveRole(this GameServer server, ulong roleId)
    {
        server.LeaveTeam(roleId);
        foreach (var packet in server.ListRedPackets())
            packet.Forget(roleId);

        foreach (var role in server.Everybody().Where(role => !role.IsBot() && role.Get<Circle>().Forget(id => id == roleId)))
        {
            server.PushFriendLists(role);
            if (server.FindPlayer(role.Base.RoleID) is { } player)
                player.Push<CSQueryBlackListDataRes>(player.FillBlocked);
        }
    }
}

/// <param name="To">Role id of the receiver; 0 for a public message.</param>
public sealed record Speech(CS_CHAT_TYPE Channel, ulong From, ulong To, string Text, uint Time)
{
    public string VoiceId { get; init; } = "";

    public string VoiceUrl { get; init; } = "";

    /// <summary>Length of the voice message in seconds.</summary>
    public int VoiceTime { get; init; }

    /// <summary>Id of the public team invitation that the message shows; 0 for none.</summary>
    public int Card { get; init; }

    /// <summary>Whether the receiver hasn't read this private message.</summary>
    public bool IsUnread { get; set; }
}

/// <param name="To">Role id of the invited hero; 0 for a public invitation.</param>
public sealed record Invitation(ulong From, ulong To, int Level, int Difficulty)
{
    /// <summary>Role ids of those whom the host has sent away since. A public invitation doesn't bring them back.</summary>
    public ulong[] SentAway { get; init; } = [];

    /// <summary>Invitations of the bots who were invited together with this player. They wait for his answer.</summary>
    public List<Invitation> WaitingBots { get; init; } = [];
}
