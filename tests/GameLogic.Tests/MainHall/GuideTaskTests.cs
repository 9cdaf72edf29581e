/*
 * Plays the beginner tasks from the client against a practice server. The conditions are met
 * first, partly by changing the player on the server and partly by wearing gear, and the tasks are
 * then claimed by ID. The helpers settle after their requests, so the asserts see the answers.
 */
using GameLogic.Tests.Session;
using PracticeServer;
using Q9Game;

namespace GameLogic.Tests.MainHall;

public sealed class GuideTaskTests : SessionTest
{
    private static BeginnerGuideDataMgr Data => BeginnerGuideDataMgr.Instance;

    [Fact]
    public void Each_task_is_paid_on_its_own_and_the_board_goes_with_the_last()
    {
        const int gearUp = 1, firstBlood = 2;
        Enter();
        OnServer(static player =>
        {
            player.GrowTo(3);
            player.Role.Get<Progress>().Won[Progress.Story[0].LevelID] = 1;
        });
        WearAll();
        var jade = Center.m_curPlayerData!.Diamond;
        Claim(gearUp);
        // The first task pays no jade. The second becomes current with its award waiting, as its
        // level was won beforehand.
        Assert.Equal((firstBlood, true, jade), (Data.CurTask?.TaskID, Data.CheckTaskAwardIsHave(), Center.m_curPlayerData!.Diamond));
        Claim(firstBlood);
        Assert.Equal((firstBlood + 1, jade + 20), (Data.CurTask?.TaskID, Center.m_curPlayerData!.Diamond));

        OnServer(static player =>
        {
            // Puts the player at the last task with its count full; the login rule then runs on
            // this state.
            var own = player.Role.Get<GuideTasks>();
            (own.Done, own.Progress) = (GuideSteps.All.Count - 1, GuideSteps.All[^1].Count);
            new BeginnerGuideRules().OnRoleLogin(player);
        });
        Settle();
        Claim(GuideSteps.All.Count);
        Assert.Null(Data.CurTask);
    }

    private void Claim(int task)
    {
        BeginnerGuideNetMgr.Instance.NewGuideTaskRewardReq(task);
        Settle();
    }

    private void WearAll()
    {
        foreach (var piece in Center.m_curPlayerData!.EquipData.GetAllEquipDatas())
        {
            EquipNetMgr.Instance.WearEquipReq(piece.ItemGID);
            Settle();
        }
    }
}
