/*
 * Binds one option of an encounter to a button: InitOptionBtn stores the ids and fills in text and
 * price, and a click requests the award with the ids stored last.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Button for an option of an encounter, with its price.</summary>
public sealed class EncouterOptionBtn : UIWindowWidget
{
    [Child] private CostRow m_cost;
    private Button m_btnOption;
    private ZorText m_textOption;
    private uint m_qiYuId, m_optionId;

    public void InitOptionBtn(MenPaiQiYuConfig cfg, int index)
    {
        var option = cfg.Options[index];
        m_qiYuId = cfg.QiYuID;
        // The request counts options from 1, so index 0 is sent as 1.
        m_optionId = (uint)index + 1;
        m_textOption.Text = option.Desc;
        Show(!string.IsNullOrEmpty(option.Desc));
        m_cost.ShowCosts(Cost.Item(option.NeedItemID, option.NeedItemCnt), Cost.Money(option.NeedMoneyType, option.NeedMoneyCnt));
    }

    protected override void BindMemberProperty()
    {
        m_cost.ShortensPrices = true;
        m_btnOption.AddSingleClick(() =>
        {
            // The id is 0 until InitOptionBtn has run.
            if (m_qiYuId != 0)
                MenPaiNetMsgMgr.Instance.RequestEncouterAward(m_qiYuId, m_optionId);
        });
    }
}
