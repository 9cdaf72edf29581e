/*
 * Ties a home screen button to the mini-game data: visibility and red mark are computed from
 * ChannelMiniGameEntryDataMgr on each read, and RefreshMiniGameUIData is the event it names for
 * updates.
 */
using ResDef;

namespace Q9Game;

/// <summary>Home screen button that opens the channel's games.</summary>
public sealed class MainLvPageChannelMiniGameBtn() : MainLevelPageBtnBase(FuncType.FUNC_TYPE_COMM_MINI_GAME_BTN)
{
    protected override bool IsShown => ChannelMiniGameEntryDataMgr.Instance.CheckMiniGameOpen();

    protected override bool IsRed => ChannelMiniGameEntryDataMgr.Instance.CheckAllHaveRewardToGet();

    protected override int[] Events => [IChannelMiniGameUI_Event.RefreshMiniGameUIData];

    protected override void Open() => ChannelMiniGameEntrySys.Instance.ShowMiniGameUI();
}
