namespace Q9Game;

/// <summary>Events of the gathering of heroes (QYSH). GuaGuaLe are its scratch cards.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IQYSHUI
{
    void ShowQYSHMainUI();
    void ShowTipsUI();
    void ShowCumulativeRechargeUI();
    void ShowIndividualContributionUI();
    void OnQYSHPictureDataChanged();
    void OnQYSHGuaGuaLeDataChanged();

    /// <summary>A card has been drawn.</summary>
    /// <param name="isOneKey">Whether all cards were drawn with one click.</param>
    void OnQYSHGuaGuaLeAwardDataChanged(uint index, uint cardId, bool isOneKey);

    /// <summary>A card has been scratched open. Its reward is shown soon afterwards.</summary>
    void OnQYSHGuaGuaLeCheckCurrIsAwardShow();

    void OnQYSHGiftDataChanged();
    void OnQYSHSignDataChanged();
}
