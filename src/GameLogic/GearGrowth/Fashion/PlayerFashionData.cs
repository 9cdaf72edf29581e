namespace Q9Game;

/// <summary>The fashions of a player, and how far the bonds between them have grown.</summary>
public sealed class PlayerFashionData
{
    public readonly Dictionary<uint, FashionInfo> m_dictFashionInfoMaps = [];
    public readonly Dictionary<int, byte> m_yuanfenLvDic = [];

    public FashionInfo? GetFashionInfoByFashionId(uint fashionId) => m_dictFashionInfoMaps.GetValueOrDefault(fashionId);

    public byte GetFashionYuanFenLv(int yuanfenId) => m_yuanfenLvDic.GetValueOrDefault(yuanfenId);

    public bool CheckFashionActive(uint fashionId) => GetFashionInfoByFashionId(fashionId) is { m_isActive: true };

    /// <summary>Whether the player has so many of the item that brings a fashion.</summary>
    public bool CheckCanActiveFashion(uint autoActiveFashionId, uint needItemCnt) =>
        DataCenterSys.Instance.m_curPlayerData?.m_equipData?.GetItemNum(autoActiveFashionId) >= needItemCnt;
}
