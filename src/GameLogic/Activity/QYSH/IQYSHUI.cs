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
    void OnQYSHGuaGuaLeAwardDataChanged(uint index, uint cardId, bool isOneKey);
    void OnQYSHGuaGuaLeCheckCurrIsAwardShow();
    void OnQYSHGiftDataChanged();
    void OnQYSHSignDataChanged();
}
