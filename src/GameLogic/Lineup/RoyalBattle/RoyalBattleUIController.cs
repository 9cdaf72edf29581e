using ResDef;

namespace Q9Game;

/// <summary>The ways into the royal battle.</summary>
public sealed class RoyalBattleUIController : IUiController
{
    public void RegUIMessage()
    {
        UISys.OpenOn<RoyalBattleMainUI>(IRoyalBattleUI_Event.ShowRoyalBattleMainUI);
        RoyalBattleDataMgr.Mode.Register(
            UiWindowIdEnum.RoyalBattleMainUI, CurrencyType.CURRENCY_ROYAL_SCORE, static () => GameEvent.Get<IRoyalBattleUI>().ShowRoyalBattleMainUI(),
            static () => new(RoyalBattleDataMgr.Instance.CheckActivtyOpen(), RoyalBattleDataMgr.Instance.ChangeTime - TimeUtil.GetServerSeconds(), IsSeason: true));
    }
}
