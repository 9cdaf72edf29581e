/*
 * Gives the windows fixed texts, a list of notices in JSON, or null, without reading any player
 * data.
 */
using Q9Game;

namespace GameLogic.Tests.UI;

/// <summary>Fills the windows before the game begins, for <see cref="WindowSamples"/>.</summary>
internal static class LoginSamples
{
    private const string c_text = "Welcome, wanderer!\n\nYou have this world to yourself. Your hero and all he earns are kept on this machine.";

    /// <summary>
    /// JSON allows no raw line break in a string, so each one in c_text becomes a backslash and an
    /// n. Nothing else is escaped: keep quotation marks and backslashes out of c_text.
    /// </summary>
    private static void Fill(LoginNotifyUI window) =>
        window.Init($$"""
            {"list":[
              {"title":"Welcome","status":"new","descTxt":"{{c_text.Replace("\n", "\\n")}}"},
              {"title":"Help","status":"hot","url":"https://example.org"}
            ]}
            """);

    private static void Fill(UserPrivacyUI window) => window.Init("Terms", c_text);

    private static void Fill(ConsentAgreementUI window) => window.Init();

    private static void Fill(LoadingUI window) => window.Init(null);

    private static void Fill(LevelTransitionUI window) => window.Init(null);
}
