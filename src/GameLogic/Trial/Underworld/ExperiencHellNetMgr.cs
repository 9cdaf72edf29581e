/*
 * Passes the server's messages about the underworld trial on to ExperiencHellDataMgr, and sends
 * the requests for awards. Init has to run before the first message arrives.
 */
using net;

namespace Q9Game;

/// <summary>Receives the data of the underworld trial, and requests its awards.</summary>
public sealed class ExperiencHellNetMgr : DataCenterModule<ExperiencHellNetMgr>
{
    /// <summary>Largest team that a message has room for.</summary>
    private const int c_largestTeam = 6;

    public override void Init()
    {
        var client = GameClient.Instance;
        var trial = ExperiencHellDataMgr.Instance;
        client.ListenWithCopy<CSNotifyTeamBossData>(trial.UpdateNotifyTeamBossData);
        client.ListenWithCopy<CSNotifyGlobalTeamBossData>(trial.UpdateNotifyGlobalTeamBossData);
        // The message only says that someone has won. Whether the player took part is found out by
        // the data manager on the leaderboard.
        client.Listen<CSNotifyTeamBossLevelFirstPass>(push => trial.UpdateNotifyTeamBossLevelFirstPass(push.LevelID, isPlayerFirst: false));
        client.Listen<CSNotifyTeamBossCfg>(push =>
        {
            // A count such as 0 or 7 is ignored, and the previous one stays.
            if (push.TeamBossPlayerNum is >= 1 and <= c_largestTeam)
                trial.TeamBossPlayerNum = push.TeamBossPlayerNum;
        });
    }

    /// <summary>
    /// The award is not marked as collected here: IsDrawn changes when the next
    /// CSNotifyTeamBossData arrives.
    /// </summary>
    public void TeamBossPassLevelAwardReq(int levelId, TeamBossAward award) =>
        GameClient.Instance.SendRequest<CSTeamBossPassLevelAwardReq, CSTeamBossPassLevelAwardRes>(
            req =>
            {
                req.LevelID = levelId;
                req.AwardType = (int)award;
            },
            static res => GameClient.ShowRewards(res.BootyList));
}
