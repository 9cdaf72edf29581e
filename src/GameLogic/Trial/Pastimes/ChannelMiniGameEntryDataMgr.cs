using net;
using ResDef;

namespace Q9Game;

/// <summary>The mini-games that the build's channel offers: their stages and rewards, and the player's progress.</summary>
public sealed class ChannelMiniGameEntryDataMgr : BaseLogicSys<ChannelMiniGameEntryDataMgr>
{
    private CSChannelMiniGameCfgEntry[] m_channels = [];
    private CSMiniGameSetCfgEntry[] m_sets = []; // games of channels that offer several
    private CSMiniGameProgressAwardCfg[] m_awards = [];
    private CSMiniGameChapterCfg[] m_chapters = [];
    private CSMiniGameStageCfg[] m_stages = [];
    private CSMiniGameChapterData[]? m_progress;

    /// <summary>Type of the game that the player has chosen from a list; 0 for none.</summary>
    public uint ChosenType { get; set; }

    /// <summary>The row of the build's channel; null if the channel has no game.</summary>
    public CSChannelMiniGameCfgEntry? Channel => Array.Find(m_channels, static channel => channel.ChannelName == BaseConfigInfo.PlatformName);

    public uint CurType => ChosenType != 0 ? ChosenType : Channel?.MiniGameType ?? 0u;

    public bool HasProgress => m_progress is not null;

    /// <summary>Chapters of the current game.</summary>
    public List<CSMiniGameChapterCfg> Chapters => [.. m_chapters.Where(chapter => chapter.MiniGameType == CurType)];

    public override void OnRoleLogout()
    {
        m_channels = [];
        m_sets = [];
        m_awards = [];
        m_chapters = [];
        m_stages = [];
        m_progress = null;
        ChosenType = 0;
    }

    /// <summary>Adds channels. Known ones stay as they are until the logout.</summary>
    public void UpdateChannelMiniGameCfg(CSNotifyChannelMiniGameCfg push) =>
        m_channels = [.. m_channels.Concat(push.CfgList).DistinctBy(static channel => channel.ID)];

    public void UpdateMiniGameSetCfg(CSNotifyMiniGameSetCfg push) => m_sets = [.. push.CfgList];

    public void UpdateAwardListData(CSNotifyMiniGameCfg push)
    {
        m_awards = [.. push.ProgressAwardList];
        m_chapters = [.. push.ChapterCfgList];
        m_stages = [.. push.StageCfgList];
    }

    public void UpdateMiniGameData(CSNotifyMiniGameData push)
    {
        m_progress = [.. push.ChapterList];
        GameEvent.Get<IChannelMiniGameUI>().RefreshMiniGameUIData();
    }

    public bool CheckMiniGameOpen() =>
        FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_COMM_MINI_GAME_BTN)
        && ActivityDataMgr.Instance.IsActivtyOpen(ActivityType.ACTIVITY_TYPE_CREATE_ROLE_MINI_GAME)
        && Channel is { } channel && (!MiniGameAuthDefine.IsFromAd || channel.IsAdPlayerOpenMiniGame == 1);

    public List<CSMiniGameSetCfgEntry> GetMiniGameSetCfgLst(uint gameSetType) => [.. m_sets.Where(game => game.GameSetType == gameSetType)];

    /// <summary>Stages of a chapter of the current game.</summary>
    public List<CSMiniGameStageCfg> GetStages(uint chapterID) => [.. m_stages.Where(stage => stage.MiniGameType == CurType && stage.ChapterID == chapterID)];

    public List<CSMiniGameProgressAwardCfg> GetMiniGameAwardListByChapterID(uint chapterID) => [.. m_awards.Where(award => award.ChapterID == chapterID)];

    public uint GetPassedCount(uint chapterID) => GetProgress(chapterID, CurType)?.PassStageCnt ?? 0;

    public bool CheckPassStage(uint chapterID, uint stage) =>
        GetProgress(chapterID, CurType) is { } data && data.PassStageList.Contains(stage);

    public bool IsClaimed(CSMiniGameProgressAwardCfg award, uint gameType) =>
        GetProgress(award.ChapterID, gameType) is { } data && data.ProgressAwardList.Contains(award.StageProgress);

    public bool CheckChapterRedPoint(uint chapterID, uint gameType) =>
        GetProgress(chapterID, gameType) is { } data
        && GetMiniGameAwardListByChapterID(chapterID).Exists(award => data.PassStageCnt >= award.StageProgress && !IsClaimed(award, gameType));

    public bool CheckHaveRewardToGet(uint gameType) => m_awards.Any(award => CheckChapterRedPoint(award.ChapterID, gameType));

    public bool CheckAllHaveRewardToGet() => Channel is { IsOpenGameSet: 1 } channel && GetMiniGameSetCfgLst(channel.GameSetType) is { Count: > 0 } games
        ? games.Exists(game => CheckHaveRewardToGet(game.MiniGameType))
        : CheckHaveRewardToGet(CurType);

    /// <summary>Whether a new player has passed the stages that come before the main game. Reports it to the channel each time that it is true.</summary>
    public bool CheckIsCurPassMaxStage()
    {
        var hasPassed = GetProgress(1, CurType)?.PassStageCnt >= Channel?.UnlockMiniStage;
        if (hasPassed)
            DealMessageUtil.Instance.DealMessageFuc("Mini_Game_complete");

        return hasPassed;
    }

    /// <summary>Why a stage can't be played; null if it can.</summary>
    public string? GetLockReason(CSMiniGameStageCfg stage)
    {
        if (CheckPassStage(stage.ChapterID, stage.Stage))
            return null;

        if (stage.UnlockCondition > 0)
        {
            return ActorHelper.CheckChapterUnlock((int)stage.UnlockCondition, (int)LevelDifficultType.DifficultNormal)
                ? null : G.R(TextDefine.ID_LABEL_QDXYX_PASS_CHAPTER_UNLOCK, LevelCfgMgr.Instance.GetChapterCfg((int)stage.UnlockCondition)?.Name ?? "");
        }

        if (DataCenterSys.Instance.m_curPlayerData?.Level < stage.Entrance.limitLv)
            return G.R(TextDefine.ID_LABEL_QDXYX_LV_LIMIT, stage.Entrance.limitLv);

        // The first stage has a condition of its own, so there is always one before.
        return CheckPassStage(stage.ChapterID, stage.Stage - 1) ? null : G.R(TextDefine.ID_LABEL_QDXYX_UNLOCK_NOTICE_CONTENT, Math.Max(1, stage.Stage) - 1);
    }

    /// <summary>The first stage of a chapter that is unlocked and not yet passed.</summary>
    public CSMiniGameStageCfg? GetUnlockStage(uint chapterID) =>
        GetStages(chapterID).Where(stage => GetLockReason(stage) is null && !CheckPassStage(chapterID, stage.Stage)).MinBy(static stage => stage.Stage);

    /// <summary>Whether a chapter can be opened: once the one before it is passed. One with a condition is always open; its stages are locked.</summary>
    public bool IsOpen(CSMiniGameChapterCfg chapter) =>
        chapter.UnlockCondition != 0
        || Chapters.Find(other => other.ChapterID == chapter.ChapterID - 1) is not { } before
        || GetPassedCount(before.ChapterID) >= before.MaxStageCnt;

    private CSMiniGameChapterData? GetProgress(uint chapterID, uint gameType) =>
        m_progress?.FirstOrDefault(data => data.ChapterID == chapterID && data.GameType == gameType);
}
