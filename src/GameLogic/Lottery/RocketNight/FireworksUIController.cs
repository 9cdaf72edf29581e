namespace Q9Game;

/// <summary>Opens the windows of the rocket night.</summary>
public sealed class FireworksUIController : IUiController
{
    public void RegUIMessage()
    {
        UISys.OpenOn<FireworksUI>(IFireworksUI_Event.ShowFireworksUI);
        UISys.OpenOn<FireworksGetGoodsUI>(IFireworksUI_Event.ShowFireworksGetGoodsUI);
    }
}
