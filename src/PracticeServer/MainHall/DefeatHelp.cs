using ResDef;

namespace PracticeServer;

/// <summary>The tasks that a hero gets after a lost battle. Each leads to something that makes him stronger, or pays for it.</summary>
public static class DefeatHelp
{
    /// <summary>Ids in the table of ways: where the tasks' buttons lead.</summary>
    private const int c_story = 1, c_shop = 18002, c_hero = 18003, c_innerArts = 18006, c_moves = 18016, c_secrets = 18017, c_classics = 18018;
    private const int c_forms = 18008, c_formLevels = 18019, c_treasures = 18015, c_stones = 19002, c_souls = 20701, c_retainers = 21006;
    private const int c_pets = 22003, c_horse = 22004, c_beasts = 22009;

    private const string c_rest = "体力会慢慢恢复。明日再战，商店也有免费宝箱。|"
        + "Stamina comes back with time. Tomorrow you can fight on, and the shop has a free chest.";

    /// <summary>
    /// All help tasks, best first: what the hero owns but doesn't use, then what costs something. Each is done once it can't help any more. A save holds the
    /// number of the current one.
    /// </summary>
    public static IReadOnlyList<GuideStep> All { get; } =
    [
        new("化身待命|A form unused", "有化身未出战，化身位正空着，让它上阵。|You have a form that isn't deployed, and a free place for it. ",
            static role => BianShenRules.HasIdle(role) ? 0 : 1, 1, c_forms),
        new("换上好装备|Wear your best", "背包里有更好的装备，换上它再战。|Your bag holds a better piece. Put it on and try again. ",
            static role => role.HasBetterPiece() ? 0 : 1, 1, c_hero),
        new("招式未用|A move unused", "你学会的招式还没装上，招式位正空着。|You know a move that isn't chosen, and have a free place for it. ",
            static role => ArtRules.HasIdle(role) ? 0 : 1, 1, c_moves),
        new("宠物待命|A pet left behind", "有宠物未出战，带上它一起走。|A pet of yours stays at home. Take it along. ",
            static role => ChongWuRules.HasIdle(role) ? 0 : 1, 1, c_pets),
        new("法宝蒙尘|A treasure unused", "有法宝未出战，法宝位正空着。|You have a treasure that isn't deployed, and a free place for it. ",
            static role => FaBaoRules.HasIdle(role) ? 0 : 1, 1, c_treasures),
        new("门客闲坐|A retainer at rest", "有门客未上阵，阵位正空着。|You have a retainer who isn't deployed, and a free place. ",
            static role => MenKeRules.HasIdle(role) ? 0 : 1, 1, c_retainers),
        new("灵兽待命|A beast unused", "有灵兽未出战，灵兽位正空着。|You have a spirit beast that isn't deployed, and a free place for it. ",
            static role => SummonRules.HasIdle(role) ? 0 : 1, 1, c_beasts),
        new("马在厩中|A horse in the stable", "骑上坐骑，在战场上跑得更快。|Ride your horse, and you are faster in battle. ",
            static role => HorseRules.IsRiding(role) ? 1 : 0, 1, c_horse),
        new("化身可激活|A form to unlock", "你可以激活一个化身，不花金币。|You have what it takes to unlock a form. It costs no gold. ",
            static role => BianShenRules.CanUnlock(role) ? 0 : 1, 1, c_formLevels),
        new("典藏可悟|A classic to learn", "典藏所需的武学已学齐，去领悟它，分文不取。|You know all the arts of a classic. Learn it: it costs nothing. ",
            static role => ArtRules.CanTrain(role, WuXueConfigType.DianCang) ? 0 : 1, 1, c_classics),
        new("回炉再锻|Back to the anvil", "角色页上，带绿箭头的装备都能升级。|Your gold can raise the gear that green arrows mark on the Hero tab. ",
            static role => FuncOpenRules.IsOpen(role, FuncType.FUNC_TYPE_DUANZAO) && ForgeRules.CanRaiseManyLevels(role) ? 0 : 1, 1, c_hero),
        new("化身精进|A stronger form", "有化身可以提升了。|You have what it takes to raise a form. ",
            static role => BianShenRules.CanRaise(role) ? 0 : 1, 1, c_formLevels),
        new("宝石未镶|A stone unset", "背包里有宝石，装备上正有空孔，镶上它。|You have a stone that fits your gear. Set it at the forge. ",
            static role => ForgeRules.CanInlay(role) ? 0 : 1, 1, c_stones),
        new("修为已足|Ready to rise", "你的修为足够再进一步，去炼魂吧。|You have the cultivation for your soul's next step. Refine it. ",
            static role => RefineSoulRules.CanRise(role) ? 0 : 1, 1, c_souls),
        new("宠物嘴馋|A hungry pet", "点心在手，喂给宠物，让它升级。|You have treats. Feed a pet, and its level rises. ",
            static role => ChongWuRules.CanRaise(role) ? 0 : 1, 1, c_pets),
        new("勤修武学|Back to training", "你可以领悟或精进一门绝学了。|You have what it takes to learn a secret art or to raise one. ",
            static role => ArtRules.CanTrain(role, WuXueConfigType.JueXue) ? 0 : 1, 1, c_secrets),
        new("勤修武学|Back to training", "你可以领悟或精进一门功法了。|You have what it takes to learn an inner art or to raise one. ",
            static role => ArtRules.CanTrain(role, WuXueConfigType.GongFa) ? 0 : 1, 1, c_innerArts),
        new("勤修武学|Back to training", "你可以领悟或精进一个招式了。|You have what it takes to learn a move or to raise one. ",
            static role => ArtRules.CanTrain(role, WuXueConfigType.ZhaoShi) ? 0 : 1, 1, c_moves),
        new("免费宝箱|A free chest", "商店有宝箱免费，里面是装备。|The shop has a free chest for you, with gear in it. ",
            static role => BoxRules.HasFreeGear(role) ? 0 : 1, 1, c_shop),
        new("筹钱锻造|Gold for the forge", "在普通关卡中挑一关赢过的，再赢一次，金币用来锻造。|Under Normal, win an earlier stage again. Its gold is for the forge. ",
            static role => role.Get<Progress>().Won.ContainsKey(FirstStage.LevelID) && HasStamina(role) && ForgeRules.IsBelowCap(role) ? 0 : 1, 1, c_story),
    ];

    private static LevelBaseConfig FirstStage => Progress.Story[0];

    /// <returns>Number of the first task that helps the hero, from 1; 0 for none.</returns>
    public static int ChooseTask(Role role) => Enumerable.Range(1, All.Count).FirstOrDefault(number => IsUseful(role, All[number - 1]));

    /// <returns>What a beaten hero is told, in both languages; null if there is nothing to say.</returns>
    public static string? AdviceFor(Role role, int help)
    {
        if (help > 0)
            return All[help - 1].Desc;

        return HasStamina(role) ? null : c_rest;
    }

    /// <summary>Whether the hero has the stamina for a stage of the story.</summary>
    private static bool HasStamina(Role role) => role.Base.Stma >= FirstStage.OpenConsumeTiLi;

    /// <summary>Whether the hero can still do the task, and has unlocked the function that it leads to.</summary>
    private static bool IsUseful(Role role, GuideStep task) => FuncOpenRules.IsOpen(role, task.Gate) && task.Reached(role) < task.Count;
}
