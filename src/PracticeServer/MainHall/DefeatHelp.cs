using ResDef;

namespace PracticeServer;

/// <summary>The tasks that a hero gets after a lost battle. Each leads to something that makes him stronger at once.</summary>
public static class DefeatHelp
{
    private const int c_hero = 18003, c_arts = 18006;

    /// <summary>All help tasks, quickest first. Each is done once it can't help any more.</summary>
    public static IReadOnlyList<GuideStep> All { get; } =
    [
        new("换上好装备|Wear your best", "背包里有更好的装备，换上它再战。|Your bag holds a better piece. Put it on and try again. ",
            static role => role.HasBetterPiece() ? 0 : 1, 1, c_hero),
        new("回炉再锻|Back to the anvil", "角色页上，给带绿箭头的装备升一级。|Raise the piece that a green arrow marks on the Hero tab. ",
            static role => FuncOpenRules.IsOpen(role, FuncType.FUNC_TYPE_DUANZAO) && ForgeRules.CanRaiseLevel(role) ? 0 : 1, 1, c_hero),
        new("勤修武学|Back to training", "你可以领悟或精进一门武学了。|You have what it takes to learn an art or to raise one. ",
            static role => ArtRules.CanTrain(role) ? 0 : 1, 1, c_arts),
    ];

    /// <returns>Number of the first task that helps the hero, from 1; 0 for none.</returns>
    public static int Choose(Role role) => Enumerable.Range(1, All.Count).FirstOrDefault(number => Helps(role, number));

    /// <summary>Whether the hero can still do the task, and has unlocked the function that it leads to.</summary>
    public static bool Helps(Role role, int number) =>
        All[number - 1] is var step && FuncOpenRules.IsOpen(role, step.Gate) && step.Reached(role) < step.Count;
}
