using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Shows the random skills for the next tiers. They can be redrawn for a price.</summary>
public sealed class MysticalGrottoGetSkillUI : UIWindow
{
    /// <summary>Number of cards that fit without scrolling.</summary>
    private const int c_maxInView = 3;

    /// <summary>Heights of the window without cards, and of a card with the gap to the next.</summary>
    private const float c_emptyHeight = 310, c_cardHeight = 170;

    private readonly List<ItemtemRandomChestSkill> m_cards = [];
    [Child] private PriceTag m_price;
    private ScrollView m_scrollContent;
    private RectTransform m_frame;
    private Transform m_tfRoot;
    private SceneObject m_itemRandomChestSkill;
    private ZorText m_textSurplusCount;
    private Button m_btnRandom;

    public override ModalType GetModalType() => ModalType.NormalType;

    protected override void BindMemberProperty() => m_btnRandom.AddSingleClick(MysticalGrottoNetMgr.Instance.MysticalGrottoRandomSkillReq);

    protected override void RegisterEvent() => AddUIEvent(IMysticalGrottoUI_Event.OnRefreshMysticalGrottoData, () =>
    {
        // The season may end while the window is open, which also ends the run.
        if (MysticalGrottoDataMgr.Instance.IsRunning)
            Refresh();
        else
            Close();
    });

    protected override void OnCreate() => Refresh();

    private void Refresh()
    {
        var grotto = MysticalGrottoDataMgr.Instance;
        var cfg = MysticalGrottoConfigMgr.Instance;
        var skills = grotto.Skills;
        var left = cfg.GetParam(MysticalGrottoParam.MYSTICAL_GROTTO_PARAM_RANDOM_SKILL_NUM) - grotto.Data.RandomSkillCnt;
        AdjustIconNum(m_cards, skills.Count, m_tfRoot, m_itemRandomChestSkill);
        foreach (var (card, skill) in m_cards.Zip(skills))
            card.Init((int)skill.ID, skill.Level);

        m_scrollContent.Enabled = skills.Count > c_maxInView;
        m_frame.Height = c_emptyHeight + (c_cardHeight * Math.Min(skills.Count, c_maxInView));
        m_price.ShowPrice(cfg.GetPrice(MysticalGrottoParam.MYSTICAL_GROTTO_PARAM_RANDOM_SKILL_PRICEID, grotto.Data.RandomSkillCnt));
        m_textSurplusCount.Text = G.R(TextDefine.ID_LABEL_MYSTICALGROTTO_HOW_COUNT_NUM, left);
        UISpriteHelper.Instance.SetGray(m_btnRandom.SceneObject, left < 1);
    }
}
