/*
 * Connects UI events to the two windows that ask for a confirmation. RegUIMessage has to run
 * before the events are raised, or nothing here reacts to them.
 */
namespace Q9Game;

/// <summary>Opens the confirmation windows when their events are raised.</summary>
public sealed class ConfirmUIContrller : IUiController
{
    public void RegUIMessage()
    {
        GameEvent.AddListener<ButtonTipTitleConfirmUIParam>(IConfirmUI_Event.ShowTipTitleConfirmUI, ShowTitleConfirmUI);
        // Withdraw instead of a plain close, so that m_onUnanswered doesn't run. Without an open
        // question nothing happens.
        GameEvent.AddListener(IConfirmUI_Event.CloseTipTitleConfirmUI, static () => UISys.Mgr.GetWindow<ButtonTipTitleConfirmUI>()?.Withdraw());
        GameEvent.AddListener<NotEnoughConfirmParam>(IShopUI_Event.ShowNotEnoughConfirmUI, ShowNotEnoughConfirmUI);
        GameEvent.AddListener(IShopUI_Event.CloseNotEnoughConfirmUI, UISys.Mgr.CloseWindow<NotEnoughConfirmUI>);
    }

    private static void ShowTitleConfirmUI(ButtonTipTitleConfirmUIParam uiParam)
    {
        // When CheckSkip returns true, it has already dealt with the question, so no window is
        // needed.
        if (!ButtonConfirmUIMgr.Instance.CheckSkip(uiParam))
            UISys.Mgr.ShowWindowAsync<ButtonTipTitleConfirmUI>(window => window.Init(uiParam));
    }

    private static void ShowNotEnoughConfirmUI(NotEnoughConfirmParam param) => UISys.Mgr.ShowWindowAsync<NotEnoughConfirmUI>(window => window.Init(param));
}
