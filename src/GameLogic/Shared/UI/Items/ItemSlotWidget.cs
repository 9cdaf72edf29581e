using System.Numerics;
using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>Where a slot is used, which decides what it shows.</summary>
public enum EquipItemShowType
{
    Equipped = 0,
    BagEquip = 1,
    BagItem = 2,
    Forge = 3,
    Tips = 4,
    Max = 5,
}

/// <summary>A slot for any item. For equipment it also shows the tier, set, lock and stars, and the frame of a fashion.</summary>
public abstract class ItemSlotWidget : UILoopItemWidget
{
    /// <summary>Sorting order of the frames: above the slot, but below what the window shows above it.</summary>
    private const int c_rangeOrder = 3;

    /// <summary>UI units for one unit of a frame's effect.</summary>
    private const float c_rangeScale = 100;

    /// <summary>Distance of a set's mark from the slot's left edge, besides the width of the tier before it.</summary>
    private const float c_suitStart = 13;

    private SceneObject m_goPinJie, m_goSuit, m_goLock;
    private ZorText m_textPinJie, m_textSuit, m_textStar;
    private Image m_imgStar, m_imgFahionRange;
    private UIEffectGo? m_goEffectFashionRange;
    private string m_curEffectPath = "";

    /// <summary>The shown item.</summary>
    public GoodsInfo? m_curInfo { get; private set; }

    /// <summary>Shows an item; an empty one hides the slot.</summary>
    /// <param name="playerData">The owner, if it is another player.</param>
    public void RefreshData(GoodsInfo? data, bool showPinJie = true, OtherPlayerData? playerData = null)
    {
        m_curInfo = data;
        RefreshData(GoodsInfo.IsNull(data) ? null : data!.ConfigData, data?.ItemNum ?? 0, data?.Level ?? 0, showPinJie, playerData);
    }

    /// <summary>Shows the current item again, with another number and level.</summary>
    /// <param name="otherplayer">The owner, if it is another player.</param>
    public void RefreshData(ItemConfigData? cfgData, uint count, uint level, bool showPinJie = true, OtherPlayerData? otherplayer = null)
    {
        gameObject.SetActive(cfgData is not null && m_curInfo is not null);
        if (cfgData is null || m_curInfo is not { } info)
            return;

        ShowPicture(cfgData.IconName, GoodsInfo.IsEquip(info) ? info.EquipQuality : cfgData.Quality);
        SetTextNumString(FormatNumber(count, level, "Lv"));
        var isEquip = cfgData.EquipCfg is not null;
        var isWorn = isEquip && IsWearing(info, otherplayer);
        ShowMarks(showPinJie && cfgData.EquipCfg is { PinJie: > 0 and var pinJie } ? GetPinJieName(pinJie) : "", isEquip, isWorn);
        if (isWorn)
            UpdatePlayerEquipRange(otherplayer);
        else
            SetEquipFashionRange(GetFrameFashion(info));
    }

    /// <param name="runParam">The quality and the prefix that were drawn for equipment.</param>
    public void RefreshData(BootyBaseShowData cfgData, uint count, uint level = 0, int[]? runParam = null)
    {
        gameObject.SetActive(true);
        m_curInfo = new();
        m_curInfo.UpdateData(cfgData.EqBtyCfg is null ? cfgData.type : BootyItemType.BOOTY_ITEM_TYPE_EQUIP, (uint)cfgData.ItemId, (uint)cfgData.Num, runParam);
        m_curInfo.SetBootyQuality((int)cfgData.Quality);
        ShowPicture(cfgData.Icon, (int)cfgData.Quality);
        SetTextNumString(FormatNumber(count, level, "LV"));
        var equip = ItemConfigMgr.Instance.GetEquipCfg((uint)cfgData.ItemId);
        ShowMarks(equip is { PinJie: > 0 and var pinJie } ? GetRewardPinJieName(pinJie) : "", equip is not null, GoodsInfo.IsWearing(m_curInfo));
        SetEquipFashionRange(GetFrameFashion(m_curInfo));
    }

    public void RefreshData(CSBootyAwardItem? srvData)
    {
        gameObject.SetActive(srvData is not null);
        if (srvData is null)
            return;

        var data = BootyHelper.GetBaseShowData(srvData);
        RefreshData(data, (uint)data.Num);
    }

    public void RefreshDataByItemId(uint itemId, uint count, BootyItemType bootyType = BootyItemType.BOOTY_ITEM_TYPE_GOODS) =>
        RefreshData(BootyHelper.GetBaseShowData(itemId, (int)count, bootyType), count);

    public void RefreshDataByFashionInfo(FashionInfo? data)
    {
        gameObject.SetActive(data is not null);
        if (data?.m_fashionCfgData is not { } fashion)
            return;

        ShowPicture(fashion.FashionIcon, fashion.FashionQuality);
        SetTextNumString("");
        ShowMarks("", isEquip: false, isWorn: false);
        SetEquipFashionRange(data.m_fashionId);
    }

    public void ShowType(EquipItemShowType showType)
    {
        if (m_curInfo is not { } info)
            return;

        var isWornOrBag = showType is EquipItemShowType.Equipped or EquipItemShowType.BagEquip;
        SetPinJieShow(isWornOrBag || showType == EquipItemShowType.Forge);
        SetSuit(isWornOrBag);
        m_goLock.SetActive(showType == EquipItemShowType.BagEquip && info.EquipLockState);
        var isInBag = showType is EquipItemShowType.BagEquip or EquipItemShowType.BagItem;
        if (!isInBag)
            SetStarState(showType == EquipItemShowType.Forge && info.EquipStarLv != 0);

        SetTextNumState(showType switch
        {
            EquipItemShowType.Equipped or EquipItemShowType.Forge => info.Level != 0,
            EquipItemShowType.BagItem => true,
            EquipItemShowType.Tips => DataCenterSys.Instance.m_curPlayerData?.EquipData.GetItemDataByGID(info.ItemGID) is null,
            _ => false,
        });
    }

