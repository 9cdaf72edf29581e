/*
 * Presents one bond with its needed cards and lets the player activate it. SetValue stores the
 * bond and refills the cell. The click handler is bound once and reads the stored bond, so it acts
 * on the one shown last. Activation is only requested here; the active state comes back through
 * QunYingDataMgr.
 */
using Engine;

namespace Q9Game;

/// <summary>List cell of a bond: its cards, its bonus, and the button to activate it.</summary>
public sealed class QunYingLevelInfoItem : UILoopItemWidget
{
    /// <summary>
    /// Number of cards up to which the row stays fixed: 4 do not scroll, 5 do.
    /// </summary>
    private const int c_cardsInView = 4;

    private readonly List<CardItem> m_cards = [];
    private ZorText m_textTitle, m_textAward;
    private Transform m_tfCardPanel;
    private ScrollView m_scrollCards;
    private Button m_btnActive;
    private SceneObject m_goActived;
    private QunyingChapterEntry m_bond;

    public void SetValue(QunyingChapterEntry bond)
    {
        m_bond = bond;
        var names = bond.NeedCards.Select(static need => QunYingDataMgr.Instance.GetCardEntryById(need.CardID)?.Config.CardName);
        m_textTitle.Text = $"{bond.Config.Name} <color=#7a6f60>({G.List(names)})</color>";
        var score = $"{G.R(TextDefine.ID_LABEL_QYL_YUANFENSCORE)} <color=#258952>+{bond.Config.Score}</color>";
        m_textAward.Text = $"{ImpactText.FormatLines(bond.Config.YuanfenAttrList, "   ")}   {score}";
        m_goActived.SetActive(bond.isActive);
        m_btnActive.SceneObject.SetActive(!bond.isActive);
        // Grey is only a hint. The button still takes clicks, so that the handler can tell the
        // player that cards are missing.
        UISpriteHelper.Instance.SetGray(m_btnActive.SceneObject, !bond.isAllHaveNeedCard());
        m_scrollCards.Enabled = bond.NeedCards.Count > c_cardsInView;
        // Returns the row to its start, or it would keep the scroll position of the bond shown
        // before.
        m_scrollCards.Content!.AnchoredPosition = default;
        AdjustIconNum(m_cards, bond.NeedCards.Count, m_tfCardPanel);
        foreach (var (item, need) in m_cards.Zip(bond.NeedCards))
        {
            // A card without an entry leaves its cell unfilled, but the cell still counts in the
            // row.
            if (QunYingDataMgr.Instance.GetCardEntryById(need.CardID) is { } card)
                item.SetHadNum(card, need.NeedCnt);
        }
    }

    protected override void BindMemberProperty() => m_btnActive.Clicked.Add(() =>
    {
        // Checked again at the click, since the player's cards may have changed after SetValue.
        if (m_bond.isAllHaveNeedCard())
            QunYingNetMgr.Instance.SendCardActivateReq(m_bond.Config.YuanfenID);
        else
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_QYL_CARD_ENOUGH);
    });
}
