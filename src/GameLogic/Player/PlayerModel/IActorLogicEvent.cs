/*
 * Lists the notifications through which the logged-in player's data tells other code what has
 * changed. PlayerData raises many of them while it applies a server record, through GameEvent.Get.
 * Events with oldVal and newVal carry both amounts; for those without parameters a handler reads
 * the new value from the player's data.
 */
using BattleCore;
using ResDef;

namespace Q9Game;

/// <summary>Changes of the logged-in player. The new value is set before the event is raised.</summary>
[DEventInterface(DEventGroup.GroupLogic)]
public interface IActorLogicEvent
{
    void OnMainPlayerNameChange();

    void OnMainPlayerLevelChange();

    void OnMainPlayerExpChange();

    void OnMainPlayerSTMAChange();

    void OnMainPlayerExtraSTMAChange();

    void OnMainPlayerGoldChange(uint oldVal, uint newVal);

    void OnMainPlayerDiamondChange(uint oldVal, uint newVal);

    void OnMainPlayerLastAddStmaTimeChange();

    void OnMainPlayerBuyStmaCntChange();

    void OnMainPlayerLevelDataChange();

    void OnMainPlayerFightValChange();

    /// <summary>The bag or the worn gear has changed.</summary>
    void OnMainPlayerEquipChange();

    void OnMainPlayerSignDataChange();

    void OnMainPlayerQiHunChange(uint oldVal, uint newVal);

    /// <summary>
    /// For gold and diamonds PlayerData raises this right after the specific event, so code that
    /// listens to both runs twice for one change.
    /// </summary>
    void OnMainPlayerCurrencyChange(CurrencyType type, uint oldVal, uint newVal);

    void OnMainPlayerSuiJiaoYinChange(uint oldVal, uint newVal);

    void OnMainPlayerGongXunCntChange();

    void OnMainPlayerQunYingBiChange(uint oldVal, uint newVal);

    void OnMainPlayerQiYuanZhenQiChange(uint oldVal, uint newVal);

    void OnMainPlayerQiHunZhenQiChange(uint oldVal, uint newVal);

    /// <summary>
    /// Raised when the body type or the IsModifyBodyType mark changes, so the body type itself may
    /// be the same.
    /// </summary>
    void OnMainPlayerChangeSex();

    void OnMainPlayerWuGuanChange(uint oldVal, uint newVal);

    void OnMainPlayerMysticalGrottoChange();

    void OnMainPlayerGreatAdventureChange();

    /// <param name="count">Unread messages of the customer service.</param>
    void OnQiYuMessageUpdate(uint count);

    void OnMainPlayerRoyalBattleChange(uint oldVal, uint newVal);

    void OnActorDamage(GameActor actor, DamageInfo damage);
}
