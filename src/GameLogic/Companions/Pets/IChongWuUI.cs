using net;

namespace Q9Game;

/// <summary>Events of pets: opening their windows, and changes of their data.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IChongWuUI
{
    void ShowChongWuDefailedUI(uint petID);

    void ShowChongWuFightUI(byte slot);

    void ShowResetChongWuLvUI(uint petID);

    /// <summary>A pet or a battle slot has changed.</summary>
    void ChongWuDatasUpdate();

    /// <param name="alreadyBuyNum">Number of the new pets.</param>
    void ShowChongWuCatchUI(CSBootyAwardList bootyAwardList, int alreadyBuyNum);

    void ShowChongWuCatchUIByPetID(uint petID);

    void ShowChongWuSkillTipsUI(uint skillId);

    void ShowSkillVideoUI(string videoPath);
}
