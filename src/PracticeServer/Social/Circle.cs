using net;
using ResDef;

namespace PracticeServer;

/// <summary>A hero's friends, friend requests and blocked players, by role id.</summary>
public sealed class Circle
{
    public List<ulong> Friends = [], Applicants = [], Blocked = [];

    /// <summary>Received stamina gifts that haven't been collected, by sender.</summary>
    public Dictionary<ulong, int> Gifts = [];

    /// <summary>Whether the first friend requests from bots were created.</summary>
    public bool IsKnown;

    /// <summary>Removes deleted heroes.</summary>
    /// <returns>Whether there were any.</returns>
    public bool Forget(Predicate<ulong> isDeleted)
    {
        var count = Friends.RemoveAll(isDeleted) + Applicants.RemoveAll(isDeleted) + Blocked.RemoveAll(isDeleted);
        return count + Gifts.Keys.Where(id => isDeleted(id)).ToList().Count(Gifts.Remove) > 0;
    }
}

/// <summary>The stamina gifts that a hero has sent and collected today.</summary>
public sealed class FriendGifts
{
    public Dictionary<ulong, int> Sent = [];
    /// <summary>Number of gifts collected.</summary>
    public int Taken;
}

/// <summary>Fills and sends the lists of friends, applicants, blocked players and stamina gifts.</summary>
public static class FriendLists
{
    public static FriendConfig Limits => Tables<FriendConfig>.Rows[0];

    public static bool HasBlocked(this Role role, ulong other) => role.Get<Circle>().Blocked.Contains(other);

    public static void FillFriendEntries(this Player player, List<CSOneFriendData> entries, int most, IEnumerable<Role> roles)
    {
        foreach (var role in roles.Take(most))
        {
            var entry = entries.AddNew();
            role.FillProfile(entry.RoleBaseData);
            entry.IsOnline = Flag(player.Server.IsOnline(role));
            entry.IsBattle = Flag(role.Get<Progress>().Battle is not null);
            entry.SendCnt = (ushort)player.Role.GetToday<FriendGifts>().Sent.GetValueOrDefault(role.Base.RoleID);
        }
    }

    public static IEnumerable<Role> FindRoles(this Player player, IEnumerable<ulong> ids) => ids.Select(player.Server.FindRole).OfType<Role>();

    public static void FillFriends(this Player player, CSFriendDataRes res)
    {
        var today = player.Role.GetToday<FriendGifts>();
        res.IsAll = 1;
        res.SendTotalCnt = (ushort)today.Sent.Values.Sum();
        res.GetTiLiVal = (ushort)today.Taken;
        player.FillFriendEntries(res.FriendData, CSFriendDataRes.FriendDataMax, player.FindRoles(player.Role.Get<Circle>().Friends));
    }

    public static void FillApplicants(this Player player, CSFriendApplyListRes res)
    {
        res.IsAll = 1;
        player.FillFriendEntries(res.ApplyList, CSFriendApplyListRes.ApplyListMax, player.FindRoles(player.Role.Get<Circle>().Applicants));
    }

    public static void FillBlocked(this Player player, CSQueryBlackListDataRes res) =>
        player.FillFriendEntries(res.BlackList, CSQueryBlackListDataRes.BlackListMax, player.FindRoles(player.Role.Get<Circle>().Blocked));

    public static void FillGifts(this Player player, CSFriendTiLiListRes res)
    {
        var gifts = player.Role.Get<Circle>().Gifts;
        res.IsAll = 1;
        foreach (var giver in player.FindRoles(gifts.Keys).Take(CSFriendTiLiListRes.FriendListMax))
        {
            var entry = res.FriendList.AddNew();
            giver.FillProfile(entry.RoleBaseData);
            entry.IsOnline = Flag(player.Server.IsOnline(giver));
            entry.RecvCnt = (ushort)gifts[giver.Base.RoleID];
        }
    }

    /// <summary>Sends the friend lists to the hero's client after a change, if he is online.</summary>
    public static void PushFriendLists(this GameServer server, Role role)
    {
        if (server.FindPlayer(role.Base.RoleID) is not { } player)
            return;

        player.Push<CSFriendDataRes>(player.FillFriends);
        player.Push<CSFriendApplyListRes>(player.FillApplicants);
        player.Push<CSFriendTiLiListRes>(player.FillGifts);
    }

    /// <summary>Shows the hero's friends whether he is online, his name, power and portrait: their clients don't ask when the list opens.</summary>
    public static void UpdateForFriends(this GameServer server, Role role)
    {
        foreach (var friend in role.Get<Circle>().Friends.Select(server.FindPlayer).OfType<Player>())
            friend.Push<CSFriendDataRes>(friend.FillFriends);
    }

    private static byte Flag(bool isSo) => (byte)(isSo ? 1 : 0);
}
