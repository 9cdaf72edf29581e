/*
 * Fills the tabs with the leaderboards of GetCrossRankRankList; RankTabsWindow does the switching
 * and loading.
 */
using ResDef;

namespace Q9Game;

/// <summary>All cross-server leaderboards.</summary>
public sealed class CrossServerAllRankUI : RankTabsWindow
{
    protected override List<RankConfig> Boards => RankConfigMgr.Instance.GetCrossRankRankList();

    public override ModalType GetModalType() => ModalType.NormalType;

    public override bool IsSpecialAlphaUI() => true;
}
