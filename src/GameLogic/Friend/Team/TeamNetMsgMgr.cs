using net;

namespace Q9Game;

/// <summary>Asks the server for what concerns teams. Who is alone is a team of one.</summary>
public sealed class TeamNetMsgMgr : Singleton<TeamNetMsgMgr>
{
    /// <summary>The choice counts once the server has agreed.</summary>
    public void TeamChangeSelectLevelReq(uint levelId, int levelDiffcult) => GameClient.Instance.Ask<CSTeamChangeSelectLevelReq, CSTeamChangeSelectLevelRes>(
        req => (req.LevelID, req.LevelDiffcult) = ((int)levelId, levelDiffcult),
        _ => SelectChapterDataMgr.Instance.ChangeSelectLevel(levelId, levelDiffcult));
}
