/*
 * Shows a grid of skill pictures for the chosen tab and the details of one of them. Refresh
 * rebuilds the grid and selects its first entry; later selections arrive as SelectItemHighLight
 * events carrying a skill ID. Both ways end in SelectSkill, which moves the highlight and fills
 * the detail area.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Lists all skills that the immortal path sells, with a tab for attacks and one for defences.</summary>
public sealed class XianDaoSkillPicUI : UIWindow
{
    private readonly List<SkillDetailItem> m_items = [];
    [Child] private SkillDetailItem m_chosen;
    private Toggle m_toggleAttack, m_toggleDefend;
    private Transform m_tfItems;
    private ZorText m_textSkillName, m_textDes;

    public override ModalType GetModalType() => ModalType.NormalType;

    protected override void BindMemberProperty()
    {
        // Refresh looks only at the defence toggle, so it may run for either toggle, and twice in
        // one switch, with the same result.
        m_toggleAttack.Changed.Add(_ => Refresh());
        m_toggleDefend.Changed.Add(_ => Refresh());
    }

    protected override void RegisterEvent() => AddUIEvent<uint>(IXDXDUI_Event.SelectItemHighLight, SelectSkill);

    protected override void OnCreate() => Refresh();

    private static RandomSkillLibraryConfig? GetSkill(uint id) => SkillConfigMgr.Instance.GetRandomSkillLibraryConfigById(id, level: 1);

    private void Refresh()
    {
        var type = m_toggleDefend.IsOn ? RandomSkillClasifyType.RandomSkillFuncDefType : RandomSkillClasifyType.RandomSkillFuncATKType;
        // Rows whose skill has no level 1 entry in the library match neither type and are left
        // out.
        var rows = XianDaoConfigMgr.Instance.GetAllSkillPicConfigs.FindAll(row => GetSkill(row.SkillID)?.ClasifyType == (int)type);
        AdjustIconNum(m_items, rows.Count, m_tfItems);
        foreach (var (item, row) in m_items.Zip(rows))
            item.Init(row);

        if (rows is [var first, ..])
            SelectSkill(first.SkillID);
    }

    private void SelectSkill(uint skillId)
    {
        m_items.ForEach(item => item.OnSelectState(item.GetSkillId() == skillId));
        if (m_items.Find(item => item.GetSkillId() == skillId)?.GetPicConfig() is not { } row)
            return;

        // GetSkill can't be null here: the row comes from m_items, which Refresh fills only with
        // skills found in the library.
        if (RandomSkillDisplay.Of(GetSkill(skillId)!) is not { } display)
            return;

        m_chosen.Init(row);
        m_textSkillName.Text = display.Name ?? "";
        m_textDes.Text = display.Desc ?? "";
    }
}
