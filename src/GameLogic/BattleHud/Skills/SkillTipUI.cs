/*
 * Shows one library skill as an icon with its description, in a top window without a modal
 * background. Init relies on the widget that BindMemberProperty creates from the hidden template.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Tells in short what a random skill does.</summary>
public sealed class SkillTipUI : UIWindow
{
    private ZorText m_textDes;
    private SkillItem m_skillItem;
    private SceneObject m_itemSkill;
    private Transform m_goSkillNode;

    public override UIWindowType GetWindowType() => UIWindowType.WindowTop;

    public override ModalType GetModalType() => ModalType.NoneType;

    public void Init(int librarySkillId)
    {
        var config = BattleUIHelper.GetOwnSkill((uint)librarySkillId);
        // Uses the level that the hero owns, or 0 if he lacks the skill; the item hides itself
        // when the tables have no such entry.
        m_skillItem.RefreshData(librarySkillId, config?.Level ?? 0, true, true, true);
        if (config is null) DLogger.EditorFatal("invalid random skill config: {0}", librarySkillId);
        else if (config.FuncType is (int)RandomSkillType.AttachSkillIDType or (int)RandomSkillType.SubSkillIDType or (int)RandomSkillType.BuffIDType) m_textDes.Text = config.Desc;
    }

    protected override void BindMemberProperty()
    {
        m_itemSkill.SetActive(false);
        m_skillItem = CreateWidgetByPrefab<SkillItem>(m_itemSkill, m_goSkillNode);
    }
}
