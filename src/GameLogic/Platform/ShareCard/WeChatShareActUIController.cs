/*
 * Binds the ShowWeChatShareActUI event to opening the share card's window.
 */
namespace Q9Game;

/// <summary>Opens the share card.</summary>
public sealed class WeChatShareActUIController : IUiController
{
    public void RegUIMessage() => UISys.OpenOn<WeChatShareActUI>(IWeChatShareActUI_Event.ShowWeChatShareActUI);
}
