using net;
using ResDef;
using static ResDef.ActivityType;

namespace PracticeServer;

/// <summary>
/// Help, reminders, channel accounts (Platform/Help, Platform/Reminders, Platform/BindAccount). Sends what only some channels and hosts
/// offer: customer service, reminders, cards that lead to a reward, and the reward for binding a channel account.
/// </summary>
public sealed class HostRules : Feature
{
    /// <summary>Shortest time between two questions whether the game may send reminders.</summary>
    private const uint c_secondsBetweenQuestions = ServerClock.DaySeconds;

    /// <summary>Id of the sign-in's window in the table of ways.</summary>
    private const uint c_wayToSignIn = 7001;

    private static readonly Prize[] s_forBinding = [Prize.Diamond(100)];

    public override ActivityType[] ActivitiesFor(Player player) => player.Edition switch
    {
        { IsInVideoHost: true } => [ACTIVITY_TYPE_DOUYIN_CUSTOMERSERVICE],
        { IsInChatHost: true } => [ACTIVITY_TYPE_WECHAT_CUSTOMERSERVICE],
        { Channel: Regions.Channel } => [ACTIVITY_TYPE_WECOM_SERVICE, ACTIVITY_TYPE_FEEDBACK_BUTTON, ACTIVITY_TYPE_VN_DEL_ACCOUNT],
        _ => [],
    };

    public override void OnRoleLogin(Player player)
    {
        if (player.Edition.Channel == Regions.Channel)
        {
            player.Push<CSNotifyAccountBindActCfg>(static push =>
            {
                push.IsOpen = 1;
                push.BootyLists.AddPrizes(s_forBinding);
            });
            player.Push<CSNotifyAccountBindActData>(static _ => { });
        }

        if (player.Edition.IsInVideoHost)
            player.Push<CSNotifyDouyinPushCardData>(static push => push.CardList.Add(new() { CardID = "signin", JumpID = c_wayToSignIn }));

        if (player.Edition.IsInChatHost)
            player.Push<CSNotifyWechatSubscribeCfg>(static push => (push.IsCloseAuth, push.AllowAuthTimeRange) = (1, c_secondsBetweenQuestions));
    }
}
