/*
 * Works on two lists: m_spareList has the entries on offer, m_selectedList those that the button
 * sends. SelectByColour loads both from FaBaoNewDataMgr and redraws everything, on creation, on a
 * new colour and on FaBaoDataChange, which replaces a selection made by hand. A touch on an entry
 * goes through ToggleSelection and redraws just the offers and the gains. The colour is stored in
 * FaBaoNewDataMgr, so it outlasts the window.
 */
using Engine;
using net;

namespace Q9Game;

/// <summary>Exchanges the fragments of treasures at their highest star level for universal fragments of the same quality.</summary>
public sealed class FaBaoNewSuiPianChangeUI : UIWindow
{
    /// <summary>Options of the filter, by <see cref="FaBaoNewSuiPianType"/>.</summary>
    private static readonly TextDefine[] s_colourNames =
        [
            TextDefine.ID_LABEL_FABAO_SHARDS_ALL, TextDefine.ID_LABEL_FABAO_CHANGE_PURPLE, TextDefine.ID_LABEL_FABAO_CHANGE_GOLD,
            TextDefine.ID_LABEL_FABAO_CHANGE_RED, TextDefine.ID_LABEL_FABAO_CHANGE_RAINBOW,
        ];

    /// <summary>
    /// Three rows built from the same template: fragments on offer, those the player has, and those
    /// the exchange would give.
    /// </summary>
    private readonly List<FaBaoNewChipOverFlowItem> m_itemSpare = [], m_itemHave = [], m_itemCanChange = [];
    private List<CSFaBaoNewEntry> m_spareList = [], m_selectedList = [];
    private RectTransform m_tfContentChange, m_tfSuiPianContent, m_tfSuiPianGetContent;
    private SceneObject m_itemChip, m_textNotHave;
    private DropDown m_dropDown;
    private Button m_btnChange;

    private static FaBaoNewDataMgr Data => FaBaoNewDataMgr.Instance;

    private static FaBaoNewConfigMgr Configs => FaBaoNewConfigMgr.Instance;

    protected override void BindMemberProperty()
    {
        m_btnChange.AddSingleClick(OnClickChangeBtn);
        m_dropDown.SetOptions(s_colourNames.Select(static name => G.R(name)));
        // Restores the stored colour without raising Changed, since OnCreate fills the lists
        // anyway.
        m_dropDown.SetSilently((int)Data.SuiPianType);
        m_dropDown.Changed.Add(value =>
        {
            // The index of the option becomes the enum value, so 2 means Gold, and both must keep
            // the same order.
            Data.SuiPianType = (FaBaoNewSuiPianType)value;
            SelectByColour();
        });
    }

    protected override void RegisterEvent()
    {
        AddUIEvent(IFaBaoNewUI_Event.FaBaoDataChange, SelectByColour);
        // Redraws the owned amounts alone, which leaves the player's selection as it is.
        this.OnBelongingsChange(RefreshTop);
    }

    protected override void OnCreate() => SelectByColour();

    private void SelectByColour()
    {
        m_spareList = Data.GetFaBaoNewChangeList();
        m_selectedList = Data.GetSuiPianListByType(Data.SuiPianType);
        // Depends on all entries on offer and not on the colour: a colour without a match shows
        // them unselected.
        m_textNotHave.SetActive(m_spareList.Count == 0);
        RefreshSelection();
        RefreshTop();
    }

    /// <summary>
    /// Lists each id of the decompose list, even if the player has none of it.
    /// </summary>
    private void RefreshTop() =>
        ShowFragments(m_itemHave, m_tfSuiPianContent, [.. Configs.GetDecomposeList().Select(static id => (id, (long)ActorHelper.GetItemNum(id)))]);

    private void RefreshSelection()
    {
        AdjustIconNum(m_itemSpare, m_spareList.Count, m_tfContentChange, m_itemChip);
        foreach (var (item, entry) in m_itemSpare.Zip(m_spareList))
        {
            // The tick relies on both lists holding equal entries, as Contains compares them.
            item.Init(Configs.GetFaBaoBaseConfig(entry.FaBaoID)?.ChipID ?? 0, entry.ChipCnt, m_selectedList.Contains(entry));
            item.BindClickEvent(_ => ToggleSelection(entry));
        }

        // Adds up entries that turn into the same universal fragment, one for one: 30 and 20 spare
        // fragments with the same GenChipID show as one item with 50. Entries without a star
        // configuration get the key 0 and are left out.
        var gains = m_selectedList
            .GroupBy(static entry => Configs.GetFaBaoStarUpConfig(entry.FaBaoID, entry.Star)?.GenChipID ?? 0)
            .Where(static same => same.Key != 0);
        ShowFragments(m_itemCanChange, m_tfSuiPianGetContent, [.. gains.Select(static same => (same.Key, same.Sum(static entry => entry.ChipCnt)))]);
    }

    private void ShowFragments(List<FaBaoNewChipOverFlowItem> items, Transform row, List<(uint Id, long Count)> chips)
    {
        AdjustIconNum(items, chips.Count, row, m_itemChip);
        foreach (var (item, chip) in items.Zip(chips))
        {
            item.Init(chip.Id, chip.Count, false);
            item.BindClickEvent(_ => EquipItem.SimpleClickFunc(chip.Id));
        }
    }

    private void ToggleSelection(CSFaBaoNewEntry entry)
    {
        // Remove returns false if the entry wasn't selected, and then it is added.
        if (!m_selectedList.Remove(entry))
            m_selectedList.Add(entry);

        RefreshSelection();
    }

    private void OnClickChangeBtn()
    {
        if (m_selectedList.Count == 0)
            UISys.Mgr.ShowTipMsg(TextDefine.ID_FABAO_EXCHANGE_CHOOSE);
        else
            FaBaoNewNetMgr.Instance.FaBaoNewSuiPianChangeReq(m_selectedList);
    }
}

/// <summary>A number of fragments, which can be selected.</summary>
public sealed class FaBaoNewChipOverFlowItem : UIEventItem<FaBaoNewChipOverFlowItem>
{
    [Child] private RewardItemNew m_item;
    private SceneObject m_imgChoose;

    public void Init(uint itemId, long count, bool isSelected)
    {
        m_item.InitItem(itemId, (int)count);
        // Written from the full count, since InitItem takes it as an int.
        m_item.ShowNum($"{count}", isActive: true);
        m_imgChoose.SetActive(isSelected);
    }
}
