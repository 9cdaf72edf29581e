/*
 * Opens the month cards from an event or a jump, and adds the home screen button that raises the
 * event. Both ways lead to Open, which sees to the shop's catalogue before Show brings up the
 * window.
 */
using ResDef;

namespace Q9Game;

/// <summary>Opens the month cards.</summary>
public sealed class SuperMonthCardController : IUiController
{
    public void RegUIMessage()
    {
        GameEvent.AddListener(ISuperMonthCardUI_Event.ShowSuperMonthCardUI, Open);
        UIJumpMsg.Instance.AddJump(UiWindowIdEnum.SuperMonthCardUI, static (_, _) => Open());
    }

    private static void Open()
    {
        SuperMonthCardDataMgr.Instance.CheckRedPointRefreshCondition();
        // With an empty catalogue, Show is handed to the query as its callback instead of running
        // at once.
        if (ShopDataMgr.Instance.Catalogue.Count == 0)
            ShopNetMsgMgr.Instance.QueryGoodsInfoReq(Show);
        else
            Show();
    }

    private static void Show() => UISys.Mgr.ShowWindowAsync<SuperMonthCardUI>();
}

/// <summary>Home screen button that opens the month cards.</summary>
public sealed class MainLvPageSuperMonthCardBtn() : MainLevelPageBtnBase(FuncType.FUNC_TYPE_MONTH_CARD_ACT)
{
    protected override bool IsShown => SuperMonthCardDataMgr.Instance.CheckEntranceOpen();

    protected override bool IsRed => SuperMonthCardDataMgr.Instance.CheckRedPoint();

    /// <summary>
    /// Changes of achievements are watched besides the cards' own events, so the button follows
    /// them too.
    /// </summary>
    protected override int[] Events =>
        [ISuperMonthCardUI_Event.UpdateSuperMonthCardData, ISuperMonthCardUI_Event.UpdateSuperMonthCardRedPoint, IAchieveUI_Event.OnAchieveChanged];

    protected override void Open() => GameEvent.Get<ISuperMonthCardUI>().ShowSuperMonthCardUI();
}
