/*
 * Lets the player pick how many copies of a card to give up for card chips. Init loads the entry
 * and sets the picker's limits, and ShowAward recomputes yield and button from the picked number.
 * A click sends the request and closes the dialog; the counts change only when the server's update
 * reaches QunYingDataMgr.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Dialog to salvage a number of equal cards, with the yield.</summary>
public sealed class CardResolveUI : UIWindow
{
    [Child] private CardItem m_card;
    [Child] private NumPicker m_tfUse;
    private ZorText m_textCardName, m_textyuanfen, m_textCurHave, m_textResolveAward;
    private Image m_imgAward, m_imgCurHave;
    private Button m_btnResolve;
    private CardEntry? m_entry;

    public void Init(uint cardId)
    {
        m_entry = QunYingDataMgr.Instance.GetCardEntryById(cardId);
        if (m_entry is null)
        {
            Close();
            return;
        }

        m_card.SetValue(m_entry);
        m_textCardName.Text = UICommonCfg.GetColorDesc(m_entry.Config.CardName, m_entry.Config.Quality);
        m_textyuanfen.Text = m_entry.BondText;
        m_textCurHave.Text = G.R(TextDefine.ID_LABEL_QYL_CUR_HAVE, QunYingDataMgr.Instance.CardChipNum);
        UICommonCfg.SetSprite(m_imgAward, UICommonCfg.GetCurrencyIconName(CurrencyType.CURRENCY_CARDCHIP));
        UICommonCfg.SetSprite(m_imgCurHave, UICommonCfg.GetCurrencyIconName(CurrencyType.CURRENCY_CARDCHIP));
        var owned = (uint)m_entry.HadNum;
        // The first argument is 1 while a copy is owned and 0 otherwise, so it stays within the
        // owned number.
        m_tfUse.Init(Math.Min(1, owned), owned, owned, ShowAward);
    }

    protected override void BindMemberProperty() => m_btnResolve.AddSingleClick(() =>
    {
        // With 0 picked or input that fails the check, nothing is sent and the dialog stays open.
        if (m_tfUse.Value == 0 || !m_tfUse.CheckInput())
            return;

        QunYingNetMgr.Instance.SendCardResolveReq(m_entry!.CardId, (short)m_tfUse.Value);
        Close();
    });

    /// <summary>
    /// A changed bag runs Init again, as the picker's limit depends on the owned number.
    /// </summary>
    protected override void RegisterEvent() => AddUIEvent(IQunYingLuUI_Event.UpdateQunYingBagUI, () => Init(m_entry?.CardId ?? 0));

    private void ShowAward()
    {
        // The yield is per card: a ResolveGot of 5 and 3 picked cards show 15.
        m_textResolveAward.Text = G.R(TextDefine.ID_LABEL_QYL_RESOLVE_GET, (m_entry?.Config.ResolveGot ?? 0) * m_tfUse.Value);
        UISpriteHelper.Instance.SetGray(m_btnResolve.SceneObject, m_tfUse.Value == 0);
    }
}
