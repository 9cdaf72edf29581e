/*
 * Registers the tower windows for their events, the purchase of rewards, and the towers' place
 * among the activity modes and jumps. OpenTowers brings the player back after a battle: it uses up
 * ExitJump, shows the tower and then prepares the floor he chose, if there is one.
 * OfferRewardPurchase answers the event of the buy button in ElementTowerUI. The bindings must be
 * in place before those events are raised.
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
        UISys.OpenOn<ElementTowerUI, int>(IElementTowerUI_Event.ShowElementTowerUI, static (window, tower) => window.Init(tower));
        UISys.OpenOn<ElementTowerLevelUI, uint>(IElementTowerUI_Event.ShowElementTowerLevelUI, static (window, floor) => window.Init(floor));
        UISys.OpenOn<ElementTowerBattlePrepareUI, uint>(IElementTowerUI_Event.ShowElementTowerBattlePrepareUI, static (window, floor) => window.Init(floor));
        UISys.OpenOn<ElementBuffDetailsUI, ElementTowerEffectConfig>(
            IElementTowerUI_Event.ShowElementBuffDetailsUI, static (window, effect) => window.Init(effect));
        GameEvent.AddListener(IElementTowerUI_Event.ShowElementTowerBuyNumUI, OfferRewardPurchase);
        UISys.OpenOn<ElementTowerZhanLingUI>(IElementTowerUI_Event.ShowElementTowerZhanLingUI);
        // Tied to the dialog by c_func, the same function type that OfferRewardPurchase passes
        // when it opens it.
        CommonBuyNumUI.BindBuy(c_func, static count => ElementTowerNetMgr.Instance.BuyElementTowerBootyCntReq((int)count));
        // The dot is given as a function, since its answer changes with the data that
        // ElementTowerDataChange announces.
        MainActivityDataMgr.Instance.AddMode(c_func, new(OpenTowers, static () => Towers.IsShowFuncRed()), IElementTowerUI_Event.ElementTowerDataChange);
        UIJumpMsg.Instance.AddJump(UiWindowIdEnum.ElementTowerUI, static (_, _) => MainActivityDataMgr.Instance.OpenMode(c_func));
    }

    /// <summary>Opens the towers. After a battle this is the tower of that battle, with the preparation of the floor that the player has asked for.</summary>
    private static void OpenTowers()
    {
        var jump = Towers.ExitJump;
        var fought = Towers.BattleFloor;
        // Used up here, so that opening the towers later without a battle does not bring back the
        // old floor.
        Towers.ExitJump = null;
        // A plain exit and an opening without a battle both want no floor, and so does NEXTFLOOR
        // at the top of a tower.
        var wanted = jump switch
        {
            ElementTowerDataMgr.ExitJumpType.NEXTFLOOR => Towers.GetNextFloor(),
            ElementTowerDataMgr.ExitJumpType.RECHALLENGE => fought,
            _ => null,
        };
        // After a battle in tower 3 this is 3, even on a plain exit. Without a battle, or with no
        // known floor, it is -1 and the window picks the first open tower.
        GameEvent.Get<IElementTowerUI>().ShowElementTowerUI(jump is null ? -1 : fought?.ElementType ?? -1);
        // Comes after the tower window and goes through the data manager, which may first warn
        // that no rewards are left today.
        if (wanted is not null)
            Towers.ShowElementTowerBattlePrepareUI(wanted.FloorID);
    }

    private static void OfferRewardPurchase()
    {
        var cfg = ElementTowerConfigMgr.Instance;
        // What the limit leaves, never below 0: with 5 allowed and 3 bought, 2 are offered; with 5
        // bought, only the tip appears.
        var onSale = Towers.GetTodayCanBuyAwardCount();
        var price = cfg.GetIntParam(ElementTowerFuncID.BuyCurrencyCnt);
        var currency = (CurrencyType)cfg.GetIntParam(ElementTowerFuncID.BuyCurrencyType);
        if (onSale == 0)
            Mgr.ShowTipMsg(TextDefine.ID_TOWER_NO_PURCHASES);
        else
            GameEvent.Get<ICommUI>().ShowCommonBuyNumUI(c_func, (uint)onSale, price, currency);
    }
}
