/*
 * Shows a group of three skills in one of two roles: ShowSet makes it the head row of a set,
 * ShowChoice one of the groups below it. Both call ShowGroup, which stores the group and fills the
 * common parts, and then adjust the rest. The button handlers are bound once and read the stored
 * group and fold action at the click. SkillCustomPage reuses its rows for both roles, so what one
 * role shows, the other must set or hide.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Row with the three skills of a group, with buttons to unlock and select it.</summary>
public sealed class SkillItemGroup : UIWindowWidget
{
    /// <summary>ActiveType of groups that open together with their set.</summary>
    private const int c_opensWithSet = 3;

    [Child] private ItemSkill m_initiative, m_passivity, m_ultimate;
    private Image m_imgRow, m_imgActiveIcon;
    private SceneObject m_goSkills, m_goLock, m_goUse, m_goRed;
    private ZorText m_textUnlock, m_textActive;
    private Button m_btnDropGroup, m_btnChange, m_btnActive;
    private RectTransform m_rectDrop;
    private GroupSkillBankConfig m_group;
    /// <summary>
    /// Null if the row can't be folded. ShowChoice leaves an earlier action in place but hides the
    /// button that would run it.
    /// </summary>
    private Action? m_fold;

    private static SkillMapDataMgr Data => SkillMapDataMgr.Instance;

    /// <summary>Shows a set: its selected group, or how the set is unlocked.</summary>
    /// <param name="fold">Shows or hides the set's other groups.</param>
    public void ShowSet(GroupSkillBankConfig group, Action? fold = null, bool isUnfolded = false)
    {
        var isOpen = Data.GetGroupSetDataState(group.GroupSetID) == GrouDataState.Activation;
        // None hides the mark for the group in use and the buttons to change and activate, which
        // belong to choices.
        ShowGroup(group, isOpen, CustomChildSkillState.None);
        UICommonCfg.SetSprite(m_imgRow, isUnfolded ? "panel_row_on" : "panel_row");
        m_fold = fold;
        m_btnDropGroup.SceneObject.SetActive(isOpen && fold is not null);
        m_rectDrop.LocalEuler = new(0, 0, isUnfolded ? 90 : -90);
        m_goRed.SetActive(fold is not null && Data.GetCustomGroupIsRed((int)group.GroupSetID));
        // Rows that can't be folded place their skills at the anchor; no other method here moves
        // them back.
        if (fold is null)
            ((RectTransform)m_goSkills.Transform).AnchoredPosition = default;
    }

    /// <summary>Shows one of the groups of an unfolded set.</summary>
    public void ShowChoice(GroupSkillBankConfig group)
    {
        var state = Data.GetGroupDataState(group.GroupSetID, group.GroupID);
        // A choice counts as open because its set can be unfolded only by the drop button, which
        // ShowSet hides while the set is locked.
        ShowGroup(group, isOpen: true, state);
        UICommonCfg.SetSprite(m_imgRow, "panel_inset");
        m_btnDropGroup.SceneObject.SetActive(false);
        m_goRed.SetActive(state == CustomChildSkillState.Activate && SkillMapDataMgr.CanPay(group));
        // Read before the kind of cost is known, so a group shown as a choice needs at least one
        // ActiveParam. The second one, the amount needed, is read only if the group costs an item.
        var item = group.ActiveParam[0];
        var costsItem = SkillMapDataMgr.CostsItem(group);
        m_imgActiveIcon.SceneObject.SetActive(costsItem);
        if (costsItem)
            UICommonCfg.SetSprite(m_imgActiveIcon, ItemConfigDataMgr.Instance.GetItemConfig(item)?.IconName);

        // There are three cases: an item cost shows the number held against the number needed,
        // such as 3 held of 5; a group that opens with its set names the stage to win; others show
        // nothing.
        m_textActive.Text = costsItem ? ImpactText.FormatOwned(ActorHelper.GetItemNum(item), group.ActiveParam[1])
            : group.ActiveType == c_opensWithSet ? GetUnlockText()
            : "";
    }

    protected override void BindMemberProperty()
    {
        m_btnDropGroup.Clicked.Add(() => m_fold?.Invoke());
        m_btnChange.Clicked.Add(() => SkillMapNetMgr.Instance.SwapSkillGroupReq(m_group.GroupID));
        m_btnActive.Clicked.Add(() =>
        {
            // Checked at the click, as the player's items may have changed since the row was
            // filled.
            if (SkillMapDataMgr.CanPay(m_group))
                SkillMapNetMgr.Instance.SkillGroupActiveReq(m_group.GroupID);
            else
                UISys.Mgr.ShowTipMsg(TextDefine.ID_SkillMap_DotActivate);
        });
    }

    private void ShowGroup(GroupSkillBankConfig group, bool isOpen, CustomChildSkillState state)
    {
        // Must come before the texts: GetUnlockText reads this field, not the parameter, and would
        // otherwise name the stage for the row's previous group.
        m_group = group;
        m_initiative.RefreShow(SkillShowEnum.InitiativeSkill, group);
        m_passivity.RefreShow(SkillShowEnum.PassivitySkill, group);
        m_ultimate.RefreShow(SkillShowEnum.UltimateSkill, group);
        m_goSkills.SetActive(isOpen);
        m_goLock.SetActive(!isOpen);
        m_textUnlock.Text = G.R(TextDefine.ID_SkillMap_LevelUnlock, GetUnlockText());
        m_goUse.SetActive(state == CustomChildSkillState.Using);
        m_btnChange.SceneObject.SetActive(state == CustomChildSkillState.Replaceble);
        m_btnActive.SceneObject.SetActive(state == CustomChildSkillState.Activate);
    }

    /// <summary>
    /// Goes from the set to its level and on to the chapter. A set without an unlock row looks up
    /// level 0, and the text is empty if the level or its chapter isn't found.
    /// </summary>
    private string GetUnlockText() =>
        LevelCfgMgr.Instance.GetLevelCfg(SkillMapConfigMgr.Instance.GroupSetIDGetGroupUnlock(m_group.GroupSetID)?.UnlockPassLevelID ?? 0) is { } level
        && LevelCfgMgr.Instance.GetChapterCfg(level.ChapterID) is { } chapter
            ? G.R(TextDefine.ID_LABEL_SKILLMAP_WIN_STAGE, chapter.Name, level.Sort)
            : "";
}
