/*
 * Draws one kind of donation and pays for it on a click. UpdateUI stores the config, and the
 * button's handler reads it at the click, so the request concerns the kind drawn last.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>A kind of donation, with the contribution that it earns, its price and the button that pays it.</summary>
public sealed class MenPaiDonateUIItem : UIWindowWidget
{
    [Child] private CostRow m_cost;
    private Image m_imgIcon;
    private ZorText m_textName, m_textDesc, m_textTimes;
    private Button m_btnDonate;
    private SceneObject m_goXiaKeXing;
    private MenPaiDonateConfig m_cfg = new();

    /// <summary>
    /// Built from m_cfg on each use, so the price shown and the price checked come from the same
    /// values.
    /// </summary>
    private Cost Price => Cost.Money(m_cfg.MoneyType, m_cfg.MoneyCnt);

    public void UpdateUI(MenPaiDonateConfig cfg)
    {
        m_cfg = cfg;
        m_textName.Text = cfg.DonateName;
        m_textDesc.Text = $"+{cfg.AddGongXian}";
        UICommonCfg.SetSprite(m_imgIcon, cfg.DonateIcon);
        m_goXiaKeXing.SetActive(XiaKeXingDataMgr.Instance.HaveBuyXiaKeLing());
        var left = MenPaiDataMgr.Instance.GetDonateLeftCnt(cfg.DonateType);
        m_cost.ShowCosts(Price);
        // A negative count means no limit: -1 gives the unlimited text, while 0 and above are
        // appended to the label.
        m_textTimes.Text = left < 0 ? G.R(TextDefine.ID_LABEL_MENPAI_DONATE_TIMES_UNLIMITED) : G.R(TextDefine.ID_LABEL_MENPAI_DONATE_TIMESLEFT) + left;
    }

    protected override void BindMemberProperty() => m_btnDonate.AddSingleClick(() =>
    {
        if (Price.Check())
            MenPaiNetMsgMgr.Instance.MenPaiDonateReq(m_cfg.DonateType);
    });
}
