/*
 * Chooses the platform activities of an edition and, when a role of a hosted edition logs in,
 * pushes what that host needs: a sign-in card or subscription settings, then the invitation card
 * and the list of invited heroes. On a hero's first session ThankInviter writes the newcomer into
 * the inviter's own Invited record. TellInvited reads such a record back, for the player who logs
 * in and for an inviter who is found present.
 */
using net;
using PracticeServer.Login;
using PracticeServer.Rules;
using PracticeServer.World;
using ResDef;
using static ResDef.ActivityType;

namespace PracticeServer.Platform;

/// <summary>What only some editions hear of: customer service, reminders, cards that lead to a reward, and invitations.</summary>
public sealed class HostRules : Feature
{
    private const uint c_secondsBetweenQuestions = 24 * 3600, c_wayToSignIn = 7001, c_gameShare = 1;

    /// <summary>
    /// The arms are tried from the top, so the channel counts only for an edition in neither host.
    /// </summary>
    public override ActivityType[] ActivitiesFor(Player player) => player.Edition switch
    {
        { IsInVideoHost: true } => [ACTIVITY_TYPE_DOUYIN_CUSTOMERSERVICE],
        { IsInChatHost: true } => [ACTIVITY_TYPE_WECHAT_CUSTOMERSERVICE],
        { Channel: Regions.Channel } => [ACTIVITY_TYPE_WECOM_SERVICE, ACTIVITY_TYPE_FEEDBACK_BUTTON, ACTIVITY_TYPE_VN_DEL_ACCOUNT],
        _ => [],
    };

    public override void OnRoleLogin(Player player)
    {
        if (!player.Edition.IsHosted) return;
        if (player.Edition.IsInVideoHost)
            player.Push<CSNotifyDouyinPushCardData>(static push => push.CardList[push.CardCount++] = new() { CardID = "signin", JumpID = c_wayToSignIn });
        else player.Push<CSNotifyWechatSubscribeCfg>(static push => (push.IsCloseAuth, push.AllowAuthTimeRange) = (1, c_secondsBetweenQuestions));
        player.Push<CSNotifyWechatInviteCfg>(push =>
        {
            var share = push.ShowCfgList[push.ShowCfgCnt++];
            (share.ID, share.Type, share.Desc) = (1, c_gameShare, player.Words("来江湖找我！|Meet me in the JiangHu!"));
        });
        // Zero means that no logout was ever recorded, so a returning hero doesn't go through this
        // again.
        if (player.Role.LastLogout == 0) ThankInviter(player);
        TellInvited(player);
    }

    /// <summary>A new hero counts for one inviter, who isn't the player himself.</summary>
    private static void ThankInviter(Player player)
    {
        if (player.Server.FindHero(player.Edition.Inviter) is not { } inviter || player.Account.Roles.ContainsValue(inviter)) return;
        // Looks through the lists of all heroes, not just this inviter's, so a newcomer counts
        // once even if he logs in again with another inviter.
        if (player.Server.Everybody().Any(hero => hero.Of<Invited>().Heroes.Contains(player.RoleId))) return;
        inviter.Of<Invited>().Heroes.Add(player.RoleId);
        if (player.Server.FindRole(player.Edition.Inviter) is { } present) TellInvited(present);
    }

    private static void TellInvited(Player player) => player.Push<CSNotifyWechatInviteData>(push =>
    {
        push.IsAll = 1;
        // Ids that no longer lead to a hero drop out before Take, so they use up no places, and
        // Take keeps the count within the reply's array.
        foreach (var hero in player.Role.Of<Invited>().Heroes.Select(player.Server.FindHero).OfType<Role>().Take(push.InvitePlayerList.Length))
        {
            var won = hero.Of<Levels.Progress>().Won;
            // Takes the last won level in the order of Story, whatever gaps lie before it. A hero
            // who has won none is told as chapter 0.
            var furthest = Levels.Progress.Story.FindLast(level => won.ContainsKey(level.LevelID));
            push.InvitePlayerList[push.InvitePlayerCount++].MaxChapter = (int)(furthest?.ChapterID ?? 0);
        }
    });

    private sealed class Invited
    {
        public List<ulong> Heroes = [];
    }
}
