using Engine;
using ResDef;

namespace Q9Game;

/// <summary>
/// Shows a skill of the library with its stars, a similar entry, or an empty slot. A touch opens the skill's details.
/// Template element: its own template, <c>SkillSlot</c>, which has no name, <c>SkillLine</c>, or <c>SkillIcon</c>, which
/// leaves touches to the object below it.
/// </summary>
public sealed class SkillTile : UIEventItem<SkillTile>
{
    private const string c_superNameColor = "7a2c42", c_attackNameColor = "533a25", c_defendNameColor = "386b4c";

    /// <summary>Opacity of the frame of an empty slot.</summary>
    private const float c_emptyAlpha = 0.45f;

    [Child("m_tfStarRoot")] private SkillStars? m_stars;
    [Child] private ZorText? m_textName, m_textLvCnt;
    [Child] private SceneObject? m_goSelect, m_goRedStar;
    private Image m_imgFrame, m_imgIcon;

    public bool IsChosen
    {
        set => m_goSelect?.SetActive(value);
    }

    public static bool IsAttack(RandomSkillLibraryConfig skill) => skill.ClasifyType == (int)RandomSkillClasifyType.RandomSkillFuncATKType;

    /// <param name="skill">Null leaves the tile empty.</param>
    /// <param name="marksMastered">Whether an attack at its last level has the red star of a super weapon.</param>
    public void ShowSkill(RandomSkillLibraryConfig? skill, bool marksMastered = false)
    {
        if (skill is null)
        {
            ShowPicture(null, "");
            return;
        }

        var display = RandomSkillDisplay.Of(skill);
        var isSuper = skill.IsSuperWeapon == 1;
        var isAttack = IsAttack(skill);
        var (quality, nameColour) = skill switch
        {
            _ when isSuper => (ColorQuality.COLOR_HONG, c_superNameColor),
            _ when isAttack => (ColorQuality.COLOR_CHEN, c_attackNameColor),
            _ => (ColorQuality.COLOR_LV, c_defendNameColor),
        };
        ShowPicture(display?.Icon, display?.Name ?? skill.Name, quality);
        m_textName?.Color = UICommonCfg.ParseColor(nameColour);
        if (isSuper || (marksMastered && isAttack && skill.IsMaxLevel == 1))
            m_goRedStar?.SetActive(true);
        else if (!isAttack && m_textLvCnt is not null)
            m_textLvCnt.Text = G.R(TextDefine.ID_LABEL_COMM_LV_EN, skill.Level);
        else
            m_stars?.Init(skill);

        BindClickEvent(_ => SkillMapDetailsUI.Open(skill));
    }

    /// <param name="icon">Null leaves the tile empty.</param>
    public void ShowPicture(string? icon, string caption, ColorQuality quality = ColorQuality.COLOR_LV)
    {
        SetFrame(UICommonCfg.GetItemQualityImgName((int)(icon is null ? ColorQuality.COLOR_BAI : quality)));
        m_imgFrame.Color = icon is null ? Color.White with { A = c_emptyAlpha } : Color.White;
        m_imgIcon.SceneObject.SetActive(icon is not null);
        if (icon is not null)
            UICommonCfg.SetSprite(m_imgIcon, icon);

        m_textName?.Text = caption;
        m_textLvCnt?.Text = "";
        m_stars?.Show(false);
        m_goRedStar?.SetActive(false);
        BindClickEvent(static _ => { });
    }

    /// <summary>Sets the frame, for modes with qualities of their own. Call it after the skill was set.</summary>
    public void SetFrame(string sprite) => UICommonCfg.SetSprite(m_imgFrame, sprite);
}
