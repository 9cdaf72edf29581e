/*
 * Opens the sign-in window at its first tab, and takes the red dot and the refresh events from
 * that window's own static members.
 */
using ResDef;

namespace Q9Game;

/// <summary>Home screen button that opens the sign-in and the funds.</summary>
public sealed class MainLvPageSignBtn() : MainLevelPageBtnBase(FuncType.FUNC_TYPE_SIGN, ActivityType.ACTIVITY_TYPE_SIGN_ACT)
{
    /// <summary>
    /// IsSignInEnd is also true before the data has arrived, which hides the button until then.
    /// </summary>
    protected override bool IsShown => base.IsShown && !WelfareDataMgr.Instance.IsSignInEnd();

    protected override bool IsRed => SignInUI.HasRedDot;

    protected override int[] Events => SignInUI.DataEvents;

    protected override void Open() => GameEvent.Get<IWelfareUI>().ShowSignInUI(SignInType.SignInWelfare);
}
