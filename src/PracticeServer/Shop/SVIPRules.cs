using net;
using ResDef;

namespace PracticeServer;

/// <summary>Steward (Shop/SVIP). Offers the personal service to heroes who have spent enough notes.</summary>
public sealed class SVIPRules : Feature
{
    private const int c_leastPaid = 100;

    public override ActivityType[] Activities => [ActivityType.ACTIVITY_TYPE_SUPER_VIP];

    public override void OnRoleLogin(Player player)
    {
        player.Push<CSSpuerVIPConfigNotify>(push =>
        {
            push.ServiceTitleIntroduction = player.Localize("专属管家，听候差遣|A steward of your own");
            push.ServiceIntroduction = player.Localize(
                "感谢少侠厚爱。管家云游在外，留下名帖一张。"
                + "|Thank you for your patronage. Your steward is on the road and has left his calling card.");
            push.ContactDescription = player.Localize("联系地址|Where to find him");
            push.ContactInformation = player.Localize("江湖驿站三号房|Post house, room three");
            push.ServiceHeadResource = Pictures.Address(player, Pictures.Steward);
            push.QRCodeResource = Pictures.Address(player, Pictures.Seal);
            push.FollowDescription = player.Localize("认准这方印|Know him by this seal");
        });
        PushState(player);
    }

    public override void OnDeed(Player player, Deed deed, int amount)
    {
        if (deed == Deed.Recharge) PushState(player);
    }

    private static void PushState(Player player) =>
        player.Push<CSSpuerVIPDataNotify>(push => push.IsOpen = (byte)(player.Role.Get<Deeds>()[Deed.Recharge] >= c_leastPaid ? 1 : 0));
}
