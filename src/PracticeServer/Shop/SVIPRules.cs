/*
 * Tells the client about the steward's service at login, and whether it is open to this hero. The
 * texts and pictures go out once, then PushState sends the open flag, which is sent again whenever
 * the hero spends notes.
 */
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
                "感谢少侠厚爱。管家备下一份薄礼：点头像，选“礼包码”，输入此码即可。"
                + "|Thank you for all you have bought! Your steward has a gift for you: tap your portrait, then Gift code, and enter this one.");
            push.ContactDescription = player.Localize("礼包码|Gift code");
            push.ContactInformation = SettingsRules.StewardsCode;
            push.ServiceHeadResource = Pictures.Address(player, Pictures.Steward);
            push.QRCodeResource = Pictures.Address(player, Pictures.Seal);
            push.FollowDescription = player.Localize("管家的印|Your steward's seal");
        });
        PushState(player);
    }

    /// <summary>
    /// The amount isn't used: PushState reads the total from the hero's Deeds, which must already
    /// include this payment.
    /// </summary>
    public override void OnDeed(Player player, Deed deed, int amount)
    {
        if (deed == Deed.Recharge)
            PushState(player);
    }

    /// <summary>
    /// Reads the record for all time and not today's, so the service stays open on later days. A
    /// total of 99 sends 0, a total of 100 sends 1.
    /// </summary>
    private static void PushState(Player player) =>
        player.Push<CSSpuerVIPDataNotify>(push => push.IsOpen = (byte)(player.Role.Get<Deeds>()[Deed.Recharge] >= c_leastPaid ? 1 : 0));
}
