/*
 * Lets the player pick bag items to salvage and animates the result. OnCreate fills the filters,
 * loads the list through SwitchTab and RefreshTab, and then has AutoSelect choose; OnClickItem
 * changes that choice by hand, and ShowSelection redraws cells and yield after each change. The
 * salvage button hands the selection to DecomposeYield, which raises SetDecomposeEffectFlag before
 * it sends the request. From then on equipment changes don't refresh the list, until PlayDecompose
 * has run its timers or an event clears the flag.
 */
using System.Numerics;
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Salvage window. Equipment is selected by hand or by tier and quality, up to 64 pieces at once; goods one stack at a time.</summary>
public sealed class EquipDecomposeUI : FullScreenUI
{
    private const int c_equipTab = 1, c_otherTab = 2;

    /// <summary>Maximum number of pieces in a request.</summary>
    private const int c_maxPieces = 64;

    /// <summary>Last option of the tier filter: pieces of any tier. The options 1 to 20 are the tiers.</summary>
    private const int c_allTiers = 21;
    private const int c_bestQuality = (int)ColorQuality.COLOR_HONG;

    /// <summary>Number of hero levels for each tier of equipment.</summary>
    private const int c_levelsOfTier = 10;
    private const uint c_emberEffect = 33, c_coalEffect = 35, c_blazeEffect = 19036;

    /// <summary>Delay and duration in seconds of the effects that fly from the items to the gathering point.</summary>
    private const float c_emberDelay = 0.25f, c_emberFlightTime = 0.5f;

    /// <summary>Delay and duration in seconds of the effect that then flies from there to the furnace.</summary>
    private const float c_coalDelay = 0.5f, c_coalFlightTime = 0.4f;

    /// <summary>
    /// Stays within c_maxPieces, because AutoSelect takes what fits and OnClickItem refuses more.
    /// It holds equipment, not goods, and survives a visit to the other tab.
    /// </summary>
    private readonly List<GoodsInfo> m_listSelectEquipData = [];

    /// <summary>Pieces that the player has deselected. Only he can select them again while the window is open.</summary>
    private readonly HashSet<GoodsInfo> m_keptPieces = [];
    [Child] private WorkshopTabs m_tfSelectTab;
    [Child] private UILoopListViewWidget<BagPickItemGroup> m_scrollEquip;
    [Child] private DecomposeReturns m_goReturns;
    private DropDown m_ddPinJie, m_ddQuality;
    private Button m_btnExchange, m_btnDecompose;
    private SceneObject m_goChoose, m_goMask, m_textEmpty;
    private UIEffectSortingLayer m_tfEffectLuDi, m_tfEffectFly;
    /// <summary>
    /// What the current tab lists, so on the other tab these are goods and not equipment.
    /// </summary>
    private List<GoodsInfo> m_allEquipInfoList = [];
    /// <summary>
    /// The goods clicked last. They don't enter the selection, so PlayDecompose needs this to find
    /// their cell.
    /// </summary>
    private GoodsInfo? m_selectedGoods;
    private int m_curSelecTabType = c_equipTab;

    /// <summary>Whether a salvage is being animated. The list isn't refreshed until that ends.</summary>
    private bool m_playEffect;

    private static PlayerEquipData? Equips => DataCenterSys.Instance.m_curPlayerData?.EquipData;

    private static CommFlagSaveData Saved => ClientSaveData.Instance.GetSaveData<CommFlagSaveData>();

    /// <summary>Whether the filters select a piece. A filter of 0 is ignored; if both are 0, nothing is selected.</summary>
    public static bool PassesFilters(GoodsInfo piece, int tier, int quality) =>
        (tier, quality) != (0, 0) && (tier is 0 or c_allTiers || piece.ConfigData?.EquipCfg?.PinJie <= tier) && (quality == 0 || piece.EquipQuality <= quality);

