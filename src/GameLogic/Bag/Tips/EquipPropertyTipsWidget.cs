/*
 * Shows one item in the tips window, which uses a second widget of this type for comparison. Init
 * stores the item and its options and draws everything through Refresh; SetOtherGoodInfo adds the
 * piece to compare with and draws again. Refresh lets ShowEquip or ShowGoods fill the same labels,
 * then adds the condition, sections, buttons and ways to get more. All of them read m_goodsInfo
 * and m_options, so Init has to run before any refresh.
 */
using Engine;
using ResDef;
using ZorGame;

namespace Q9Game;

/// <summary>Details of an item: name, description, attributes, buttons, and ways to get more.</summary>
public sealed partial class EquipPropertyTipsWidget : UIWindowWidget
{
    private readonly List<EquipProTipItem> m_baseProList = [];
    private readonly List<GeGoodsWayItem> m_goodsWayItemList = [];
    [Child] private EquipItem m_itemIcon;
    private ZorText m_textItemName, m_textKind, m_textQuality, m_textCondition, m_textSuitPower, m_textDesc;
    private SceneObject m_goPower, m_goLine, m_goFoundAt;
    private Button m_btnLock, m_btnGmAddOne, m_btnGmAdd;
    private Image m_imgLock, m_imgTopBg;
    private Transform m_tfAttrs, m_tfWays;
    private GoodsInfo m_goodsInfo;
    /// <summary>
    /// Null while nothing is compared. Init clears it, so that arrows of an earlier comparison
    /// don't carry over to the next item.
    /// </summary>
    private GoodsInfo? m_otherGoodsInfo;
    private ItemTipsOptions m_options;

    private static PlayerData? Player => DataCenterSys.Instance.m_curPlayerData;

    public void Init(GoodsInfo info, ItemTipsOptions options)
    {
        m_goodsInfo = info;
        m_otherGoodsInfo = null;
        m_options = options;
        Refresh();
    }

    /// <summary>Marks the attributes that are better than those of another piece.</summary>
    public void SetOtherGoodInfo(GoodsInfo info)
    {
        m_otherGoodsInfo = info;
        Refresh();
    }

    /// <summary>
    /// Redraws everything from the stored fields, so it can be repeated whenever the item's data
    /// changes.
    /// </summary>
    public void Refresh()
    {
        var isEquip = GoodsInfo.IsEquip(m_goodsInfo);
        m_itemIcon.RefreshData(m_goodsInfo);
        m_itemIcon.SetTextNumState(m_options.IsShowNum);
        if (isEquip)
            ShowEquip();
        else
            ShowGoods();

        ShowCondition();
        // Has to follow ShowEquip or ShowGoods, which set the description that decides whether the
        // line and the text are visible.
        m_goLine.SetActive(m_textDesc.Text.Length > 0);
        m_textDesc.SetActive(m_textDesc.Text.Length > 0);
        m_goPower.SetActive(isEquip);
        m_btnLock.SceneObject.SetActive(isEquip && m_options.IsLockShown);
        ShowSections();
        var actions = isEquip ? GetPieceActions(m_goodsInfo) : GetGoodsActions(m_goodsInfo);
        // The actions are lazy, so nothing of them runs if buttons are off. The empty list still
        // has to be passed on, as it removes buttons left from an earlier item.
        ShowButtons(m_options.HasButtons ? actions : []);
        ShowWays(m_options.HasButtons ? ItemConfigMgr.Instance.GetGoodsWayIdList((int)m_goodsInfo.ItemID) : []);
    }

    protected override void BindMemberProperty()
    {
        m_btnLock.AddSingleClick(OnClickLockBtn);
        m_btnGmAddOne.Clicked.Add(() => AddItemByGm(1));
        m_btnGmAdd.Clicked.Add(() => AddItemByGm(100));
        // Switches the parent node rather than the button, so everything below that node is hidden
        // with it unless developer tools are on and the build has no SDK.
        m_btnGmAdd.Transform.Parent!.SceneObject.SetActive(GameCoreConfig.DeveloperTools && !ZorPlatform.IsSDKVersion());
    }

    /// <summary>
    /// A change of the player's equipment redraws only the lock here; the full redraw comes from
    /// the window's RefreshEquipTips event.
    /// </summary>
    protected override void RegisterEvent() => AddUIEvent(IActorLogicEvent_Event.OnMainPlayerEquipChange, RefreshLockState);

    private void AddItemByGm(int count)
    {
        GmLine.Execute($"additem {m_goodsInfo.ItemID} {count}");
        UISys.Mgr.ShowTipMsg($"{m_goodsInfo.ItemName} +{count}");
    }

    /// <summary>
    /// Only for items that IsEquip accepts, as it needs both the item's configuration and its
    /// equipment part.
    /// </summary>
    private void ShowEquip()
    {
        var quality = m_goodsInfo.EquipQuality;
        var equip = m_goodsInfo.ConfigData!.EquipCfg!;
        ShowName(m_goodsInfo.FullName, quality);
        m_textKind.Text = G.R(TextDefine.ID_LABEL_EQUIP_PRO_POS, UICommonCfg.GetEquipPosName(m_goodsInfo.EquipPos));
        var tier = G.R(TextDefine.ID_LABEL_EQUIP_PRO_PINJIE, UICommonCfg.GetEquipPinJieName(equip.PinJie));
        m_textQuality.Text = $"{UICommonCfg.GetEquipQualityName(quality)} · {tier}";

        // The cast cuts off decimals: 1234.9 is shown as 1234.
        m_textSuitPower.Text = $"{(int)GetPower()}";
        // Equipment uses the description only for the note about reforging. An empty text makes
        // Refresh hide the label and its line.
        m_textDesc.Text = m_goodsInfo.ReforgeReturnQiHun > 0 ? G.R(TextDefine.ID_LABEL_EQUIP_HAS_REFOREGE) : "";
        ShowAttrs(EquipAttrLines.Create(m_goodsInfo, m_otherGoodsInfo));
        RefreshLockState();
    }

