/*
 * Declares the events that open the holiday's windows or announce new data. Senders call them
 * through GameEvent.Get, and listeners use the IHolidayActUI_Event entry of the same name.
 */
namespace Q9Game;

/// <summary>Events of the holiday (Moon Feast). Zl is its pass.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IHolidayActUI
{
    void ShowHolidayActUI(HolidayActType type);

    void ShowFestivalZlBuyUI();

    void ShowFestivalZlBuyLvUI();

    void CloseFestivalZlBuyLvUI();

    void UpdataLimitChargeData();

    void RefreshLianXuCharge();

    void UpdataLevelLimitGift();

    void UpdataCollectWordData();

    void UpdataTotalChargeData();

    void OnFestActCfgChange();

    void OnFestivalZlDataChange();

    void OnRedBagDataChange();
}
