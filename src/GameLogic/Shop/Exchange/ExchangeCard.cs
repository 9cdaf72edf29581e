using Engine;

namespace Q9Game;

/// <summary>Goods of an exchange shop. Only the button buys; other taps show details. Lives in an <c>ExchangeGrid</c> of the template.</summary>
public sealed class ExchangeCard : GoodsCard
{
    private Button m_btnPrice;

    protected override void BindMemberProperty()
    {
        base.BindMemberProperty();
        BindClickEvent(_ => ShowItemDetails());
        m_btnPrice.Clicked.Add(() => EquipItem.SimpleClickFunc(Price.Cost.ShownItemId));
    }
}
