/*
 * Shows each skill slot of one group twice, in m_cards and in m_itemSkills. Init fills both from
 * the config table, and closing the window raises OnUnlockSkillUIClose.
 */
using Engine;

namespace Q9Game;

/// <summary>Presents the skills of a set that has just been unlocked.</summary>
public sealed class UnlockSkillUI : UIWindow
{
    private readonly List<ItemSkill> m_cards = [], m_itemSkills = [];
    private Transform m_tfRoot, m_tfItemRoot;
    private SceneObject m_itemBigSkill;

    public override ModalType GetModalType() => ModalType.NormalHaveClose;

    public override bool NeedBlur() => true;

    public void Init(uint groupId)
    {
        // An id that isn't in the table leaves the window unfilled.
        if (SkillMapConfigMgr.Instance.GetGroupSkillBank(groupId) is not { } group)
            return;

        var slots = Enum.GetValues<SkillShowEnum>();
        // The list is sized before the loop, because Zip stops at the shorter side and would leave
        // slots out.
        AdjustIconNum(m_cards, slots.Length, m_tfRoot, m_itemBigSkill);
        foreach (var (card, slot) in m_cards.Zip(slots))
            card.RefreShow(slot, group);

        AdjustIconNum(m_itemSkills, slots.Length, m_tfItemRoot);
        foreach (var (item, slot) in m_itemSkills.Zip(slots))
            item.RefreShow(slot, group);
    }

    protected override void OnDestroy() => GameEvent.Get<ISkillMapUI>().OnUnlockSkillUIClose();
}
