using net;
using ResDef;

namespace Q9Game;

/// <summary>Caches the leaderboards received from the server, and counts the likes that the player has given today.</summary>
public sealed partial class PlayerRankDataMgr : BaseLogicSys<PlayerRankDataMgr>
{
    private readonly Dictionary<CSRankIDCommonList, CSSelfInfo> m_selfInfoDic = [];
    private readonly Dictionary<CSRankIDCommonList, List<CSPlayerRankData>> m_playerRankDic = [];

    /// <summary>Number of likes that the player has given today, by leaderboard.</summary>
    private readonly Dictionary<int, int> m_allTodayCrossSvrLikeNum = [];

    public override void OnRoleLogout()
    {
        ClearALLRank();
        m_allTodayCrossSvrLikeNum.Clear();
        m_consumeRankAwards.Clear();
    }

    public void ClearALLRank()
    {
        m_selfInfoDic.Clear();
        m_playerRankDic.Clear();
        PlayerRankNetMgr.Instance.ClearQueue();
    }

    public void UpdateRankInfo(CSGetPlayerRankRes res)
    {
        var type = (CSRankIDCommonList)res.RankTypeID;
        var most = RankConfigMgr.Instance.GetRankCfgById(type) is { MaxShow: > 0 } cfg ? cfg.MaxShow : int.MaxValue;
        m_selfInfoDic[type] = ProtoUtil.Copy(res.SelfData)!;
        m_playerRankDic[type] = [.. res.RankList.Take(most).Select(static entry => ProtoUtil.Copy(entry)!)];
        GameEvent.Get<IPlayerRankUI>().OnPlayerRankChanged();

        // The opponents that these modes offer depend on the ranks.
        if (LineupMode.FindByBoard(type) is { } lineup)
            lineup.Net.GetMatchListReq();

        GameEvent.Get<IPlayerRankUI>().OnPlayerRankChangedByType((uint)type);
    }

    public CSSelfInfo? GetCurTypeSelfInfo(CSRankIDCommonList type) => m_selfInfoDic.GetValueOrDefault(type);

    /// <summary>The entries of the last request, from rank 1 on. A request for only the first ranks replaces a longer list.</summary>
    public List<CSPlayerRankData> GetCurTypeRankList(CSRankIDCommonList type) => m_playerRankDic.GetValueOrDefault(type) ?? [];

    public void SetTodayCrossSvrLikeNum(CSNotifyCrossSvrRankData data)
    {
        foreach (var entry in data.CrossSvrRankLikeList)
            m_allTodayCrossSvrLikeNum[entry.RankID] = entry.TodayLikeCnt;

        GameEvent.Get<ICrossServerPlayerRankUI>().TodayCrossSvrLikeNumChange();
    }

    public int GetTodayLeftCrossSvrLikeNum(int rankId) =>
        Math.Max(0, ParamConfigMgr.Instance.GetIntParam(FuncIdDef.CrossSvrRankTodayLikeCnt) - m_allTodayCrossSvrLikeNum.GetValueOrDefault(rankId));

    public bool IsLimitUpCressSvrLike(int rankId) => GetTodayLeftCrossSvrLikeNum(rankId) == 0;
}
