/*
 * Rewards a hero for sharing the game and for the friends who join through him. At a new hero's
 * first login, ThankInviter adds his id to the inviter's Invited.Heroes, and the rest derives from
 * that list: friend counts, chapters, the group and, searched backwards, a hero's own inviter. The
 * claim handlers each decide whether a deed is done, then hand ClaimReward the list that remembers
 * such claims. PushState reports shares and friends, while PushGroup reports the group.
 */
using net;
using ResDef;

namespace PracticeServer;

/// <summary>
/// Better together, buy together (Platform/BetterTogether, Platform/BuyTogether). Thanks heroes for sharing the game in a chat, for every friend who
/// comes by it, and for each chapter that one of them reaches. The first of them form a group, for which there is no offer yet.
/// </summary>
public sealed class WechatInviteRules : Feature
{
    /// <summary>Ids of the client: what is shared (its WXShellType), and the parameter with the size of a group.</summary>
    private const uint c_gameShare = 1, c_groupShare = 8, c_sizeParam = 1;

    /// <summary>
    /// Includes the captain, so a full group is he and two friends.
    /// </summary>
    private const int c_groupSize = 3;

    /// <summary>Number of friends for whom a hero is thanked: the client remembers no more. Anybody can name him when creating an account.</summary>
    private const int c_mostFriends = 30;

    private static readonly Prize[] s_forShare = [Prize.Gold(2000)], s_forFriend = [Prize.Diamond(50)], s_forChapter = [Prize.Diamond(20), Prize.Gold(2000)];

    public WechatInviteRules()
    {
        On<CSWechatInviteShareSuccReq, CSWechatInviteShareSuccRes>(static (player, _, _) =>
        {
            player.Role.GetToday<SharesToday>().Count++;
            PushState(player);
        });
        On<CSWechatInviteTaskRewardReq, CSWechatInviteTaskRewardRes>(static (player, req, res) =>
        {
            var today = player.Role.GetToday<SharesToday>();
            // A ShareCount of 1 is the only one that can be claimed. The claim is remembered in
            // the day's record, so it can be made again on another day.
            ClaimReward(player, today.Thanked, req.ShareCount, req.ShareCount == 1 && today.Count > 0, res.BootyAwardList, s_forShare);
        });
        On<CSWechatInviteInviteRewardReq, CSWechatInviteInviteRewardRes>(static (player, req, res) =>
        {
            var invited = player.Role.Get<Invited>();
            // Each friend count is a claim of its own: with four friends, 1 to 4 can be claimed
            // once each. Beyond 30 friends the limit stays at 30.
            var isReached = req.InviteCount > 0 && req.InviteCount <= Math.Min(invited.Heroes.Count, c_mostFriends);
            ClaimReward(player, invited.Thanked, req.InviteCount, isReached, res.BootyAwardList, s_forFriend);
        });
        On<CSWechatInviteChapterRewardReq, CSWechatInviteChapterRewardRes>(static (player, req, res) =>
        {
            var isReached = req.ReachNum == 1 && FriendsOf(player).Any(friend => ChapterOf(friend) >= req.ChapterID);
            // The test for 0 is needed because ChapterOf gives 0 for a friend who has won nothing,
            // who would otherwise satisfy a request for chapter 0.
            ClaimReward(player, player.Role.Get<Invited>().Chapters, req.ChapterID, req.ChapterID > 0 && isReached, res.BootyAwardList, s_forChapter);
        });
        On<CSGroupBuyingGetDataReq>(static (player, _) => PushGroup(player));
    }

    public override ActivityType[] ActivitiesFor(Player player) => player.Edition.IsInChatHost ? [ActivityType.ACTIVITY_TYPE_WECHAT_GROUP_BUYING] : [];

    public override void OnRoleLogin(Player player)
    {
        if (!player.Edition.IsHosted)
            return;

        player.Push<CSNotifyWechatInviteCfg>(push =>
            push.ShowCfgList.Add(new() { ID = 1, Type = c_gameShare, Desc = player.Localize("来江湖找我！|Meet me in the Jianghu!") }));
        // A LastLogout of 0 marks a hero who has not yet left the game, so older heroes can't be
        // counted as new friends.
        if (player.Role.LastLogout == 0)
            ThankInviter(player);

        PushState(player);
        // Any host gets the invitations above, but just the chat host gets the group below.
        if (!player.Edition.IsInChatHost)
            return;

        player.Push<CSNotifyGroupBuyingCfg>(push =>
        {
            push.ParamCfgList.Add(new() { ParamID = c_sizeParam, ParamValue = c_groupSize });
            push.ShowCfgList.Add(new() { ID = 1, Type = c_groupShare, Desc = player.Localize("三人同行，江湖更精彩！|Three see more of the world than one!") });
        });
        // Comes after ThankInviter, so that a hero who has just joined already finds his captain.
        PushGroup(player);
    }

