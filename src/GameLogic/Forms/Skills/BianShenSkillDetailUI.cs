/*
 * Keeps one BianShenSkillParam and fills three texts from it. The parameter looks up the level
 * whenever it is read, so the refresh on UpdateBianShenData shows a new level without another
 * Init.
 */
namespace Q9Game;

/// <summary>Shows the effect of a skill at its current and at its next level.</summary>
public class BianShenSkillDetailUI : UIWindow
{
    private ZorText m_textTitle, m_textCur, m_textNext;

    protected BianShenSkillParam? Skill { get; private set; }

    public override ModalType GetModalType() => ModalType.NormalType;

    public void Init(BianShenSkillParam param)
    {
        Skill = param;
        Refresh();
    }

    protected override void RegisterEvent() => AddUIEvent(IBianShenUI_Event.UpdateBianShenData, Refresh);

    protected virtual void Refresh()
    {
        // Also covers an update event that arrives before Init.
        if (Skill is not { Config: { } cfg })
            return;

        m_textTitle.Text = Skill.Title;
        m_textCur.Text = cfg.SKillDesc;
        m_textNext.Text = Skill.NextConfig?.SKillDesc ?? G.R(TextDefine.ID_LABEL_BIANSHEN_MAX_SKILL_LV);
    }
}
