using net;
using ResDef;

namespace Q9Game;

/// <summary>Converts rewards from the server and from tables into display data.</summary>
public static class BootyHelper
{
    public static BootyBaseShowData GetBaseShowData(CSBootyAwardItem srvData)
    {
        var type = (BootyItemType)srvData.AwardItemType;
        var drawnQuality = srvData.AwardItemRunParam[0];
        var data = CreateData(type, srvData.AwardItemCnt);
        data.Quality = (ColorQuality)drawnQuality;
        // The first parameter is the id of the piece for equipment with fixed attributes, and the quality for other equipment.
        FillItem(
            data, type == BootyItemType.BOOTY_ITEM_TYPE_FIX_ATTR_EQUIP ? srvData.AwardItemParam[0] : ResolveItemId(srvData.AwardItemID, type), drawnQuality);
        data.Pinjie = ItemConfigDataMgr.Instance.GetItemConfig((uint)data.ItemId)?.Pinjie ?? 0;
        var quality = type == BootyItemType.BOOTY_ITEM_TYPE_EQUIP ? OrElse(srvData.AwardItemParam[0], drawnQuality) : drawnQuality;
        FillEquip(data, (uint)srvData.AwardItemID, quality);
        return data;
    }

    /// <summary>Describes the first reward; an empty one if there is none.</summary>
    public static BootyBaseShowData GetBaseShowData(CSBootyAwardList rewards) => GetBaseShowData(rewards.FirstAward() ?? new());

    public static BootyBaseShowData GetBaseShowData(BootyConfig cfg) =>
        GetBaseShowData((BootyItemType)cfg.ItemType, cfg.ItemID, cfg.ItemCnt, OrElse(cfg.ItemParam[0], (int)cfg.BootyQuality));

    public static BootyBaseShowData GetBaseShowData(CSBootyConfigEntry srvData) =>
        GetBaseShowData((BootyItemType)srvData.ItemType, srvData.ItemID, srvData.ItemCnt, OrElse(srvData.ItemParam[0], (int)srvData.BootyQuality));

    public static BootyBaseShowData GetBaseShowData(uint itemId, int num, BootyItemType bType)
    {
        var data = CreateData(bType, num);
        FillItem(data, (int)itemId, 0);
        if (bType == BootyItemType.BOOTY_ITEM_TYPE_FIX_ATTR_EQUIP)
            FillEquip(data, itemId, 0);

        return data;
    }

    /// <param name="isShowExp">False leaves out experience.</param>
    public static List<BootyBaseShowData> GetBootyBaseShowDataList(CSBootyAwardList awardList, bool isShowExp) =>
        GetBootyBaseShowDataList(awardList.Awards(), isShowExp);

    /// <inheritdoc cref="GetBootyBaseShowDataList(CSBootyAwardList, bool)"/>
    public static List<BootyBaseShowData> GetBootyBaseShowDataList(IEnumerable<CSBootyAwardItem> awardList, bool isShowExp) =>
        [.. awardList.Where(item => isShowExp || item.AwardItemType != (int)BootyItemType.BOOTY_ITEM_TYPE_EXP).Select(GetBaseShowData)];

    private static BootyBaseShowData GetBaseShowData(BootyItemType type, int itemId, int num, int equipQuality)
    {
        var data = CreateData(type, num);
        FillItem(data, ResolveItemId(itemId, type), 0);
        FillEquip(data, (uint)itemId, equipQuality);
        return data;
    }

    private static BootyBaseShowData CreateData(BootyItemType type, int num) => new() { type = type, Num = num };

    private static int OrElse(int value, int otherwise) => value != 0 ? value : otherwise;

    /// <summary>The item id; for currencies and the like, the id of the item that represents them.</summary>
    private static int ResolveItemId(int itemId, BootyItemType type) => OrElse(itemId, (int)ItemConfigMgr.Instance.GetItemIdByBootyItemType(type));

    /// <param name="itemId">Id of an item or of a hero card.</param>
    /// <param name="quality">0 uses the quality in the table.</param>
    private static void FillItem(BootyBaseShowData data, int itemId, int quality)
    {
        data.ItemId = itemId;
        if (ItemConfigDataMgr.Instance.GetItemConfig((uint)itemId) is { } item)
            Fill(data, item.IconName, item.ItemName, item.Desc, OrElse(quality, item.Quality));
        else if (CardConfigMgr.Instance.GetCardCfgById((uint)itemId) is { } card)
            Fill(data, card.CardIcon, card.CardName, card.PeomDesc, OrElse(quality, card.Quality));
    }

    /// <summary>Fills in the data of equipment, which is given by its own id or by that of an <see cref="EquipBootyConfig"/>.</summary>
    private static void FillEquip(BootyBaseShowData data, uint id, int quality)
    {
        if (data.type == BootyItemType.BOOTY_ITEM_TYPE_FIX_ATTR_EQUIP && ItemConfigMgr.Instance.GetEquipBootyCfg(id) is { } booty)
        {
            data.EqBtyCfg = booty;
            id = booty.EquipID;
            quality = OrElse(quality, booty.EquipQuality);
        }
        else if (data.type != BootyItemType.BOOTY_ITEM_TYPE_EQUIP)
        {
            return;
        }

        if (ItemConfigMgr.Instance.GetEquipCfg(id) is null || ItemConfigDataMgr.Instance.GetItemConfig(id) is not { } equip)
            return;

        data.ItemId = (int)id;
        Fill(data, equip.IconName, equip.ItemName, data.Des.Length > 0 ? data.Des : equip.Desc, OrElse(quality, equip.Quality));
    }

    private static void Fill(BootyBaseShowData data, string icon, string name, string description, int quality)
    {
        data.Icon = icon;
        data.ItemName = name;
        data.Des = description;
        data.Quality = (ColorQuality)quality;
        data.QualityIconName = UICommonCfg.GetItemQualityImgName(quality);
    }
}