    /// <summary>
    /// The flag arrives as true just before a request is sent. Without it, the equipment change
    /// that follows a salvage would rebuild the list before PlayDecompose could start its effects
    /// from the selected cells.
    /// </summary>
    protected override void RegisterEvent()
    {
        AddUIEvent<bool>(IEquipUI_Event.SetDecomposeEffectFlag, flag =>
        {
            m_playEffect = flag;
            if (!flag)
                RefreshTab();
        });
        AddUIEvent(IEquipUI_Event.OnEquipDecomposeSuccess, PlayDecompose);
        AddUIEvent(IActorLogicEvent_Event.OnMainPlayerEquipChange, () =>
        {
            if (!m_playEffect)
                RefreshTab();
        });
    }

    protected override void OnCreate()
    {
        m_btnExchange.Clicked.Add(static () => GameEvent.Get<IMenPaiUI>().ShowMenPaiExchangeUI(ExchangeShopType.EXCHANGE_SHOP_FENJIE));
        m_btnDecompose.Clicked.Add(OnClickDecomposeBtn);
        m_tfSelectTab.ShowTabs([(c_equipTab, G.R(TextDefine.ID_LABEL_CHAT_TAB_EQUIP)), (c_otherTab, G.R(TextDefine.ID_LABEL_EQUIP_OTHER))], SwitchTab);
        InitFilters();
        // This switch sits in a shared manager, so OnDestroy has to turn it back on.
        CurrencyDiplayBlockMgr.Instance.SetShowGetEffect(false);
        // The list is empty until this call, so an AutoSelect set off by InitFilters finds
        // nothing. That is why it is called once more below.
        SwitchTab(c_equipTab);
        AutoSelect();
    }

    protected override void OnDestroy() => CurrencyDiplayBlockMgr.Instance.SetShowGetEffect(true);

    /// <summary>
    /// The options are ordered so that an option's index is the filter value itself: index 5 of the
    /// first list means tier 5 and lower, index 0 means no filter.
    /// </summary>
    private void InitFilters()
    {
        var tiers = Enumerable.Range(1, c_allTiers - 1).Select(static tier => G.R(TextDefine.ID_LABEL_EQUIP_PINJIE_DOWN, tier));
        var qualities = Enumerable.Range(1, c_bestQuality).Select(static quality => G.R(TextDefine.ID_LABEL_EQUIP_DOWN, UICommonCfg.GetColorName(quality)));
        m_ddPinJie.SetOptions([G.R(TextDefine.ID_LABEL_COMM_NONE), .. tiers, G.R(TextDefine.ID_LABEL_DECOMPOSE_ALL_TIERS)]);
        m_ddQuality.SetOptions([G.R(TextDefine.ID_LABEL_XIALV_TAB_ALL), .. qualities]);
        // Integer division: a hero of level 57 gets tier 5, and one below level 10 gets 0, the
        // option for none.
        var ownTier = (int)(DataCenterSys.Instance.m_curPlayerData?.Level ?? 0) / c_levelsOfTier;
        // Both saved values are read before a drop-down is set. Setting the first one runs
        // OnFilterChange, which saves both, and would overwrite the stored quality with whatever
        // the second one shows at that moment.
        var tier = Saved.Equip_DecomposePinJie >= 1 ? Saved.Equip_DecomposePinJie : ownTier;
        var quality = Math.Max(1, Saved.Equip_DecomposeQuality);

        // Setting the defaults saves them like the player's own choice, so the tier doesn't rise with his level.
        m_ddPinJie.Changed.Add(OnFilterChange);
        m_ddQuality.Changed.Add(OnFilterChange);
        m_ddPinJie.Value = tier;
        m_ddQuality.Value = quality;
    }

    private void OnFilterChange(int _)
    {
        Saved.Equip_DecomposePinJie = m_ddPinJie.Value;
        Saved.Equip_DecomposeQuality = m_ddQuality.Value;
        Saved.Save();
        AutoSelect();
    }

