/*
 * Connects the mini-games with the server in both directions. Init routes four kinds of
 * notification to ChannelMiniGameEntryDataMgr, while the other methods send the requests to start
 * or finish a stage and to claim an award. The class keeps no state of its own, so callers pass in
 * the stage or award.
 */
using net;

namespace Q9Game;

/// <summary>A stage of one of the channel's games.</summary>
/// <param name="Param">Id of the level in the game's own table.</param>
public sealed record MiniGameStage(uint Type, uint Chapter, uint Stage, int Param, bool CanJump);

/// <summary>Talks with the server about the channel's games.</summary>
public sealed class ChannelMiniGameNetMgr : DataCenterModule<ChannelMiniGameNetMgr>
{
    private static GameClient Client => GameClient.Instance;

    public override void Init()
    {
        var data = ChannelMiniGameEntryDataMgr.Instance;
        Client.ListenWithCopy<CSNotifyMiniGameCfg>(data.UpdateAwardListData);
        Client.ListenWithCopy<CSNotifyMiniGameData>(data.UpdateMiniGameData);
        Client.ListenWithCopy<CSNotifyChannelMiniGameCfg>(data.UpdateChannelMiniGameCfg);
        Client.ListenWithCopy<CSNotifyMiniGameSetCfg>(data.UpdateMiniGameSetCfg);
    }

    /// <summary>
    /// The game begins only in the response handler, not when the request is sent.
    /// </summary>
    public void StartMiniGameStageReq(MiniGameStage stage, Action startGameAct, Action? onFailed = null) =>
        Client.SendRequest<CSStartMiniGameStageReq, CSStartMiniGameStageRes>(
            req =>
            {
                req.GameType = stage.Type;
                req.ChapterID = stage.Chapter;
                req.Stage = stage.Stage;
            },
            _ => startGameAct(),
            onFailed: onFailed);

    /// <summary>
    /// Reports a loss as well as a win, as Status 0 or 1.
    /// </summary>
    public void FinMiniGameStageReq(MiniGameStage stage, bool isPassed, Action? onFailed = null) =>
        Client.SendRequest<CSFinMiniGameStageReq, CSFinMiniGameStageRes>(
            req =>
            {
                req.GameType = stage.Type;
                req.ChapterID = stage.Chapter;
                req.Stage = stage.Stage;
                req.Status = (byte)(isPassed ? 1 : 0);
            },
            onFailed: onFailed);

    /// <summary>
    /// Game type, chapter and StageProgress together name the award. The rewards shown are those in
    /// the response, not those of the table row.
    /// </summary>
    public void RecvMiniGameAwardReq(CSMiniGameProgressAwardCfg award, uint gameType) => Client.SendRequest<CSRecvMiniGameAwardReq, CSRecvMiniGameAwardRes>(
        req =>
        {
            req.GameType = gameType;
            req.ChapterID = award.ChapterID;
            req.StageProgress = award.StageProgress;
        },
        static res => GameClient.ShowRewards(res.BootyAwardList));
}
