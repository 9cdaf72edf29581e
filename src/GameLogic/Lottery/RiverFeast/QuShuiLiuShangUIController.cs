/*
 * Lets the ShowQuShuiLiuShangUI event open the river feast window after RegUIMessage has run.
 */
namespace Q9Game;

/// <summary>Opens the river feast.</summary>
public sealed class QuShuiLiuShangUIController : IUiController
{
    public void RegUIMessage() => UISys.OpenOn<QuShuiLiuShangUI>(IQuShuiLiuShangUI_Event.ShowQuShuiLiuShangUI);
}
