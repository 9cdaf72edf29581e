using ResDef;

namespace Q9Game;

/// <summary>Home screen button that opens the rewards for invited friends. Only shown in a mini-game host.</summary>
public sealed class MainLvPageInviteBtn() : MainLevelPageBtnBase(FuncType.FUNC_TYPE_WECHAT_INVITE)
{
    protected override string Icon => "icon_friends";

    protected override string Caption => G.R(TextDefine.ID_BTN_INVITE);

    protected override bool IsShown => MiniGameLib.IsMiniGame();

    protected override void Open() => UISys.Mgr.ShowWindowAsync<WechatInviteUI>();
}
