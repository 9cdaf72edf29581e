/*
 * Passes fixed texts, effect numbers and settings straight to each window through one of its
 * methods, without reading any player data.
 */
using Q9Game;
using ResDef;

namespace GameLogic.Tests.UI;

/// <summary>Fills the windows of tips, rules and simple choices, for <see cref="WindowSamples"/>.</summary>
internal static class TipSamples
{
    private static void Fill(TipUI window) => window.ShowNewTip("Your bag is full. Decompose what you don't need, or make it larger.");

    private static void Fill(LogUI window) => window.Init("Something went wrong.");

    private static void Fill(AsyncWaitingUI window) => window.RecordAsyncUI("sample", "Logging in");

    /// <summary>
    /// The text goes into Msg, beside an empty FormatMsg.
    /// </summary>
    private static void Fill(GameWorldTip window) => window.AddMessage(new() { FormatMsg = new(), Msg = "Li Bai has defeated the master of the Iron Fist." });

    private static void Fill(TopEffectUI window) => window.PlayUIEffect(8, "sample");

    private static void Fill(LowEffectUI window) => window.PlayUIEffect(8, "sample", 1, false, false, false);

    /// <summary>
    /// Repeats the rule 12 times with a blank line between the copies, which tries the window with
    /// a long text. Each copy begins with "1.", as the number is part of the repeated string.
    /// </summary>
    private static void Fill(CommonRuleUI window)
    {
        const string rule = "1. Each day you can challenge one guard. Who wins takes his place, until another one comes.";
        window.InitContent(string.Join("\n\n", Enumerable.Repeat(rule, 12)));
    }

    private static void Fill(CommonActivityRuleUI window) => window.InitContent("Fruits of the same kind become a larger one.");

    private static void Fill(CommonBuyNumUI window) => window.InitCfg(FuncType.FUNC_TYPE_XIANDAO, 5, 50, CurrencyType.CURRENCY_DIAMOND);

    /// <summary>
    /// The type and the texts are set separately, so keep them in step: ChoosePet goes with a title
    /// and a tip about pets.
    /// </summary>
    private static void Fill(CommonChooseUI window) =>
        window.Init(new() { m_textName = "Release pets", m_textTip = "Pets of these qualities are set free.", m_ChooseType = CommonChooseType.ChoosePet });
}
