using Engine;

namespace Q9Game;

/// <summary>An action at a building site: build, upgrade or remove a machine.</summary>
/// <param name="Cost">In ore.</param>
public sealed record ShenJiOrder(string Icon, string Name, string Desc, float Range, long Cost, Action Send)
{
    /// <summary>Shown in place of the cost.</summary>
    public string? Caption { get; init; }

    /// <summary>Why the action isn't possible; null if it is.</summary>
    public string? DisabledReason { get; init; }

    /// <summary>The machine can't be upgraded (any further): a tap does nothing.</summary>
    public bool IsAtMaximum { get; init; }

    /// <summary>The machine is cleared away, and part of its ore is lost.</summary>
    public bool IsRemoval { get; init; }

    /// <summary>Name below the icon.</summary>
    public string Label { get; init; } = "";

    public uint ModelId { get; init; }

    /// <summary>Quality of a machine, shown by the button's ring; 0 for other actions.</summary>
    public int Quality { get; init; }
}

/// <summary>Button of an action in the ring around a building site.</summary>
public sealed class BattleShenJiInfoItem : UIEventItem<BattleShenJiInfoItem>
{
    private Image m_imgOrder;
    private ZorText m_textCost, m_textLabel;
    private SceneObject m_goSelect, m_goOre;
    private bool m_isRemoval;

    public void RefreshUI(ShenJiOrder order, long ore, bool isSelected)
    {
        UICommonCfg.SetSprite(gameObject.Get<Image>(), order.Quality == 0 ? "btn_round" : UICommonCfg.GetShenJiQualityBgInBattle(order.Quality));
        UICommonCfg.SetSprite(m_imgOrder, order.Icon);
        UISpriteHelper.Instance.SetGray(m_imgOrder, order.IsAtMaximum || order.DisabledReason is not null);
        m_textCost.Text = order.Caption ?? $"<color=#{(ore < order.Cost ? "FF535C" : "F5ECE0")}>{order.Cost}</color>";
        m_goOre.SetActive(!order.IsAtMaximum);
        m_textLabel.Text = order.Label;
        m_goSelect.SetActive(isSelected);
        m_isRemoval = order.IsRemoval;
    }

    // Between two quick clicks nobody reads what is lost.
    protected override void BindMemberProperty() => Touchable.MakeButton(gameObject).IsSingle = () => m_isRemoval;
}
