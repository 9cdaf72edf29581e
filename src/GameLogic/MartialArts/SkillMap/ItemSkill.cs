/*
 * Draws one skill of a group and opens its details on a click. RefreShow picks the id and type
 * that belong to the slot, DescribeSkill turns them into icon, name and description, and
 * GetCardSprite chooses the card for the slots other than the ultimate one.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Kinds of skills in a group.</summary>
public enum SkillShowEnum
{
    /// <summary>
    /// The values are used in arithmetic: RefreShow reads SkillBankID at slot - 1, so 1 and 2 must
    /// stay the numbers for entries 0 and 1.
    /// </summary>
    InitiativeSkill = 1,
    PassivitySkill = 2,
    UltimateSkill = 3,
}

/// <summary>Cell for one of the three skills of a group. Larger templates include its description.</summary>
public sealed class ItemSkill : UIEventItem<ItemSkill>
{
    private const string c_attackCard = "zd_board_jnbx_skill_02", c_defendCard = "zd_board_jnbx_skill_01", c_superCard = "zd_board_jnbx_skill_03";

    private Image m_imgSkillbg, m_imgSkillIcon;
    private ZorText m_textSkillName;
    [Child] private ZorText? m_textSkillDes;
    [Child] private Image? m_imgCard;

    public void RefreShow(SkillShowEnum slot, GroupSkillBankConfig group)
    {
        var (id, type) = slot switch
        {
            SkillShowEnum.InitiativeSkill => (group.InitiativeParam, group.InitiativeType),
            SkillShowEnum.PassivitySkill => (group.PassivityParam, group.PassivityType),
            _ => (group.UltimateParam, group.UltimateType),
        };
        UICommonCfg.SetSprite(m_imgSkillbg, slot == SkillShowEnum.UltimateSkill ? SkillMapDetailsUI.SuperBg : SkillMapDetailsUI.NormalBg);
        var (icon, title, desc) = DescribeSkill(id, (GROUPSKILLTYPE)type);
        m_imgSkillIcon.SceneObject.SetActive(icon is not null);
        UICommonCfg.SetSprite(m_imgSkillIcon, icon);
        m_textSkillName.Text = title;
        m_textSkillDes?.Text = desc;
        // The ultimate skill has a fixed card, so SkillBankID is read only for the other two
        // slots.
        UICommonCfg.SetSprite(m_imgCard, slot == SkillShowEnum.UltimateSkill ? c_superCard : GetCardSprite(group.SkillBankID[(int)slot - 1]));
        BindClickEvent(_ => GameEvent.Get<ISkillMapUI>().ShowSkillMapDetailsUI(id, type));
    }

    /// <summary>
    /// Gives the defence card both for a skill that is no attack and for a library without a
    /// matching entry.
    /// </summary>
    private static string GetCardSprite(uint libraryId) =>
        SkillConfigMgr.Instance.GetRandomSkillLibraryConfigById(libraryId, 1) is { } entry && SkillTile.IsAttack(entry) ? c_attackCard : c_defendCard;

    /// <summary>
    /// The type decides which table the id belongs to, as the same number can be a skill or a buff.
    /// If that table has no such row, the guard fails and the last arm returns no icon and empty
    /// texts, which makes RefreShow hide the icon.
    /// </summary>
    private static (string? Icon, string Name, string Desc) DescribeSkill(uint id, GROUPSKILLTYPE type) => type switch
    {
        GROUPSKILLTYPE.NORMALSKILL when SkillConfigMgr.Instance.GetSkillBaseConfig(id) is { } skill => (skill.SkillIcon, skill.SkillName, skill.SkillDesc),
        GROUPSKILLTYPE.BUFFSKILL when BuffConfigMgr.Instance.GetBuffConfig((int)id)?.buffConfig is { } buff => (buff.BuffIcon, buff.BuffName, buff.BuffDesc),
        _ => (null, "", ""),
    };
}
