using ResDef;

namespace Q9Game;

/// <summary>Opens the window that announces a newly unlocked function.</summary>
public sealed class FuncOpenUIController : IUiController
{
    public void RegUIMessage() =>
        UISys.OpenOn<FuncOpenUI, FuncType>(IFuncOpenUI_Event.ShowFuncOpenUI, static (window, type) => window.InitUI(type));
}
