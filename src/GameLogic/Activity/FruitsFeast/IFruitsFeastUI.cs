/*
 * Declares the events that open the fruit feast's windows, drive its board and announce new data.
 * Listeners subscribe by the matching IFruitsFeastUI_Event entry, as the feat and box pages do
 * with UpdateFruitsFeastInfo, so names and argument types must agree on both sides.
 */
using net;

namespace Q9Game;

[DEventInterface(DEventGroup.GroupUI)]
public interface IFruitsFeastUI
{
    void ShowFruitsFeastUI();
    void ShowFruitsFeastAchieveUI();
    void ShowFruitsFeastGiftUI();
    void ShowFruitsFeastRankUI();
    void ShowFruitsFeastBuyTiLiUI();
    void ShowFruitsFeastTipUI();
    void ShowFruitsFeastBuyItemTipUI(CSXianGuoItemConfigEntry cfg, int todayCanBuyCnt);
    void EndLine();
    void FruitsLineItem(FruitsItem cell);
    void FruitsShowEvaluate(uint score, uint showType);
    void UpdateFruitsFeastInfo();
    void UseFruitsFeastItem(uint itemID, List<XianGuoFruitItemEntry> fruits);
    void UpdateUIMainPageRed();
    void UpdatePetShow();
    void TriggerAllDestroy();
    void CSEndLine();
    void MaskShow(bool show);
}
