using net;

namespace Q9Game;

/// <summary>Finds item configurations, and caches the box contents that the server has sent.</summary>
public sealed class ItemConfigDataMgr : Singleton<ItemConfigDataMgr>
{
    private readonly ZorDictionary<uint, CSClickBoxItemRes> m_itemRandomRateCfgDict = new();
    private ItemConfigData? m_defaultEmptyCfgData;

    /// <summary>Placeholder for empty bag slots. They are recognized by comparing with this instance.</summary>
    public ItemConfigData? DefaultEmptyCfgData =>
        m_defaultEmptyCfgData ??= GetItemConfig((uint)ParamConfigMgr.Instance.GetIntParam(ResDef.FuncIdDef.DefaultItemCfgID));

    public ItemConfigData? GetItemConfig(uint itemID) => ItemConfigData.GetItemConifgData(itemID);

    public CSClickBoxItemRes? GetCsClickBoxItemRes(uint itemId) => m_itemRandomRateCfgDict.TryGetValue(itemId, out var res) ? res : null;

    /// <summary>Stores a copy, because the received record is reused for the next reply.</summary>
    public void UpdateItemRandomRateData(CSClickBoxItemRes res)
    {
        if (ProtoUtil.Copy(res) is not { } kept)
            return;

        m_itemRandomRateCfgDict[kept.ItemID] = kept;
        GameEvent.Get<IEquipUI>().RefreshEquipTips();
    }
}
