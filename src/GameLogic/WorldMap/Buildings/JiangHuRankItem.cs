/*
 * Adds a statue of the leader to a building whose leaderboard is given by its config's TypeParam.
 * The first Refresh asks the server for one entry of the board, and later ones, such as on
 * OnPlayerRankChanged, draw the statue once the stored list has an entry.
 */
using net;
using ResDef;

namespace Q9Game;

/// <summary>The building of the cross-server leaderboards, with a statue of the best player.</summary>
public sealed class JiangHuRankItem : JiangHuSpecialItemBase
{
    private JiangHuUIActorWidget? m_rankModel;
    /// <summary>
    /// Refresh also runs on rank and currency events, so without this flag each of them would send
    /// another request.
    /// </summary>
    private bool m_hasAsked;

    protected override bool IsRed => PlayerRankDataMgr.Instance.GetTodayLeftCrossSvrLikeNum(BuildingCfg.TypeParam) > 0;

    /// <summary>
    /// Names its boards because the tab's instance never gets a config through Init.
    /// </summary>
    protected override bool IsTabRed =>
        HasLikes(CSRankIDCommonList.RANKID_PLAYER_CROSS_SVR_FIGHT) || HasLikes(CSRankIDCommonList.RANKID_PLAYER_CROSS_SVR_WEALTH);

    protected override int[] Events => [ICrossServerPlayerRankUI_Event.TodayCrossSvrLikeNumChange, IPlayerRankUI_Event.OnPlayerRankChanged];

    protected override void Open() => GameEvent.Get<ICrossServerPlayerRankUI>().ShowPlayerRankUI(BuildingCfg.TypeParam, canChangeType: true);

    protected override void Refresh()
    {
        base.Refresh();
        var board = (CSRankIDCommonList)BuildingCfg.TypeParam;
        var configs = JiangHuConfigMgr.Instance;
        // Comes before the check of the function, so the board is requested even while the
        // building is locked.
        if (!m_hasAsked)
            PlayerRankNetMgr.Instance.PlayerRankReq(board, num: 1);

        m_hasAsked = true;
        if (!IsFuncOpen)
            return;

        // A null or empty list doesn't match, and the building stays as it is.
        if (PlayerRankDataMgr.Instance.GetCurTypeRankList(board) is not [var best, ..])
            return;

        m_rectSpecialNode.AnchoredPosition = new(configs.GetFloatParam(JiangHuFuncID.RANKITEMPOSX), configs.GetFloatParam(JiangHuFuncID.RANKITEMPOSY));
        (m_rankModel ??= CreateFigure<JiangHuUIActorWidget>()).ShowStatue(best.BaseData);
    }

    private static bool HasLikes(CSRankIDCommonList board) => PlayerRankDataMgr.Instance.GetTodayLeftCrossSvrLikeNum((int)board) > 0;
}
