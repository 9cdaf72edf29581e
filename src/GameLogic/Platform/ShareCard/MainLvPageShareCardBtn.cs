using ResDef;

namespace Q9Game;

/// <summary>Home screen button that opens the share card. Only shown with a channel's SDK, which provides the messenger.</summary>
public sealed class MainLvPageShareCardBtn() : MainLevelPageBtnBase(FuncType.FUNC_TYPE_SHARED_AWARD)
{
    protected override string Icon => "icon_scroll";

    protected override string Caption => G.R(TextDefine.ID_BTN_SHARE_CARD);

    protected override bool IsShown => DZorLib.IsSDKVersion();

    protected override void Open() => GameEvent.Get<IWeChatShareActUI>().ShowWeChatShareActUI();
}
