/*
 * Spends a chosen material to fill the attribute bars of a smelt level, then an item to rise to
 * the next level. Refresh asks GetHint whether something blocks progress, and from that and
 * IsSmeltFull decides between the two smelting buttons and the level button. Clicks check the cost
 * locally and send a request through BianShenNetMgr; the page itself changes no progress. The two
 * widget classes at the end draw an attribute's bar and a selectable material.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>The page for smelting: raises four attributes of a transformation with a selected material, then the smelt level.</summary>
public sealed class BianShenSmeltPageUI : BianShenStepPage
{
    private readonly List<SmeltItem> m_smeltItems = [];
    private readonly List<SmeltMaterialItem> m_smeltMaterialItem = [];
    private RectTransform m_gridAttr, m_tfItemNode;
    private SceneObject m_itemAttr, m_itemMaterial;
    private ZorText m_textTips;
    private Button m_btnOne, m_btnFive, m_btnBreak;
    [Child] private CostRow m_breakCost;
    /// <summary>
    /// 0 until a material is clicked. GetSelectedMaterial skips entries with ItemID 0, so the
    /// initial value matches nothing and the first entry is taken.
    /// </summary>
    private uint m_chosenItemId;

    protected override void BindMemberProperty()
    {
        BindClick(m_btnOne, info => RequestSmelting(info, isFive: false));
        // This handler receives no info, so it reads Info itself at the click and does nothing
        // while there is none.
        m_btnFive.AddSingleClick(() =>
        {
            if (Info is { } info)
                RequestSmelting(info, isFive: true);
        });
        BindClick(m_btnBreak, RaiseSmeltLevel);
    }

    protected override void Refresh(BianShenInfo info)
    {
        if (info.GetBianShenSmeltConfig is not { } cfg)
            return;

        var hint = GetHint(info, cfg);
        ShowStep(info, cfg.SmeltLevelName, hint);
        // Unused slots are dropped before the rows are counted, so that rows and attributes pair
        // up in Zip: data types 3, 0 and 5 give two rows.
        var attrs = Array.FindAll(cfg.SmeltAttr, static attr => attr.DataType != 0);
        AdjustIconNum(m_smeltItems, attrs.Length, m_gridAttr, m_itemAttr);
        foreach (var (row, attr) in m_smeltItems.Zip(attrs))
            row.Init(AttrHelper.GetAttributeNameByAttrId(attr.DataType), info.GetSmeltValue(attr), BianShenInfo.GetSmeltMax(attr));

        // A full level passes an empty array, which removes the materials and clears the tip.
        // GetSelectedMaterial still runs then and may fall back to index 0, so SmeltItemList needs
        // at least one entry.
        ShowMaterials(info.IsSmeltFull ? [] : Array.FindAll(cfg.SmeltItemList, static item => item.ItemID != 0), GetSelectedMaterial(cfg));
        // The price of the next level appears even while star level or level is too low; it is
        // left out when the bars are not full or no next level exists.
        var canBreak = info is { IsSmeltFull: true, GetNextBianShenSmeltConfig: not null };
        m_breakCost.ShowCosts(canBreak ? [Cost.Item(cfg.NeedItemID, cfg.NeedItemCnt)] : []);
        // An active transformation with unfilled bars has no hint and gets both smelting buttons.
        // With full bars it gets the level button if the requirements are met, otherwise the hint
        // and no button.
        m_btnOne.ShowWithDot(hint is null && !info.IsSmeltFull, BianShenData.CheckBianShenCanSmelt(info, isFive: false));
        m_btnFive.ShowWithDot(hint is null && !info.IsSmeltFull, BianShenData.CheckBianShenCanSmelt(info, isFive: true));
        m_btnBreak.ShowWithDot(hint is null && info.IsSmeltFull, BianShenData.CheckBianShenCanSmeltTuPo(info));
    }

    /// <summary>
    /// The arms are tried from the top, so order matters: the maximum level text can appear only
    /// for an active transformation with full bars, and the last arm can rely on a next level
    /// existing. There, null means that the level can be raised now; otherwise the text names the
    /// star level and level required.
    /// </summary>
    private static string? GetHint(BianShenInfo info, BianShenSmeltConfig cfg) => info switch
    {
        { IsActive: false } => G.R(TextDefine.ID_LABEL_BIANSHEN_NOT_ACTIVE),
        { IsSmeltFull: false } => null,
        { GetNextBianShenSmeltConfig: null } => G.R(TextDefine.ID_LABEL_STRONGTHEN_MAX_LEVEL),
        _ => info.IsSmeltBreakReached ? null : G.R(TextDefine.ID_LABEL_BIANSHEN_SMELT_NEEDS, cfg.NeedBianShenStarLv, cfg.NeedBianShenLevel),
    };

    /// <summary>Whether the player has enough of the item. If not, shows a message.</summary>
    private static bool CheckIsEnough(uint itemId, long count)
    {
        var isEnough = Cost.Item(itemId, count).IsMet;
        if (!isEnough)
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_BIANSHEN_SMELT_ITEM_NOTENOUGH);

        return isEnough;
    }

    private static void RaiseSmeltLevel(BianShenInfo info)
    {
        if (info.GetBianShenSmeltConfig is not { } cfg)
            return;

        // The price comes from the current level's config, the same values that Refresh puts into
        // m_breakCost.
        if (CheckIsEnough(cfg.NeedItemID, cfg.NeedItemCnt))
            BianShenNetMgr.Instance.BianShenSmeltTuPoReq(info.BianShenType);
    }

    /// <summary>The selected material, or the first one if this smelt level doesn't use it.</summary>
    private BianShenSmeltItemEntry GetSelectedMaterial(BianShenSmeltConfig cfg) =>
        Array.Find(cfg.SmeltItemList, item => item.ItemID != 0 && item.ItemID == m_chosenItemId) ?? cfg.SmeltItemList[0];

    private void ShowMaterials(BianShenSmeltItemEntry[] materials, BianShenSmeltItemEntry chosen)
    {
        var name = ItemConfigDataMgr.Instance.GetItemConfig(chosen.ItemID)?.ItemName ?? "";
        // With no materials to show, the tip is emptied as well, although chosen still names an
        // entry.
        m_textTips.Text = materials.Length == 0 ? "" : G.R(TextDefine.ID_LABEL_BIANSHEN_SMELT_GAINS, name, chosen.AddAttrCnt);
        AdjustIconNum(m_smeltMaterialItem, materials.Length, m_tfItemNode, m_itemMaterial);
        foreach (var (item, material) in m_smeltMaterialItem.Zip(materials))
        {
            // Both sides come from the same SmeltItemList, so the comparison marks the entry that
            // GetSelectedMaterial picked.
            item.Init(Cost.Item(material.ItemID, material.ItemCnt), material == chosen);
            item.BindClickEventEx(_ =>
            {
                // Stores the id rather than the entry, so the choice carries over to another smelt
                // level that offers the same item. The refresh then moves the mark and rewrites
                // the tip.
                m_chosenItemId = material.ItemID;
                RefreshUI();
            });
        }
    }

    /// <param name="isFive">Smelts up to five times, as long as the material lasts.</param>
    private void RequestSmelting(BianShenInfo info, bool isFive)
    {
        // Checks the price of a single smelting even when isFive is set: at a price of 10 with 30
        // owned, the request for five still goes out.
        if (info.GetBianShenSmeltConfig is { } cfg && GetSelectedMaterial(cfg) is var material && CheckIsEnough(material.ItemID, material.ItemCnt))
            BianShenNetMgr.Instance.BianShenSmeltLevelUpReq(info.BianShenType, material.ItemID, isFive);
    }
}

/// <summary>Shows the progress of a smelted attribute.</summary>
public sealed class SmeltItem : UIWindowWidget
{
    private ZorText m_textAttrName;
    private Slider m_sliderProgress;
    [Child("m_sliderProgress/text")] private ZorText m_textProgress;

    public void Init(string attrName, float val, int maxVal)
    {
        m_textAttrName.Text = attrName;
        // The cast drops the fraction, so 99.9 of 100 reads 99/100 and the text does not claim a
        // full bar too early.
        m_textProgress.Text = $"{(int)val}/{maxVal}";
        // val is a float, so 30 of 120 gives 0.25 and not 0. A maximum of 0 shows a full bar
        // instead of dividing by zero.
        m_sliderProgress.Value = maxVal > 0 ? val / maxVal : 1;
    }
}

/// <summary>A material that can be selected. A long press opens its tips.</summary>
public sealed class SmeltMaterialItem : UIEventItem<SmeltMaterialItem>
{
    private const float c_holdTime = 2; // seconds

    private SceneObject m_goSelect;
    private ZorText m_textOwned;
    [Child] private RewardItemNew m_item;
    private Cost m_cost;

    public void Init(Cost cost, bool isSelect)
    {
        m_cost = cost;
        m_item.InitItem(cost.ItemId, 0);
        // The icon's own number is hidden because m_textOwned shows owned and needed amounts, in a
        // text that depends on whether the cost is met.
        m_item.ActiveNum(false);
        m_textOwned.Text = G.R(cost.IsMet ? TextDefine.ID_LABEL_WUXUE_ITEM_ENOUGH_RGB : TextDefine.ID_LABEL_WUXUE_ITEM_NOT_ENOUGH_RGB, cost.Have, cost.Need);
        m_goSelect.SetActive(isSelect);
    }

    /// <summary>
    /// Bound once for the widget's life. The handler reads m_cost at the moment of the press, so it
    /// follows later calls of Init.
    /// </summary>
    protected override void BindMemberProperty() => BindPressEventEx((_, isHeld) =>
    {
        if (isHeld)
            EquipItem.SimpleClickFunc(m_cost.ItemId, count: m_cost.Have);
    }, durationThreshold: c_holdTime);
}
