/*
 * Gives the tabbed window every leaderboard in RankCfgList.
 */
using ResDef;

namespace Q9Game;

/// <summary>All leaderboards.</summary>
public sealed class PlayerRankUI : RankTabsWindow
{
    public override bool AvoidsNotch => true;

    protected override List<RankConfig> Boards => RankConfigMgr.Instance.RankCfgList;

    public override ModalType GetModalType() => ModalType.TransparentHaveClose;

    /// <summary>
    /// This also drops leaderboard requests that still wait to be sent.
    /// </summary>
    protected override void OnDestroy() => PlayerRankDataMgr.Instance.ClearALLRank();
}
