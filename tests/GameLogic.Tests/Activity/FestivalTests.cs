using GameLogic.Tests.Session;
using PracticeServer.Levels;
using Q9Game;

namespace GameLogic.Tests.Activity;

public class FestivalTests : SessionTest
{

    [Fact]
    public void A_wish_comes_true_on_the_next_day_and_once()
    {
        const uint day = 24 * 3600, dumpling = 36021;
        Enter();
        AwaitSeasonOf(ResDef.ActivityType.ACTIVITY_TYPE_XINCHUN_WISH);
        OnServer(static player => player.GrowTo(20));
        SpringActivityNetMgr.Instance.SpringWishChangeReq([1, 2, 3, 4], 1);
        SpringActivityNetMgr.Instance.SpringWishRecRewardReq();
        Settle();
        Assert.Equal((4, 0u), (SpringActivityDataMgr.Instance.GetWished().Length, Cost.Item(dumpling, 0).Have));

        Pass(day);
        SpringActivityNetMgr.Instance.SpringWishRecRewardReq();
        SpringActivityNetMgr.Instance.SpringWishRecRewardReq();
        Settle();
        Assert.Equal((0, 2u), (SpringActivityDataMgr.Instance.GetWished().Length, Cost.Item(dumpling, 0).Have));
    }
}
