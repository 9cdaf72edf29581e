using net;
using ResDef;

namespace Q9Game;

/// <summary>An outfit, with its state for a player: owned, worn, stars.</summary>
public sealed class FashionInfo(uint fashionId)
{
    public readonly uint m_fashionId = fashionId;
    public FashionConfigData? m_fashionCfgData = new(fashionId);
    public uint m_fashionStar;

    /// <summary>When it expires, in server seconds; 0 for never.</summary>
    public uint m_fashionEndTime;

    /// <summary>Whether the player owns it. The server doesn't announce when it expires, so the time is checked here.</summary>
    public bool m_isActive
    {
        get => field && !IsExpired;
        set;
    }

    public bool m_isWearing
    {
        get => field && !IsExpired;
        set;
    }

    public FashionType FashionType => m_fashionCfgData?.FashionType ?? FashionType.FashionTypeNone;

    public FashionActiveType ActiveType => m_fashionCfgData?.FashionActiveType ?? FashionActiveType.ActiveNone;

    /// <summary>Whether it is listed. Hidden outfits are listed only when the player owns them or has all the items that unlock them.</summary>
    public bool IsListed => m_fashionCfgData is null or { ShowType: 0 } || m_isActive || HasItems(all: ActiveType == FashionActiveType.GoodActiveType);

    private bool IsExpired => m_fashionEndTime > 0 && m_fashionEndTime <= TimeUtil.GetServerSeconds();

    public void UpdateInfo(CSFashionEntry entry)
    {
        m_isActive = true;
        m_isWearing = entry.IsWear != 0;
        m_fashionStar = entry.StarLevel;
        m_fashionEndTime = entry.EndTime;
        m_fashionCfgData = new(m_fashionId, m_fashionStar);
    }

    /// <summary>Whether the outfit is locked and the player has at least one of the items that unlock it.</summary>
    public bool CanActive() => !m_isActive && HasItems(all: false);

    /// <summary>Whether the outfit can have stars, which mere looks and rewards of the arena can't.</summary>
    public bool IsCanUpStarType() => m_fashionCfgData is not null && ActiveType is not (FashionActiveType.UnrealActiveType or FashionActiveType.PvpAwardType);

    public bool IsMaxStar() => m_fashionCfgData?.FashionUpQualityConfig is null or { ConsumeItemID: 0 }
        || ItemConfigMgr.Instance.GetFashionUpQualityConfig(m_fashionId, m_fashionStar + 1) is null;

    /// <summary>Whether the player has one of the alternative items for the next star.</summary>
    public bool CheckUpStarCost(bool showTips)
    {
        if (m_fashionCfgData?.UpQualityCosts is not { } costs)
            return false;

        if (costs.Length == 0 || costs.Any(static cost => cost.IsMet))
            return true;

        if (showTips)
            UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_FASHION_NO_ITEM_UP_STAR);

        return false;
    }

    public bool IsCanUpStar() => IsCanUpStarType() && m_isActive && !IsMaxStar() && CheckUpStarCost(showTips: false);

    /// <param name="all">Whether all required items must be there, not just one.</param>
    private bool HasItems(bool all) =>
        m_fashionCfgData?.ActiveItem is { ItemId: not 0 } item && PlayerFashionData.CheckCanActiveFashion(item.ItemId, all ? item.Need : 1);
}
