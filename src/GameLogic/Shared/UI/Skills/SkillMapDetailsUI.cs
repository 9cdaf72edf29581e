/*
 * Fills a window with one library entry. Both ways in, by entry or by id and type, end in the same
 * Init, where a single attack test picks the label, bar and frame, and RandomSkillDisplay supplies
 * the icon and texts.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Shows the details of a skill in the library.</summary>
public sealed class SkillMapDetailsUI : UIWindow
{
    public const string NormalBg = "jntj_frame_moji_01", SuperBg = "jntj_frame_moji_02";

    private Image m_imgSkillTypeBg, m_imgSkilllItemBg, m_imgSkillIcon;
    private ZorText m_textTitle, m_textSkillType, m_textSkillDes;

    public static void Open(RandomSkillLibraryConfig entry) => UISys.Mgr.ShowWindowAsync<SkillMapDetailsUI>(window => window.Init(entry));

    public override bool NeedBlur() => true;

    /// <param name="type">Kind of the id, a <see cref="GROUPSKILLTYPE"/>.</param>
    public void Init(uint skillId, uint type)
    {
        // Without a matching entry nothing is set, and the window stays open as it was.
        if (SkillConfigMgr.Instance.GetRandomSkillLibraryConfigById(skillId, type) is { } entry)
            Init(entry);
    }

    public void Init(RandomSkillLibraryConfig entry)
    {
        var isAttack = SkillTile.IsAttack(entry);
        m_textSkillType.Text = G.R(isAttack ? TextDefine.ID_SkillMap_Initiative : TextDefine.ID_SkillMap_Passivity);
        UICommonCfg.SetSprite(m_imgSkillTypeBg, isAttack ? "bar_red" : "bar_green");
        UICommonCfg.SetSprite(m_imgSkilllItemBg, isAttack ? SuperBg : NormalBg);
        var display = RandomSkillDisplay.Of(entry);
        UICommonCfg.SetSprite(m_imgSkillIcon, display?.Icon);
        // The entry's own name serves twice: when the tables lack the skill, and when the display
        // has no name, as for a sub-skill.
        m_textTitle.Text = display?.Name ?? entry.Name;
        m_textSkillDes.Text = display?.Desc ?? entry.Desc;
    }
}
