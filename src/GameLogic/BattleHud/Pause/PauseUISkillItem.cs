/*
 * Fills one tile with a learned skill, a buff or nothing. m_goSkillItem holds the filled look and
 * m_goSkillNode the empty one: Init and InitBuff switch to the first, SetResetState to the second.
 * A skill that the hero doesn't own hides the whole tile instead.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>A skill that the hero has learned in this battle, or an empty slot for one.</summary>
public sealed class PauseUISkillItem : UIWindowWidget
{
    private const string c_superName = "7a2c42", c_attackName = "533a25", c_defendName = "386b4c";

    private readonly List<StarItem> m_starList = [];
    private SceneObject m_goSkillNode, m_goSkillItem, m_goRedStar, m_goStar;
    private RectTransform m_tfStarRoot;
    private Image m_imgIcon;
    private ZorText m_textName;

    public void Init(uint skillID)
    {
        if (BattleUIHelper.GetOwnSkill(skillID) is not { } config)
        {
            // The steps below only switch nodes inside the tile, so whoever reuses a hidden tile
            // has to show it again.
            Show(false);
            return;
        }

        var isSuper = config.IsSuperWeapon == 1;
        m_goRedStar.SetActive(isSuper);
        // A super weapon has the red star in place of the level's stars: level 3 gives three
        // stars, a super weapon none.
        AdjustIconNum(m_starList, isSuper ? 0 : config.Level, m_tfStarRoot, m_goStar);
        // Being super outranks the type. Whatever is neither super nor an attack gets the colour
        // of defences.
        m_textName.Color = UICommonCfg.ParseColor(
            isSuper ? c_superName : config.ClasifyType == (int)RandomSkillClasifyType.RandomSkillFuncATKType ? c_attackName : c_defendName);
        RefreshData(config);
        m_goSkillNode.SetActive(false);
        m_goSkillItem.SetActive(true);
    }

    /// <summary>A buff that the hero has brought along.</summary>
    public void InitBuff(RandomSkillFace buff)
    {
        UICommonCfg.SetSprite(m_imgIcon, buff.Icon);
        (m_textName.Text, m_textName.Color) = (buff.Name ?? "", UICommonCfg.ParseColor(c_defendName));
        m_goRedStar.SetActive(false);
        m_goSkillNode.SetActive(false);
        m_goSkillItem.SetActive(true);
    }

    /// <summary>
    /// Passes on only the icon and the name, so the stars keep the level that Init gave them.
    /// </summary>
    public void RefreshData(RandomSkillLibraryConfig config) => BattleUIHelper.SetSkillItemInfo(config, m_imgIcon, m_textName);

    public void SetResetState()
    {
        m_goSkillNode.SetActive(true);
        m_goSkillItem.SetActive(false);
    }

    protected override void BindMemberProperty() => m_goStar.SetActive(false);
}
