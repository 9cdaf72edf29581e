using ResDef;

namespace Q9Game;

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

    /// <summary>The sect's shop, or that of another feature.</summary>
    void ShowMenPaiExchangeUI(ExchangeShopType type);

    void ShowMenPaiUpOfficeUI();

    void CloseMenPaiUpOfficeUI();

    /// <param name="checkGift">Only for a player who has something to give.</param>
    void ShowNpcGiftUI(uint npcId, bool checkGift);

    void ShowEnterTipsUI();

    void ShowMenPaiEncouterUI();

    void OnMenPaiEncouterChanged();

    void ShowMenPaiYourenluUI();

    void ShowMenpaiYourenluAttrUI(uint npcId);

    void ShowMenPaiRecommendUI();
}
