/*
 * Offers daily services tied to the player's channel, which all pay the same gift. Two entries in
 * the day's counts describe a service: one under its number when the gift has been taken, and one
 * under its number plus 100 when its step has been done. The finish request writes the second, and
 * the claim request tests it through IsDone before it takes the gift. PushConfig, PushProgress and
 * both requests choose from ServicesOf, so they agree on which services a player has.
 */
using net;
using ResDef;
using static net.ChannelFunctionType;

namespace PracticeServer;

/// <summary>
/// Desktop gift (Platform/DesktopGift). Rewards the player daily for keeping the game on his desktop. When another app hosts the game, he must add it to
/// the desktop first, and is also rewarded for sharing it, subscribing and visiting its community.
/// </summary>
public sealed class MiniGameActivityRules : Festival
{
    /// <summary>Number by which the client finds the services of its channel.</summary>
    private const uint c_channel = 1;

    /// <summary>Distance between the keys of a task's reward and its completion in the day's counts.</summary>
    private const int c_done = 100;

    private static readonly Prize[] s_gift = [Gifts.Gold(2000), Gifts.Iron(3)];

    private static readonly Service[] s_services =
    [
        new(1, CHANNELFUNCTION_TYPE_COLLECT, "桌面有礼|Desktop gift",
            "把游戏放在桌面上，每日可领一份谢礼。|Keep the game on your desktop, and claim a gift each day.", "添加|Add"),
        new(2, CHANNELFUNCTION_TYPE_SHARE, "分享有礼|Sharing", "把游戏分享给朋友。|Share the game with a friend.", "分享|Share"),
        new(3, CHANNELFUNCTION_TYPE_SUBSCRIBE, "订阅有礼|News", "订阅江湖的消息。|Follow the news of the Jianghu.", "订阅|Follow"),
        new(4, CHANNELFUNCTION_TYPE_GROUPPROFILE, "社区有礼|Community", "去玩家社区看看。|Visit the page of the game's players.", "前往|Go"),
    ];

    public MiniGameActivityRules() : base(FuncType.FUNC_TYPE_CHANNEL_SERVICE, Deed.SeeGuild)
    {
        // Sharing, number 2, is marked done under 102, which leaves entry 2 for its gift. The
        // entry is set to 1, not raised, so repeating the request changes nothing.
        OnRequest<CSChannelServiceFinReq, CSChannelServiceFinRes>((player, req, _) =>
            Today(player.Role)[c_done + Numbered(ServicesOf(player), req.ServiceNO).Number] = 1);
        OnClaim<CSChannelServiceAwardReq, CSChannelServiceAwardRes>((player, req) =>
            Today(player.Role).Take(req.ServiceNO, s_gift, IsDone(player, Numbered(ServicesOf(player), req.ServiceNO))));
    }

    public override ActivityType[] Festivals => [ActivityType.ACTIVITY_TYPE_CHANNEL_SERVICE];

    public override string SavedAs => "ChannelServiceRules";

    public override bool IsFor(Player player) => player.Edition.HasChannel;

    protected override void PushConfig(Player player) => player.Push<CSNotifyChannelServiceCfg>(push =>
    {
        push.CfgList.Add(new() { ID = c_channel, ChannelName = player.Edition.Channel });
        foreach (var service in ServicesOf(player))
        {
            var entry = push.BootyCfgList.AddNew();
            entry.ID = c_channel;
            entry.ServiceNO = service.Number;
            entry.FunctionType = (uint)service.Type;
            entry.IsDailyReset = 1;
            entry.MainTitle = player.Localize("每日谢礼|Daily thanks");
            entry.TitleName = player.Localize(service.Title);
            entry.TitleDesc = player.Localize(service.Text);
            entry.IconDesc = player.Localize(service.Button);
            entry.BootyAwardList.AddPrizes(s_gift);
        }
    });

    protected override void PushProgress(Player player) => player.Push<CSNotifyChannelServiceData>(push =>
    {
        foreach (var service in ServicesOf(player))
        {
            // Received must be tested first: a service whose gift was taken still counts as done,
            // and would otherwise show as ready to claim again.
            var state = Today(player.Role).Has(service.Number) ? ChannelServiceAwardState.Received
                : IsDone(player, service) ? ChannelServiceAwardState.NoReceived : ChannelServiceAwardState.NoReached;
            push.AwardList.Add(new() { ID = c_channel, ServiceNO = service.Number, State = (byte)state });
        }
    });

    /// <summary>
    /// Without a host just the first entry, the desktop gift, remains, so its place at the head of
    /// s_services matters.
    /// </summary>
    private static Service[] ServicesOf(Player player) => player.Edition.IsHosted ? s_services : s_services[..1];

    /// <summary>
    /// Without a host the gift is ready at once. In a host, the community visit is judged by the
    /// day's SeeGuild deeds, so an entry 104 has no effect on it. The others need their own entry,
    /// such as 101 for the desktop.
    /// </summary>
    private bool IsDone(Player player, Service service) => !player.Edition.IsHosted || (service.Type == CHANNELFUNCTION_TYPE_GROUPPROFILE
        ? player.Role.GetToday<Deeds>()[Deed.SeeGuild] > 0
        : Today(player.Role).Has(c_done + service.Number));

    private sealed record Service(uint Number, ChannelFunctionType Type, string Title, string Text, string Button);
}
