using ResDef;

namespace Q9Game;

/// <summary>The rewards for invited friends. Their content is only shown when they are claimed.</summary>
public sealed class WechatInviteUI : UIWindow
{
    /// <summary>The server thanks for no more friends.</summary>
    private const int c_mostFriends = 30;

    [Child] private RowList<TierRow> m_list;

    private static WechatInviteDataMgr Data => WechatInviteDataMgr.Instance;

    private static WechatInviteNetMgr Net => WechatInviteNetMgr.Instance;

    protected override void RegisterEvent() => AddUIEvent(IWelfareUI_Event.OnShareActivityDataChange, Refresh);

    protected override void OnCreate() => Refresh();

    private void Refresh() => TierRow.Fill(m_list, [GetTodayTier(), .. GetFriendTiers(), .. GetChapterTiers()]);

    private static Tier GetTodayTier() => CreateTier(
        G.R(TextDefine.ID_LABEL_INVITE_TODAY), Data.TodayShareCount, need: 1, Data.m_dailyTaskRewardRecordList.Contains(1), static () => Net.TaskRewardReq(1));

    /// <summary>Creates a row for each invited friend, and one for the next if there is a reward for him.</summary>
    private static IEnumerable<Tier> GetFriendTiers()
    {
        var friends = Data.m_invitePlayerMaxChapterList.Count;
        return Enumerable.Range(1, Math.Min(friends + 1, c_mostFriends)).Select(count =>
        {
            var isTaken = Data.m_inviteRewardRecordList.Contains((uint)count);
            return CreateTier(G.R(TextDefine.ID_LABEL_INVITE_FRIENDS, count), friends, count, isTaken, () => Net.InviteRewardReq((uint)count));
        });
    }

    private static IEnumerable<Tier> GetChapterTiers()
    {
        var furthest = Data.m_invitePlayerMaxChapterList.DefaultIfEmpty().Max();
        var story = LevelCfgMgr.Instance.GetDiffcultAllChapterCfgs((int)LevelDifficultType.DifficultNormal, (int)ChapterType.CHAPTER_TYPE_NORMAL) ?? [];
        return story.Where(chapter => chapter.ChapterID <= furthest).Select(static chapter =>
        {
            var isTaken = Data.m_finChapterRewardRecodeList.Exists(taken => taken.ChapterID == chapter.ChapterID);
            var title = G.R(TextDefine.ID_LABEL_INVITE_CHAPTER, chapter.Name);
            return CreateTier(title, have: 1, need: 1, isTaken, () => Net.ChapterRewardReq((uint)chapter.ChapterID, reachNum: 1));
        });
    }

    private static Tier CreateTier(string title, long have, long need, bool isTaken, Action claim)
    {
        var state = Tier.StateOf(isTaken, have >= need, TierState.Open);
        return new(title, null, state, claim)
        {
            Progress = (have, need),
            WaitingText = TextDefine.ID_BTN_INVITE,
            WaitingAction = ShareGame,
            ShowRewards = row => row.SetSlots([isTaken], ShowWrapped),
        };
    }

    /// <summary>Shows a gift in place of the reward.</summary>
    private static void ShowWrapped(RewardSlot slot, bool isTaken)
    {
        slot.ShowPicture("icon_gift", UICommonCfg.GetItemQualityImgName((int)ColorQuality.COLOR_CHEN));
        slot.SetShowHadGetState(isTaken);
    }

    /// <summary>Opens the host's share dialog. The host reports no result, so the share counts at once.</summary>
    private static void ShareGame()
    {
        WXShareMgr.Instance.ShareByType(WXShellType.TYPE_ACTIVITYSHELL);
        Net.ShareSuccReq();
    }
}
