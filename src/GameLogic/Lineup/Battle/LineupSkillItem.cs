using BattleCore;
using Engine;
using RandomSkillLibraryConfig = ResDef.RandomSkillLibraryConfig;

namespace Q9Game;

/// <summary>A skill for the battle, with a button that redraws it.</summary>
public sealed class LineupSkillItem : UIWindowWidget
{
    [Child] private SkillTile m_skill;
    private Button m_btnRe;
    private Action? m_reRoll;

    public static RandomSkillLibraryConfig? GetSkillConfig(LevelBoxSkillData skill) =>
        SkillConfigMgr.Instance.GetRandomSkillLibraryConfigById((uint)skill.SkillID, skill.SkillLv);

    /// <param name="reRoll">Null when no redraw is left.</param>
    public void RefreshUI(LevelBoxSkillData skill, Action? reRoll)
    {
        m_skill.ShowSkill(GetSkillConfig(skill));
        m_reRoll = reRoll;
        m_btnRe.SceneObject.SetActive(reRoll is not null);
    }

    protected override void BindMemberProperty() => m_btnRe.AddSingleClick(() => m_reRoll?.Invoke());
}
