using net;

namespace Q9Game;

/// <summary>The friends whom the player has invited by sharing the game, and the texts and pictures for sharing.</summary>
public sealed class WechatInviteDataMgr : Singleton<WechatInviteDataMgr>
{
    private ILookup<uint, CSWechatInviteShowCfgEntry> m_typeInviteShowCfgDic = GroupByType([]);

    public uint TodayShareCount { get; private set; }

    /// <summary>The highest chapter of each friend.</summary>
    public List<int> m_invitePlayerMaxChapterList { get; private set; } = [];

    /// <summary>The share counts whose reward was claimed.</summary>
    public List<uint> m_dailyTaskRewardRecordList { get; private set; } = [];

    /// <summary>The friend counts whose reward was claimed.</summary>
    public List<uint> m_inviteRewardRecordList { get; private set; } = [];

    /// <summary>The chapters whose reward was claimed.</summary>
    public List<CSFinChapterRewardEntry> m_finChapterRewardRecodeList { get; private set; } = [];

    public void NotifyWechatInviteCfg(CSNotifyWechatInviteCfg cfg) => m_typeInviteShowCfgDic = GroupByType(cfg.ShowCfgList);

    /// <summary>Updates the lists. An empty list means no change, unless the message contains everything.</summary>
    public void NotifyWechatInviteData(CSNotifyWechatInviteData data)
    {
        if (data.IsAll == 1)
            ClearPlayerData();

        TodayShareCount = data.TodayShareCount;
        if (data.InvitePlayerCount > 0)
            m_invitePlayerMaxChapterList = [.. data.InvitePlayerList.Select(static friend => friend.MaxChapter)];

        if (data.DailyTaskRewardCnt > 0)
            m_dailyTaskRewardRecordList = data.DailyTaskRewardList;

        if (data.InviteRewardCnt > 0)
            m_inviteRewardRecordList = data.InviteRewardList;

        if (data.FinChapterRewardCnt > 0)
            m_finChapterRewardRecodeList = data.FinChapterRewardList;
    }

    public CSWechatInviteShowCfgEntry? GetRandomInviteShowCfg(WXShellType type)
    {
        var known = m_typeInviteShowCfgDic[(uint)type].ToArray();
        return known.Length == 0 ? null : known[DEngineUtil.RandomRangeInt(0, known.Length)];
    }

    public void ClearData()
    {
        m_typeInviteShowCfgDic = GroupByType([]);
        ClearPlayerData();
    }

    private static ILookup<uint, CSWechatInviteShowCfgEntry> GroupByType(IEnumerable<CSWechatInviteShowCfgEntry> entries) =>
        entries.ToLookup(static entry => entry.Type);

    private void ClearPlayerData()
    {
        TodayShareCount = 0;
        m_invitePlayerMaxChapterList = [];
        m_dailyTaskRewardRecordList = [];
        m_inviteRewardRecordList = [];
        m_finChapterRewardRecodeList = [];
    }
}
