namespace Q9Game;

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
