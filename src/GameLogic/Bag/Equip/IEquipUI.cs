namespace Q9Game;

[DEventInterface(DEventGroup.GroupUI)]
public interface IEquipUI
{
    /// <param name="equipGID">0 when it failed.</param>
    void OnEquipLevelUpResult(uint equipGID, bool isSuccess);

    void UnLockGameMainUIBtn(GameMainButton btnType);

    void OnItemComboundSuccess(uint oldItemID, uint newItemID);

    void CloseEquipProTipUI();

    void OnEquipReforgeSuccess();

    void OnEquipInlaySuccess();

    void OnEquipRemoveSuccess();

    void OnEquipDecomposeSuccess();

    void ShowXiLianUI(uint itemGid);

    void CloseXiLianUI();

    void ShowWakeUpUI();

    void UpStarResult(bool success);

    void ShowUseGoodsUI(UseGoodsParam param);

    void SetDecomposeEffectFlag(bool flag);

    /// <summary>Refreshes open item tips.</summary>
    void RefreshEquipTips();
}
