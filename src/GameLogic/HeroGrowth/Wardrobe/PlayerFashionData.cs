using net;
using ResDef;

namespace Q9Game;

/// <summary>Stores the outfits of a player and the levels of their bonds.</summary>
public sealed partial class PlayerFashionData
{
    /// <summary>All outfits by id, owned or not. Empty until the server has sent the player's.</summary>
    public readonly Dictionary<uint, FashionInfo> m_dictFashionInfoMaps = [];

    /// <summary>Adds and updates outfits. None is ever removed.</summary>
    public void UpdateFashionData(CSFashionData fashionData)
    {
        foreach (var entry in fashionData.FashionList)
            GetOrAdd((uint)entry.FashionID).UpdateInfo(entry);

        ItemConfigMgr.Instance.GetDicFashionCfg().RawList.ForEach(cfg => GetOrAdd(cfg.FashionID));
    }

    /// <summary>The type of outfits for a weapon.</summary>
    public static FashionType GetFashionTypeByEquipId(uint equipId)
    {
        var type = (FashionType?)ItemConfigMgr.Instance.GetEquipCfg(equipId)?.WeaponType;
        return type is >= FashionType.WeaponFashionSwordType and <= FashionType.WeaponFashionFlyCutterType ? type.Value : FashionType.FashionTypeNone;
    }

    /// <summary>Id of the worn outfit of a type, not only of weapons; 0 if none is worn.</summary>
    public uint GetWearingWeaponFashion(FashionType type) =>
        m_dictFashionInfoMaps.Values.FirstOrDefault(info => info.m_isWearing && info.FashionType == type)?.m_fashionId ?? 0;

    /// <summary>The id to display: that of the outfit worn over the equipment, or its own.</summary>
    public uint GetShownWeapon(uint equipId)
    {
        var type = GetFashionTypeByEquipId(equipId);
        if (type == FashionType.FashionTypeNone)
            return equipId;

        return GetWearingWeaponFashion(type) is not 0 and var fashion ? fashion : equipId;
    }

    /// <inheritdoc cref="GetShownWeapon"/>
    public uint GetShownCloth(uint equipId) => GetWearingWeaponFashion(FashionType.ClothFashionType) is not 0 and var fashion ? fashion : equipId;

    public FashionInfo? GetFashionInfoByFashionId(uint fashionId) => m_dictFashionInfoMaps.GetValueOrDefault(fashionId);

    public bool CheckFashionActive(uint fashionId) => GetFashionInfoByFashionId(fashionId) is { m_isActive: true };

    /// <param name="isActive">Whether to return only owned ones.</param>
    public List<FashionInfo> GetFashionInfosByFashionType(FashionType type, bool isActive = false) =>
        [.. m_dictFashionInfoMaps.Values.Where(info => info.FashionType == type && (info.m_isActive || !isActive))];

    /// <summary>The sorted outfits of a type that are listed.</summary>
    public List<FashionInfo> GetListedFashions(FashionType type)
    {
        var listed = GetFashionInfosByFashionType(type).FindAll(static info => info.IsListed);
        SortFashionList(listed);
        return listed;
    }

    public string GetFashionTypeNameByFashionType(FashionType type) =>
        GetFashionInfosByFashionType(type).FirstOrDefault()?.m_fashionCfgData?.FashionConfig?.FashionTypeName ?? "";

    private FashionInfo GetOrAdd(uint fashionId)
    {
        if (!m_dictFashionInfoMaps.TryGetValue(fashionId, out var info))
            m_dictFashionInfoMaps.Add(fashionId, info = new(fashionId));

        return info;
    }
}
