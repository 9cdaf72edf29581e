using net;

namespace Q9Game;

/// <summary>Events of the fruit feast: its windows open, its data has changed, or the player draws a chain on the board.</summary>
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

    /// <summary>The player has released the chain that he was drawing.</summary>
    void EndLine();

    /// <summary>The player has drawn the chain over a fruit.</summary>
    void FruitsLineItem(FruitsItem cell);

    /// <param name="showType">The grade of the step, a <see cref="XianGuoScoreShowType"/>.</param>
    void FruitsShowEvaluate(uint score, uint showType);

    void UpdateFruitsFeastInfo();

    /// <summary>The server has accepted the use of an item on these fruits.</summary>
    void UseFruitsFeastItem(uint itemID, List<XianGuoFruitItemEntry> fruits);
    void UpdateUIMainPageRed();

    /// <summary>Another guest takes the place of the current one.</summary>
    void UpdatePetShow();

    /// <summary>A very long chain clears the normal fruits from the board.</summary>
    void TriggerAllDestroy();

    /// <summary>The server has accepted a chain, whose fruits can be removed.</summary>
    void CSEndLine();

    /// <param name="show">Whether input is locked while a step waits for the server.</param>
    void MaskShow(bool show);
}
