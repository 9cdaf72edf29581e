using Engine;
using ResDef;

namespace Q9Game;

/// <summary>
/// Shows costs beside what the player owns, and follows changes of his items and currencies. A touch opens the item tips.
/// Template element: <c>CostRow</c>, or the smaller <c>CostLine</c>.
/// </summary>
public sealed class CostRow : UIWindowWidget
{
    private readonly List<CostItem> m_items = [];
    private SceneObject m_itemCost;

    /// <summary>Shows the items' names. Needs the larger <c>NamedCostRow</c>.</summary>
    public bool ShowsNames { get; set; }

    /// <summary>Shortens prices above 100,000, for narrow places.</summary>
    public bool ShortensPrices { get; set; }

    /// <summary>Shows the costs that aren't 0.</summary>
    public void ShowCosts(params IEnumerable<Cost> costs)
    {
        var shown = costs.Where(static cost => cost.Need > 0).ToList();
        AdjustIconNum(m_items, shown.Count, transform, m_itemCost);
        for (var i = 0; i < shown.Count; i++)
            m_items[i].Init(shown[i], ShowsNames, ShortensPrices);
    }

    protected override void RegisterEvent() => this.OnBelongingsChange(() => m_items.ForEach(static item => item.RefreshCount()));
}

/// <summary>An entry of a <see cref="CostRow"/>.</summary>
public sealed class CostItem : UIEventItem<CostItem>
{
    [Child] private Image? m_imgCostFrame;
    private Image m_imgCostIcon;
    private ZorText m_textCostCount;
    private Cost m_cost;
    private string? m_itemName;
    private bool m_isShort;

    public void Init(Cost cost, bool isNamed, bool isShort)
    {
        m_cost = cost;
        m_isShort = isShort;
        var item = ItemConfigDataMgr.Instance.GetItemConfig(cost.ShownItemId);
        m_itemName = isNamed ? item?.ItemName : null;
        UICommonCfg.SetSprite(m_imgCostIcon, item?.IconName);
        UICommonCfg.SetSprite(m_imgCostFrame, UICommonCfg.GetItemQualityImgName(item?.Quality ?? 0));
        RefreshCount();
    }

    /// <summary>Shows the owned and the needed amount; for gold and jade only the needed one, as the top of the screen shows the rest.</summary>
    public void RefreshCount()
    {
        var have = TextConfigMgr.Instance.GetThousandFormatStr(m_cost.Have);
        var need = m_isShort ? TextConfigMgr.Instance.GetThousandFormatStr(m_cost.Need) : $"{m_cost.Need}";
        var count = m_cost is { ItemId: 0, Currency: CurrencyType.CURRENCY_GOLD or CurrencyType.CURRENCY_DIAMOND }
            ? G.R(m_cost.IsMet ? TextDefine.ID_LABEL_COST_MET : TextDefine.ID_LABEL_COST_LACKING, need)
            : G.R(m_cost.IsMet ? TextDefine.ID_LABEL_WUXUE_ITEM_ENOUGH_RGB : TextDefine.ID_LABEL_WUXUE_ITEM_NOT_ENOUGH_RGB, have, need);
        m_textCostCount.Text = m_itemName is null ? count : G.R(TextDefine.ID_LABEL_COST_WITH_NAME, m_itemName, count);
    }

    protected override void BindMemberProperty() => BindClickEvent(_ => EquipItem.SimpleClickFunc(m_cost.ShownItemId, count: m_cost.Have));
}
