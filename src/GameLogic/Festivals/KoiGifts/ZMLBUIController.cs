/*
 * Ties two events to their windows, and calls Init on the buyers' window, which requests the
 * newest purchases.
 */
namespace Q9Game;

/// <summary>Opens the windows of the koi gifts.</summary>
public sealed class ZMLBUIController : IUiController
{
    public void RegUIMessage()
    {
        UISys.OpenOn<ZMLBMainUI>(IZMLBUI_Event.ShowZMLBMainUI);
        GameEvent.AddListener(IZMLBUI_Event.ShowZMLBGiftBuyNumUI, static () => UISys.Mgr.ShowWindowAsync<ZMLBGiftBuyNumUI>(static window => window.Init()));
    }
}
