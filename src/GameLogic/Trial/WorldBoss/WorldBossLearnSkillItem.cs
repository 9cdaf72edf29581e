/*
 * Init fills the item from a row of the skill library, or leaves an empty slot for null. It keeps
 * the row, because the click handler, bound once, opens the details of whichever skill is shown at
 * that moment.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>A skill with which the world boss is fought, or an empty slot for one.</summary>
public sealed class WorldBossLearnSkillItem : UIEventItem<WorldBossLearnSkillItem>
{
    /// <summary>
    /// Tells the details window which kind of id it receives.
    /// </summary>
    private const uint c_skill = 1, c_buff = 2;

    private readonly List<StarItem> m_starItems = [];
    private SceneObject m_goSkillItem, m_goRedStar, m_goStar;
    private RectTransform m_tfStarRoot;
    private Image m_imgIcon;
    private ZorText m_textName;
    private RandomSkillLibraryConfig? m_config;

    public static bool IsAttack(RandomSkillLibraryConfig config) => config.ClasifyType == (int)RandomSkillClasifyType.RandomSkillFuncATKType;

    public void Init(RandomSkillLibraryConfig? config)
    {
        // The row is stored even when null, so a slot that was emptied no longer opens its former
        // skill.
        m_goSkillItem.SetActive((m_config = config) is not null);
        if (config is null) return;
        BattleUIHelper.SetSkillItemInfo(config, m_imgIcon, m_textName);
        // Only an attack at its top level gets the red star, which replaces the ordinary ones;
        // other skills at their top level keep one star per level.
        var isMastered = config.IsMaxLevel == 1 && IsAttack(config);
        m_goRedStar.SetActive(isMastered);
        AdjustIconNum(m_starItems, isMastered ? 0 : config.Level, m_tfStarRoot, m_goStar);
    }

    protected override void BindMemberProperty() => BindClickEvent(_ =>
    {
        // A buff id takes precedence; the skill id is used only when the buff id is 0.
        if (m_config is { } row) GameEvent.Get<ISkillMapUI>().ShowSkillMapDetailsUI((uint)(row.BuffID != 0 ? row.BuffID : row.SkillID), row.BuffID != 0 ? c_buff : c_skill);
    });
}
