namespace Q9Game;

/// <summary>Events of equipment and the bag: opening their windows, and the results of requests.</summary>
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

    /// <summary>Opens the window in which the player keeps the old or the rerolled attributes.</summary>
    void ShowXiLianUI(uint itemGid);

    void CloseXiLianUI();

    /// <summary>Opens the window with the outfit that the stars of the worn equipment have unlocked.</summary>
    void ShowWakeUpUI();

    void UpStarResult(bool success);

    void ShowUseGoodsUI(UseGoodsParam param);

    /// <summary>Sets whether a salvage is being animated. Lists aren't refreshed until it ends.</summary>
    void SetDecomposeEffectFlag(bool flag);

    /// <summary>Refreshes open item tips.</summary>
    void RefreshEquipTips();
}
