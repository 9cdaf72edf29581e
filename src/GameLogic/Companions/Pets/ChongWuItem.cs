namespace Q9Game;

/// <summary>Card of a player's pet. A click opens its details.</summary>
public sealed class ChongWuItem : CompanionCard
{
    /// <summary>Card content for a pet of the logged-in player.</summary>
    public static CardContent GetCardContent(ChongWuInfo pet) => new(
        pet.GetCurPetIcon(), pet.Quality, pet.BaseConfig?.PetName ?? "",
        pet.IsActive ? UICommonCfg.GetLevelMark(pet.Level) : "",
        ChongWuDataMgr.Instance.IsFightByPetID(pet.PetID) ? G.R(TextDefine.ID_LABEL_DEPLOYED) : "", !pet.IsActive);

    public void Init(ChongWuInfo? info)
    {
        if (info?.BaseConfig is not { } config)
            return;

        Init(GetCardContent(info) with { Tag = "" }, () => UISys.Mgr.ShowWindowAsync<ChongWuInfoTipsUI>(window =>
            window.Init(ItemTips.MakeInfo(config.ActiveDebrisID, 0), info, showUseBtn: false, showsLook: true)));
    }
}
