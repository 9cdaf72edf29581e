using net;

namespace Q9Game;

/// <summary>Items for whoever shows them, and what the server has told about the content of boxes.</summary>
public sealed class ItemConfigDataMgr : Singleton<ItemConfigDataMgr>
{
    private readonly ZorDictionary<uint, CSClickBoxItemRes> m_itemRandomRateCfgDict = new();
    private ItemConfigData? m_defaultEmptyCfgData;

    /// <summary>Stands in the empty places of the bag, which are known by this very object.</summary>
    public ItemConfigData? DefaultEmptyCfgData =>
        m_defaultEmptyCfgData ??= GetItemConfig((uint)ParamConfigMgr.Instance.GetIntParam(ResDef.FuncIdDef.DefaultItemCfgID));

    public ItemConfigData? GetItemConfig(uint itemID) => ItemConfigData.GetItemConifgData(itemID);

    public CSClickBoxItemRes? GetCsClickBoxItemRes(uint itemId) => m_itemRandomRateCfgDict.TryGetValue(itemId, out var res) ? res : null;

    /// <summary>Keeps a copy: the received record is used again for the next answer.</summary>
    public void UpdateItemRandomRateData(CSClickBoxItemRes res)
    {
        if (ProtoUtil.Copy(res) is not { } kept) return;
        m_itemRandomRateCfgDict[kept.ItemID] = kept;
        GameEvent.Get<IEquipUI>().RefreshEquipTips();
    }
}
