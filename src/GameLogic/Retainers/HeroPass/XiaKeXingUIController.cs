namespace Q9Game;

/// <summary>Opens the hero pass and the offer of its token.</summary>
public sealed class XiaKeXingUIController : IUiController
{
    public void RegUIMessage()
    {
        UISys.OpenOn<BuyXiaKeLingUI>(IXiaKeXingUI_Event.ShowBuyXiaKeLingUI);
        GameEvent.AddListener(IXiaKeXingUI_Event.ShowXiaKeXingMainUI, static () =>
        {
            if (XiaKeXingDataMgr.Instance.CheckDataValid())
                UISys.Mgr.ShowWindowAsync<XiaKeXingMainUI>();
        });
    }
}
