/*
 * Tests the dice adventure's shop, board and tasks through its network and data managers.
 * EnterWithSetup brings a hero into the activity's season with whatever the test needs; requests
 * then go out through Net, and Data is read after Settle.
 */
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
    public void Purchases_unlock_the_next_shop_tier_which_has_a_red_dot_until_it_is_seen()
    {
        EnterWithSetup(static player => player.Give(CurrencyType.CURRENCY_GREAT_ADVENTURE_REEL, 25));
        Net.JhExchangeCommodityReq(20, 1);
        Settle();
        // All 25 reels are still there, so the first exchange was refused and opened nothing.
        Assert.Equal((25u, false), (Data.Reels, Data.GetGreatAdventrueShopItemIsUnlock(2)));

        Net.JhExchangeCommodityReq(10, 2);
        Settle();
        // The second exchange costs 20 of the 25 reels and opens tier 2 but not tier 3, so only
        // tier 2 gets a dot.
        Assert.Equal((5u, true, true, false), (Data.Reels, Data.GetGreatAdventrueShopItemIsUnlock(2), Data.IsTierRed(2), Data.IsTierRed(3)));
        Data.MarkTierSeen(2);
        Assert.False(Data.IsTierRed(2));

        // A logout keeps what he hasn't seen. The next hero hasn't unlocked the tiers.
        ClientSaveData.Instance.GetSaveData<GreatAdventureRedSaveData>().LastChooseIndexs.Add(3);
        Data.OnRoleLogout();
        Assert.True(Data.IsTierRed(3));
        Center.m_curPlayerData!.roleid++;
        Assert.False(Data.IsTierRed(3));
    }

    [Fact]
    public void The_board_has_the_new_position_when_the_move_event_is_raised()
    {
        const uint die = 30101;
        EnterWithSetup(static player => player.Give(Prize.Goods(die)));
        (int Thrown, uint Place) move = default;
        // Reads the position inside the handler, because a check after Settle would also pass if
        // the board were updated later than the event.
        GameEvent.AddListener<List<int>>(IGreatAdventureUI_Event.GreatAdventureMove, values => move = (values.Sum(), Data.Board!.CurStep));
        var start = Data.Board!.CurStep;
        Net.DiceRollReq(1);
        Settle();
        Assert.Equal((uint)(start + move.Thrown), move.Place);
    }

    [Fact]
    public void A_task_chain_shows_its_next_task_after_the_reward()
    {
        EnterWithSetup(static player => player.CountDeed(Deed.KillMonster, 500));
        Assert.Equal([5u, 3u], Data.ShownActTasks.Select(static task => task.TaskID));
        // Claims task 5 twice. The second claim must not move the chain past task 6 or pay more
        // dice.
        for (var i = 0; i < 2; i++)
        {
            Net.GreatAdventureGetTaskAwardReq(5);
            Settle();
        }

        Assert.Equal([3u, 6u], Data.ShownActTasks.Select(static task => task.TaskID));
        Assert.Equal(3u, GreatAdventureDataMgr.Dice);
    }

    [Fact]
    public void An_unknown_task_doesnt_hide_the_red_dot()
    {
        EnterWithSetup(static _ => { });
        // The unknown task comes first, so code that gave up on it would never reach task 1, which
        // causes the red dot.
        net.CSJiangHuTaskEntry[] tasks = [new() { TaskID = 99 }, new() { TaskID = 1, Progress = 1 }];
        Data.UpadateGreatAdventureTaskData(new() { bIsAll = 1, TaskType = 1, TaskData = [.. tasks] });
        Assert.True(Data.CountRed(GreatAdventurePageEnum.GreatAdventureTaskPage));
        // Single also requires that task 99 is left out of the list.
        Assert.Equal(1u, Assert.Single(Data.DayTasks).TaskID);
    }

    /// <summary>
    /// Moves to the season before the gift runs, so that what the gift gives or counts falls within
    /// the activity. The final Settle lets tests read the client's data at once.
    /// </summary>
    private void EnterWithSetup(Action<PracticeServer.Player> gift)
    {
        Enter();
        AdvanceToSeasonOf(ResDef.ActivityType.ACTIVITY_TYPE_JIANG_HU_ADVENTURE);
        OnServer(player =>
        {
            player.Role.Base.Level = 20;
            gift(player);
        });
        Settle();
    }
}
