using Engine;
using ResDef;

namespace Q9Game;

/// <summary>A skill of the library with its name and stars, something like it, or the room for one.</summary>
public sealed class SkillTile : UIEventItem<SkillTile>
{
    [Child("m_tfStarRoot")] private SkillStars m_stars;
    private Image m_imgFrame, m_imgIcon;
    private ZorText m_textName;
    private SceneObject m_goSelect, m_goRedStar;

    public bool IsChosen
    {
        set => m_goSelect.SetActive(value);
    }

    /// <summary>A touch tells about the skill.</summary>
    public void ShowSkill(RandomSkillLibraryConfig? skill)
    {
        var face = skill is null ? null : RandomSkillFace.Of(skill);
        ShowPicture(face?.Icon, face?.Name ?? skill?.Name ?? "", skill?.ClasifyType == (int)RandomSkillClasifyType.RandomSkillFuncATKType);
        if (skill is null) return;
        m_stars.Init(skill);
        m_goRedStar.SetActive(skill.IsSuperWeapon == 1);
        BindClickEvent(_ => UISys.Mgr.ShowTipMsg(face?.Desc ?? skill.Desc));
    }

    /// <param name="icon">Without one the tile is empty.</param>
    public void ShowPicture(string? icon, string caption, bool isAttack = false)
    {
        UICommonCfg.SetSprite(m_imgFrame, UICommonCfg.GetItemQualityImgName((int)(icon is null ? ColorQuality.COLOR_BAI : isAttack ? ColorQuality.COLOR_CHEN : ColorQuality.COLOR_LV)));
        m_imgFrame.Color = icon is null ? new(1, 1, 1, 0.45f) : Color.White;
        m_imgIcon.SceneObject.SetActive(icon is not null);
        if (icon is not null) UICommonCfg.SetSprite(m_imgIcon, icon);
        m_textName.Text = caption;
        m_stars.Show(false);
        m_goRedStar.SetActive(false);
        BindClickEvent(static _ => { });
    }
}
