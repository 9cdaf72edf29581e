/*
 * Connects the events of hero cards to the windows that show them. RegUIMessage adds the
 * listeners, a jump target and the button; other code then opens a window by sending an event. The
 * only state is the skip flag, which JumpTackCardAnim sets and the listener for draw results
 * reads.
 */
using net;
using ResDef;

namespace Q9Game;

/// <summary>Opens the windows of hero cards and registers their button.</summary>
public sealed class QunYingLuUIController : IUiController
{
    /// <summary>Whether the player skips the window with the drawn cards.</summary>
    private bool m_isJumpAwardUI;

    private static UIManager Mgr => UISys.Mgr;

    public void RegUIMessage()
    {
        GameEvent.AddListener<QunYingLuType>(IQunYingLuUI_Event.ShowQunYingLuUI, Open);
        GameEvent.AddListener<uint>(IQunYingLuUI_Event.ShowQunYingLevelInfoUI, static id =>
        {
            // Checked before the window loads, so that an unknown id doesn't open one that Init
            // would close at once. A chapter without bonds passes here and is closed by Init.
            if (QunYingDataMgr.Instance.GetQunyingChapterDataById(id) is not null)
                Mgr.ShowWindowAsync<QunYingLevelInfoUI>(window => window.Init(id));
        });
        GameEvent.AddListener<CSTakeCardTakeRes>(IQunYingLuUI_Event.ShowQunYingWineAwardUI, res =>
        {
            // The flag is read when a result arrives, so a change of the toggle counts from the
            // next result on.
            if (!m_isJumpAwardUI)
                Mgr.ShowWindowAsync<QunYingAwardUI>(window => window.Init(res));
        });
        UISys.OpenOn<CardInfoTipUI, uint, bool>(IQunYingLuUI_Event.ShowCardInfoTipUI, static (window, id, resolves) => window.Init(id, resolves));
        UISys.OpenOn<CardResolveUI, uint>(IQunYingLuUI_Event.ShowCardResolveUI, static (window, id) => window.Init(id));
        GameEvent.AddListener<bool>(IQunYingLuUI_Event.JumpTackCardAnim, skip => m_isJumpAwardUI = skip);
        UIJumpMsg.Instance.AddJump(UiWindowIdEnum.QunYinLuUI, static (page, _) => Open((QunYingLuType)page));
        EquipFuncButtons.Add(
            EquipBtnType.QunYing, FuncType.FUNC_TYPE_QXL, static () => Open(QunYingLuType.eQunYingWine), static () => QunYingDataMgr.Instance.HasRedPoint(),
            IQunYingLuUI_Event.UpdateQunYingChapeterData, IQunYingLuUI_Event.UpdateQunYingBagUI);
    }

    private static void Open(QunYingLuType page) => Mgr.ShowWindowAsync<QunYingLuUI>(window => window.Init(page));
}
