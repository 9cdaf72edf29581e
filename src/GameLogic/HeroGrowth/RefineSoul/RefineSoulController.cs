/*
 * Ties the event, the jump links and the button of soul refining to one window. Links and button
 * go through Open, which raises ShowRefineSoulUI, and the mapping made first in RegUIMessage opens
 * the window at the given tab.
 */
using ResDef;

namespace Q9Game;

/// <summary>Opens the window of soul refining and registers its button.</summary>
public sealed class RefineSoulController : IUiController
{
    public void RegUIMessage()
    {
        UISys.OpenOn<RefineSoulUI, RefineSuolPageTable>(IRefineSoulUI_Event.ShowRefineSoulUI, static (window, tab) => window.SwichPage((int)tab));
        UIJumpMsg.Instance.AddJump(UiWindowIdEnum.HuntUI, static (tab, _) => Open((RefineSuolPageTable)tab));
        // A link to the pills needn't name their tab.
        UIJumpMsg.Instance.AddJump(UiWindowIdEnum.HuntDanYaoPage, static (tab, _) =>
            Open(tab == 0 ? RefineSuolPageTable.DanYaoPage : (RefineSuolPageTable)tab));
        // The dot covers practice and pills, hence the update events of both.
        EquipFuncButtons.Add(
            EquipBtnType.Hunt, FuncType.FUNC_TYPE_JINGJIE, static () => Open(RefineSuolPageTable.RefinePage),
            static () => RefineSoulDataMgr.Instance.HasRedDot || RefineSoulUI.CanEatPills(),
            IRefineSoulUI_Event.UpdateRefineSoulData, IDanYaoUI_Event.OnDanYaoDataChange);
    }

    private static void Open(RefineSuolPageTable tab) => GameEvent.Get<IRefineSoulUI>().ShowRefineSoulUI(tab);
}
