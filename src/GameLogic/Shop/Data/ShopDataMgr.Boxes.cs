using net;
using ResDef;

namespace Q9Game;

/// <summary>The chests: when they are free, and whether the player has their key.</summary>
public sealed partial class ShopDataMgr
{
    private CSBuyBoxEntry[] m_srvBuyBoxData = [];

    /// <summary>The boxes whose opening animation is skipped.</summary>
    public HashSet<BuyBoxType> SkipAnim { get; } = [];

    public void UpdateBuyBoxData(CSBuyBoxData boxData)
    {
        m_srvBuyBoxData = [.. ProtoUtil.Copy(boxData)!.BuyBoxDataList];
        Event.OnBuyBoxSrvDataChange();
    }

    public CSBuyBoxEntry? GetBoxSrvData(BuyBoxType boxType) => Array.Find(m_srvBuyBoxData, box => box.BoxType == (byte)boxType);

    public bool IsBoxSystemOpen() => m_srvBuyBoxData.Length > 0 && ActivityDataMgr.Instance.IsActivtyOpen(ActivityType.ACTIVITY_TYPE_BOX_SYSTEM);

    public bool IsBoxFree(BuyBoxType boxType) => GetBoxSrvData(boxType) is { IsFree: 1 };

    /// <summary>Seconds until the box is free; null for a box that never is.</summary>
    public long? SecondsToFreeBox(BuyBoxType boxType)
    {
        if (GetNextFreeTime(boxType) is not { } due)
            return null;

        return IsBoxFree(boxType) ? 0 : Math.Max(0, due - TimeUtil.GetServerSeconds());
    }

    /// <summary>Server time of the next free opening; null for a box that is never free.</summary>
    public long? GetNextFreeTime(BuyBoxType boxType) =>
        GetBuyBoxConfig(boxType) is { FreeRefreshInterval: > 0 } box ? (long?)GetBoxSrvData(boxType)?.LastFreeTime + box.FreeRefreshInterval : null;

    /// <summary>The box of this type for the player's level.</summary>
    public BuyBoxConfig? GetBuyBoxConfig(BuyBoxType boxType) =>
        DataCenterSys.Instance.m_curPlayerData is { } player ? ShopConfigMgr.Instance.GetBuyBoxConfigByLv(boxType, (int)player.Level) : null;

    public int GetBoxId(BuyBoxType boxType) => GetBuyBoxConfig(boxType)?.BoxID ?? 0;

    public bool HaveBoxKey(int boxId) =>
        ShopConfigMgr.Instance.GetBuyBoxConfig(boxId) is { CostItemID: not 0 } box && ActorHelper.GetItemNum((uint)box.CostItemID) >= box.CostItemCount;

    /// <summary>Whether a box has a red dot: while it is free, and the golden one also while the player has its key.</summary>
    public bool CheckBoxRedPoint(BuyBoxType boxType) => IsBoxFree(boxType) || (boxType == BuyBoxType.BOX_TYPE_GOLD && HaveBoxKey(GetBoxId(boxType)));

    public bool CheckShopPageRedPoint() =>
        CheckBoxRedPoint(BuyBoxType.BOX_TYPE_GOLD) || CheckBoxRedPoint(BuyBoxType.BOX_TYPE_HYS) || CheckBoxRedPoint(BuyBoxType.BOX_TYPE_TEN_BOOTY);
}
