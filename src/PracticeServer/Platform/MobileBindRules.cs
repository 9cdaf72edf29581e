using System.Security.Cryptography;
using net;
using ResDef;

namespace PracticeServer;

/// <summary>Phone (Platform/Phone). Rewards players who bind a phone. The channel sends the code, and reports the binding to the server.</summary>
public sealed class MobileBindRules : Feature
{
    private static readonly Prize[] s_prizes = [Prize.Diamond(100), Prize.Gold(10000)];

    public MobileBindRules()
    {
        On<CSMobileBindClickReq, CSMobileBindClickRes>(static (player, _, _) =>
        {
            player.Role.Get<Phone>().IsSeen = true;
            PushState(player);
        });
        On<CSMobileBindAwardReq, CSMobileBindAwardRes>(static (player, _, res) =>
        {
            var phone = player.Role.Get<Phone>();
            Refusal.Unless(phone.BindTime != 0, RefusalReason.NotYet);
            Refusal.Unless(!phone.IsClaimed, RefusalReason.DoneAlready);
            phone.IsClaimed = true;
            player.Reward(res.Award, s_prizes);
            PushState(player);
        });
    }

    public override ActivityType[] Activities => [ActivityType.ACTIVITY_TYPE_MOBILE_BIND];

    public override bool IsFor(Player player) => player.Edition.HasChannel;

    /// <param name="key">The key that was sent to the player's client.</param>
    /// <returns>False when the player is offline or the key is wrong.</returns>
    public static bool Bind(GameServer server, ulong roleId, string key)
    {
        if (server.FindPlayer(roleId) is not { } player || player.Role.Get<Phone>() is not { Key.Length: > 0 } phone || phone.Key != key)
            return false;

        phone.BindTime = GameServer.Now;
        PushState(player);
        return true;
    }

    public override void OnRoleLogin(Player player)
    {
        const int keySize = 16;
        var phone = player.Role.Get<Phone>();
        phone.Key = RandomNumberGenerator.GetHexString(keySize);
        player.Push<CSMobileBindCfg>(push =>
        {
            push.Url = $"{player.Server.WebAddress}/phone/{phone.Key}";
            push.Desc = player.Localize(
                "绑定手机，账号更安全，还能领取谢礼。号码不会离开这台电脑。"
                + "|A phone keeps your account safe, and earns you a gift. The number doesn't leave this machine.");
            push.Award.AddPrizes(s_prizes);
        });
        PushState(player);
    }

    /// <summary>Sends the state. The key isn't renewed, because the player may be using it.</summary>
    public override void OnNewDay(Player player) => PushState(player);

    private static void PushState(Player player)
    {
        var phone = player.Role.Get<Phone>();
        player.Push<CSMobileBindData>(push =>
        {
            push.BindTime = phone.BindTime;
            push.IsDraw = (byte)(phone.IsClaimed ? 1 : 0);

            // The client shows its red dot for 0.
            push.RedDot = (byte)(phone.IsSeen ? 1 : 0);
        });
    }

    private sealed class Phone
    {
        public string Key = "";
        public uint BindTime;
        public bool IsSeen, IsClaimed;
    }
}
