/*
 * Registers the ways into soul refining: a listener that opens the window on the tab it is given,
 * and an equipment button that raises the same event with the refine page as its tab.
 */
using ResDef;

namespace Q9Game;

/// <summary>Opens soul refining.</summary>
public sealed class RefineSoulController : IUiController
{
    public void RegUIMessage()
    {
        GameEvent.AddListener<RefineSuolPageTable>(IRefineSoulUI_Event.ShowRefineSoulUI, static tab => UISys.Mgr.ShowWindowAsync<RefineSoulUI>(window => window.SwichPage((int)tab)));
        EquipFuncButtons.Add(
            EquipBtnType.Hunt, FuncType.FUNC_TYPE_JINGJIE, static () => GameEvent.Get<IRefineSoulUI>().ShowRefineSoulUI(RefineSuolPageTable.RefinePage),
            static () => RefineSoulDataMgr.Instance.HasNews || RefineSoulUI.CanEatPills(), IRefineSoulUI_Event.UpdateRefineSoulData);
    }
}
