using net;
using ResDef;

namespace Q9Game;

/// <summary>A pet, owned or not, with its prices and conditions for upgrades.</summary>
public sealed class ChongWuInfo(uint petId)
{
    private CSPetEntry? m_petEntry;

    public PetBaseConfig? BaseConfig { get; } = Cfg.GetPetBaseConfig(petId);

    public List<PetHuanHuaConfig> HuanHuaConfig { get; } = Cfg.GetPetHuanHuaConfigs(petId) ?? [];

    public List<PetSkillUnlockConfig> Skills { get; } = Cfg.GetSkillUnLockConfigs(petId) ?? [];

    /// <summary>Id of the worn look; 0 for the pet's own.</summary>
    public uint HuanHuaId { get; private set; }

    public bool IsActive => m_petEntry is not null;

    public uint PetID => BaseConfig?.PetID ?? 0;

    public uint Level => m_petEntry?.Level ?? 1;

    public ulong FightValue => m_petEntry?.FightVal ?? 0;

    /// <summary>The pet's level in the quality table. Several levels may have the same <see cref="Quality"/>.</summary>
    public uint QualityLevel => m_petEntry?.Quality ?? BaseConfig?.InitActiveQualityLevel ?? 1;

    /// <summary>The quality that decides about colours and skills.</summary>
    public int Quality => (int)(CurQualityCfg?.Quality ?? 1);

    public PetUpQualityConfig? CurQualityCfg => GetPetUpQualityConfig(QualityLevel);

    public PetUpQualityConfig? NextQualityCfg => GetPetUpQualityConfig(QualityLevel + 1);

    public uint ModelId => GetCurHuanHuaCfg()?.ModelID ?? BaseConfig?.ModelID ?? 0;

    public string ColoredName => UICommonCfg.GetColorDesc(BaseConfig?.PetName ?? "", Quality);

    /// <summary>Whether the pet's level has reached the player's, which is the limit. Also true for untamed pets.</summary>
    public bool IsLevelLimit => !IsActive || Level >= (DataCenterSys.Instance.m_curPlayerData?.Level ?? 0);

    public StepPrice? ActivePrice => BaseConfig is { } cfg ? new(cfg.ActiveDebrisID, cfg.ActiveDebrisCnt) : null;

    /// <summary>Price of the next level, from the row of that level; null at the highest one.</summary>
    public StepPrice? LevelPrice =>
        GetNextLvUpgradeCfg() is { } next ? new(next.CostItemID, next.CostItemCnt, next.CostCurrencyType, next.CostCurrencyCnt) : null;

    /// <summary>Price of the next quality, from the row of the present one. For an untamed pet the number of items is the one for taming it.</summary>
    public StepPrice? QualityPrice => CurQualityCfg is { } cur
        ? new(cur.CostItemID, IsActive ? cur.CostItemCnt : BaseConfig?.ActiveDebrisCnt ?? 0, cur.CostCurrencyType, cur.CostCurrencyCnt)
        : null;

    private static ChongWuConfigMgr Cfg => ChongWuConfigMgr.Instance;

    public void Update(CSPetEntry entry)
    {
        m_petEntry = ProtoUtil.Copy(entry);
        WearLook(entry.HuanHuaID);
    }

    /// <summary>Sets the worn look. Unknown ids are ignored.</summary>
    public void WearLook(uint huanHuaId)
    {
        if (huanHuaId == 0 || Cfg.GetPetHuanHuaConfig(petId, huanHuaId) is not null)
            HuanHuaId = huanHuaId;
    }

    public PetUpQualityConfig? GetPetUpQualityConfig(uint qualityLv) => Cfg.GetPetLvQualityConfigs(petId)?.Find(cfg => cfg.QualityLevel == qualityLv);

    public PetUpgradeConfig? GetCurLvUpgradeCfg() => Cfg.GetPetUpgradeConfigs(petId)?.Find(cfg => cfg.Level == Level);

    public PetUpgradeConfig? GetNextLvUpgradeCfg() => Cfg.GetPetUpgradeConfigs(petId)?.Find(cfg => cfg.Level > Level);

    public bool HasSkill(PetSkillUnlockConfig skill) => IsActive && Quality >= skill.NeedQuality;

    public PetHuanHuaConfig? GetCurHuanHuaCfg() => Cfg.GetPetHuanHuaConfig(petId, HuanHuaId);

    public string GetCurPetIcon() => GetCurHuanHuaCfg()?.HeadIcon ?? BaseConfig?.Icon ?? "";

    public bool CheckIsActiveHuanHua(uint huanHuaId) => m_petEntry is { } pet && pet.HuanHuaList.Contains(huanHuaId);

    public int GetHuanHuaStarLv(uint huanHuaId) =>
        m_petEntry?.HuanHuaDataList.FirstOrDefault(look => look.HuanHuaID == huanHuaId)?.Level ?? 0;

    /// <summary>Price of the look's next star; null at the highest one.</summary>
    public StepPrice? GetStarPrice(uint huanHuaId) =>
        GetHuanHuaStarLv(huanHuaId) is var star && star < Cfg.GetPetHuanHuaMaxStarLv(huanHuaId) && Cfg.GetPetHuanHuaUpStarConfig(huanHuaId, star) is { } row
            ? new(row.CostItemID, row.CostItemCnt, (uint)row.CurrencyType, (uint)row.CurrencyCnt)
            : null;

    public bool CheckCanActive() => !IsActive && ActivePrice is { IsMet: true };

    public bool CheckCanLvUp() => !IsLevelLimit && LevelPrice is { IsMet: true };

    public bool CheckCanLvQuality() => IsActive && NextQualityCfg is not null && QualityPrice is { IsMet: true };

    public bool CheckCanUpStarLv(uint huanHuaId, bool showTips)
    {
        var obstacle = GetStarPrice(huanHuaId) switch
        {
            _ when !CheckIsActiveHuanHua(huanHuaId) => G.R(TextDefine.ID_LABEL_PET_HUANHUA_NOT_ACTIVE),
            null => G.R(TextDefine.ID_LABEL_PET_HUANHUASTARUP_MAX_LEVEL),
            { HasItems: false } => G.R(TextDefine.ID_LABEL_PET_HUANHUASTARUP_MATERIAL_NOT_ENOUGH),
            { HasMoney: false } price => G.R(TextDefine.ID_LABEL_CURRENCY_NOT_ENOUGH, UICommonCfg.GetCurrencyName(price.Currency)),
            _ => null,
        };
        if (showTips && obstacle is not null)
            UISys.Mgr.ShowTipMsg(obstacle);

        return obstacle is null;
    }

    /// <summary>Whether the look can be unlocked or upgraded.</summary>
    public bool CanGrow(PetHuanHuaConfig look)
    {
        if (!IsActive)
            return false;

        if (CheckIsActiveHuanHua(look.HuanHuaID))
            return CheckCanUpStarLv(look.HuanHuaID, showTips: false);

        return ActorHelper.GetItemNum(look.CostItemID) >= look.CostItemCnt;
    }

    /// <summary>Whether the page with the pet's looks has a red dot.</summary>
    public bool CheckDevelopUITapRedPoint() => FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_PET_HUANHUA) && HuanHuaConfig.Exists(CanGrow);

    /// <summary>Whether to show the arrow for a possible upgrade.</summary>
    public bool CheckCanShowArr() => CheckCanLvUp() || CheckCanLvQuality() || CheckDevelopUITapRedPoint();

    public bool CheckCanDevelop() => CheckCanActive() || CheckCanShowArr();
}
