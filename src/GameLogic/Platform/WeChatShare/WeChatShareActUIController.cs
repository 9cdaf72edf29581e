/*
 * Opens the share card's window when its show event is raised.
 */
namespace Q9Game;

public sealed class WeChatShareActUIController : IUiController
{
    public void RegUIMessage() => UISys.OpenOn<WeChatShareActUI>(IWeChatShareActUI_Event.ShowWeChatShareActUI);
}
