/*
 * Shows the mount's skill slots twice, as a strip of cards and as rows with details and buttons.
 * Both use the same order: learned skills first, then open slots, then locked ones. Learning and
 * upgrading go on in other windows, opened by IHorseUI events, while removing a skill is confirmed
 * here and sent to the server. The lists change only when the server pushes new skills.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Page with the mount's skill slots: filled, empty and locked ones. Players know the skills as bells.</summary>
public sealed class HorseMainUISkillPage : ChildPageBase
{
    private readonly List<CompanionRow> m_rows = [];
    private readonly List<CompanionCard> m_slots = [];
    private Transform m_tfRows, m_tfSlots;

    private static IHorseUI UI => GameEvent.Get<IHorseUI>();

    public override void RefreshCurrentChildPage()
    {
        var skills = HorseSys.Instance.GetDataMgr().Skills;
        // This is the highest number of any stage, so slots of later stages appear as locked.
        var slots = HorseCfgMgr.Instance.MaxLearnSkillNum;
        ShowSlots(skills, slots);
        // Has to come before the loop, which indexes m_rows up to the number of slots.
        AdjustIconNum(m_rows, slots, m_tfRows);
        for (var i = 0; i < slots; i++)
        {
            // With 2 skills, 4 open slots and 6 in all, rows 0 and 1 show skills, 2 and 3 are
            // open, 4 and 5 locked. Row 4 then asks for the first stage with 5 slots. A skill
            // without a config row is treated like an empty slot.
            if (i < skills.Count && skills[i].Config is { } config)
                ShowSkill(m_rows[i], skills[i], config);
            else if (i < HorseSys.Instance.GetCurCanLearnSkillNum())
                ShowOpen(m_rows[i]);
            else
                ShowLocked(m_rows[i], HorseCfgMgr.Instance.GetMinLevelLearnSkillNum(i + 1));
        }
    }

    private void ShowSlots(List<HorseSkillData> skills, int count)
    {
        var open = HorseSys.Instance.GetCurCanLearnSkillNum();
        this.ShowCards(m_slots, m_tfSlots, [.. Enumerable.Range(0, count)], GetCardContent, slot =>
        {
            // Only an open, empty slot reacts; clicks on filled and locked ones do nothing.
            if (slot >= skills.Count && slot < open)
                UI.ShowSelectHorseSkillUI(true);
        });

        CardContent GetCardContent(int slot) =>
            skills.ElementAtOrDefault(slot)?.Config is { } skill ? new(skill.SkillIcon, skill.Quality) : CardContent.Empty(slot < open, "");
    }

    /// <summary>
    /// The number passed as level is a stage, from GetMinLevelLearnSkillNum.
    /// </summary>
    private static void ShowLocked(CompanionRow row, uint level) =>
        row.Init("icon_lock", (int)ColorQuality.COLOR_BAI, G.R(TextDefine.ID_TIPS_HORSESKILL_UNLOCK_NEED_LEVEL, level), "");

    private static void ShowOpen(CompanionRow row)
    {
        row.Init("icon_plus", (int)ColorQuality.COLOR_BAI, G.R(TextDefine.ID_TIPS_HORSESKILL_CAN_LEARN_SKILL), "");
        row.SetMain(TextDefine.ID_BTN_WEAR, static () => UI.ShowSelectHorseSkillUI(true));
        row.BindClickEvent(static _ => UI.ShowSelectHorseSkillUI(true));
    }

    private static void ShowSkill(CompanionRow row, HorseSkillData skill, HorseSkillConfig config)
    {
        row.Init(config.SkillIcon, config.Quality, $"{config.SkillName} Lv{config.IconLv}", AttrWords.Join(config.AttrList, "   "));
        row.SetSide(TextDefine.ID_LABEL_UNLOAD, () => AskToUnload(skill));
        // CheckCanUp is evaluated when the row is drawn, whereas LevelUp looks at the price again
        // at the click.
        row.SetMain(TextDefine.ID_BTN_LEVEL_UP, () => LevelUp(skill), skill.CheckCanUp());
    }

    private static void LevelUp(HorseSkillData skill)
    {
        // Price is null both without an upgrade row and at the last level, so both cases show the
        // tip.
        if (skill.Price is null)
            UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_HORSESKILL_MAX_LEVEL);
        else
            UI.ShowHorseSkillUpLevelPage(skill.m_skillGid);
    }

    private static void AskToUnload(HorseSkillData skill)
    {
        // Without an upgrade row or a known item to return, the question cannot be worded, so
        // nothing opens.
        if (skill.Upgrade is not { } row || ItemConfigDataMgr.Instance.GetItemConfig(row.UnloadReturnItemID) is not { } item)
            return;

        var price = $"{UICommonCfg.GetCurrencyIconName((CurrencyType)row.UnloadMoneyType, isRichText: true)}{row.UnloadMoneyNum}";
        var returned = G.R(TextDefine.ID_LABEL_COUNTED, item.ItemName, row.UnloadReturnItemNum);
        var question = new ButtonTipTitleConfirmUIParam
        {
            m_title = G.R(TextDefine.ID_LABEL_HORSE_SKILL_SURE_UNLOAD_TITLE),
            m_content = G.R(TextDefine.ID_LABEL_HORSE_SKILL_SURE_UNLOAD_CONTENT, price, returned),
            m_pivotType = TextPivotType.Left,
        };
        // Button 0 cancels, button 1 confirms.
        question.m_arrBtnIcon[0] = UICommonCfg.GetConfirmUIBtnIcon(ConfirmUIBtnIconType.Gray);
        // The request is sent only on confirmation. The row disappears later, when the server's
        // new skill list arrives.
        question.SetClickAction(1, () => HorseNetMsgMgr.Instance.HorseSkillUnloadReq(skill.m_skillGid));
        GameEvent.Get<IConfirmUI>().ShowTipTitleConfirmUI(question);
    }
}
