/*
 * Shows the tile and description of a skill that Init looks up by its library ID through
 * GetOwnSkill.
 */
using ResDef;

namespace Q9Game;

/// <summary>Tooltip of a random skill.</summary>
public sealed class SkillTipUI : UIWindow
{
    [Child] private SkillTile m_skill;
    private ZorText m_textDes;

    public override UIWindowType GetWindowType() => UIWindowType.WindowTop;

    public override ModalType GetModalType() => ModalType.NoneType;

    public void Init(int librarySkillId)
    {
        var config = BattleUIHelper.GetOwnSkill((uint)librarySkillId);
        // Comes before the null check, so ShowSkill also gets null when the skill isn't found.
        m_skill.ShowSkill(config);
        if (config is null)
        {
            DLogger.EditorFatal("invalid random skill config: {0}", librarySkillId);
            return;
        }

        var isSkill = (RandomSkillType)config.FuncType is RandomSkillType.AttachSkillIDType or RandomSkillType.SubSkillIDType or RandomSkillType.BuffIDType;
        // For other types the description keeps the text it had.
        if (isSkill)
            m_textDes.Text = config.Desc;
    }
}
