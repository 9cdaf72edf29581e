using net;
using ResDef;

namespace Q9Game;

/// <summary>The fashions of a player, and how far the bonds between them have grown.</summary>
public sealed partial class PlayerFashionData
{
    /// <summary>All there are, owned or not, once the server has told the player's.</summary>
    public readonly Dictionary<uint, FashionInfo> m_dictFashionInfoMaps = [];

    /// <summary>Adds and changes fashions; none is ever lost.</summary>
    public void UpdateFashionData(CSFashionData fashionData)
    {
        foreach (var entry in fashionData.FashionList.Take(fashionData.FashionCount)) Get((uint)entry.FashionID).UpdateInfo(entry);
        ItemConfigMgr.Instance.GetDicFashionCfg().RawList.ForEach(cfg => Get(cfg.FashionID));
    }

    /// <summary>The fashions that suit a weapon.</summary>
    public static FashionType GetFashionTypeByEquipId(uint equipId)
    {
        var type = (FashionType?)ItemConfigMgr.Instance.GetEquipCfg(equipId)?.WeaponType;
        return type is >= FashionType.WeaponFashionSwordType and <= FashionType.WeaponFashionFlyCutterType ? type.Value : FashionType.FashionTypeNone;
    }

    /// <summary>0 when none is worn.</summary>
    public uint GetWearingWeaponFashion(FashionType type) =>
        m_dictFashionInfoMaps.Values.FirstOrDefault(info => info.m_isWearing && info.FashionType == type)?.m_fashionId ?? 0;

    /// <summary>What shows of a weapon: itself, or the fashion that is worn over its kind.</summary>
    public uint GetShownWeapon(uint equipId)
    {
        var type = GetFashionTypeByEquipId(equipId);
        if (type == FashionType.FashionTypeNone) return equipId;
        return GetWearingWeaponFashion(type) is not 0 and var fashion ? fashion : equipId;
    }

    /// <inheritdoc cref="GetShownWeapon"/>
    public uint GetShownCloth(uint equipId) => GetWearingWeaponFashion(FashionType.ClothFashionType) is not 0 and var fashion ? fashion : equipId;

    public FashionInfo? GetFashionInfoByFashionId(uint fashionId) => m_dictFashionInfoMaps.GetValueOrDefault(fashionId);

    public bool CheckFashionActive(uint fashionId) => GetFashionInfoByFashionId(fashionId) is { m_isActive: true };

    /// <param name="isActive">Only those that are owned.</param>
    public List<FashionInfo> GetFashionInfosByFashionType(FashionType type, bool isActive = false) =>
        [.. m_dictFashionInfoMaps.Values.Where(info => info.FashionType == type && (info.m_isActive || !isActive))];

    /// <summary>As a screen lists them.</summary>
    public List<FashionInfo> GetListedFashions(FashionType type)
    {
        var listed = GetFashionInfosByFashionType(type).FindAll(static info => info.IsListed);
        SortFashionList(listed);
        return listed;
    }

    public string GetFashionTypeNameByFashionType(FashionType type) =>
        GetFashionInfosByFashionType(type).FirstOrDefault()?.m_fashionCfgData?.FashionConfig?.FashionTypeName ?? "";

    private FashionInfo Get(uint fashionId)
    {
        if (!m_dictFashionInfoMaps.TryGetValue(fashionId, out var info)) m_dictFashionInfoMaps.Add(fashionId, info = new(fashionId));
        return info;
    }
}
