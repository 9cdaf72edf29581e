using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Shows newly found skills, and those that have gained a level.</summary>
public sealed class MysticalGrottoSkillUITip : UIWindow
{
    /// <summary>Number of cards that fit without scrolling.</summary>
    private const int c_maxInView = 5;
    /// <summary>Height of a card with the gap to the next.</summary>
    private const float c_cardStep = 170;

    private readonly List<ItemtemRandomChestSkill> m_cards = [];
    [Child("m_scroll/Viewport/m_tfSkillPanel")] private RectTransform m_tfSkillPanel;
    private ScrollView m_scroll;
    private SceneObject m_itemRandomChestSkill;
    private Action? m_onClose;

    public override bool IsSpecialAlphaUI() => true;

    public void Init(RandomSkillLibraryConfig[] gains, Action onClose)
    {
        m_onClose = onClose;
        m_scroll.Rect.Height = Math.Min(gains.Length, c_maxInView) * c_cardStep;
        AdjustIconNum(m_cards, gains.Length, m_tfSkillPanel, m_itemRandomChestSkill);
        foreach (var (card, skill) in m_cards.Zip(gains))
            card.Init((int)skill.ID, skill.Level);
    }

    protected override void OnCreate() => AudioSys.GameMgr.PlayUISoundEffect(SysEffectSoundID.SysSoundGetRewardUI);

    protected override void OnDestroy() => m_onClose?.Invoke();
}
