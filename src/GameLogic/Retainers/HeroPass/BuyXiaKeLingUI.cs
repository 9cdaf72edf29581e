/*
 * Presents the privileges of the token and starts its purchase. The rows are filled once on
 * creation, while the price and the button follow shop and pass events through Refresh. The goods
 * may still be missing when the window opens; the window then asks the shop for data and shows no
 * price until an event brings it.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Offers the hero token with its privileges.</summary>
public sealed class BuyXiaKeLingUI : UIWindow
{
    private readonly List<BuyXiaKeLingUIItem> m_rows = [];
    private RectTransform m_tfPrivileges;
    private SceneObject m_itemPrivilege;
    private Button m_btnBuy;
    private ZorText m_textCost;

    public override bool IsSpecialAlphaUI() => true;

    public override bool NeedBlur() => true;

    /// <summary>
    /// Does nothing while the goods are unknown, as the charge request needs their ID.
    /// </summary>
    protected override void BindMemberProperty() => m_btnBuy.AddSingleClick(static () =>
    {
        if (ShopDataMgr.Instance.GetXiaKeLingGoodsInfo() is { } goods)
            ShopNetMsgMgr.Instance.ChargeCheckReq(goods.GoodsID);
    });

    protected override void RegisterEvent() =>
        WatchUIEvents(Refresh, IShopLogicEvent_Event.OnShopDataChange, IXiaKeXingLogic_Event.OnXiaKeXingDataChange);

    protected override void OnCreate()
    {
        var privileges = XiaKeXingCfgMgr.Instance.GetAllPrivilegeCfgs();
        AdjustIconNum(m_rows, privileges.Count, m_tfPrivileges, m_itemPrivilege);
        for (var i = 0; i < privileges.Count; i++)
            m_rows[i].Init(privileges[i]);

        // Asks the server only if pass data has arrived and the shop does not hold the goods yet.
        if (XiaKeXingDataMgr.Instance.CheckDataValid() && ShopDataMgr.Instance.GetXiaKeLingGoodsInfo() is null)
            ShopDataMgr.Instance.UpdateDataFromSrv();

        Refresh();
    }

    /// <summary>
    /// An owned token disables the button and replaces the price with the bought label, even if the
    /// goods are known.
    /// </summary>
    private void Refresh()
    {
        var isBought = XiaKeXingDataMgr.Instance.HaveBuyXiaKeLing();
        m_btnBuy.Enable(!isBought);
        var price = ShopDataMgr.Instance.GetXiaKeLingGoodsInfo() is { } goods ? G.R(TextDefine.ID_LABEL_XIAKEXING_COST, goods.PriceText()) : "";
        m_textCost.Text = isBought ? G.R(TextDefine.ID_LABEL_BOUGHT) : price;

        // The album of the sects shows what the token unlocks there.
        GameEvent.Get<IMenPaiLogic>().OnMenPaiNpcDataChange();
    }
}

/// <summary>A privilege of the token.</summary>
public sealed class BuyXiaKeLingUIItem : UIWindowWidget
{
    private Image m_imgIcon;
    private ZorText m_textDesc;

    public void Init(XiaKeXingPrivilegeConfig cfg)
    {
        UICommonCfg.SetSprite(m_imgIcon, cfg.Icon);
        m_textDesc.Text = cfg.Desc;
    }
}
