/*
 * Connects events, the activity list and jumps to the windows of the endless challenge.
 * RegUIMessage has to run before these events are raised, or no window answers them.
 */
using net;
using ResDef;

namespace Q9Game;

/// <summary>Opens the windows of the endless challenge.</summary>
public sealed class EndlessUIController : IUiController
{
    private static UIManager Mgr => UISys.Mgr;

    public void RegUIMessage()
    {
        // The offer is handed over in the callback, as Init needs the window to exist.
        GameEvent.AddListener<BattleCore.BattleRollSkillEventParam>(
            IBattleUI_Event.ShowEndlessStartSkillUI, static offer => Mgr.ShowWindowAsync<EndlessStartSkillUI>(window => window.Init(offer)));
        UISys.OpenOn<EndlessRankInfoUI, CSNotifyXyRankChangeEvent>(IBattleUI_Event.OnEndlessRankChg, static (window, change) => window.Init(change));
        MainActivityDataMgr.Instance.AddMode(
            FuncType.FUNC_TYPE_WUJING,
            new(static () => Mgr.ShowWindowAsync<EndlessMainUI>(), static () => EndlessDataMgr.Instance.EndLessSweepIsRed()),
            IXiangYangUI_Event.OnNotifyWuJingData);
        // Goes through OpenMode, so that the mode added above alone decides which window opens.
        UIJumpMsg.Instance.AddJump(UiWindowIdEnum.XiangYangMainUI, static (_, _) => MainActivityDataMgr.Instance.OpenMode(FuncType.FUNC_TYPE_WUJING));
    }
}
