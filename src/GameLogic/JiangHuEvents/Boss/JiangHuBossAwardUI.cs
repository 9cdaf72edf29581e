using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>What the boss of the world map earns: by rank, and by the phase that he is driven to.</summary>
public sealed class JiangHuBossAwardUI : UIWindow
{
    private const CSRankIDCommonList c_board = CSRankIDCommonList.RANKID_PLAYER_CROSS_SVR_JIANGHU_BOSS;

    [Child] private UILoopListViewWidget<JiangHuBossAwardItem> m_list;
    private Toggle m_toggleRank, m_togglePhase;
    private ZorText m_textRank;
    private Button m_btnClose;

    private static JiangHuBossConfigMgr Configs => JiangHuBossConfigMgr.Instance;

    public override ModalType GetModalType() => ModalType.NormalHaveClose;

    protected override void BindMemberProperty()
    {
        m_btnClose.Clicked.Add(Close);
        m_toggleRank.Changed.Add(_ => Refresh());
        m_togglePhase.Changed.Add(_ => Refresh());
    }

    protected override void RegisterEvent() => WatchUIEvents(Refresh, IPlayerRankUI_Event.OnPlayerRankChangedByType);

    protected override void OnCreate()
    {
        Refresh();
        if (GameClient.Instance.IsEntered) PlayerRankNetMgr.Instance.PlayerRankReq(c_board, 1);
    }

    private void Refresh()
    {
        var (bands, phases) = (Configs.GetJiangHuBossRankCfg(), Configs.GetJiangHuBossPhaseConfig());
        var rank = PlayerRankDataMgr.Instance.GetCurTypeSelfInfo(c_board)?.Ranking ?? 0;
        m_textRank.Text = G.R(TextDefine.ID_LABEL_MAP_BOSS_OWN_RANK, rank == 0 ? G.R(TextDefine.ID_LABEL_RANK_NONUM) : rank);
        if (m_togglePhase.IsOn) m_list.SetItems(phases.Count, (item, index) => item.Init(phases[index]));
        else m_list.SetItems(bands.Count, (item, index) => item.Init(bands[index]));
    }
}
