/*
 * Offers one gift for one service and tells the game whether it was taken. Describe sends the
 * offer, the claim handler gives the gift, and Report sends its state. Claim and Report both use
 * Today(role) with the number c_service, which is how a taken gift shows up as received.
 */
using net;
using PracticeServer.Activity;
using PracticeServer.Items;
using PracticeServer.Rules;
using ResDef;

namespace PracticeServer.Platform;

/// <summary>Thanks the player each day for keeping the game on his desktop, where it is from the start.</summary>
public sealed class ChannelServiceRules : Festival
{
    /// <summary>
    /// The description, the claim and the report must agree on these numbers, or the game can't
    /// match the state to its entry.
    /// </summary>
    private const uint c_channel = 1, c_service = 1;

    /// <summary>
    /// Both shown and given from this one array, so the offer can't differ from the gift.
    /// </summary>
    private static readonly Prize[] s_gift = [Gifts.Gold(2000), Gifts.Iron(3)];

    /// <summary>
    /// The last argument is the condition for the claim: the request must name the service offered
    /// here.
    /// </summary>
    public ChannelServiceRules() : base(FuncType.FUNC_TYPE_CHANNEL_SERVICE) =>
        OnClaim<CSChannelServiceAwardReq, CSChannelServiceAwardRes>((player, req) => Today(player.Role).Take(c_service, s_gift, req.ServiceNO == c_service));

    public override ActivityType[] Festivals => [ActivityType.ACTIVITY_TYPE_CHANNEL_SERVICE];

    protected override void Describe(Player player) => player.Push<CSNotifyChannelServiceCfg>(push =>
    {
        push.CfgList[push.CfgCnt++] = new() { ID = c_channel, ChannelName = "desktop" };
        var entry = push.BootyCfgList[push.BootyCfgCnt++];
        (entry.ID, entry.ServiceNO, entry.FunctionType, entry.IsDailyReset) = (c_channel, c_service, (uint)ChannelFunctionType.CHANNELFUNCTION_TYPE_COLLECT, 1);
        (entry.MainTitle, entry.TitleName) = (player.Words("桌面有礼|Close at hand"), player.Words("桌面|Desktop"));
        entry.TitleDesc = player.Words("把游戏放在桌面上，每日可领一份谢礼。|Keep the game on your desktop, and take a gift each day.");
        entry.BootyAwardList.Show(s_gift);
    });

    protected override void Report(Player player) => player.Push<CSNotifyChannelServiceData>(push => push.AwardList[push.AwardCnt++] = new()
    {
        ID = c_channel,
        ServiceNO = c_service,
        State = (byte)(Today(player.Role).Has(c_service) ? ChannelServiceAwardState.Received : ChannelServiceAwardState.NoReceived),
    });
}
