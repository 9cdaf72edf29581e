/*
 * Declares the events between the koi gifts' data and UI; the home screen button raises
 * ShowZMLBMainUI when opened.
 */
namespace Q9Game;

/// <summary>Events of the koi gifts (ZMLB).</summary>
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
