/*
 * Shows the achievements as rows with rewards, above them a bar for the way to the next merit
 * level. Refresh redraws everything from GodTreeDataMgr and GodTreeConfigMgr, and the window keeps
 * no state of its own. Claim buttons just send a request; the rows change when an update event
 * calls Refresh again.
 */
using Engine;

namespace Q9Game;

/// <summary>Achievements at the god tree, and the merit level that the player has reached with them.</summary>
public sealed class GodTreeAchieveUI : UIWindow
{
    [Child] private RowList<TierRow> m_rows;
    [Child("m_merit")] private Slider m_meritBar;
    [Child("m_merit/text")] private ZorText m_textMerit;
    [Child("m_btnPreview/m_goRedDot")] private SceneObject m_goLevelRed;
    [Child("m_btnQuickGet/m_goRedDot")] private SceneObject m_goAllRed;
    private ZorText m_textLevel;
    private Button m_btnPreview, m_btnQuickGet;

    protected override void BindMemberProperty()
    {
        m_btnPreview.Clicked.Add(static () => GameEvent.Get<IGodTreeUI>().ShowGodTreeAchieveLevelAwardUI());
        // Sends 0 in place of an achievement's ID, which the rows send for a single reward.
        m_btnQuickGet.Clicked.Add(static () => GodTreeNetMgr.Instance.GetGodTreeAcheveAwardReq(0));
    }

    protected override void RegisterEvent() =>
        WatchUIEvents(Refresh, IGodTreeUI_Event.UpdateGodTreeAchieveData, IGodTreeUI_Event.UpdateGodTreeAchieveLevelAward);

    protected override void OnCreate() => Refresh();

    private void Refresh()
    {
        var data = GodTreeDataMgr.Instance;
        var config = GodTreeConfigMgr.Instance;
        m_goAllRed.SetActive(data.IsQuickGetAward());
        UISpriteHelper.Instance.SetGray(m_btnQuickGet.SceneObject, !data.IsQuickGetAward());
        m_goLevelRed.SetActive(data.HaveCanGetAchieveLevelAward());
        m_textLevel.Text = G.R(TextDefine.ID_GOD_TREE_MERIT_LEVEL, data.AchieveLevel);
        // The bar counts from the merit at which the current level began. With levels at 100 and
        // 250 and a merit of 160, it shows 60/150. Level 1 is also reported below its own
        // requirement, so Math.Min keeps the subtraction from going below zero.
        var floor = Math.Min(data.HistoryAchieveVal, config.GetAchieveLevelAwardConfigByLevel(data.AchieveLevel)?.NeedAchieveVal ?? 0);
        var have = data.HistoryAchieveVal - floor;
        // Null at the highest level, as no next row exists. The comparisons below are then false,
        // which gives a full bar and the text for the maximum.
        var need = config.GetAchieveLevelAwardConfigByLevel(data.AchieveLevel + 1)?.NeedAchieveVal - floor;
        m_meritBar.Value = need > 0 ? (float)have / need.Value : 1;
        m_textMerit.Text = need > 0 ? $"{have}/{need}" : G.R(TextDefine.ID_LABEL_EQUIP_MAX_UPSTAR);
        TierRow.Fill(m_rows, config.GodTreeAchieveConfigs.OrderBy(static feat => feat.SortNO).Select(feat =>
            new Tier(feat.Name, LevelRewards.OfBooty(feat.BootyID), data.GetState(feat), () => GodTreeNetMgr.Instance.GetGodTreeAcheveAwardReq(feat.ID))
            {
                Progress = feat.ShowProgress != 0 ? (data.GetProgress(feat), (int)feat.MaxProgress) : null,
                ShortensNeed = true,
                WaitingAction = () => GodTreeNetMgr.Instance.GetGodTreeAcheveAwardReq(feat.ID),
            }.WithoutOldProgress));
    }
}
