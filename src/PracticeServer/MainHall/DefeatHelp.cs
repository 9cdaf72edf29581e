using ResDef;

namespace PracticeServer;

/// <summary>The tasks that a hero gets after a lost battle. Each leads to something that makes him stronger, or pays for it.</summary>
public static class DefeatHelp
{
    private const int c_tour = 18001, c_shop = 18002, c_hero = 18003, c_arts = 18006, c_stones = 19002;

    private const string c_rest = "体力会慢慢恢复。明日再来快速游历，商店也有免费宝箱。|"
        + "Stamina comes back with time. Tomorrow you can take quick trips again, and the shop has a free chest.";

    /// <summary>All help tasks, best first. Each is done once it can't help any more. A save holds the number of the current one.</summary>
    public static IReadOnlyList<GuideStep> All { get; } =
    [
        new("换上好装备|Wear your best", "背包里有更好的装备，换上它再战。|Your bag holds a better piece. Put it on and try again. ",
            static role => role.HasBetterPiece() ? 0 : 1, 1, c_hero),
        new("回炉再锻|Back to the anvil", "角色页上，带绿箭头的装备都能升级。|Your gold can raise the gear that green arrows mark on the Hero tab. ",
            static role => FuncOpenRules.IsOpen(role, FuncType.FUNC_TYPE_DUANZAO) && ForgeRules.CanRaiseLevel(role) ? 0 : 1, 1, c_hero),
        new("勤修武学|Back to training", "你可以领悟或精进一门武学了。|You have what it takes to learn an art or to raise one. ",
            static role => ArtRules.CanTrain(role) ? 0 : 1, 1, c_arts),
        new("宝石未镶|A stone unset", "背包里有宝石，装备上正有空孔，镶上它。|You have a stone that fits your gear. Set it at the forge. ",
            static role => ForgeRules.CanInlay(role) ? 0 : 1, 1, c_stones),
        new("免费宝箱|A free chest", "商店有宝箱免费，里面是装备。|The shop has a free chest for you, with gear in it. ",
            static role => BoxRules.HasFreeGear(role) ? 0 : 1, 1, c_shop),
        new("筹钱锻造|Gold for the forge", "点“快速游历”，用体力换金币，再去锻造。|Turn stamina into gold with a quick trip, then go to the forge. ",
            static role => TourRules.CanTakeQuickTour(role) && ForgeRules.IsBelowCap(role) ? 0 : 1, 1, c_tour),
    ];

    /// <returns>Number of the first task that helps the hero, from 1; 0 for none.</returns>
    public static int Choose(Role role) => Enumerable.Range(1, All.Count).FirstOrDefault(number => Helps(role, All[number - 1]));

    /// <returns>What a beaten hero is told, in both languages; null if there is nothing to say.</returns>
    public static string? Advise(Role role, int help)
    {
        if (help > 0) return All[help - 1].Desc;
        return FuncOpenRules.IsOpen(role, FuncType.FUNC_TYPE_YOULI) && !TourRules.CanTakeQuickTour(role) ? c_rest : null;
    }

    /// <summary>Whether the hero can still do the task, and has unlocked the function that it leads to.</summary>
    private static bool Helps(Role role, GuideStep task) => FuncOpenRules.IsOpen(role, task.Gate) && task.Reached(role) < task.Count;
}
