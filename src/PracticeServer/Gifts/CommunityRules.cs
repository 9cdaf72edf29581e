using net;
using ResDef;

namespace PracticeServer;

/// <summary>
/// Players' group (Gifts/PlayersGroup). Sends the number of the players' group, with a red dot until the hero has looked at it. There is no function
/// for it, so it unlocks with the official welfare.
/// </summary>
public sealed class CommunityRules : Festival
{
    public CommunityRules() : base(FuncType.FUNC_TYPE_OFFICIAL_WELFARE) =>
        OnRequest<CSJoinGroupActClickReq, CSJoinGroupActClickRes>((player, _, _) => AllTime(player.Role)[0] = 1);

    public override ActivityType[] Activities => [ActivityType.ACTIVITY_TYPE_JOIN_GROUP_ACT];

    public override string SavedAs => "PlayersGroupRules";

    public override bool IsFor(Player player) => player.Edition.HasChannel;

    protected override void PushConfig(Player player) => player.Push<CSNotifyJoinGroupActCfg>(push => push.QQ = player.Localize("江湖茶馆|The tea house"));

    protected override void PushProgress(Player player) => player.Push<CSNotifyJoinGroupActData>(push => push.IsClick = Flag(AllTime(player.Role).Has(0)));
}
