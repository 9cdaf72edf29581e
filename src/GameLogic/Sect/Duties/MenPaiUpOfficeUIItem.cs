/*
 * Draws one row of the office list and decides what a tap on it does. UpdataUI compares the row's
 * level with the player's, and the tap handler and its local functions capture both offices and
 * the price from that call.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>An office. A tap buys it if it is the next one, and otherwise tells why that isn't possible.</summary>
public sealed class MenPaiUpOfficeUIItem : UILoopItemWidget
{
    private ZorText m_textOffice, m_textCost;
    private SceneObject m_goSelect, m_goRise;

    /// <param name="held">The player's office. Its row holds the price of the next one.</param>
    public void UpdataUI(MenPaiOfficeConfig office, MenPaiOfficeConfig held)
    {
        // If the player holds level 3, only level 4 is next. A tap on level 5 names office 4 as
        // the one that must come first, and a tap on level 3 or below says that there is no need.
        var isNext = office.OfficeLevel == held.OfficeLevel + 1;
        var price = Cost.Money(CurrencyType.CURRENCY_MENPAI_GONGXIAN, held.NeedGongXian);
        m_textOffice.Text = G.R(TextDefine.ID_LABEL_MENPAI_UP_OFFICE_REQ, office.OfficeName);
        var costText = G.R(TextDefine.ID_LABEL_MENPAI_UP_OFFICE_COST, held.NeedGongXian);
        m_textCost.Text = price.IsMet ? costText : G.R(TextDefine.ID_COLOR_COMM_CURRENCY_NOT_ENOUGH, costText);
        m_textCost.SetActive(isNext);
        m_goSelect.SetActive(isNext);
        m_goRise.SetActive(isNext);
        BindClickEvent(_ =>
        {
            if (isNext)
                MenPaiSys.AskToConfirm(G.R(TextDefine.ID_LABEL_MENPAI_UP_OFFICE_CONFIRM, held.NeedGongXian, office.OfficeName), BuyOffice);
            else if (office.OfficeLevel <= held.OfficeLevel)
                UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_MENPAI_UP_OFFICE_NO_NEED, held.OfficeName);
            else
                UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_MENPAI_UP_OFFICE_CANT, OfficeBefore(), office.OfficeName);
        });

        string OfficeBefore() => MenPaiCfgMgr.Instance.GetOfficeName(office.MenPaiID, office.OfficeLevel - 1);

        void BuyOffice()
        {
            // The colour of the cost text doesn't block a purchase. The price is checked here,
            // after the confirmation, and without enough contribution no request is sent.
            if (price.Check())
                MenPaiNetMsgMgr.Instance.MenPaiUpOfficeReq(office.OfficeLevel);
        }
    }
}
