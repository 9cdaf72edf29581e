namespace Q9Game;

/// <summary>Events of the holiday (Moon Feast). Zl is its pass.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IHolidayActUI
{
    void ShowHolidayActUI(HolidayActType type);

    void ShowFestivalZlBuyUI();

    void ShowFestivalZlBuyLvUI();

    void CloseFestivalZlBuyLvUI();

    /// <summary>The tiers of spending have changed, or the player's progress.</summary>
    void UpdataLimitChargeData();

    void RefreshLianXuCharge();

    /// <summary>The packs have changed, or how many the player has bought.</summary>
    void UpdataLevelLimitGift();

    void UpdataCollectWordData();

    /// <summary>The tiers of topping up have changed, or the player's progress.</summary>
    void UpdataTotalChargeData();

    void OnFestActCfgChange();

    void OnFestivalZlDataChange();

    void OnRedBagDataChange();
}
