using ResDef;

namespace Q9Game;

/// <summary>All leaderboards.</summary>
public sealed class PlayerRankUI : RankTabsWindow
{
    public override ModalType GetModalType() => ModalType.TransparentHaveClose;

    public override bool AvoidsNotch => true;

    protected override List<RankConfig> Boards => RankConfigMgr.Instance.RankCfgList;

    protected override void OnDestroy() => PlayerRankDataMgr.Instance.ClearALLRank();
}
