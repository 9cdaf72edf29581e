using net;
using ResDef;
using static PracticeServer.DrawGoods;

namespace PracticeServer;

/// <summary>This week only (Lottery/TimeLimitBooty). Tells heroes who like to try their luck about the treasure hunt.</summary>
public sealed class TimeLimitBootyRules : Feature
{
    private const int c_turns = 20;
    private const uint c_treasureHunt = 23002;

    public override ActivityType[] Festivals => [ActivityType.ACTIVITY_TYPE_TIMELIMIT_BOOTY];

    public override void OnRoleLogin(Player player) => Advertise(player);

    public override void OnDeed(Player player, Deed deed, int amount)
    {
        if (deed == Deed.TurnWheel) Advertise(player);
    }

    private static void Advertise(Player player)
    {
        if (player.Role.Of<Deeds>()[Deed.TurnWheel] < c_turns) return;
        player.Push<CSNotifyTimelimitBootyCfg>(push =>
        {
            push.ActivityNameUp = player.Words("限时珍藏|This week only");
            push.ActivityNameDown = player.Words("法宝现世|Treasures have been sighted");
            push.ActivityDesc = player.Words(
                "山中夜夜放光，传说有法宝出世。快去寻宝吧！"
                + "|The hills glow at night, and people speak of a gourd and a mirror. Join the hunt!");
            push.JumpID = c_treasureHunt;
            push.BootyAwardList.Show(Prize.Goods(Gourd), Prize.Goods(Mirror));
        });
    }
}
