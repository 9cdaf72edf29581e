namespace Q9Game;

[DEventInterface(DEventGroup.GroupUI)]
public interface IZMLBUI
{
    void ShowZMLBMainUI();
    void ShowZMLBGiftBuyNumUI();
    void UpdateWeekendGiftData();
    void UpdateWeekendFreeGiftData();
    void UpdateBuyResult();
    void UpdateBuyInfoList();
    void UpdateBuyNum();
    void GetPrize();
    void UpdateWinnerData();
}
