using Engine;

namespace Q9Game;

/// <summary>Something that can be done at a building place.</summary>
/// <param name="Cost">In ore.</param>
public sealed record ShenJiOrder(string Icon, string Name, string Desc, float Range, long Cost, Action Send)
{
    /// <summary>Stands instead of the cost.</summary>
    public string? Caption { get; init; }

    /// <summary>Why it can't be done.</summary>
    public string? Hindrance { get; init; }

    /// <summary>Nothing is left to strengthen: a tap does nothing.</summary>
    public bool IsAtMaximum { get; init; }

    /// <summary>Of what can be built; it stands below the picture.</summary>
    public string Label { get; init; } = "";

    public uint ModelId { get; init; }

    /// <summary>Of a machine; its ring tells it.</summary>
    public int Quality { get; init; }
}

/// <summary>An order in the ring around a building place.</summary>
public sealed class BattleShenJiInfoItem : UIEventItem<BattleShenJiInfoItem>
{
    private Image m_imgOrder;
    private ZorText m_textCost, m_textLabel;
    private SceneObject m_goSelect;

    public void RefreshUI(ShenJiOrder order, long ore, bool isSelected)
    {
        UICommonCfg.SetSprite(gameObject.Get<Image>(), order.Quality == 0 ? "btn_round" : UICommonCfg.GetShenJiQualityBgInBattle(order.Quality));
        UICommonCfg.SetSprite(m_imgOrder, order.Icon);
        UISpriteHelper.Instance.SetGray(m_imgOrder, order.IsAtMaximum || order.Hindrance is not null);
        m_textCost.Text = order.Caption ?? $"<color=#{(ore < order.Cost ? "FF535C" : "F5ECE0")}>{order.Cost}</color>";
        m_textLabel.Text = order.Label;
        m_goSelect.SetActive(isSelected);
    }
}
