/*
 * Fills a details window from the card's entry in QunYingDataMgr. Init keeps its two arguments,
 * because the bag event runs it again with them to show new numbers. The resolve button only
 * passes the stored id on to the resolve dialog.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Details of a hero card: biography, skills and bonds.</summary>
public sealed class CardInfoTipUI : UIWindow
{
    [Child] private CardItem m_card;
    private ZorText m_textTitle, m_textCarddesc, m_textSkills, m_textYuanfenNum, m_textBonds;
    private Button m_btnResolve;
    private SceneObject m_goResolve;
    private uint m_cardId;
    private bool m_showResolve;

    public void Init(uint cardId, bool showResolve)
    {
        m_cardId = cardId;
        m_showResolve = showResolve;
        // An unknown id closes the window before any widget is filled.
        if (QunYingDataMgr.Instance.GetCardEntryById(cardId) is not { } card)
        {
            Close();
            return;
        }

        m_card.SetValue(card);
        m_textTitle.Text = card.Config.CardName;
        m_textCarddesc.Text = card.Config.Biography;
        m_textYuanfenNum.Text = card.BondText;
        // OfType drops the nulls of skills that have no configuration, so the formatting below can
        // read each skill.
        m_textSkills.Text = string.Join("\n", card.CardSkillList.Select(SkillConfigMgr.Instance.GetSkillBaseConfig).OfType<SkillBaseConfg>()
            .Select(static skill => $"<b>{skill.SkillName}</b>\n{skill.SkillDesc}"));
        m_textSkills.SetActive(card.CardSkillList.Count > 0);
        m_textBonds.Text = string.Join("\n", card.Bonds.Select(static bond =>
            bond.isActive ? $"<color=#258952>{bond.Config.Name}</color>" : bond.Config.Name));
        // Hides the resolve part for callers that only want to show the card.
        m_goResolve.SetActive(showResolve);
    }

    protected override void BindMemberProperty() => m_btnResolve.Clicked.Add(() => GameEvent.Get<IQunYingLuUI>().ShowCardResolveUI(m_cardId));

    protected override void RegisterEvent() => AddUIEvent(IQunYingLuUI_Event.UpdateQunYingBagUI, () => Init(m_cardId, m_showResolve));
}
