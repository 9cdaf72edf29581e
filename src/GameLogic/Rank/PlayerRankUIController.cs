using net;
using ResDef;

namespace Q9Game;

/// <summary>Opens the leaderboards.</summary>
public sealed class PlayerRankUIController : IUiController
{
    public void RegUIMessage()
    {
        OpenOn<PlayerRankUI>(IPlayerRankUI_Event.ShowPlayerRankUI, static (window, type, canChange) => window.Init(type, canChange));
        OpenOn<CrossServerAllRankUI>(ICrossServerAllRankUI_Event.ShowPlayerRankUI, static (window, type, _) => window.Init(type, true));
        OpenOn<CrossServerRankUI>(ICrossServerPlayerRankUI_Event.ShowPlayerRankUI, static (window, type, _) => window.Init(type));
        GameEvent.AddListener<uint>(IPlayerRankUI_Event.ShowConsumptionRankUI, static type => UISys.Mgr.ShowWindowAsync<ConsumptionRankUI>(window => window.InitRankType(type)));
    }

    private static void OpenOn<T>(int eventType, Action<T, CSRankIDCommonList, bool> init) where T : UIWindow, new() =>
        GameEvent.AddListener<int, bool>(eventType, (type, canChange) => UISys.Mgr.ShowWindowAsync<T>(window => init(window, (CSRankIDCommonList)type, canChange)));
}

/// <summary>The way from home to the leaderboards.</summary>
public sealed class MainLvPageRankBtn() : MainLevelPageBtnBase(FuncType.FUNC_TYPE_RANK)
{
    protected override void Open() => GameEvent.Get<IPlayerRankUI>().ShowPlayerRankUI((int)CSRankIDCommonList.RANKID_PLAYER_FIGHT, true);
}

/// <summary>The way from home to the spending ranking.</summary>
public sealed class MainLvPageConsumeRankBtn() : MainLevelPageBtnBase(FuncType.FUNC_TYPE_CONSUME_RANK, ActivityType.ACTIVITY_TYPE_CONSUM_RANK)
{
    protected override bool Lingers => true;

    protected override void Open() => GameEvent.Get<IPlayerRankUI>().ShowConsumptionRankUI(0);
}
