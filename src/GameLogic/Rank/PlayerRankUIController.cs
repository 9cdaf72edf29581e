/*
 * Ties the events that ask for a leaderboard to the windows that show it, and supplies two home
 * screen buttons that raise such events. A button calls the event interface, the registration made
 * in RegUIMessage opens the matching window, and the window's Init method receives the event's
 * arguments. The buttons therefore rely on RegUIMessage having run first.
 */
using net;
using ResDef;

namespace Q9Game;

/// <summary>Opens the leaderboards.</summary>
public sealed class PlayerRankUIController : IUiController
{
    public void RegUIMessage()
    {
        UISys.OpenOn<PlayerRankUI, int, bool>(
            IPlayerRankUI_Event.ShowPlayerRankUI, static (window, type, canChange) => window.Init((CSRankIDCommonList)type, canChange));
        // The event's flag is dropped: this window lets the type be changed whatever the caller
        // passes.
        UISys.OpenOn<CrossServerAllRankUI, int, bool>(
            ICrossServerAllRankUI_Event.ShowPlayerRankUI, static (window, type, _) => window.Init((CSRankIDCommonList)type, canChangeType: true));
        UISys.OpenOn<CrossServerRankUI, int, bool>(
            ICrossServerPlayerRankUI_Event.ShowPlayerRankUI, static (window, type, _) => window.Init((CSRankIDCommonList)type));
        // InitRankType reads 0 as this server's ranking and any other value as the cross-server
        // one.
        UISys.OpenOn<ConsumptionRankUI, uint>(IPlayerRankUI_Event.ShowConsumptionRankUI, static (window, type) => window.InitRankType(type));
    }
}

/// <summary>Home screen button that opens the leaderboards.</summary>
public sealed class MainLvPageRankBtn() : MainLevelPageBtnBase(FuncType.FUNC_TYPE_RANK)
{
    protected override void Open() => GameEvent.Get<IPlayerRankUI>().ShowPlayerRankUI((int)CSRankIDCommonList.RANKID_PLAYER_FIGHT, canChangeType: true);
}

/// <summary>Home screen button that opens the spending ranking.</summary>
public sealed class MainLvPageConsumeRankBtn() : MainLevelPageBtnBase(FuncType.FUNC_TYPE_CONSUME_RANK, ActivityType.ACTIVITY_TYPE_CONSUM_RANK)
{
    /// <summary>
    /// The window falls back to the delayed activity entry and counts on through its delay time, so
    /// the ranking can still be viewed after the event's end.
    /// </summary>
    protected override bool StaysAfterEnd => true;

    protected override void Open() => GameEvent.Get<IPlayerRankUI>().ShowConsumptionRankUI(0);
}
