using ResDef;

namespace Q9Game;

/// <summary>Tables of fashions and of the bonds between them.</summary>
public sealed partial class ItemConfigMgr
{
    private readonly ResDictionary<uint, FashionConfig> m_dictFashionCfg = new(cfg => cfg.FashionID);
    private readonly ResDictionary<ulong, FashionUpQualityConfig> m_dictFashionUpQualityCfg = new(cfg => ResBinUtil.Make64Key(cfg.FashionID, cfg.FashionStar));
    private readonly ResDictionary2<uint, byte, FashionYuanfenConfig> m_dictFashionYuanFenCfg = new(cfg => cfg.YuanfenID, cfg => cfg.YuanfenLevel);
    private readonly ResDictionary<uint, FashionRangeConfig> m_fashionRangeCfgDic = new(cfg => cfg.FashionID);
    private readonly ResDictionary<uint, FashionShowConfig> m_fashionShowConfigCfgDic = new(cfg => cfg.FashionID);

    public FashionConfig? GetFashionConfig(uint fashionID) => m_dictFashionCfg.Data.GetValueOrDefault(fashionID);

    public ResDictionary<uint, FashionConfig> GetDicFashionCfg() => m_dictFashionCfg;

    public FashionUpQualityConfig? GetFashionUpQualityConfig(uint fashionId, uint fashionStar) =>
        m_dictFashionUpQualityCfg.Data.GetValueOrDefault(ResBinUtil.Make64Key(fashionId, fashionStar));

    public FashionYuanfenConfig? GetFashionYuanfenConfig(uint id, byte lv) => m_dictFashionYuanFenCfg.TryGetValue(id, lv, out var cfg) ? cfg : null;

    public FashionRangeConfig? GetFashionRangeCfg(uint fashionID) => m_fashionRangeCfgDic.Data.GetValueOrDefault(fashionID);

    public FashionShowConfig? GetFashionShowConfig(uint fashionId) => m_fashionShowConfigCfgDic.Data.GetValueOrDefault(fashionId);

    /// <summary>The item that activates a fashion; 0 if there is none.</summary>
    public uint GetFashionItemID(uint fashionID) => m_dictGoodsConfig.RawList.Find(cfg => cfg.ActiveFashionID == fashionID)?.ItemID ?? 0;

    /// <summary>Whether other fashions are shown with it.</summary>
    public bool HasConnectionFashion(uint fashionId) => GetFashionShowConfig(fashionId)?.ConnectionFashionList.Any(id => id != 0) ?? false;

    /// <summary>Whether a fashion is a frame around a piece of equipment.</summary>
    public static bool CheckFashionIsRange(FashionType type) => type is >= FashionType.WeaponFrameFashionType and <= FashionType.ShoeFrameFashionType;

    /// <summary>The place of the equipment that a frame belongs to; EquipNone for other fashions.</summary>
    public static EquipPosDefine GetEquipRangeFashionType(FashionType type) =>
        CheckFashionIsRange(type) ? (EquipPosDefine)(type - FashionType.WeaponFrameFashionType + 1) : EquipPosDefine.EquipNone;
}
