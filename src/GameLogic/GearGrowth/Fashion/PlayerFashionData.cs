using net;
using ResDef;

namespace Q9Game;

/// <summary>The fashions of a player, and how far the bonds between them have grown.</summary>
public sealed class PlayerFashionData
{
    /// <summary>All there are, owned or not, once the server has told the player's.</summary>
    public readonly Dictionary<uint, FashionInfo> m_dictFashionInfoMaps = [];

    public readonly Dictionary<int, byte> m_yuanfenLvDic = [];

    /// <summary>The fashions that suit the weapon at hand.</summary>
    public FashionType m_curWearWeaponFashionType;

    /// <summary>Adds and changes fashions; none is ever lost.</summary>
    public void UpdateFashionData(CSFashionData fashionData)
    {
        foreach (var entry in fashionData.FashionList.Take(fashionData.FashionCount))
        {
            var info = Get((uint)entry.FashionID);
            (info.m_isActive, info.m_isWearing, info.m_fashionStar, info.m_fashionEndTime) = (true, entry.IsWear != 0, entry.StarLevel, entry.EndTime);
        }

        ItemConfigMgr.Instance.GetDicFashionCfg().RawList.ForEach(cfg => Get(cfg.FashionID));
    }

    public void UpdateCurWearWeaponFashionType(uint equipId) => m_curWearWeaponFashionType = GetFashionTypeByEquipId(equipId);

    /// <summary>The fashions that suit a weapon.</summary>
    public static FashionType GetFashionTypeByEquipId(uint equipId) =>
        (FashionType?)ItemConfigMgr.Instance.GetEquipCfg(equipId)?.WeaponType is >= FashionType.WeaponFashionSwordType and <= FashionType.WeaponFashionFlyCutterType and var type
            ? type
            : FashionType.FashionTypeNone;

    /// <summary>0 when none is worn.</summary>
    public uint GetWearingWeaponFashion(FashionType type) => m_dictFashionInfoMaps.Values.FirstOrDefault(info => info.m_isWearing && info.FashionType == type)?.m_fashionId ?? 0;

    /// <summary>What shows of a weapon: itself, or the fashion that is worn over its kind.</summary>
    public uint GetShownWeapon(uint equipId) =>
        m_curWearWeaponFashionType is var type and not FashionType.FashionTypeNone && GetWearingWeaponFashion(type) is not 0 and var fashion ? fashion : equipId;

    /// <inheritdoc cref="GetShownWeapon"/>
    public uint GetShownCloth(uint equipId) => GetWearingWeaponFashion(FashionType.ClothFashionType) is not 0 and var fashion ? fashion : equipId;

    public FashionInfo? GetFashionInfoByFashionId(uint fashionId) => m_dictFashionInfoMaps.GetValueOrDefault(fashionId);

    public byte GetFashionYuanFenLv(int yuanfenId) => m_yuanfenLvDic.GetValueOrDefault(yuanfenId);

    public bool CheckFashionActive(uint fashionId) => GetFashionInfoByFashionId(fashionId) is { m_isActive: true };

    /// <summary>Whether the player has so many of the item that brings a fashion.</summary>
    public static bool CheckCanActiveFashion(uint autoActiveFashionId, uint needItemCnt) =>
        DataCenterSys.Instance.m_curPlayerData?.GetItemNum(autoActiveFashionId) >= needItemCnt;

    private FashionInfo Get(uint fashionId)
    {
        if (!m_dictFashionInfoMaps.TryGetValue(fashionId, out var info)) m_dictFashionInfoMaps.Add(fashionId, info = new(fashionId));
        return info;
    }
}
