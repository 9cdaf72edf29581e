/*
 * Binds the windows of the quiz and the fireworks to the events that open them, so that other code
 * only raises an event. The quiz can also be reached by a jump, which raises the same event.
 */
using ResDef;

namespace Q9Game;

/// <summary>Opens the windows of the quiz and of the fireworks.</summary>
public sealed class JiangHuEventsUIController : IUiController
{
    public void RegUIMessage()
    {
        UISys.OpenOn<JiangHuAnswerUI>(IJiangHuAnswerUI_Event.ShowJiangHuAnswerUI);
        UISys.OpenOn<JiangHuFireworksUI>(IJiangHuUI_Event.ShowFireworksUI);
        UISys.OpenOn<JiangHuYanHuoBaoKuUI>(IJiangHuUI_Event.ShowJiangHuFireworksBoxUI);
        UIJumpMsg.Instance.AddJump(UiWindowIdEnum.JiangHuAnswerUI, static (_, _) =>
        {
            // The jump goes no further while the quiz is locked.
            if (FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_JIANGHU_QUIZ, showTips: true))
                GameEvent.Get<IJiangHuAnswerUI>().ShowJiangHuAnswerUI();
        });
    }
}
