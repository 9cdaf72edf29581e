using ResDef;

namespace Q9Game;

/// <summary>Events that are raised when the player's items or currencies change. A feature with a currency of its own adds its event here.</summary>
public static class BelongingsEvents
{
    /// <summary>Events of the bag, and of the currencies that have an event of their own.</summary>
    private static readonly int[] s_changes =
    [
        IActorLogicEvent_Event.OnMainPlayerEquipChange, IActorLogicEvent_Event.OnMainPlayerGongXunCntChange,
        IActorLogicEvent_Event.OnMainPlayerMysticalGrottoChange, IActorLogicEvent_Event.OnMainPlayerGreatAdventureChange,
        IMenPaiLogic_Event.OnMenPaiGongXianChange, IJiangHuUI_Event.OnBountyDataChange, IMysticalTreasureUI_Event.OnTreasureDataChanged,
        IXianYuanMainUI_Event.UpdateXianYuanData, IShopLogicEvent_Event.OnExchangeShopBuySucc,
    ];

    /// <summary>Events that pass the old and the new amount.</summary>
    private static readonly int[] s_amountChanges =
    [
        IActorLogicEvent_Event.OnMainPlayerSuiJiaoYinChange, IActorLogicEvent_Event.OnMainPlayerQiHunChange,
        IActorLogicEvent_Event.OnMainPlayerWuGuanChange, IActorLogicEvent_Event.OnMainPlayerRoyalBattleChange,
    ];

    /// <summary>Calls back at every change of the player's items or currencies, as long as the window or widget exists.</summary>
    public static void OnBelongingsChange(this UIBase listener, Action refresh)
    {
        foreach (var id in s_changes)
            listener.AddUIEvent(id, refresh);

        foreach (var id in s_amountChanges)
            listener.AddUIEvent<uint, uint>(id, (_, _) => refresh());

        listener.AddUIEvent<CurrencyType, uint, uint>(IActorLogicEvent_Event.OnMainPlayerCurrencyChange, (_, _, _) => refresh());
    }
}
