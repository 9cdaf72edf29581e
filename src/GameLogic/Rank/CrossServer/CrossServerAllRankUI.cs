using ResDef;

namespace Q9Game;

/// <summary>All cross-server leaderboards.</summary>
public sealed class CrossServerAllRankUI : RankTabsWindow
{
    public override ModalType GetModalType() => ModalType.NormalType;

    public override bool IsSpecialAlphaUI() => true;

    protected override List<RankConfig> Boards => RankConfigMgr.Instance.GetCrossRankRankList();
}
