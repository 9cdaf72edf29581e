using Engine;

namespace Q9Game;

/// <summary>A slot for a skill that the player has learned.</summary>
public sealed class YiXiDeUISkillItem : UIWindowWidget
{
    private Image m_imgYiXiDeIcon;

    public void Init(uint skillID) => BattleUIHelper.SetSkillItemInfo(BattleUIHelper.GetOwnSkill(skillID), m_imgYiXiDeIcon, true);

    public void SetResetState() => m_imgYiXiDeIcon.SceneObject.SetActive(false);
}
