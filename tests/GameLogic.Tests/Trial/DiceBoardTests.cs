using GameLogic.Tests.Session;
using PracticeServer;
using Q9Game;
using ResDef;

namespace GameLogic.Tests.Trial;

public class DiceBoardTests : SessionTest
{
    private static GreatAdventureDataMgr Data => GreatAdventureDataMgr.Instance;

    private static GreatAdventureNetMgr Net => GreatAdventureNetMgr.Instance;

    [Fact]
    public void Purchases_open_the_next_stall_which_stays_marked_until_it_is_seen()
    {
        EnterWith(static player => player.Give(CurrencyType.CURRENCY_GREAT_ADVENTURE_REEL, 25));
        Net.JhExchangeCommodityReq(20, 1);
        Settle();
        Assert.Equal((25u, false), (Data.Reels, Data.GetGreatAdventrueShopItemIsUnlock(2)));

        Net.JhExchangeCommodityReq(10, 2);
        Settle();
        Assert.Equal((5u, true, true, false), (Data.Reels, Data.GetGreatAdventrueShopItemIsUnlock(2), Data.IsTierRed(2), Data.IsTierRed(3)));
        Data.MarkTierSeen(2);
        Assert.False(Data.IsTierRed(2));

        // The next hero hasn't opened them.
        ClientSaveData.Instance.GetSaveData<GreatAdventureRedSaveData>().LastChooseIndexs.Add(3);
        Data.OnRoleLogout();
        Assert.False(Data.IsTierRed(3));
    }

    [Fact]
    public void The_piece_has_its_new_place_by_the_time_it_is_told_to_move()
    {
        EnterWith(static player => player.Give(Prize.Goods(30101, 1)));
        (int Thrown, uint Place) move = default;
        GameEvent.AddListener<List<int>>(IGreatAdventureUI_Event.GreatAdventureMove, values => move = (values.Sum(), Data.Board!.CurStep));
        var start = Data.Board!.CurStep;
        Net.DiceRollReq(1);
        Settle();
        Assert.Equal((uint)(start + move.Thrown), move.Place);
    }

    [Fact]
    public void A_chain_shows_its_next_task_once_one_is_paid_and_pays_it_once()
    {
        EnterWith(static player => player.CountDeed(Deed.KillMonster, 500));
        Assert.Equal([5u, 3u], Data.ShownActTasks.Select(static task => task.TaskID));
        for (var i = 0; i < 2; i++)
        {
            Net.GreatAdventureGetTaskAwardReq(5);
            Settle();
        }

        Assert.Equal([3u, 6u], Data.ShownActTasks.Select(static task => task.TaskID));
        Assert.Equal(3u, GreatAdventureDataMgr.Dice);
    }

    [Fact]
    public void A_task_that_nobody_knows_hides_no_dot()
    {
        EnterWith(static _ => { });
        net.CSJiangHuTaskEntry[] tasks = [new() { TaskID = 99 }, new() { TaskID = 1, Progress = 1 }];
        Data.UpadateGreatAdventureTaskData(new() { bIsAll = 1, TaskType = 1, TaskCnt = 2, TaskData = tasks });
        Assert.True(Data.CountRed(GreatAdventurePageEnum.GreatAdventureTaskPage));
        Assert.Equal(1u, Assert.Single(Data.DayTasks).TaskID);
    }

    private void EnterWith(Action<PracticeServer.Player> gift)
    {
        Enter();
        AwaitSeasonOf(ResDef.ActivityType.ACTIVITY_TYPE_JIANG_HU_ADVENTURE);
        OnServer(player =>
        {
            player.Role.Base.Level = 20;
            gift(player);
        });
        Settle();
    }
}
