/*
 * Registers what opens each welfare window. Most windows are tied to an event, some with an
 * argument that is handed to the new window. The jumps at the end raise such events instead of
 * opening a window themselves, so both ways lead through the same registration.
 */
namespace Q9Game;

/// <summary>Opens the windows of the welfare activities.</summary>
public sealed class WelfareUIController : IUiController
{
    public void RegUIMessage()
    {
        UISys.OpenOn<WelfareUI, WelfareType>(IWelfareUI_Event.ShowWelfareUI, static (window, type) => window.Init(type));
        UISys.OpenOn<SignInUI, SignInType>(IWelfareUI_Event.ShowSignInUI, static (window, type) => window.Init(type));
        UISys.OpenOn<TargetGiftUI, net.TargetGiftType>(IWelfareUI_Event.ShowTargetGiftUI, static (window, kind) => window.UpdateGift(kind));
        // This event carries three values, which are passed to the window's Init together.
        GameEvent.AddListener<string, string, float>(
            IWelfareUI_Event.ShowQuestionUI, static (title, url, delay) => UISys.Mgr.ShowWindowAsync<QuestionUI>(window => window.Init(title, url, delay)));
        UISys.OpenOn<SpecialSaleGiftUI>(IWelfareUI_Event.ShowSpecialSaleUI);
        UISys.OpenOn<SingleChargeUI>(IWelfareUI_Event.ShowSingleChargeUI);
        UISys.OpenOn<GoodSignUI>(IGoodSignUI_Event.ShowGoodSignUI);
        UISys.OpenOn<FirstChargeUI>(IWelfareUI_Event.ShowFirstChargeUI);
        UISys.OpenOn<SecondChargeUI>(IWelfareUI_Event.ShowSecondChargeUI);
        UISys.OpenOn<AdVideoStageUI>(IWelfareUI_Event.ShowADVideoMainUI);
        UIJumpMsg.Instance.AddJump(UiWindowIdEnum.SignInUI, static (_, _) => GameEvent.Get<IWelfareUI>().ShowSignInUI(SignInType.SignInWelfare));
        // Limit-time charge has the value 0, so this jump opens the first tab and not necessarily
        // that one.
        UIJumpMsg.Instance.AddJump(UiWindowIdEnum.WelfareUI, static (_, _) => GameEvent.Get<IWelfareUI>().ShowWelfareUI(WelfareType.Welfare_LimitTimeCharge));
    }
}
