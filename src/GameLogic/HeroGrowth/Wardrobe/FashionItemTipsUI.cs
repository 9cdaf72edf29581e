/*
 * Describes an outfit either through the goods that unlock it or on its own. Open and Init both
 * end in ShowFashion, which fills the whole window; its info is null when there are no goods to
 * describe. The two buttons depend on where the window was opened from and on the goods' table
 * row. Background models are hidden from creation until the window closes.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Details of an item that unlocks an outfit, with a preview on the hero.</summary>
public sealed class FashionItemTipsUI : UIWindow
{
    [Child] private FashionPreview m_goModelNode;
    [Child] private EquipItem m_goGoodNode;
    private ZorText m_textGoodName, m_textFacts, m_textActiveWay, m_textProperty, m_textYuanFen, m_textGetWay, m_textUseJump;
    private Button m_btnUse, m_btnUseJump;
    private Image m_imgMiddleBg;
    private SceneObject m_goButtons;
    /// <summary>
    /// The goods that the buttons act on; null if only an outfit is shown. Both buttons need a
    /// goods row to be visible, so their handlers can rely on a value.
    /// </summary>
    private GoodsInfo? m_goodsInfo;

    /// <summary>Opens the details of an outfit, even if no item unlocks it.</summary>
    public static void Open(uint fashionId) => UISys.Mgr.ShowWindowAsync<FashionItemTipsUI>(window =>
    {
        // Goes through the unlocking item if there is one, so that its description and facts
        // appear too. Both flags are false, which hides the buttons.
        if (ItemConfigMgr.Instance.GetFashionItemID(fashionId) is not 0 and var itemId)
            window.Init(ItemTips.MakeInfo(itemId, 1), isFromBag: false, canGo: false);
        else
            window.ShowFashion(fashionId, null);
    });

    public override UIWindowType GetWindowType() => UIWindowType.WindowTop;

    /// <param name="canGo">Whether to show the button that opens the window where the goods are needed.</param>
    public void Init(GoodsInfo? info, bool isFromBag, bool canGo = true)
    {
        if (info is null)
            Close();
        else if (info.ConfigData?.GoodsConfig is { } goods)
            ShowFashion(goods.ActiveFashionID, info, isFromBag, canGo);
        else
            ShowFashion(info.ItemID, null);
    }

    protected override void OnCreate() => this.HideBackgroundModels();

    protected override void BindMemberProperty()
    {
        m_btnUseJump.Clicked.Add(() => GoodsUse.JumpToUse(m_goodsInfo!));
        m_btnUse.Clicked.Add(() =>
        {
            Close();
            GoodsUse.Use(m_goodsInfo!);
        });
    }

    /// <summary>
    /// Hides the label when there is no text, and shows it again when a later call has some.
    /// </summary>
    private static void ShowLine(ZorText label, string text)
    {
        label.Text = text;
        label.SetActive(text.Length > 0);
    }

    /// <summary>
    /// Names the other outfits of a bond, each in its quality color. For a bond of outfits 11, 12
    /// and 13, the details of 12 list 11 and 13. Outfits without a table row are left out.
    /// </summary>
    private static string FormatBond(FashionYuanfenConfig bond, uint fashionId) => G.R(
        TextDefine.ID_LABEL_FASHION_ITEM_TIP_UI_YUANFEN_TEXT,
        bond.Name,
        string.Join(G.R(TextDefine.ID_LABEL_FASHION_ITEM_TIP_UI_YUANFEN_SYMBOL), bond.UpNeedDemand.Where(demand => demand.FashionID != fashionId)
            .Select(static demand => ItemConfigMgr.Instance.GetFashionConfig(demand.FashionID)).OfType<FashionConfig>()
            .Select(static other => UICommonCfg.GetColorDesc(other.Name, other.Quality))));

    private void ShowFashion(uint fashionId, GoodsInfo? info, bool isFromBag = false, bool canGo = false)
    {
        m_goodsInfo = info;
        var fashion = new FashionConfigData(fashionId);
        var goods = info?.ConfigData?.GoodsConfig;
        m_goModelNode.TryOn(fashionId);
        // A fresh FashionInfo is neither owned nor starred, so the icon doesn't reflect the
        // player's own copy.
        m_goGoodNode.RefreshDataByFashionInfo(new(fashionId));
        m_textGoodName.ShowName(fashion.FashionName, fashion.FashionQuality, m_imgMiddleBg);
        m_textFacts.Text = info is null
            ? G.R(TextDefine.ID_LABEL_EQUIP_PRO_QUALITY, UICommonCfg.GetEquipQualityName(fashion.FashionQuality))
            : ItemTips.DescribeGoods(info, (int)Math.Max(1, info.ItemNum));
        ShowLine(m_textActiveWay, info?.ConfigData?.Desc ?? "");
        ShowLine(m_textProperty, AttrWords.Join(fashion.ImpactData, "    "));
        ShowLine(m_textGetWay, fashion.Description);
        // Bonds are always described by their level 1 row, whatever level the player has reached.
        // IDs without such a row are skipped.
        var bonds = ItemConfigMgr.Instance.GetContainFashionYuanFenList(fashionId)
            .Select(static id => ItemConfigMgr.Instance.GetFashionYuanfenConfig(id, 1))
            .OfType<FashionYuanfenConfig>();
        ShowLine(m_textYuanFen, string.Join('\n', bonds.Select(bond => FormatBond(bond, fashionId))));
        // Comparisons with null are false, so neither button appears without a goods row.
        var canJump = canGo && goods?.UseJumpPanel > 0;
        var canUse = isFromBag && goods?.ItemType == (int)GoodsTypeDefine.GOODS_TYPE_CONSUMABLE;
        m_btnUseJump.SceneObject.SetActive(canJump);
        m_textUseJump.Text = ItemConfigMgr.Instance.GetGetGoodsWayConfig(goods?.UseJumpPanel ?? 0)?.WayName ?? "";
        m_btnUse.SceneObject.SetActive(canUse);
        m_goButtons.SetActive(canJump || canUse);
    }
}
