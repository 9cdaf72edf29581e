/*
 * Connects the events of IFaBaoNewUI to the windows that answer them, so that other code raises an
 * event and needs no reference to a window class. RegUIMessage has to run before such an event is
 * raised, as nothing listens until then. Jumps and the equipment button take a longer way: they
 * call Open, which checks that the function is unlocked and then raises the same event as everyone
 * else.
 */
using ResDef;

namespace Q9Game;

/// <summary>Opens the windows of magic treasures and registers their button and links.</summary>
public sealed class FaBaoNewUIController : IUiController
{
    public void RegUIMessage()
    {
        UISys.OpenOn<FaBaoNewMainUI, FaBaoNewPageType>(IFaBaoNewUI_Event.ShowFaBaoNewMainUI, static (window, tab) => window.Init(tab), waits: true);
        UISys.OpenOn<FaBaoNewBattleSelectUI, byte>(IFaBaoNewUI_Event.ShowFaBaoNewBattleSelectUI, static (window, slot) => window.Init(slot));
        UISys.OpenOn<FaBaoNewActiveUI, uint>(IFaBaoNewUI_Event.ShowFaBaoNewActiveUI, static (window, id) => window.Init(id));
        UISys.OpenOn<FaBaoNewDevelopUI, uint>(IFaBaoNewUI_Event.ShowFaBaoNewDevelopUI, static (window, id) => window.Init(id));
        UISys.OpenOn<FaBaoNewSuitTipsUI, uint>(IFaBaoNewUI_Event.ShowFaBaoNewSuitTipsUI, static (window, id) => window.Init(id));
        UISys.OpenOn<FaBaoNewGongMingSelectUI, uint>(IFaBaoNewUI_Event.ShowFaBaoNewGongMingSelectUI, static (window, id) => window.Init(id));
        UISys.OpenOn<FaBaoNewUpStarTipsUI, uint>(IFaBaoNewUI_Event.ShowFaBaoEffectInfo, static (window, id) => window.Init(id));
        UISys.OpenOn<SkillVideoPlayUI, string>(IFaBaoNewUI_Event.ShowSkillVideoUI, static (window, path) => window.Init(path));
        UISys.OpenOn<FaBaoNewLotteryExplainUI>(IFaBaoNewUI_Event.ShowFaBaoNewLotteryExplainUI);
        UISys.OpenOn<FaBaoNewRecordUI>(IFaBaoNewUI_Event.ShowFaBaoNewRecordUI);
        UISys.OpenOn<FaBaoNewSuiPianChangeUI>(IFaBaoNewUI_Event.ShowSuiPianChangeUI);
        // This event leads to a question and not to a window of its own, hence a plain listener.
        GameEvent.AddListener<byte>(IFaBaoNewUI_Event.ShowFaBaoBattleTipsUI, ConfirmDoubledEffect);
        ItemTips.SetOpener(ItemTipsKind.FaBaoNew, static info => UISys.Mgr.ShowWindowAsync<FaBaoNewSuiPianTipsUI>(window => window.Init(info.ItemID)));
        // The tab comes as a number and is cast without a check, which Open makes up for.
        UIJumpMsg.Instance.AddJump(UiWindowIdEnum.FaBaoNewMainUI, static (tab, _) => Open((FaBaoNewPageType)tab));
        EquipFuncButtons.Add(
            EquipBtnType.FaBaoNew,
            FuncType.FUNC_TYPE_FABAONEW,
            static () => Open(FaBaoNewPageType.FaBaoGe),
            static () => FaBaoNewDataMgr.Instance.IsFaBaoFuncRedShow(),
            IFaBaoNewUI_Event.FaBaoDataChange,
            IShopLogicEvent_Event.OnBuyBoxSrvDataChange);
    }

    private static void Open(FaBaoNewPageType tab)
    {
        if (!FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_FABAONEW, showTips: true))
            return;

        // A number outside the enum falls back to the first tab: 4 opens Battle, while 7 opens
        // FaBaoGe.
        GameEvent.Get<IFaBaoNewUI>().ShowFaBaoNewMainUI(Enum.IsDefined(tab) ? tab : default);
    }

    private static void ConfirmDoubledEffect(byte slot)
    {
        // Read before the question appears, so the request names this treasure even if the
        // selection changes while the player decides.
        var id = FaBaoNewDataMgr.Instance.SelectBattleFaBaoId;
        Question.Ask(TextDefine.ID_LABEL_COMM_TIP, TextDefine.ID_LABEL_FABAO_DEPLOY_SAME_EFFECT, () => FaBaoNewNetMgr.Instance.FaBaoNewBattleReq(id, slot));
    }
}
