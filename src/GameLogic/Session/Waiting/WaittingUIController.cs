namespace Q9Game;

/// <summary>Shows that the game waits, one thing at a time: the last one that was asked for.</summary>
public sealed class WaittingUIController : IUiController
{
    public void RegUIMessage()
    {
        GameEvent.AddListener<uint>(ICommUI_Event.ShowWaitUI, ShowWaitUI);
        GameEvent.AddListener<uint, string>(ICommUI_Event.ShowWaitUITip, static (echoSeq, _) => ShowWaitUI(echoSeq));
        GameEvent.AddListener<uint>(ICommUI_Event.FinWaitUI, FinWaitUI);
    }

    private static void ShowWaitUI(uint echoSeq) => UISys.Mgr.ShowWindowAsync<WaitingUI>(window => window.ShowWaitUI(echoSeq));

    private static void FinWaitUI(uint echoSeq) => UISys.Mgr.GetWindowAsync<WaitingUI>(window =>
    {
        if (window.FinWaitUI(echoSeq)) window.Close();
    });
}
