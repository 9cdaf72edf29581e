namespace Q9Game;

/// <summary>Shows and closes the waiting screen. Only the latest wait counts.</summary>
public sealed class WaittingUIController : IUiController
{
    public void RegUIMessage()
    {
        GameEvent.AddListener<uint>(ICommUI_Event.ShowWaitUI, ShowWaitUI);
        GameEvent.AddListener<uint, string>(ICommUI_Event.ShowWaitUITip, static (echoSeq, _) => ShowWaitUI(echoSeq));
        GameEvent.AddListener<uint>(ICommUI_Event.FinWaitUI, FinWaitUI);
        GameEvent.AddListener<bool>(IBattleUI_Event.ShowWaitOtherUI, ShowWaitOtherUI);
    }

    /// <summary>Shows the waiting screen within this call, so that a second tap can't send the request again.</summary>
    private static void ShowWaitUI(uint echoSeq) => UISys.Mgr.ShowWindow<WaitingUI>()?.ShowWaitUI(echoSeq);

    private static void ShowWaitOtherUI(bool show)
    {
        if (show)
            UISys.Mgr.ShowWindowAsync<WaitOtherUI>();
        else
            UISys.Mgr.CloseWindow<WaitOtherUI>();
    }

    private static void FinWaitUI(uint echoSeq) => UISys.Mgr.GetWindowAsync<WaitingUI>(window =>
    {
        if (window.FinWaitUI(echoSeq))
            window.Close();
    });
}
