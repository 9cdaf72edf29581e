/*
 * Shows the drawn skills in an attack and a defence group, together with the player's damage, and
 * counts down to the battle. Init fills it all from the event's data. The start button and the end
 * of the countdown both lead to OnClickStartBtn, which closes the window and starts the wave.
 */
using Engine;
using ResDef;
using BattleRollSkillEventParam = BattleCore.BattleRollSkillEventParam;

namespace Q9Game;

/// <summary>Shows the skills drawn for a battle with the world boss, which starts on a tap or when the time is over.</summary>
public sealed class WorldBossLearnSkillUI : UIWindow
{
    private const int c_slots = 6;

    private readonly List<SkillTile> m_attackSkillItemList = [], m_defendSkillItemList = [];
    [Child("sheet/m_textTime")] private TimeLeftLabel m_textTime;
    [Child] private CurrencyDisplayBlock m_purse;
    private ZorText m_textTotalDamage;
    private RectTransform m_tfAttackSkillNodeRoot, m_tfDefendSkillNodeRoot;
    private Button m_btnStart;

    public override bool IsFixedUI() => true;

    public void Init(BattleRollSkillEventParam data)
    {
        var end = BattleSys.Instance.CurWorBossLevelTime + ParamConfigMgr.Instance.GetIntParam(FuncIdDef.WorldBossRandomSkill);
        // The end is at least one second after the server's time, so a window that opens late
        // still counts down: with an end of 100 and a server time of 105, it counts to 106.
        m_textTime.CountTo(
            Math.Max(end, TimeUtil.GetServerSeconds() + 1), static left => G.R(TextDefine.ID_LABEL_WORLD_BOSS_SKILL_TIME, left), OnClickStartBtn);
        // Skills without a row for their level come back as null, and OfType drops them, so the
        // later ones move up.
        var rows = data.SkillList.Select(static skill => SkillConfigMgr.Instance.GetRandomSkillLibraryConfigById((uint)skill.SkillID, skill.SkillLv))
            .OfType<RandomSkillLibraryConfig>().ToLookup(SkillTile.IsAttack);
        // The lookup gives an empty sequence for a group without skills, so no check is needed.
        ShowSkills(m_attackSkillItemList, m_tfAttackSkillNodeRoot, rows[true]);
        ShowSkills(m_defendSkillItemList, m_tfDefendSkillNodeRoot, rows[false]);
        var own = BattleSys.Instance.PlayerWorldBossData;
        m_textTotalDamage.Text = G.R(TextDefine.ID_WORLD_BOSS_TOTAL_DAMAGE, BattleUIHelper.GetDamage(own.MaxDamageCount, own.TotalDamage));
    }

    protected override void BindMemberProperty()
    {
        m_btnStart.Clicked.Add(OnClickStartBtn);
        m_purse.SetShowType(TopDisplayItemType.TOP_DIS_ITEM_TYPE_DIAMOND);
    }

    private void ShowSkills(List<SkillTile> items, RectTransform root, IEnumerable<RandomSkillLibraryConfig> rows)
    {
        AdjustIconNum(items, c_slots, root);
        // Goes through all the slots, not the skills: with four skills the last two tiles get
        // null, and a seventh skill wouldn't be shown.
        for (var i = 0; i < c_slots; i++)
            items[i].ShowSkill(rows.ElementAtOrDefault(i), marksMastered: true);
    }

    private void OnClickStartBtn()
    {
        Close();
        BattleCoreSys.Instance.ReSetWaveStartPlay(resetWave: 0);
    }
}
