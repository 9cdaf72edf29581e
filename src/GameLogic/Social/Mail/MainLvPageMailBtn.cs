using ResDef;

namespace Q9Game;

/// <summary>Home screen button that opens the mails. It has a red dot for unread ones, and is hidden while a store reviews the game.</summary>
public sealed class MainLvPageMailBtn() : MainLevelPageBtnBase(FuncType.FUNC_TYPE_MAIL)
{
    protected override bool IsShown => base.IsShown && !WelfareDataMgr.IsShieldCharge;

    protected override bool IsRed => MailDataMgr.Instance.GetUnReadMailCnt() > 0;

    protected override int[] Events => [IMailUI_Event.UpdateMail];

    protected override void Open() => UISys.Mgr.ShowWindowAsync<MailUI>();
}
