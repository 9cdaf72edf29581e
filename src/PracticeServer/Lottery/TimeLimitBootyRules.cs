/*
 * Sends the client one announcement, made of a title, a text, two sample prizes and a window to
 * jump to; nothing is drawn, given or stored here. It goes out at login, or at the level-up that
 * unlocks the hunt, and both ways run through the same method.
 */
using net;
using ResDef;
using static PracticeServer.DrawGoods;

namespace PracticeServer;

/// <summary>Rumours (Lottery/Rumours). Announces the treasure hunt to heroes who have unlocked it.</summary>
public sealed class TimeLimitBootyRules : Feature
{
    /// <summary>Id of the window that the announcement leads to.</summary>
    private const uint c_treasureHunt = 23002;

    public override ActivityType[] Festivals => [ActivityType.ACTIVITY_TYPE_TIMELIMIT_BOOTY];

    public override void OnRoleLogin(Player player)
    {
        if (!FuncOpenRules.IsOpen(player.Role, FuncType.FUNC_TYPE_FABAONEW))
            return;

        player.Push<CSNotifyTimelimitBootyCfg>(push =>
        {
            push.ActivityNameUp = player.Localize("江湖传闻|Rumours");
            push.ActivityNameDown = player.Localize("法宝现世|Treasures have been sighted");
            push.ActivityDesc = player.Localize(
                "山中夜夜放光，传说有法宝出世。快去寻宝吧！"
                + "|The hills glow at night, and people speak of a gourd and a mirror. Go and hunt for them!");
            push.JumpID = c_treasureHunt;
            push.BootyAwardList.AddPrizes(Prize.Goods(Gourd), Prize.Goods(Mirror));
        });
    }

    public override void OnDeed(Player player, Deed deed, int amount)
    {
        // Without this, a hero who reaches the level while playing would get no announcement until
        // the next login.
        if (deed == Deed.LevelUp && player.Role.HasJustReached(FuncOpenRules.LevelOf(FuncType.FUNC_TYPE_FABAONEW), amount))
            OnRoleLogin(player);
    }
}