    /// <summary>
    /// The tab field has to be set first, because RefreshTab and ShowReturns read it. The selection
    /// isn't cleared here.
    /// </summary>
    private void SwitchTab(int tab)
    {
        m_curSelecTabType = tab;
        m_tfSelectTab.SelectTab(tab);
        m_goChoose.SetActive(tab == c_equipTab);
        m_btnDecompose.SceneObject.SetActive(tab == c_equipTab);
        var gained = tab == c_equipTab ? TopDisplayItemType.TOP_DIS_ITEM_TYPE_QIHUN : TopDisplayItemType.TOP_DIS_ITEM_TYPE_LINGSHI;
        ShowMoney([.. Money, gained]);
        RefreshTab();
    }

    /// <summary>
    /// Reads the bag again but doesn't apply the filters, so a change of equipment leaves a
    /// selection made by hand as it is.
    /// </summary>
    private void RefreshTab()
    {
        var bag = Equips?.GetAllBagItemDatas() ?? [];
        // Pieces that were locked or have left the bag would otherwise still use up room in the
        // selection and go into the next request.
        m_listSelectEquipData.RemoveAll(piece => piece.EquipLockState || !bag.Contains(piece));
        m_allEquipInfoList = m_curSelecTabType == c_equipTab
            ? bag.FindAll(static item => GoodsInfo.IsEquip(item) && !item.EquipLockState)
            : bag.FindAll(static item => item.ConfigData?.GoodsConfig is { DecomposeMoneyType: not 0 });
        // FindAll made a new list, so the bag's own order isn't touched. The order also decides
        // which pieces AutoSelect takes first when more fit than there is room for.
        PlayerEquipData.SortByAll(m_allEquipInfoList);
        m_textEmpty.SetActive(m_allEquipInfoList.Count == 0);
        ShowSelection();
    }

    /// <summary>Selects what passes the filters and isn't to be kept, as far as there is room, and nothing else.</summary>
    private void AutoSelect()
    {
        // PlayDecompose calls this on both tabs. With goods in the list, the selected equipment
        // would count as not fitting and be dropped.
        if (m_curSelecTabType != c_equipTab)
            return;

        var fitting = m_allEquipInfoList.FindAll(piece => !m_keptPieces.Contains(piece) && PassesFilters(piece, m_ddPinJie.Value, m_ddQuality.Value));
        // Removing comes first to make room. If 70 pieces fit and 6 of them are already selected,
        // those 6 stay and the first 58 of the other 64 join them, which makes 64.
        m_listSelectEquipData.RemoveAll(piece => !fitting.Contains(piece));
        GoodsInfo[] added = [.. fitting.Except(m_listSelectEquipData).Take(c_maxPieces - m_listSelectEquipData.Count)];
        m_listSelectEquipData.AddRange(added);
        ShowSelection();
    }

    private void ShowSelection()
    {
        BagPickItemGroup.Fill(m_scrollEquip, m_allEquipInfoList, (cell, item) =>
        {
            cell.Init(item, m_listSelectEquipData.Contains(item), () => OnClickItem(item));
            cell.Icon.ShowType(GoodsInfo.IsEquip(item) ? EquipItemShowType.BagEquip : EquipItemShowType.BagItem);
        });
        // The other tab gets an empty list, so it shows its hint and not the yield of equipment
        // that is still selected.
        ShowReturns(m_curSelecTabType == c_equipTab ? m_listSelectEquipData : []);
    }

    private void ShowReturns(List<GoodsInfo> pieces)
    {
        var isEquip = m_curSelecTabType == c_equipTab;
        m_goReturns.ShowYield(new(pieces), G.R(isEquip ? TextDefine.ID_LABEL_EQUIP_EQUIP_DECOMPOSE_TIP : TextDefine.ID_LABEL_EQUIP_ITEM_DECOMPOSE_TIP));
    }

    private static void ShowRefusal(TextDefine reason)
    {
        UISys.Mgr.ShowTipMsg(reason);
        AudioSys.GameMgr.PlayUISoundEffect(SysEffectSoundID.SysSoundClick);
    }

