using ResDef;

namespace Q9Game;

public sealed class FuncOpenUIController : IUiController
{
    public void RegUIMessage() =>
        GameEvent.AddListener<FuncType>(IFuncOpenUI_Event.ShowFuncOpenUI, static type => UISys.Mgr.ShowWindowAsync<FuncOpenUI>(window => window.InitUI(type)));
}
