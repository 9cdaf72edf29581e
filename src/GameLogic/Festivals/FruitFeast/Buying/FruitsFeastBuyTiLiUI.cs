/*
 * Lets the player choose how many steps to buy, and sends the purchase. Refresh works out today's
 * remainder and sets the picker's range; ShowChosenCount then updates the reward and the price for
 * the chosen count. Buy reads that same count, so the price shown and the number requested agree.
 */
using Engine;
using net;

namespace Q9Game;

/// <summary>Sells steps. Each chain of fruits costs one.</summary>
public sealed class FruitsFeastBuyTiLiUI : UIWindow
{
    [Child] private RewardItemEx m_itemReward;
    [Child] private CountPicker m_count;
    [Child] private PriceTag m_price;
    private ZorText m_textCanBuyCnt;
    private Button m_btnBuy;

    private Cost Price => Cost.Money(GetParam(FruitsFeastParam.StepCurrency), GetParam(FruitsFeastParam.StepPrice) * m_count.Count);

    public override ModalType GetModalType() => ModalType.NormalType;

    protected override void BindMemberProperty()
    {
        m_price.Formats = (TextDefine.ID_LABEL_FEAST_STEPS_PRICE, TextDefine.ID_LABEL_FEAST_STEPS_PRICE_LACKING);
        m_btnBuy.AddSingleClick(Buy);
    }

    protected override void RegisterEvent() => AddUIEvent(IFruitsFeastUI_Event.UpdateFruitsFeastInfo, Refresh);

    protected override void OnCreate() => Refresh();

    private static int GetParam(FruitsFeastParam id) => (int)FruitsFeastDataMgr.Instance.GetParamConfig(id);

    private void Refresh()
    {
        if (FruitsFeastDataMgr.Instance.XianGuoPlayerData is not { } player)
            return;

        var left = Math.Max(0, GetParam(FruitsFeastParam.DailySteps) - player.TodayBuyStepsCount);
        m_textCanBuyCnt.Text = G.R(TextDefine.ID_LABEL_FEAST_STEPS_TO_BUY, left);
        m_itemReward.SetDefalutCB((uint)GetParam(FruitsFeastParam.StepItem));
        // Keeps the earlier choice within what is left: with 5 left, 0 becomes 1 and 7 becomes 5.
        // With none left both bounds are 0; a fixed lower bound of 1 would make Clamp throw.
        m_count.Init(Math.Clamp(m_count.Count, Math.Min(1, left), left), left, ShowChosenCount);
    }

    private void ShowChosenCount()
    {
        m_itemReward.InitItem((uint)GetParam(FruitsFeastParam.StepItem), m_count.Count);
        m_price.ShowPrice(Price);
    }

    private void Buy()
    {
        if (m_count.Count <= 0)
            return;

        // Close is handed over with the request, so this branch doesn't close the window itself.
        if (Price.Check())
            FruitsFeastNetMgr.Instance.ReqXianGuoBuySteps(m_count.Count, Close);
        else
            Close(); // Check has offered what he lacks
    }
}