    /// <summary>
    /// A click on equipment toggles it, and each branch updates both collections, so a piece isn't
    /// selected and kept at once. Goods open their own window instead.
    /// </summary>
    private void OnClickItem(GoodsInfo item)
    {
        if (!GoodsInfo.IsEquip(item))
        {
            m_selectedGoods = item;
            GameEvent.Get<IEquipUI>().ShowUseGoodsUI(new(UseGoodsType.DecomposeGoods, item));
        }
        else if (m_listSelectEquipData.Remove(item))
        {
            m_keptPieces.Add(item);
        }
        else if (m_listSelectEquipData.Count < c_maxPieces)
        {
            m_listSelectEquipData.Add(item);
            m_keptPieces.Remove(item);
        }
        else
        {
            ShowRefusal(TextDefine.ID_LABEL_EQUIP_MAX_DECOMPOSE_NUM);
        }

        ShowSelection();
    }

    /// <summary>
    /// DecomposeYield copies the ids when it is created, so a change to the selection while its
    /// question is open doesn't alter the request.
    /// </summary>
    private void OnClickDecomposeBtn()
    {
        if (m_listSelectEquipData.Count == 0)
            ShowRefusal(TextDefine.ID_LABEL_EQUIP_CHOOSE_DECOMPOSE_EQUIP);
        else
            new DecomposeYield(m_listSelectEquipData).AskAndSend("EquipDecompose");
    }

    /// <summary>
    /// Runs on fixed timers: the first effects arrive after 0.25 + 0.5 = 0.75 s, the second one
    /// after another 0.5 + 0.4 s, so the last effect and the refresh come at 1.65 s. The mask stays
    /// on until then.
    /// </summary>
    private void PlayDecompose()
    {
        m_goMask.SetActive(true);
        ShowReturns([]);
        // Rows that aren't active are skipped, so selected pieces in them get no effect.
        var shownCells = m_scrollEquip.GetItemList().Where(static row => row.gameObject.ActiveInHierarchy).SelectMany(static row => row.Cells);
        // Goods have no selection mark, so they are found by comparison. The null test keeps a
        // cell without an item from matching when no goods were clicked.
        foreach (var cell in shownCells.Where(cell => cell.IsSelected || (m_selectedGoods is not null && cell.Icon.m_curInfo == m_selectedGoods)))
        {
            var middle = cell.transform.LocalToWorld(new Vector3(cell.transform.Rect.Center, 0));
            PlayFlyingEffect(c_emberEffect, middle, m_tfEffectFly, c_emberDelay, c_emberFlightTime);
            cell.Show(false);
        }

        const float gathered = c_emberDelay + c_emberFlightTime;
        this.InvokeAfter(gathered, () => PlayFlyingEffect(c_coalEffect, m_tfEffectFly.Transform.Position, m_tfEffectLuDi, c_coalDelay, c_coalFlightTime));
        this.InvokeAfter(gathered + c_coalDelay + c_coalFlightTime, () =>
        {
            this.PlayOnce(c_blazeEffect, m_tfEffectLuDi);
            m_playEffect = false;
            m_selectedGoods = null;
            m_goMask.SetActive(false);
            // The refresh must come first: it drops the salvaged pieces, and AutoSelect then fills
            // the room. With 100 fitting pieces, 64 go in the first round and the other 36 are
            // selected next.
            RefreshTab();
            AutoSelect();
        });
    }

    /// <summary>
    /// The effect is created under its target, moved to the start, and removed when it has flown
    /// back. If it can't be created, the rest of the sequence still runs, as that depends on its
    /// own timers.
    /// </summary>
    private void PlayFlyingEffect(uint effect, Vector3 from, UIEffectSortingLayer to, float delay, float time)
    {
        if (CreateUIEffect(effect, to.Transform, to, forceSync: true) is not { gameObject.Transform: { } flying } shown)
            return;

        flying.Position = from;
        Tweens.MoveWorld(flying, to.Transform.Position, time).After(delay).Eased(Ease.OutCubic).Then(() => DestroyUIEffect(shown));
    }
}
