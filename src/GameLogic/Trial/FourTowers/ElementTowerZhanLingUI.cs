/*
 * Shows one reward pass at a time and lets the player page through them, buy one or collect its
 * rewards. OnCreate loads the list of passes and picks the first to show, and the arrows move
 * m_index through SelectPass. Pass, Levels and PassGoods are looked up afresh from m_index on each
 * use, so changing the index and calling Refresh switches the whole window. Data events call
 * Refresh alone, which leaves the scroll position as it is.
 */
using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>The reward passes of the towers, one at a time. Each level has free rewards, and further ones for players who buy the pass.</summary>
public sealed class ElementTowerZhanLingUI : UIWindow
{
    [Child] private UILoopListViewWidget<ElementTowerZhanLingRewardItemGroup> m_levels;
    private ZorText m_textTitle, m_textDec, m_textFanLi, m_textPassLevel, m_textBuyText;
    private Button m_btnBuy, m_btnGetAll, m_btnLeftArrow, m_btnRightArrow;
    private SceneObject m_goLeftArrowRedPoint, m_goRightArrowRedPoint;
    private List<CSElementTowerBaseCfgEntry> m_showList = [];
    private int m_index;

    private static ElementTowerDataMgr Towers => ElementTowerDataMgr.Instance;

    /// <summary>
    /// Null if the list is empty or the index is outside it. Levels and PassGoods then look up ID
    /// 0, and Refresh leaves the window as it is.
    /// </summary>
    private CSElementTowerBaseCfgEntry? Pass => m_showList.ElementAtOrDefault(m_index);

    private List<ElementTowerZLBootyConfig> Levels => ElementTowerConfigMgr.Instance.GetElementTowerZlBootyConfigs(Pass?.ZhanLingID ?? 0);

    private CSGoodsInfoEntry? PassGoods => ShopDataMgr.Instance.GetElementTowerZlGoodsInfo(Pass?.GoodID ?? 0);

    public override ModalType GetModalType() => ModalType.NormalType;

    public override bool IsSpecialAlphaUI() => true;

    protected override void BindMemberProperty()
    {
        m_btnLeftArrow.Clicked.Add(() => SelectPass(m_index - 1));
        m_btnRightArrow.Clicked.Add(() => SelectPass(m_index + 1));
        m_btnGetAll.Clicked.Add(() => ElementTowerNetMgr.Instance.ReqZlGetAllAward(Pass?.ZhanLingID ?? 0));
        m_btnBuy.AddSingleClick(() =>
        {
            if (PassGoods is { } ware)
                ShopNetMsgMgr.Instance.ChargeCheckReq(ware.GoodsID);
        });
    }

    protected override void RegisterEvent() =>
        this.WatchOffers(
            Refresh, IShopLogicEvent_Event.OnShopDataChange, IElementTowerUI_Event.OnElementTowerZlConfigChange, IElementTowerUI_Event.ElementTowerDataChange);

    protected override void OnCreate()
    {
        m_showList = Towers.GetShowList();
        // Starts at the pass with the last ID, or at the end of the list if that ID isn't in it.
        // An empty list gives -1, which makes Pass null.
        SelectPass(m_showList.FindIndex(static pass => pass.ZhanLingID == Towers.GetLastZlId()) is >= 0 and var current ? current : m_showList.Count - 1);
    }

    private void SelectPass(int index)
    {
        m_index = index;
        Refresh();
        // Scrolls to the first level with a reward to collect, else to the last level reached,
        // else to the top. With rewards waiting at indexes 3 and 5 it goes to 3.
        var focus = Levels.FindIndex(Towers.CanGet);
        if (Levels.Count > 0)
            m_levels.LoopRectView.MoveTo(Math.Max(0, focus >= 0 ? focus : Levels.FindLastIndex(Towers.IsReached)));
    }

    private void Refresh()
    {
        if (Pass is not { } pass)
            return;

        var levels = Levels;
        var isBought = Towers.HaveBuyZl(pass.ZhanLingID);
        m_textTitle.Text = pass.ZhanLingName;
        m_textDec.Text = pass.ZhanLingDesc;
        m_textFanLi.Text = G.R(TextDefine.ID_LABEL_TOWER_PASS_VALUE, pass.Rebate);
        m_textPassLevel.Text = G.R(TextDefine.ID_LABEL_TOWER_FLOORS_CLEARED, Towers.GetAllPassFloor());
        m_textBuyText.Text = isBought ? G.R(TextDefine.ID_LABEL_BOUGHT) : G.R(TextDefine.ID_LABEL_XIAKEXING_COST, Offers.PriceText(pass.GoodID));
        // Is -1 while no level is reached, so that no row matches it.
        var last = levels.FindLastIndex(Towers.IsReached);
        m_levels.SetItems(levels.Count, (item, index) => item.Init(levels[index], index == last));
        UISpriteHelper.Instance.SetGray(m_btnBuy.SceneObject, isBought);
        m_btnGetAll.Enable(Towers.HasRewardCanGet(pass));
        m_btnLeftArrow.SceneObject.SetActive(m_index > 0);
        m_btnRightArrow.SceneObject.SetActive(m_index < m_showList.Count - 1);
        // Each arrow's dot covers all passes on its side, not just the neighbour: at index 2 of 5,
        // the left one checks 0 and 1, the right one 3 and 4.
        m_goLeftArrowRedPoint.SetActive(m_showList.Take(m_index).Any(Towers.HasRewardCanGet));
        m_goRightArrowRedPoint.SetActive(m_showList.Skip(m_index + 1).Any(Towers.HasRewardCanGet));
    }
}