    /// <summary>
    /// Power of another hero's piece as he has it. Any other piece counts as it would be once worn: without the level, stars and stones that it takes over,
    /// a better piece would seem weaker than the worn one.
    /// </summary>
    private float GetPower()
    {
        if (Player?.EquipData is not { } equips)
            return 0;

        // Both conditions are needed: an item with ItemGID 0 is rated as in the player's slot even
        // if the options name another player.
        var isAnothers = m_options.IsOtherPlayer && m_goodsInfo.ItemGID != 0;
        return isAnothers ? equips.GetFightByGoodsInfo(m_goodsInfo, level: 0, includeStone: true) : equips.GetFightInSlot(m_goodsInfo);
    }

    /// <summary>
    /// Copes with a missing configuration: quality falls back to 0, the item type to 1 and the
    /// description to an empty text.
    /// </summary>
    private void ShowGoods()
    {
        var config = m_goodsInfo.ConfigData;
        ShowName(m_goodsInfo.ItemName, config?.Quality ?? 0);
        m_textKind.Text = G.R(TextDefine.ID_LABEL_EQUIP_PRO_TYPE, UICommonCfg.GetGoodTypeName((GoodsTypeDefine)(config?.GoodsConfig?.ItemType ?? 1)));
        m_textQuality.Text = G.R(TextDefine.ID_LABEL_EQUIP_PRO_QUALITY, UICommonCfg.GetEquipQualityName(config?.Quality ?? 0));
        m_textDesc.Text = config?.Desc ?? "";
        // Among goods, only those with a stone configuration have attributes. The empty list hides
        // the block for the rest.
        ShowAttrs(ItemConfigMgr.Instance.GetStoneCfg(m_goodsInfo.ItemID) is { } stone ? EquipAttrLines.Create(stone) : []);
    }

    private void ShowName(string name, int quality) => m_textItemName.ShowName(name, quality, m_imgTopBg);

    /// <summary>Shows the required level, in red if the player hasn't reached it, and the amount of goods.</summary>
    private void ShowCondition()
    {
        // Both levels fall back to 1. A required level of 30 is red for level 29 and also without
        // player data, while an item without configuration is never red because of missing data.
        var level = m_goodsInfo.ConfigData?.WearMinLv ?? 1;
        var text = G.R(TextDefine.ID_LABEL_EQUIP_LEVEL, level);
        m_textCondition.Text = (Player?.Level ?? 1) < level ? $"<color=#b33a2b>{text}</color>" : text;
        // An item with ItemNum 0 carries no amount of its own, for example when it is only shown
        // as a reward, so the amount is looked up by its ID.
        var count = m_goodsInfo.ItemNum > 0 ? m_goodsInfo.ItemNum : Cost.ShownAs(m_goodsInfo.ItemID).Have;
        if (m_options.IsShowNum && !GoodsInfo.IsEquip(m_goodsInfo))
            m_textCondition.Text += $" · {G.R(TextDefine.ID_LABEL_NUM_SET, count)}";
    }

    private void RefreshLockState() => UICommonCfg.SetSprite(m_imgLock, m_goodsInfo.EquipLockState ? "icon_lock" : "icon_unlock");

    private void ShowAttrs(List<(EquipProTipItemParam Line, Color? Extra)> lines)
    {
        // Creates the lines anew, as those of the previous item may have another colour.
        AdjustIconNum(m_baseProList, 0, m_tfAttrs);
        AdjustIconNum(m_baseProList, lines.Count, m_tfAttrs);
        for (var i = 0; i < lines.Count; i++)
        {
            // Init has to come first: SetExtraAttr puts the plus before the text that Init has
            // set, turning 12 into +12. Calling it twice would add a second plus.
            m_baseProList[i].Init(lines[i].Line);
            if (lines[i].Extra is not { } color)
                continue;

            m_baseProList[i].SetColor(color);
            m_baseProList[i].SetExtraAttr();
        }

        m_tfAttrs.SceneObject.SetActive(lines.Count > 0);
    }

    private void ShowWays(List<uint> ways)
    {
        // IDs without a configuration are dropped before counting: three IDs of which one is
        // unknown give two rows. Without rows, the list and its heading are both hidden.
        var rows = ways.Select(ItemConfigMgr.Instance.GetGetGoodsWayConfig).OfType<GetGoodsWayConfig>().ToArray();
        AdjustIconNum(m_goodsWayItemList, rows.Length, m_tfWays);
        for (var i = 0; i < rows.Length; i++)
            m_goodsWayItemList[i].Init(rows[i], m_goodsInfo.ItemID);

        m_tfWays.SceneObject.SetActive(rows.Length > 0);
        m_goFoundAt.SetActive(rows.Length > 0);
    }
}
