using net;
using ResDef;

namespace PracticeServer;

/// <summary>Hall of gifts (Gifts/GiftHall). Gathers the sign-in, the month cards, the hero pass and the treasury behind one button.</summary>
public sealed class FuLiZhongXinRules : Feature
{
    private static readonly (FuncType Func, string Picture)[] s_members =
    [
        (FuncType.FUNC_TYPE_SIGN, "welfare_hanging_book"),
        (FuncType.FUNC_TYPE_MONTH_CARD_ACT, "welfare_hanging_moon"),
        (FuncType.FUNC_TYPE_XIA_KE_XING, "welfare_hanging_sword"),
        (FuncType.FUNC_TYPE_XIANJUNBAOKU, "welfare_hanging_cauldron"),
    ];

    public override ActivityType[] Activities => [ActivityType.ACTIVITY_TYPE_WELFARE_CENTER];

    public override void OnRoleLogin(Player player) => player.Push<CSNotifyWelfareCenterConfig>(push =>
    {
        foreach (var (index, (func, picture)) in s_members.Index())
            push.Config.Data.Add(new() { SysID = (int)func, SortIndex = index, Icon = picture });

        // A last picture promises more until the hero has unlocked all of them.
        if (!s_members.All(member => FuncOpenRules.IsOpen(player.Role, member.Func)))
            push.Param.Data.Add(new() { FuncID = (uint)FuLiZhongXinParamType.IconPath, FuncParam = "welfare_hanging_soon" });
    });
}
