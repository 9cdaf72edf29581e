/*
 * Gives the windows for questions, purchases and messages a text to show, one Fill overload per
 * window type.
 */
using Q9Game;
using ResDef;

namespace GameLogic.Tests.UI;

/// <summary>Fills the windows that ask the player something, for <see cref="WindowSamples"/>.</summary>
internal static class ConfirmSamples
{
    private const string c_question = "Leave the sect? What you have given it stays there, and you can't join another one before tomorrow.";

    /// <summary>
    /// Adds an icon tag and a colour tag to the shared question, so this window has to render rich
    /// text too.
    /// </summary>
    private static void Fill(ButtonTipTitleConfirmUI window) => window.Init(new()
    {
        m_title = "Leave the sect",
        m_content = c_question + " It costs [icon_icon_gold]<color=#b33a2b>500</color>.",
        m_showOnceTag = "sample",
    });

    /// <summary>
    /// The window gets a function instead of a finished widget: once called, it creates the gold
    /// item under the given place, owned by the given window.
    /// </summary>
    private static void Fill(NotEnoughConfirmUI window) => window.Init(new()
    {
        m_title = "More gold",
        m_content = "You don't have enough gold.",
        m_cost = 50,
        m_currencyType = CurrencyType.CURRENCY_DIAMOND,
        CreateExtraAction = static (owner, place) =>
            owner.CreateWidgetByType<ConfirmUIGoldItem>(place).UpdateUI(new() { Name = "A chest of gold", Icon = "icon_gold", ItemCount = 20000 }),
    });

    private static void Fill(MessageBoxUI window) => window.Init("Leave the sect", c_question, "Leave", "Stay", null, null);
}
