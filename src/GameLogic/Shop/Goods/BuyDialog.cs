using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Shows goods with their total price, and buys them when the player confirms.</summary>
public abstract class BuyDialog : UIWindow
{
    [Child] private RewardItemEx m_reward;
    [Child] private CostRow m_cost;
    private ZorText m_textName, m_textOwned, m_textDesc;
    private Button m_btnBuy;

    protected abstract Cost Total { get; }

    public override bool NeedBlur() => true;

    /// <summary>Display data of goods, equipment, or the item that represents a currency.</summary>
    public static BootyBaseShowData Describe(uint itemId, int count) => BootyHelper.GetBaseShowData(itemId, count, BootyItemType.BOOTY_ITEM_TYPE_GOODS);

    protected override void BindMemberProperty() => m_btnBuy.Clicked.Add(() =>
    {
        if (!CanBuy())
            return;

        Close();
        Buy();
    });

    /// <summary>Whether the player can buy. If not, he has been told why or offered what he lacks, and the dialog stays open.</summary>
    protected virtual bool CanBuy() => true;

    protected abstract void Buy();

    protected void ShowGoods(uint itemId, int count)
    {
        var goods = Describe(itemId, count);
        m_reward.InitItem(goods);
        m_reward.SetDefalutCB(itemId, count: (uint)count);
        m_textName.Text = goods.ItemName;
        m_textDesc.Text = goods.Des;
        var stock = Cost.ShownAs(itemId);
        var owned = stock.ItemId != 0 ? $"{stock.Have}" : TextConfigMgr.Instance.GetThousandFormatStr(stock.Have);
        m_textOwned.Text = G.R(TextDefine.ID_LABEL_YOU_HAVE, owned);
    }

    protected void ShowTotal() => m_cost.ShowCosts(Total);
}
