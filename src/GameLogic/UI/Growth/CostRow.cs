using Engine;
using ResDef;

namespace Q9Game;

/// <summary>
/// What a step takes, against what the player has; follows his bag and purse, and a touch tells about each.
/// Lives on a <c>CostRow</c> of the template, or on the smaller <c>CostLine</c>.
/// </summary>
public sealed class CostRow : UIWindowWidget
{
    private readonly List<CostItem> m_items = [];
    private SceneObject m_itemCost;
    private Button[] m_steps = [];

    /// <summary>On a <c>NamedCostRow</c>, which has the room.</summary>
    public bool ShowsNames { get; set; }

    /// <summary>While the means are lacking these buttons are grey. They can still be pressed: they tell what is missing.</summary>
    public CostRow PaysFor(params Button[] steps)
    {
        m_steps = steps;
        return this;
    }

    /// <summary>What costs nothing is left out.</summary>
    public void ShowCosts(params IEnumerable<Cost> costs)
    {
        var shown = costs.Where(static cost => cost.Need > 0).ToList();
        AdjustIconNum(m_items, shown.Count, transform, m_itemCost);
        for (var i = 0; i < shown.Count; i++) m_items[i].Init(shown[i], ShowsNames);
        ShowMeans();
    }

    protected override void RegisterEvent() => this.OnBelongingsChange(() =>
    {
        m_items.ForEach(static item => item.RefreshCount());
        if (m_items.Count > 0) ShowMeans();
    });

    private void ShowMeans()
    {
        var isShort = m_items.Exists(static item => !item.IsMet);
        foreach (var step in m_steps) step.SetGray(isShort);
    }
}

/// <summary>One of the things in a <see cref="CostRow"/>.</summary>
public sealed class CostItem : UIEventItem<CostItem>
{
    [Child] private Image? m_imgCostFrame;
    private Image m_imgCostIcon;
    private ZorText m_textCostCount;
    private Cost m_cost;
    private string? m_itemName;

    public bool IsMet => m_cost.IsMet;

    public void Init(Cost cost, bool isNamed)
    {
        m_cost = cost;
        var item = ItemConfigDataMgr.Instance.GetItemConfig(cost.ShownItemId);
        m_itemName = isNamed ? item?.ItemName : null;
        UICommonCfg.SetSprite(m_imgCostIcon, item?.IconName);
        UICommonCfg.SetSprite(m_imgCostFrame, UICommonCfg.GetItemQualityImgName(item?.Quality ?? 0));
        RefreshCount();
    }

    /// <summary>Of gold and jade only the price: the top of the screen tells the rest.</summary>
    public void RefreshCount()
    {
        var (have, need) = (TextConfigMgr.Instance.GetThousandFormatStr(m_cost.Have), TextConfigMgr.Instance.GetThousandFormatStr(m_cost.Need));
        var count = m_cost is { ItemId: 0, Currency: CurrencyType.CURRENCY_GOLD or CurrencyType.CURRENCY_DIAMOND }
            ? G.R(m_cost.IsMet ? TextDefine.ID_LABEL_COST_MET : TextDefine.ID_LABEL_COST_LACKING, need)
            : G.R(m_cost.IsMet ? TextDefine.ID_LABEL_WUXUE_ITEM_ENOUGH_RGB : TextDefine.ID_LABEL_WUXUE_ITEM_NOT_ENOUGH_RGB, have, need);
        m_textCostCount.Text = m_itemName is null ? count : G.R(TextDefine.ID_LABEL_COST_WITH_NAME, m_itemName, count);
    }

    protected override void BindMemberProperty() => BindClickEvent(_ => EquipItem.SimpleClickFunc(m_cost.ShownItemId, count: m_cost.Have));
}
