/*
 * Fills the home page from the current player's data and reacts to taps on slots, items and
 * buttons. Most events only set a stale flag, and OnUpdate then refreshes the whole page or just
 * the bar; power, title and bag size have cheaper refreshes of their own. ShowAllInfo ends in
 * ChooseTap, which fetches and sorts the items of the chosen tab into m_allGoodsInfos. ShowRow
 * reads that list whenever the loop list needs a row, so the list and the row count must be
 * changed together.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Home page with the hero, his equipment and his bag.</summary>
public sealed class EquipPage : HomeChildPage
{
    private const int c_rowItems = 5, c_maxBagSize = 1024;
    private const float c_barHeight = 106;

    private readonly List<EquipPageEquipItem> m_equippedEquipItems = [];
    private readonly List<EquipPageTapItem> m_tapItems = [];

    [Child] private HomeHero ModelNode;
    [Child] private EquipFuncBar m_itemBar;
    [Child] private SuitBadges m_goSuits;
    [Child] private ForgeBadges m_goForged;
    [Child] private PlayerTitleItem m_itemTitle;
    [Child] private UILoopListViewWidget<BagEquipItemGroup> m_scrollEquip;
    private RectTransform m_bagHead;
    private Transform m_gridEquip, m_hlayTap;
    private SceneObject m_itemTap;
    private Image m_imgJingMai;
    private ZorText m_textJingMai, m_textPower, m_textCnt, m_textBagNum, m_textEmpty;
    private Button m_btnExpandBag, m_btnPower;
    private TitleFade? m_titleFade;
    /// <summary>
    /// Height of the list as laid out, read once at binding. ShowFuncBtns starts from it each time,
    /// so the extra height doesn't add up over several refreshes.
    /// </summary>
    private float m_listHeight;
    private List<GoodsInfo> m_allGoodsInfos = [];
    private EquipPageTapType m_curTapType;

    /// <summary>Whether the page or its bar of buttons is out of date. Checked once in each update, so that many events cause only one refresh.</summary>
    private bool m_isStale, m_areFuncBtnsStale;

    private static PlayerData? Player => DataCenterSys.Instance.m_curPlayerData;

    public override void OnCenterOn(bool isSelf)
    {
        if (isSelf)
            ShowFuncBtns();
    }

    /// <summary>Scrolls the bag to the row of an item.</summary>
    public void RefreshListToTargetItemIndex(int itemIndex)
    {
        // A pending refresh has to come first, since it scrolls the list back to the top and would
        // undo the move in the next update. It also brings the list up to date with the bag that
        // the index refers to.
        if (m_isStale)
            ShowAllInfo();

        // With five items in a row, index 12 is in row 2, counted from 0.
        m_scrollEquip.LoopRectView.MoveTo(itemIndex / c_rowItems);
    }

    protected override void BindMemberProperty()
    {
        m_type = GameMainButton.BtnRole;
        m_listHeight = m_scrollEquip.transform.Height;
        ModelNode.AttachTitle(m_itemTitle.transform);
        m_btnExpandBag.Clicked.Add(ExpandBag);
        m_btnPower.Clicked.Add(static () => GameEvent.Get<ICommUI>().ShowPropertyDetailUI(EquipPropertyDetailUIType.player, 0));
        // The value of the last position serves as the number of slots, as positions count from 1.
        AdjustIconNum(m_equippedEquipItems, (int)EquipPosDefine.EquipShoe, m_gridEquip);
        AdjustIconNum(m_tapItems, (int)EquipPageTapType.Max, m_hlayTap, m_itemTap);
        for (var i = 0; i < m_tapItems.Count; i++)
        {
            m_tapItems[i].Init((EquipPageTapType)i);
            m_tapItems[i].BindClickEvent(item => ChooseTap(item.TapType));
        }
    }

    protected override void RegisterEvent()
    {
        this.OnBelongingsChange(MarkStale);
        AddUIEvent(IActorLogicEvent_Event.OnMainPlayerLevelChange, MarkStale);
        // Unlocks and red dots concern only the bar, so the costlier refresh of the whole page is
        // spared.
        AddUIEvent<FuncOpenTypeList>(IFuncOpenLogic_Event.OnFuncOpenDataChange, _ => m_areFuncBtnsStale = true);
        AddUIEvent<FuncType>(IFuncOpenLogic_Event.UpdateEnterRedNote, _ => m_areFuncBtnsStale = true);
        AddUIEvent<bool>(ICommUI_Event.ShowEquipPageModel, ModelNode.Show);
        AddUIEvent(IActorLogicEvent_Event.OnMainPlayerFightValChange, ShowPower);
        WatchUIEvents(MarkStale, IFashionUI_Event.UpdateFashionData, IHorseLogic_Event.OnHorseRideStateChange);
        AddUIEvent<uint>(IHeadSettingUI_Event.TitleIdChange, ShowTitleInfo);
        AddUIEvent(ICommUI_Event.UpdateBagSize, ShowBagSize);
    }

    protected override void OnCreate() => ShowAllInfo();

    protected override void OnUpdate()
    {
        // The full refresh also rebuilds the bar and clears its flag, so the test below doesn't
        // rebuild it a second time.
        if (m_isStale)
            ShowAllInfo();

        if (m_areFuncBtnsStale)
            ShowFuncBtns();

        m_titleFade?.Update();
    }

    protected override void OnDestroy() => m_titleFade?.Stop();

    private void MarkStale() => m_isStale = true;

    private void ShowAllInfo()
    {
        // Cleared before the work, so that an event raised during the refresh marks the page again
        // for the next update.
        m_isStale = false;
        ShowFuncBtns();
        if (Player is not { } player)
            return;

        for (var i = 0; i < m_equippedEquipItems.Count; i++)
        {
            // Cell 0 shows position 1, as position 0 isn't a slot on this page.
            var pos = (EquipPosDefine)(i + 1);
            m_equippedEquipItems[i].Init(player.EquipData.GetEquippedEquipDataByPos(pos), pos);
        }

        ModelNode.Refresh();
        m_goSuits.Refresh(player.EquipData);
        m_goForged.Refresh(player.EquipData);
        m_textCnt.Text = $"{player.EquipData.GetAllBagItemCnt()}/{c_maxBagSize}";
        ShowTitleInfo(HeadDataMgr.Instance.GetWearTitleID);
        ShowPower();
        ShowJingMaiTitle();
        ShowBagSize();
        // Chooses the same tab again to reload its items, which also scrolls the bag to the top.
        ChooseTap(m_curTapType);
    }

    /// <summary>Refreshes the bar of buttons. While none is unlocked, the bag takes its space.</summary>
    private void ShowFuncBtns()
    {
        m_areFuncBtnsStale = false;
        m_itemBar.ShowFuncBtns();
        // With an empty bar the head of the bag moves up by 106 and the list grows by the same
        // amount, so its lower edge can stay in place.
        var freeHeight = m_itemBar.IsEmpty ? c_barHeight : 0;
        m_bagHead.AnchoredPosition = new(0, freeHeight);
        m_scrollEquip.transform.Height = m_listHeight + freeHeight;
    }

    private void ShowPower() => m_textPower.Text = $"{Player?.FightVal}";

    private void ShowJingMaiTitle()
    {
        // A locked function gives no title, which hides the image and ends here.
        var title = FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_JING_MAI) ? JingMaiSys.Instance.GetCurChengHao() : null;
        m_imgJingMai.SceneObject.SetActive(title is not null);
        if (title is null)
            return;

        UICommonCfg.SetSprite(m_imgJingMai, title.IconName);
        m_textJingMai.Text = title.ChengHaoName;
        m_textJingMai.Color = Color.White;
        var top = UICommonCfg.ParseColor(title.TopColor);
        var bottom = UICommonCfg.ParseColor(title.BottomColor);
        DUIUitl.SetGradientColor(m_textJingMai.Rect, splitTextGradient: false, top, bottom, Color.White, Color.White);
    }

    private void ShowBagSize()
    {
        if (Player is { BagSizeData: { } room } player)
            m_textBagNum.Text = G.R(TextDefine.ID_LABEL_BAG_NUM, player.EquipData.GetAllBagItemCnt(), room.Size);
    }

    private void ShowTitleInfo(uint titleId)
    {
        // The old fade must stop before its reference is replaced, or OnDestroy could no longer
        // reach it.
        m_titleFade?.Stop();
        var title = FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_TITLE) ? HeadConfigMgr.Instance.GetTitleFrameCfg(titleId) : null;
        m_itemTitle.SetTitleFrame(title);
        m_titleFade = title is null ? null : new(m_itemTitle.gameObject);
    }

    private void ChooseTap(EquipPageTapType type)
    {
        if (Player is not { } player)
            return;

        // Remembered so that later refreshes keep the player's tab.
        m_curTapType = type;
        m_tapItems.ForEach(item => item.OnClick(type));
        // The sorting below works in place on this list, and ShowRow finds items by their index in
        // it.
        m_allGoodsInfos = player.EquipData.GetItemListByTapType(type);
        if (type is EquipPageTapType.All or EquipPageTapType.Equip)
            PlayerEquipData.UltimateSort(m_allGoodsInfos);
        else
            PlayerEquipData.SortByID(m_allGoodsInfos);

        m_textEmpty.SetActive(m_allGoodsInfos.Count == 0);
        // Rounds up to whole rows: 11 items give (11 + 4) / 5 = 3 rows, and no items give 0.
        m_scrollEquip.SetItems((m_allGoodsInfos.Count + c_rowItems - 1) / c_rowItems, ShowRow);
        m_scrollEquip.LoopRectView.MoveTo(0);
    }

    private void ShowRow(BagEquipItemGroup row, int index)
    {
        for (var i = 0; i < row.Count; i++)
        {
            // Cell 3 of row 2 shows item 13. Past the end of the list the item is null, and the
            // cell is hidden.
            var place = (index * c_rowItems) + i;
            var item = m_allGoodsInfos.ElementAtOrDefault(place);
            row.GetItem(i)!.Show(item is not null);
            if (item is null)
                continue;

            row.GetItem(i)!.Init(item);
            // Rows are reused for other indices, so the click is bound anew with the item and
            // place now shown.
            row.GetItem(i)!.BindClickEvent(_ => OpenTips(item, place));
        }
    }

    /// <summary>Opens the item's tips. Equipment is shown beside the piece that it would replace, and no longer counts as new.</summary>
    private static void OpenTips(GoodsInfo item, int place)
    {
        // The row may still show an item that has left the bag since the last refresh; a click on
        // it does nothing.
        if (Player?.EquipData is not { } equips || equips.GetItemDataByGID(item.ItemGID) is null)
            return;

        // Goods for show get their own window, but only if their tips would otherwise be of the
        // common kind.
        if (item.ConfigData?.GoodsConfig?.ItemType == (int)GoodsTypeDefine.GOODS_TYPE_FOR_SHOW && ItemTips.KindOf(item) == ItemTipsKind.Common)
        {
            UISys.Mgr.ShowWindowAsync<HeadItemTipsUI>(window => window.Init(item, item.ItemNum));
            return;
        }

        if (!GoodsInfo.IsEquip(item))
        {
            ItemTips.Open(item, new(HasButtons: true));
            return;
        }

        UISys.Mgr.ShowWindowAsync<EquipPropertyTipsUI>(window =>
        {
            window.Init(item, new(IsLockShown: true, HasButtons: true, BagIndex: place));
            // The second piece is added only if the slot is filled, so there is something to
            // compare with.
            if (equips.CheckHasSameEquipEquippedByPos(item.EquipPos))
                window.SetOtherInfo(equips.GetEquippedEquipDataByPos(item.EquipPos), needShowBtn: true);
        });
        equips.RemoveNewEquipItemGid(item.ItemGID);
    }

    private static void ExpandBag()
    {
        if (Player?.BagSizeData is not { } room)
            return;

        // Tested before the price lookup, so that a full-size bag gets a tip and no offer.
        if (room.Size >= c_maxBagSize)
        {
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_BAG_SIZE_ARRIVED_MOST);
            return;
        }

        var priceId = ParamConfigMgr.Instance.GetIntParam(FuncIdDef.BuyBagSizePriceID);
        var added = ParamConfigMgr.Instance.GetIntParam(FuncIdDef.BuyBagSizeCnt);
        // The price depends on how often the bag was expanded: after two purchases, step 3 is
        // looked up. Without a config for that step no question is asked.
        if (LadderPriceCfgMgr.Instance.GetLadderPriceCfg(priceId, room.BuyCnt + 1) is not { } price)
            return;

        var currency = (CurrencyType)price.CurrencyType;
        var question = G.R(TextDefine.ID_LABEL_BUY_BAG_SIZE_TIPS, price.CurrencyNum, UICommonCfg.GetCurrencyName(currency), added, c_maxBagSize);
        Question.Ask(TextDefine.ID_LABEL_COMM_TIP, question, () =>
        {
            // The money is checked only on confirmation, so the player sees the price even if he
            // can't pay it.
            if (ActorHelper.CheckCurrencyEnough(currency, (uint)price.CurrencyNum))
                DataCenterSys.Instance.ExpandBagReq();
        });
    }
}
