/*
 * Shows two catch buttons above a text of recent catches, which is requested when the page is
 * created and redrawn when a rank list changes. Each button works out its own price, countdown and
 * red dot from the shop data. A click sends the purchase and then usually asks for the recent
 * catches again. While a countdown is visible, the button refreshes itself once per second.
 */
using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>Page to catch pets, once or ten times. Lists the latest catches of all players.</summary>
public sealed class ChongWuCatchPage : ChildPageBase
{
    [Child] private ChongWuCatchButton m_one, m_ten;
    private ZorText m_textRecent;

    public override void RefreshCurrentChildPage()
    {
        m_one.Init(BuyBoxType.BOX_TYPE_PET, TextDefine.ID_BTN_PET_CATCH_ONE);
        m_ten.Init(BuyBoxType.BOX_TYPE_PET_TEN, TextDefine.ID_BTN_PET_CATCH_TEN);
        var catches = PlayerRankDataMgr.Instance.GetCurTypeRankList(ChongWuNetMgr.Catches).Select(DescribeCatch);
        // Stops at the first entry that can't be described instead of skipping it: with lines A,
        // null, C only A is shown.
        m_textRecent.Text = string.Join('\n', catches.TakeWhile(static line => line is not null));
    }

    protected override void RegisterEvent() => WatchUIEvents(RefreshCurrentChildPage, IPlayerRankUI_Event.OnPlayerRankChangedByType);

    protected override void OnCreate()
    {
        if (DataCenterSys.Instance.m_curPlayerData is not null)
            ChongWuNetMgr.Instance.PetCatchesReq();
    }

    /// <summary>
    /// Needs at least two parameters, the item id and the count, and an item with a config row;
    /// otherwise the result is null, which ends the list.
    /// </summary>
    private static string? DescribeCatch(CSPlayerRankData entry) =>
        entry.SpecParam is [var item, var count, ..] && ItemConfigMgr.Instance.GetGoodsConfig(item) is { } goods
            ? G.R(TextDefine.ID_TIPS_ChongWu_Catch_Sucess, entry.BaseData.RoleName, goods.Name, count)
            : null;
}

/// <summary>Button for one or ten catches, with its price and the time until it is free.</summary>
public sealed class ChongWuCatchButton : UIWindowWidget
{
    [Child] private CostRow m_costs;
    private Button m_btnCatch;
    private ZorText m_textCatch, m_textFree;
    private SceneObject m_goRed;
    private BuyBoxType m_type;
    private TextDefine m_caption;
    /// <summary>
    /// Server second of the last Init; OnUpdate compares with it to avoid redrawing every frame.
    /// </summary>
    private int m_shownAt;

    private BuyBoxConfig? Box => ShopDataMgr.Instance.GetBuyBoxConfig(m_type);

    public void Init(BuyBoxType type, TextDefine caption)
    {
        m_type = type;
        m_caption = caption;
        m_shownAt = TimeUtil.GetServerSeconds();
        var wait = ShopDataMgr.Instance.SecondsToFreeBox(type);
        m_textCatch.Text = G.R(wait == 0 ? TextDefine.ID_BTN_PET_FREE_CATCH : caption);
        m_textFree.Text = FreeBoxText.FormatCountdown(type);
        // A free catch shows no cost at all, as does a box without a config row.
        m_costs.ShowCosts(wait != 0 && Box is { } box ? [Cost.Item(box.CostItemID, box.CostItemCount)] : []);
        m_goRed.SetActive(ChongWuDataMgr.CheckCanCatch(type));
    }

    protected override void BindMemberProperty() => m_btnCatch.AddSingleClick(() =>
    {
        var isFree = ShopDataMgr.Instance.SecondsToFreeBox(m_type) == 0;
        if (Box is not { } box)
            return;

        // Sent even without the items: the server then refuses it, and the purchase dialog opens.
        ShopNetMsgMgr.Instance.BuyBoxReq(box.BoxID, m_type, alreadyBuyNum: 0, isUseDiamon: false, isFree);
        // Evaluated left to right, so the purchase is offered only if the catch isn't free and the
        // items are lacking. If that returns false, the list of catches isn't requested again.
        var cost = Cost.Item(box.CostItemID, box.CostItemCount);
        if (isFree || cost.IsMet || cost.OfferPurchase())
            ChongWuNetMgr.Instance.PetCatchesReq();
    });

    protected override void OnUpdate()
    {
        // An empty text means that no countdown is running, so there is nothing to update.
        if (m_textFree.Text.Length == 0 || m_shownAt == TimeUtil.GetServerSeconds())
            return;

        Init(m_type, m_caption);
        // The catch has just become free, which changes the red dots of the pets.
        if (m_textFree.Text.Length == 0)
            GameEvent.Get<IChongWuUI>().ChongWuDatasUpdate();
    }
}
