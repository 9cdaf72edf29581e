using Engine;
using BattleCore;

namespace Q9Game;

/// <summary>A skill that the player takes into the battle.</summary>
public sealed class LineupSkillItem : UIWindowWidget
{
    private Image m_imgIcon;
    private ZorText m_textName;
    private Button m_btnRe;
    private Action? m_reRoll;

    /// <param name="reRoll">Exchanges it for another; null when that can't be done.</param>
    public void RefreshUI(LevelBoxSkillData skill, Action? reRoll = null)
    {
        BattleUIHelper.SetSkillItemInfo(SkillConfigMgr.Instance.GetRandomSkillLibraryConfigById((uint)skill.SkillID, skill.SkillLv), m_imgIcon, m_textName);
        m_btnRe.SceneObject.SetActive((m_reRoll = reRoll) is not null);
    }

    protected override void BindMemberProperty() => m_btnRe.Clicked.Add(() => m_reRoll?.Invoke());
}
