/*
 * Connects the welfare centre to functions that live elsewhere. Each registration tells when the
 * function is shown, when it has a red dot, how it opens and which events may change that.
 * FuLiZhongXinDataMgr finds it by the SysID of the server's entry and calls the delegates anew
 * each time. Register before anything reads DataEvents, since an array already handed out lacks
 * the events of later members.
 */
using ResDef;

namespace Q9Game;

/// <summary>Opens the welfare centre, and registers the functions that it can list.</summary>
public sealed class FuLiZhongXinUIController : IUiController
{
    public void RegUIMessage()
    {
        UISys.OpenOn<FuLiZhongXinUI>(IFuLiZhongXinUI_Event.ShowFuLiZhongXinUI);
        var centre = FuLiZhongXinDataMgr.Instance;
        // Registering alone lists nothing: the server's config must name the function too.
        centre.AddMember(
            FuncType.FUNC_TYPE_SIGN,
            static () => !WelfareDataMgr.Instance.IsSignInEnd(),
            static () => SignInUI.HasRedDot,
            static () => GameEvent.Get<IWelfareUI>().ShowSignInUI(SignInType.SignInWelfare),
            SignInUI.DataEvents);
        centre.AddMember(
            FuncType.FUNC_TYPE_XIA_KE_XING,
            static () => MainLvXiaKeXingBtn.IsOnOffer,
            static () => XiaKeXingDataMgr.Instance.HaveAward(),
            static () => GameEvent.Get<IXiaKeXingUI>().ShowXiaKeXingMainUI(),
            IXiaKeXingLogic_Event.OnXiaKeXingDataChange);
        // AddMember takes any number of events at the end; here either of the two redraws the
        // centre.
        centre.AddMember(
            FuncType.FUNC_TYPE_MONTH_CARD_ACT,
            static () => SuperMonthCardDataMgr.Instance.CheckEntranceOpen(),
            static () => SuperMonthCardDataMgr.Instance.CheckRedPoint(),
            static () => GameEvent.Get<ISuperMonthCardUI>().ShowSuperMonthCardUI(),
            ISuperMonthCardUI_Event.UpdateSuperMonthCardData,
            ISuperMonthCardUI_Event.UpdateSuperMonthCardRedPoint);
        centre.AddMember(
            FuncType.FUNC_TYPE_XIANJUNBAOKU,
            static () => ActivityDataMgr.Instance.IsActivtyOpenAndDelay(ActivityType.ACTIVITY_TYPE_XIANJUN_ACT),
            static () => XianJunBaoKuDataMgr.Instance.IsRed,
            static () => UISys.Mgr.ShowWindowAsync<XianJunBaoKuUI>(),
            IWelfareUI_Event.OnXianJunBaoKuActDataChange);
    }
}
