using ResDef;

namespace Q9Game;

public static class BelongingsEvents
{
    /// <summary>Of the bag, and of the currencies whose features tell of them in their own way.</summary>
    private static readonly int[] s_changes =
    [
        IActorLogicEvent_Event.OnMainPlayerEquipChange, IActorLogicEvent_Event.OnMainPlayerGongXunCntChange,
        IActorLogicEvent_Event.OnMainPlayerMysticalGrottoChange, IActorLogicEvent_Event.OnMainPlayerGreatAdventureChange,
        IMenPaiLogic_Event.OnMenPaiGongXianChange, IJiangHuUI_Event.OnBountyDataChange, IMysticalTreasureUI_Event.OnTreasureDataChanged,
        IXianYuanMainUI_Event.UpdateXianYuanData, IShopLogicEvent_Event.OnExchangeShopBuySucc,
    ];

    /// <summary>These bring the old amount and the new.</summary>
    private static readonly int[] s_amountChanges =
    [
        IActorLogicEvent_Event.OnMainPlayerSuiJiaoYinChange, IActorLogicEvent_Event.OnMainPlayerQiHunChange,
        IActorLogicEvent_Event.OnMainPlayerWuGuanChange, IActorLogicEvent_Event.OnMainPlayerRoyalBattleChange,
    ];

    /// <summary>Listens, as long as the window or widget lives, to every change of the player's bag and purse.</summary>
    public static void OnBelongingsChange(this UIBase listener, Action refresh)
    {
        foreach (var id in s_changes) listener.AddUIEvent(id, refresh);
        foreach (var id in s_amountChanges) listener.AddUIEvent<uint, uint>(id, (_, _) => refresh());
        listener.AddUIEvent<CurrencyType, uint, uint>(IActorLogicEvent_Event.OnMainPlayerCurrencyChange, (_, _, _) => refresh());
    }
}