    /// <summary>Counts a new hero for the player who invited him, but not for the player himself.</summary>
    private static void ThankInviter(Player player)
    {
        // Stops when the inviter can't be found, or when he is another hero of the same account.
        if (player.Server.FindRole(player.Edition.Inviter) is not { } inviter || player.Account.Roles.ContainsValue(inviter))
            return;

        // Keeps a hero from being counted twice, should he log in again before a logout is
        // recorded.
        if (InviterOf(player) is not null)
            return;

        inviter.Get<Invited>().Heroes.Add(player.RoleId);
        // The friend is saved in the inviter's role even when he is offline. Just an inviter who
        // is online is told now.
        if (player.Server.FindPlayer(player.Edition.Inviter) is { } present)
            PushState(present);

        if (!player.Edition.IsInChatHost)
            return;

        // Heroes already holds the new hero but not the captain. The first two friends give counts
        // of 1 and 2 and find a place; the third makes it 3 and is told that the team is full.
        var isFull = inviter.Get<Invited>().Heroes.Count >= c_groupSize;
        player.Push<CSGroupBuyingJoinGroupRes>(push => push.Result.Ret = isFull ? (int)RefusalReason.TeamFull : 0);
    }

    private static void ClaimReward(Player player, List<uint> thanked, uint deed, bool isDone, CSBootyAwardList shown, Prize[] prizes)
    {
        // Both checks throw before anything changes. The list passed in is the role's own, so
        // adding the deed to it is what saves the claim.
        Refusal.Unless(isDone, RefusalReason.NotYet);
        Refusal.Unless(!thanked.Contains(deed), RefusalReason.DoneAlready);
        thanked.Add(deed);
        player.Reward(shown, prizes);
        PushState(player);
    }

    /// <summary>
    /// No hero stores who invited him, so this searches the lists of all roles. The result is null
    /// when nobody invited him.
    /// </summary>
    private static Role? InviterOf(Player player) => player.Server.Everybody().FirstOrDefault(hero => hero.Get<Invited>().Heroes.Contains(player.RoleId));

    /// <summary>
    /// OfType drops the ids for which FindRole returns null. The order of joining is kept.
    /// </summary>
    private static IEnumerable<Role> FriendsOf(Player player) => player.Role.Get<Invited>().Heroes.Select(player.Server.FindRole).OfType<Role>();

    private static int ChapterOf(Role hero)
    {
        var won = hero.Get<Progress>().Won;
        // Takes the last won level in the order of Progress.Chapters, so a gap before it doesn't
        // matter. The result is 0 when none is won.
        return Progress.Chapters.LastOrDefault(level => won.ContainsKey(level.LevelID))?.ChapterID ?? 0;
    }

    private static void PushState(Player player) => player.Push<CSNotifyWechatInviteData>(push =>
    {
        var today = player.Role.GetToday<SharesToday>();
        var invited = player.Role.Get<Invited>();
        push.IsAll = 1;
        push.TodayShareCount = today.Count;
        foreach (var friend in FriendsOf(player).Take(c_mostFriends))
            push.InvitePlayerList.Add(new() { MaxChapter = ChapterOf(friend) });

        push.DailyTaskRewardList.AddRange(today.Thanked);
        // Just the message is cut to its limit; the saved list keeps every claim.
        push.InviteRewardList.AddRange(invited.Thanked.Take(CSNotifyWechatInviteData.InviteRewardListMax));
        // The ReachNum of 1 matches the only one that a chapter claim accepts.
        foreach (var chapter in invited.Chapters.Take(CSNotifyWechatInviteData.FinChapterRewardListMax))
            push.FinChapterRewardList.Add(new() { ChapterID = (int)chapter, ReachNum = 1 });
    });

    /// <summary>Sends the group. Its captain is the player who has invited the others.</summary>
    private static void PushGroup(Player player) => player.Push<CSNotifyGroupBuyingData>(push =>
    {
        // A hero without an inviter is the captain of his own group.
        var captain = InviterOf(player) ?? player.Role;
        // The captain goes in front before the cut to three, so the places go to him and the first
        // two friends who joined.
        var mates = captain.Get<Invited>().Heroes.Select(player.Server.FindRole).OfType<Role>().Prepend(captain).Take(c_groupSize).ToArray();
        push.HavePlayerData = 1;
        // A captain without friends gets a message with no captain id and no members.
        if (mates.Length == 1)
            return;

        push.CaptainRoleID = captain.Base.RoleID;
        push.IsFull = Convert.ToByte(mates.Length == c_groupSize);
        foreach (var mate in mates.Select(static mate => mate.Base))
        {
            push.PlayerList.Add(new()
            {
                RoleID = mate.RoleID,
                WorldID = mate.WorldID,
                Head = (ushort)mate.Head,
                HeadSex = mate.HeadSex,
                HeadURL = mate.HeadURL,
            });
        }
    });

    public sealed class Invited
    {
        public List<ulong> Heroes = [];

        /// <summary>Friend counts and chapters for which the hero was rewarded.</summary>
        public List<uint> Thanked = [], Chapters = [];
    }

    private sealed class SharesToday
    {
        public uint Count;
        public List<uint> Thanked = [];
    }
}
