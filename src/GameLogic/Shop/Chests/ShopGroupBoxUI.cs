/*
 * Fills the shop's row of boxes and lets the player open each with a key, money, a video or a free
 * turn. ShowGoods looks up the configs, sizes the list of items and hands each item its box
 * through UpdateUI, which stores a BoxOffer that the item's handlers use later. A click either
 * sends the request at once or starts a video; after a video, the AdWatchNotify listener sends it.
 */
using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>The shop's own boxes, side by side.</summary>
public sealed class ShopGroupBoxUI : ShopGroupItemBase
{
    private readonly List<ShopBoxUIItem> m_boxItemList = [];
    private Transform m_tfBoxes;
    private SceneObject m_itemBox;
    private Button m_btnTip;

    protected override int[] Events =>
    [
        IShopLogicEvent_Event.OnBuyBoxSrvDataChange,
        IActorLogicEvent_Event.OnMainPlayerLevelChange,
        IActorLogicEvent_Event.OnMainPlayerEquipChange, // raised for the bag, too
        ICommUI_Event.OnActivityOpenChg,
    ];

    protected override bool HasGoods => Data.IsBoxSystemOpen();

    protected override void BindMemberProperty() => m_btnTip.Clicked.Add(static () => UISys.Mgr.ShowWindowAsync<ShopChanceUI>());

    protected override void ShowGoods()
    {
        // GetValues sorts by number, so the boxes stand in the order of their types. Types without
        // a config are dropped.
        var boxes = Enum.GetValues<BuyBoxType>()
            .Where(static type => type <= BuyBoxType.BOX_TYPE_TEN_BOOTY) // the later types are other features' draws
            .Select(Data.GetBuyBoxConfig)
            .OfType<BuyBoxConfig>()
            .ToList();
        AdjustIconNum(m_boxItemList, boxes.Count, m_tfBoxes, m_itemBox);
        foreach (var (item, box) in m_boxItemList.Zip(boxes))
            item.UpdateUI(box);
    }
}

/// <summary>A box, and what it costs to open it now.</summary>
public sealed class ShopBoxUIItem : UIWindowWidget
{
    [Child] private PriceTag m_price;
    [Child] private TimeLeftLabel m_freeTime;
    private ZorText m_textName, m_textDesc;
    private Image m_imgIcon;
    private Button m_btnBuy;
    private Toggle m_toggleSkip;
    private SceneObject m_goRed, m_goFree;
    private BoxOffer m_offer;

    private static bool HasVideo => AdDataMgr.Instance.CanShowAd(AdType.AD_TYPE_BOX);

    private bool IsFree => ShopDataMgr.Instance.IsBoxFree(m_offer.Type);

    public void UpdateUI(BuyBoxConfig box)
    {
        // Must come first, as IsFree and the lines below read it. PaidDraws stays 0, so without a
        // key the price is step 1 of the ladder.
        m_offer = new(box);
        m_textName.Text = box.Name;
        m_textDesc.Text = box.Desc;
        m_toggleSkip.IsOn = m_offer.SkipsAnim;
        UICommonCfg.SetSprite(m_imgIcon, m_offer.Picture);
        m_goFree.SetActive(IsFree);
        m_goRed.SetActive(ShopDataMgr.Instance.CheckBoxRedPoint(m_offer.Type));
        if (IsFree)
            m_price.ShowFree(forVideo: HasVideo);
        else
            m_offer.ShowPrice(m_price);

        // An item can be given another box on a refresh, so a countdown that no longer applies has
        // to be stopped.
        if (IsFree || ShopDataMgr.Instance.GetNextFreeTime(m_offer.Type) is not { } time)
            m_freeTime.Stop();
        else
            m_freeTime.CountTo(time, FormatTimeToFree);
    }

    protected override void BindMemberProperty()
    {
        m_btnBuy.AddSingleClick(OnClickBuyBtn);
        m_toggleSkip.Changed.Add(isOn => m_offer.SkipsAnim = isOn);
    }

    protected override void RegisterEvent() => AddUIEvent<AdType, int>(IADLogic_Event.AdWatchNotify, (type, boxId) =>
    {
        // Each item listens for the same event, so the id keeps the other items from opening their
        // boxes as well.
        if (type == AdType.AD_TYPE_BOX && boxId == m_offer.Box.BoxID)
            m_offer.Open(isFree: false); // no free box in the statistics
    });

    private static string FormatTimeToFree(int left) => G.R(TextDefine.ID_LABEL_SHOP_TIME_TO_FREE, FreeBoxText.FormatTimeLeft((uint)left));

    private void OnClickBuyBtn()
    {
        // IsFree is evaluated again at the click, so a box that has become free since the last
        // refresh isn't charged.
        if (!IsFree)
            m_offer.Buy();
        else if (HasVideo)
            AdDataMgr.Instance.ShowAd(AdType.AD_TYPE_BOX, AdDataMgr.MakeExtraParam(AdType.AD_TYPE_BOX, m_offer.Box.BoxID), isShowTime: false);
        else
            m_offer.Open(isFree: true);
    }
}
