/*
 * Ties the royal battle's main screen to its open event and registers the mode with the hub, the
 * links and the score display. TimeOfSeason is passed as a callback, so the time left is computed
 * anew at each call.
 */
using ResDef;

namespace Q9Game;

/// <summary>Opens the royal battle by event, from the play hub and by links.</summary>
public sealed class RoyalBattleUIController : IUiController
{
    public void RegUIMessage()
    {
        UISys.OpenOn<RoyalBattleMainUI>(IRoyalBattleUI_Event.ShowRoyalBattleMainUI);
        RoyalBattleDataMgr.Mode.Register(
            UiWindowIdEnum.RoyalBattleMainUI, CurrencyType.CURRENCY_ROYAL_SCORE, static () => GameEvent.Get<IRoyalBattleUI>().ShowRoyalBattleMainUI(),
            TimeOfSeason);
    }

    private static ModeTime TimeOfSeason()
    {
        var battle = RoyalBattleDataMgr.Instance;
        // While open, the seconds run to the season's end; while closed, to the next opening.
        return new(battle.CheckActivtyOpen(), battle.NextChangeTime - TimeUtil.GetServerSeconds(), IsSeason: true);
    }
}