    /// <summary>Shows the frame of a fashion; 0 removes it.</summary>
    public void SetEquipFashionRange(uint fashionID)
    {
        var config = fashionID == 0 ? null : ItemConfigMgr.Instance.GetFashionRangeCfg(fashionID);
        m_imgFahionRange.SceneObject.SetActive(config is not null);
        UISpriteHelper.Instance.SetSprite(m_imgFahionRange, config?.Icon);
        var path = config?.EffectPath ?? "";
        if (m_curEffectPath == path)
            return;

        DestroyUIEffect(m_goEffectFashionRange);
        m_curEffectPath = path;
        m_goEffectFashionRange = null;
        if (path.Length == 0)
            return;

        var layer = m_imgFahionRange.SceneObject.GetOrAdd<UIEffectSortingLayer>();
        layer.m_sortOrder = c_rangeOrder;
        m_goEffectFashionRange = CreateUIEffect(path, layer.Transform, layer);

        // A pooled effect would keep the size that it had elsewhere, such as in an enlarged preview.
        m_goEffectFashionRange.localScale = new Vector3(c_rangeScale);
        m_goEffectFashionRange.AddUIParticleMaskBehaviour();
        m_goEffectFashionRange.CheckClipEffect();
    }

    /// <summary>Shows the frame of the fashion that the player wears for this equipment position.</summary>
    /// <param name="otherData">The owner, if it is another player.</param>
    public void UpdatePlayerEquipRange(OtherPlayerData? otherData = null)
    {
        var fashions = otherData is null ? DataCenterSys.Instance.m_curPlayerData?.FashionData : otherData.FashionData;
        var worn = m_curInfo is null ? null : fashions?.GetWearingWeaponFashion(GoodsInfo.GetEquipRangeFashionType(m_curInfo.EquipPos));
        SetEquipFashionRange(worn ?? 0);
    }

    /// <param name="otherplayer">The owner, if it is another player.</param>
    public static bool IsWearing(GoodsInfo itemInfo, OtherPlayerData? otherplayer) => otherplayer is null
        ? GoodsInfo.IsWearing(itemInfo)
        : GoodsInfo.IsEquip(itemInfo) && otherplayer.EquipData.GetEquippedEquipDataByPos(itemInfo.EquipPos) is { } worn
            && GoodsInfo.IsEquip(worn) && worn.ItemGID == itemInfo.ItemGID;

    public void SetPinJieShow(bool show) => m_goPinJie.SetActive(show);

    public void SetStarState(bool show) => m_imgStar.SceneObject.SetActive(show);

    /// <summary>
    /// Shows or hides the mark of a set. Items without a set never have it. It stands close behind the tier: arrows and red dots take the other corner.
    /// </summary>
    public void SetSuit(bool show)
    {
        var suit = m_curInfo?.GetEquipSuitConfig;
        m_goSuit.SetActive(show && suit is not null);
        m_textSuit.Text = suit?.SuitAbbreviation ?? "";
        var place = (RectTransform)m_goSuit.Transform;
        place.AnchoredPosition = place.AnchoredPosition with { X = c_suitStart + m_textPinJie.PreferredWidth };
    }

    public void SetItemScale(float scale) => transform.LocalScale = new Vector3(scale);

    public uint GetItemID() => m_curInfo?.ItemID ?? 0;

    public abstract void SetTextNumString(string text);

    public abstract void SetTextNumState(bool show);

    protected abstract void ShowPicture(string icon, int quality);

    protected virtual string GetRewardPinJieName(int pinJie) => GetPinJieName(pinJie);

    private static string GetPinJieName(int pinJie) => G.R(TextDefine.ID_LABEL_ITEM_TIER, pinJie);

    /// <summary>Formats the number of items, or the level of a single one.</summary>
    /// <param name="levelPrefix">"Lv" for items, "LV" for rewards.</param>
    private static string FormatNumber(uint count, uint level, string levelPrefix)
    {
        if (count > 1)
            return TextConfigMgr.Instance.GetThousandFormatStr(count);

        return level > 0 ? levelPrefix + level : "";
    }

    private static uint GetFrameFashion(GoodsInfo info) => GoodsInfo.IsFashionRangeItem(info) ? info.ConfigData!.GoodsConfig!.ActiveFashionID : 0;

    /// <summary>Shows tier, set, lock and stars. Stars belong to the equipment position, so only worn items show them.</summary>
    /// <param name="pinJie">Name of the tier; empty if there is none.</param>
    private void ShowMarks(string pinJie, bool isEquip, bool isWorn)
    {
        SetPinJieShow(pinJie.Length > 0);
        m_textPinJie.Text = pinJie;
        SetSuit(isEquip && pinJie.Length > 0);
        var hasStar = isWorn && m_curInfo!.EquipStarLv != 0;
        m_goLock.SetActive(isEquip && m_curInfo!.EquipLockState && !hasStar);
        SetStarState(hasStar);
        if (!hasStar)
            return;

        m_textStar.Text = $"{m_curInfo!.EquipStarLv - m_curInfo.EquipWakeUpMinStarLv}";
        UICommonCfg.SetSprite(m_imgStar, UICommonCfg.GetEquipStarImageName(m_curInfo));
    }
}
