/*
 * Checks that a bounty team found while the player fights a story battle leaves that battle open.
 * Matching starts first and the story battle second; once the match has ended, the server must
 * still hold the story level.
 */
using GameLogic.Tests.Session;
using net;
using PracticeServer;
using Q9Game;

namespace GameLogic.Tests.WorldEvents;

public class BountyTests : SessionTest
{
    [Fact]
    public void A_found_bounty_team_doesnt_interrupt_another_battle()
    {
        BattleSys.Instance.OnInit();
        Enter();
        OnServer(static player => player.GrowTo(27));
        Settle();
        BountyNetMgr.Instance.StartMatchReq(BountyDataMgr.Instance.OpenBounty!.LevelID);
        Settle();
        Assert.True(BountyDataMgr.Instance.IsMatching());

        var story = Progress.Story[0].LevelID;
        Client.SendRequest<CSStartLevelReq, CSStartLevelRes>(req => req.LevelID = (int)story);
        Until(static () => !BountyDataMgr.Instance.IsMatching(), "the team to be called", faster: 50);
        Settle();
        OnServer(player => Assert.Equal(story, player.OpenBattle().Level));
    }
}
