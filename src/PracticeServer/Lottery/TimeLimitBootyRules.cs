using net;
using ResDef;
using static PracticeServer.DrawGoods;

namespace PracticeServer;

/// <summary>This week only (Lottery/TimeLimitBooty). Announces the treasure hunt to heroes who have unlocked it.</summary>
public sealed class TimeLimitBootyRules : Feature
{
    private const uint c_treasureHunt = 23002;

    public override ActivityType[] Festivals => [ActivityType.ACTIVITY_TYPE_TIMELIMIT_BOOTY];

    public override void OnRoleLogin(Player player)
    {
        if (!FuncOpenRules.IsOpen(player.Role, FuncType.FUNC_TYPE_FABAONEW)) return;
        player.Push<CSNotifyTimelimitBootyCfg>(push =>
        {
            push.ActivityNameUp = player.Localize("限时珍藏|This week only");
            push.ActivityNameDown = player.Localize("法宝现世|Treasures have been sighted");
            push.ActivityDesc = player.Localize(
                "山中夜夜放光，传说有法宝出世。快去寻宝吧！"
                + "|The hills glow at night, and people speak of a gourd and a mirror. Join the hunt!");
            push.JumpID = c_treasureHunt;
            push.BootyAwardList.AddPrizes(Prize.Goods(Gourd), Prize.Goods(Mirror));
        });
    }
}
