using ResDef;

namespace Q9Game;

/// <summary>Events that open and close the sect's windows.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IMenPaiUI
{
    void ShowMenPaiDonateUI();

    void ShowMenPaiFengluUI();

    void CloseMenPaiFengluUI();

    void ShowMenPaiTaskUI();

    void ShowMenPaiXiulianUI();

    void ShowMenPaiNpcUI(uint npcId);

    void ShowXiulianTeachUI();

    void ShowMenPaiGongFaUI(uint menPaiId);

    /// <summary>Opens the exchange shop of the sect or of another feature.</summary>
    void ShowMenPaiExchangeUI(ExchangeShopType type);

    void ShowMenPaiUpOfficeUI();

    void CloseMenPaiUpOfficeUI();

    /// <param name="checkGift">Opens the window only if the player holds a gift; else offers to buy one.</param>
    void ShowNpcGiftUI(uint npcId, bool checkGift);

    void ShowEnterTipsUI();

    void ShowMenPaiEncouterUI();

    void OnMenPaiEncouterChanged();

    void ShowMenPaiYourenluUI();

    void ShowMenpaiYourenluAttrUI(uint npcId);

    void ShowMenPaiRecommendUI();
}
