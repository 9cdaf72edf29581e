using net;
using ResDef;

namespace PracticeServer;

/// <summary>Steward (Shop/Steward). Offers the personal service to heroes who have spent enough notes.</summary>
public sealed class SVIPRules : Feature
{
    /// <summary>Notes that a hero must have spent in all.</summary>
    private const int c_leastPaid = 100;

    public override ActivityType[] Activities => [ActivityType.ACTIVITY_TYPE_SUPER_VIP];

    public override void OnRoleLogin(Player player)
    {
        player.Push<CSSpuerVIPConfigNotify>(push =>
        {
            push.ServiceTitleIntroduction = player.Localize("专属管家，听候差遣|Your own steward");
            push.ServiceIntroduction = player.Localize(
                "感谢少侠厚爱。凡有疑问或心愿，写信给管家便是。"
                + "|Thank you for all that you have bought! Whatever you wish to ask or to tell us, write to your steward.");
            push.ContactDescription = player.Localize("写信寄往|Write to him at");
            push.ContactInformation = player.Localize("江湖驿站三号房|The post house, room three");
            push.QRCodeResource = Pictures.Address(player, Pictures.Seal);
            push.FollowDescription = player.Localize("他的回信都盖这方印|His answers bear this seal");
        });
        PushState(player);
    }

    public override void OnDeed(Player player, Deed deed, int amount)
    {
        if (deed == Deed.Recharge)
            PushState(player);
    }

    private static void PushState(Player player) =>
        player.Push<CSSpuerVIPDataNotify>(push => push.IsOpen = (byte)(player.Role.Get<Deeds>()[Deed.Recharge] >= c_leastPaid ? 1 : 0));
}
