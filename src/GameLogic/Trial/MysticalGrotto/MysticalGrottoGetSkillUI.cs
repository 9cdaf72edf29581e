/*
 * Shows the skills held by MysticalGrottoDataMgr, one card each, and offers a paid redraw. The
 * draw button only sends a request; the cards, price and count change when
 * OnRefreshMysticalGrottoData arrives.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>The skills with which the next tiers begin. Others can be drawn for a price.</summary>
public sealed class MysticalGrottoGetSkillUI : UIWindow
{
    [Child] private UILoopListViewWidget<MysticalGrottoCard> m_cards;
    [Child] private PriceTag m_price;
    private ZorText m_textSurplusCount;
    private Button m_btnRandom, m_btnClose, m_btnKeep;

    protected override void BindMemberProperty()
    {
        m_btnClose.Clicked.Add(Close);
        m_btnKeep.Clicked.Add(Close);
        m_btnRandom.Clicked.Add(MysticalGrottoNetMgr.Instance.MysticalGrottoRandomSkillReq);
    }

    /// <summary>
    /// OnCreate is also the refresh handler, so it must stay repeatable: a click handler added
    /// there would pile up with each refresh.
    /// </summary>
    protected override void RegisterEvent() => AddUIEvent(IMysticalGrottoUI_Event.OnRefreshMysticalGrottoData, OnCreate);

    protected override void OnCreate()
    {
        var (grotto, cfg) = (MysticalGrottoDataMgr.Instance, MysticalGrottoConfigMgr.Instance);
        // Draws left are the configured number less those made: 3 allowed and 1 made leave 2. At 0
        // the button goes dead.
        var (skills, left) = (grotto.Skills, cfg.GetParam(MysticalGrottoParam.MYSTICAL_GROTTO_PARAM_RANDOM_SKILL_NUM) - grotto.Data.RandomSkillCnt);
        m_cards.SetItems(skills.Length, (card, index) => card.Init(MysticalGrottoDataMgr.FaceOf(skills[index])));
        m_price.ShowPrice(cfg.GetPrice(MysticalGrottoParam.MYSTICAL_GROTTO_PARAM_RANDOM_SKILL_PRICEID, grotto.Data.RandomSkillCnt));
        m_textSurplusCount.Text = G.R(TextDefine.ID_LABEL_MYSTICALGROTTO_HOW_COUNT_NUM, left);
        m_btnRandom.Interactable = left > 0;
    }
}
