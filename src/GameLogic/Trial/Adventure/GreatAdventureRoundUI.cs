/*
 * Lists the lap milestones with their rewards, once on creation and again whenever the data
 * manager has stored which of them were collected.
 */
namespace Q9Game;

/// <summary>Rewards for laps around the board.</summary>
public sealed class GreatAdventureRoundUI : UIWindow
{
    [Child] private RowList<TierRow> m_rows;

    protected override void RegisterEvent() => AddUIEvent(IGreatAdventureUI_Event.RefreshRoundAwardShow, Refresh);

    protected override void OnCreate() => Refresh();

    private void Refresh() => m_rows.SetItems(GreatAdventureConfigMgr.Instance.Milestones, static (row, milestone) =>
    {
        var data = GreatAdventureDataMgr.Instance;
        var laps = milestone.CompleteCnt;
        // Progress counts all laps, not those since the previous milestone: after 7 laps, a
        // milestone of 5 gets (7, 5) and one of 10 gets (7, 10).
        row.ShowTier(new Tier(G.R(TextDefine.ID_LABEL_ADVENTURE_LAPS, laps), milestone.BootyList, data.GetState(milestone), Claim)
        {
            Progress = (data.Laps, laps),
            ShowsSurplus = true,
            WaitingAction = Claim,
        }.WithoutOldProgress);

        void Claim() => GreatAdventureNetMgr.Instance.GetRoundAwardReq(laps);
    });
}
