/*
 * Uses the input field as the only store of the chosen number: Count parses and limits it at each
 * read, Choose writes it, and ShowAward shows what it would bring. Init fills the window for a
 * card and runs again whenever the bag is updated. The resolve button sends the request and closes
 * the window without waiting for an answer.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Asks how many of a card are torn up, and tells what that brings.</summary>
public sealed class CardResolveUI : UIWindow
{
    [Child] private CardItem m_card;
    private ZorText m_textCardName, m_textyuanfen, m_textCurHave, m_textResolveAward;
    private Image m_imgAward, m_imgCurHave;
    private InputField m_inputFieldCard;
    private Button m_btnUp, m_btnDown, m_btnMax, m_btnResolve;
    private CardEntry? m_entry;

    /// <summary>What stands in the field, but no more than the player has.</summary>
    private int Count => int.TryParse(m_inputFieldCard.Text, out var count) ? Math.Clamp(count, 0, m_entry?.HadNum ?? 0) : 0;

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
        Choose(m_entry.HadNum);
    }

    protected override void BindMemberProperty()
    {
        m_btnUp.Clicked.Add(() => Choose(Count + 1));
        m_btnDown.Clicked.Add(() => Choose(Count - 1));
        m_btnMax.Clicked.Add(() => Choose(int.MaxValue));
        // Typed text is not rewritten, only the award follows: with 5 cards, a typed 99 stays in
        // the field but counts as 5.
        m_inputFieldCard.Changed.Add(_ => ShowAward());
        m_btnResolve.Clicked.Add(() =>
        {
            if (Count == 0) return;
            // A Count above zero implies an entry, since without one the limit is 0.
            QunYingNetMgr.Instance.SendCardResolveReq(m_entry!.CardId, (short)Count);
            Close();
        });
    }

    /// <summary>
    /// Filling the window anew also sets the number back to all cards held.
    /// </summary>
    protected override void RegisterEvent() => AddUIEvent(IQunYingLuUI_Event.UpdateQunYingBagUI, () => Init(m_entry?.CardId ?? 0));

    private void Choose(int count)
    {
        // The lower bound comes first and the stock has the last word: with 5 cards 0 becomes 1
        // and 9 becomes 5, but with none the result is 0.
        m_inputFieldCard.Text = $"{Math.Min(Math.Max(1, count), m_entry?.HadNum ?? 0)}";
        ShowAward();
    }

    private void ShowAward()
    {
        m_textResolveAward.Text = G.R(TextDefine.ID_LABEL_QYL_RESOLVE_GET, (m_entry?.Config.ResolveGot ?? 0) * Count);
        UISpriteHelper.Instance.SetGray(m_btnResolve.SceneObject, Count == 0);
    }
}
