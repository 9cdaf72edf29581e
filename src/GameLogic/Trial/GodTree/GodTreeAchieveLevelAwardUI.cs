/*
 * Lists each merit level with its reward, and rebuilds the rows whenever the reward data changes.
 */
namespace Q9Game;

/// <summary>Rewards of the merit levels at the god tree.</summary>
public sealed class GodTreeAchieveLevelAwardUI : UIWindow
{
    [Child] private RowList<TierRow> m_rows;

    protected override void RegisterEvent() => AddUIEvent(IGodTreeUI_Event.UpdateGodTreeAchieveLevelAward, Refresh);

    protected override void OnCreate() => Refresh();

    /// <summary>
    /// Progress compares the total merit with the level's full requirement, not with the step from
    /// the level before. Claiming sends the level's number.
    /// </summary>
    private void Refresh() => m_rows.SetItems(GodTreeConfigMgr.Instance.GetAllAchieveLevelCfg(), static (row, level) => row.ShowTier(new(
        G.R(TextDefine.ID_GOD_TREE_MERIT_LEVEL, level.Level), LevelRewards.OfBooty(level.BootyID), GodTreeDataMgr.Instance.GetState(level),
        () => GodTreeNetMgr.Instance.GetGodTreeAcheveLevelAwardReq(level.Level))
    {
        Progress = ((int)GodTreeDataMgr.Instance.HistoryAchieveVal, (int)level.NeedAchieveVal),
    }));
}
