/*
 * Ties the tower events to the windows they open and lists the towers as an activity mode and a
 * jump target. RegUIMessage does all the binding; the events' arguments go on to the Init of the
 * window that opens. Open is the way in for the mode: it takes the exit choice that
 * ElementTowerResultUI left in ElementTowerDataMgr, shows the tower window and then, if a floor is
 * wanted, its preparation.
 */
using ResDef;

namespace Q9Game;

/// <summary>Opens the windows of the element towers.</summary>
public sealed class ElementTowerController : IUiController
{
    private const FuncType c_func = FuncType.FUNC_TYPE_ELEMENT_TOWER;

    private static UIManager Mgr => UISys.Mgr;

    private static ElementTowerDataMgr Towers => ElementTowerDataMgr.Instance;

    public void RegUIMessage()
    {
        GameEvent.AddListener<int>(IElementTowerUI_Event.ShowElementTowerUI, static tower => Mgr.ShowWindowAsync<ElementTowerUI>(window => window.Init(tower)));
        GameEvent.AddListener<uint>(IElementTowerUI_Event.ShowElementTowerLevelUI, static floor => Mgr.ShowWindowAsync<ElementTowerLevelUI>(window => window.Init(floor)));
        GameEvent.AddListener<uint>(IElementTowerUI_Event.ShowElementTowerBattlePrepareUI, static floor => Mgr.ShowWindowAsync<ElementTowerBattlePrepareUI>(window => window.Init(floor)));
        GameEvent.AddListener<ElementTowerEffectConfig>(IElementTowerUI_Event.ShowElementBuffDetailsUI, static effect => Mgr.ShowWindowAsync<ElementBuffDetailsUI>(window => window.Init(effect)));
        GameEvent.AddListener(IElementTowerUI_Event.ShowElementTowerBuyNumUI, OfferDraws);
        UISys.OpenOn<ElementTowerZhanLingUI>(IElementTowerUI_Event.ShowElementTowerZhanLingUI);
        CommonBuyNumUI.BindBuy(c_func, static count => ElementTowerNetMgr.Instance.BuyElementTowerBootyCntReq((int)count));
        MainActivityDataMgr.Instance.AddMode(c_func, new(Open, static () => Towers.IsShowFuncRed()), IElementTowerUI_Event.ElementTowerDataChange);
        UIJumpMsg.Instance.AddJump(UiWindowIdEnum.ElementTowerUI, static (_, _) => MainActivityDataMgr.Instance.OpenMode(c_func));
    }

    /// <summary>Who comes from a battle stands in its tower, and before the floor that he has asked for.</summary>
    private static void Open()
    {
        // Both are read before ExitJump is cleared. The choice counts once, so that the next plain
        // opening finds null and leads to no preparation.
        var (jump, fought) = (Towers.ExitJump, Towers.BattleFloor);
        Towers.ExitJump = null;
        // GetNextFloor gives null at the top of a tower; then the tower window opens alone.
        var wanted = jump == ElementTowerDataMgr.ExitJumpType.NEXTFLOOR ? Towers.GetNextFloor() : jump == ElementTowerDataMgr.ExitJumpType.RECHALLENGE ? fought : null;
        // ElementTowerUI.Init takes a type below 1 as a wish for the first open tower.
        GameEvent.Get<IElementTowerUI>().ShowElementTowerUI(jump is null ? -1 : fought?.ElementType ?? -1);
        if (wanted is not null) Towers.ShowElementTowerBattlePrepareUI(wanted.FloorID);
    }

    private static void OfferDraws()
    {
        var (cfg, onSale) = (ElementTowerConfigMgr.Instance, Towers.GetTodayCanBuyAwardCount());
        // The count is held at 0 or above by GetTodayCanBuyAwardCount, so the test for zero is
        // enough and the cast to uint cannot wrap.
        if (onSale == 0) Mgr.ShowTipMsg(TextDefine.ID_TOWER_NO_PURCHASES);
        else GameEvent.Get<ICommUI>().ShowCommonBuyNumUI(c_func, (uint)onSale, cfg.GetIntParam(ElementTowerFuncID.BuyCurrencyCnt), (CurrencyType)cfg.GetIntParam(ElementTowerFuncID.BuyCurrencyType));
    }
}
