/*
 * Draws one skill of a group and opens its details at a touch. A skill is named by an id together
 * with its kind, as the id alone does not tell whether it is a skill, a buff or an effect.
 * RefreShow takes that pair from the group, ShowDetails from an entry of the library, and both
 * raise the same event.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>
/// The values start at 1, so an unset slot matches no name, and RefreShow would show it as the
/// ultimate skill.
/// </summary>
public enum SkillShowEnum
{
    InitiativeSkill = 1,
    PassivitySkill = 2,
    UltimateSkill = 3,
}

/// <summary>One of the three skills of a group; where its template has the room, with what it does.</summary>
public sealed class ItemSkill : UIEventItem<ItemSkill>
{
    public const string NormalBg = "jntj_frame_moji_01", SuperBg = "jntj_frame_moji_02";

    private Image m_imgSkillbg, m_imgSkillIcon;
    private ZorText m_textSkillName;
    [Child] private ZorText? m_textSkillDes;

    /// <summary>Tells of an entry of the library.</summary>
    public static void ShowDetails(RandomSkillLibraryConfig entry)
    {
        // FuncType says which of the three id fields holds: for BuffIDType it is BuffID, sent with
        // BUFFSKILL. Any other kind is taken as a plain skill.
        var (id, type) = (RandomSkillType)entry.FuncType switch
        {
            RandomSkillType.BuffIDType => (entry.BuffID, GROUPSKILLTYPE.BUFFSKILL),
            RandomSkillType.EffectIDType => (entry.EffectID, GROUPSKILLTYPE.EffectSKILL),
            _ => (entry.SkillID, GROUPSKILLTYPE.NORMALSKILL),
        };
        GameEvent.Get<ISkillMapUI>().ShowSkillMapDetailsUI((uint)id, (uint)type);
    }

    public void RefreShow(SkillShowEnum slot, GroupSkillBankConfig group)
    {
        var (id, type) = slot switch
        {
            SkillShowEnum.InitiativeSkill => (group.InitiativeParam, group.InitiativeType),
            SkillShowEnum.PassivitySkill => (group.PassivityParam, group.PassivityType),
            _ => (group.UltimateParam, group.UltimateType),
        };
        UICommonCfg.SetSprite(m_imgSkillbg, slot == SkillShowEnum.UltimateSkill ? SuperBg : NormalBg);
        BattleUIHelper.SetSkillItemInfo(SkillConfigMgr.Instance.GetRandomSkillLibraryConfigById(id, (uint)type), m_imgSkillIcon, m_textSkillName, m_textSkillDes);
        BindClickEvent(_ => GameEvent.Get<ISkillMapUI>().ShowSkillMapDetailsUI(id, type));
    }
}
