/*
 * Offers one more try at the endless challenge for the price that EndlessDataMgr gives. Confirming
 * only sends a request; the window closes when RefreshBuyEndlessCount arrives, and new challenge
 * data redraws the price and the number on sale.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Sells a further try for today.</summary>
public sealed class EndlessBuyCountUI : UIWindow
{
    [Child] private PriceTag m_price;
    private ZorText m_textContext;
    private Button m_btnCancel, m_btnConfirm;

    private static EndlessDataMgr Endless => EndlessDataMgr.Instance;

    public override ModalType GetModalType() => ModalType.NormalType;

    protected override void BindMemberProperty()
    {
        m_btnCancel.Clicked.Add(Close);
        m_btnConfirm.AddSingleClick(OnClickConfirmBtn);
    }

    protected override void RegisterEvent()
    {
        AddUIEvent(IBattleUI_Event.RefreshBuyEndlessCount, Close);
        AddUIEvent(IXiangYangUI_Event.OnNotifyWuJingData, Refresh);
    }

    protected override void OnCreate() => Refresh();

    /// <summary>Only the server checks whether the player can pay. Its refusal shows as a tip, and the window stays open.</summary>
    private static void OnClickConfirmBtn()
    {
        // Without a price there is nothing to sell, and the tap does nothing.
        if (Endless.PriceOfTry is null)
            return;

        // A price alone doesn't prove that a try is left, as the last one stays valid: with 3 on
        // the ladder and 3 bought, TriesOnSale is 0 and only the tip appears.
        if (Endless.TriesOnSale < 1)
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_WORLD_BOSS_BUY_LIMIT);
        else
            LevelNetMsgMgr.Instance.BuyChallengeWJNumReq();
    }

    private void Refresh()
    {
        if (Endless.PriceOfTry is not { } price)
            return;

        m_textContext.Text = G.R(
            TextDefine.ID_LABEL_ENDLESS_TICKET_TIP, price.CurrencyNum, UICommonCfg.GetCurrencyName((CurrencyType)price.CurrencyType), Endless.TriesOnSale);
        m_price.ShowPrice(Cost.Money(price.CurrencyType, price.CurrencyNum));
    }
}
