namespace Q9Game;

/// <summary>Opens the rewards for the host's services.</summary>
public sealed class MiniGameActivityUIController : IUiController
{
    public void RegUIMessage() => GameEvent.AddListener(
        IMiniGameActivityUI_Event.ShowMiniGameActivityUI,
        static () => UISys.Mgr.ShowWindowAsync<MiniGameActivityUI>(static window => window.Init()));
}
