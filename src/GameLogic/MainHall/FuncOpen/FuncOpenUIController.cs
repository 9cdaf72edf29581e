using ResDef;

namespace Q9Game;

public sealed class FuncOpenUIController : IUiController
{
    public void RegUIMessage() =>
        UISys.OpenOn<FuncOpenUI, FuncType>(IFuncOpenUI_Event.ShowFuncOpenUI, static (window, type) => window.InitUI(type));
}
