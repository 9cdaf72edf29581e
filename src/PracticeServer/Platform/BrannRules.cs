/*
 * Sends one news entry at login, for players whose edition has a channel. It keeps no state and
 * answers no requests.
 */
using net;
using ResDef;

namespace PracticeServer;

/// <summary>News (Platform/News). Sends the address of the community page.</summary>
public sealed class BrannRules : Feature
{
    public override ActivityType[] Activities => [ActivityType.ACTIVITY_TYPE_BRANN, ActivityType.ACTIVITY_TYPE_NAVER];

    public override bool IsFor(Player player) => player.Edition.HasChannel;

    public override void OnRoleLogin(Player player) => player.Push<CSNotifyBrannCfg>(push =>
    {
        var entry = push.CfgList.AddNew();
        // The same page fills all three address fields, so a change here reaches each of them.
        var page = player.Server.WebAddress + "/friends";
        entry.EntranceName = player.Localize("江湖志|News");
        entry.EntranceIcon = "icon_scroll";
        entry.BrannUrl = page;
        entry.OldSDKBrannUrl = page;
        entry.PullBrannUrl = page;
    });
}
