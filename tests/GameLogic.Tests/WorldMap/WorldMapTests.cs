/*
 * Tests the town map and its tasks against the practice server: walking, other visitors, titles,
 * thieves and the order of tasks. Tests that need the hero on the map begin with EnterMap, which
 * returns once the server's map has replaced the offline one. Walking is driven by RunMovement,
 * while Until and Settle wait for the server's answers.
 */
using System.Numerics;
using Engine;
using GameLogic.Tests.Session;
using net;
using PracticeServer;
using Q9Game;

namespace GameLogic.Tests.WorldMap;

public class WorldMapTests : SessionTest
{
    private static JiangHuSys Map => JiangHuSys.Instance;

    private static JiangHuActor Hero => Map.JiangHuActorMgr.GetHostActor()!;

    /// <summary>
    /// The floor is 100 by 100, and a walk beyond it stops where its line meets the edge. From (90,
    /// 50) to (160, 120) both coordinates grow alike, so x reaches 100 when y is 60.
    /// </summary>
    [Theory]
    [InlineData(10, 10, 100, 0, 100, 0)]
    [InlineData(10, 10, -60, 10, 0, 10)]
    [InlineData(90, 50, 160, 120, 100, 60)]
    [InlineData(95, 95, 165, 165, 100, 100)]
    [InlineData(0, 40, -70, 40, 0, 40)]
    public void A_walk_ends_at_the_edge_of_the_floor(float x, float y, float toX, float toY, float endX, float endY) =>
        Assert.True(JiangHuMapUtils.IsSamePlace(new(endX, endY), JiangHuMapUtils.GetCanReachPos(new(x, y), new(toX, toY), new(100, 100))));

    [Fact]
    public void Manual_movement_cancels_the_heros_current_target()
    {
        EnterMap();
        var (arrivals, start) = (0, Hero.GetActorPos());
        // This target lies far to the left and the push that follows goes right, so a walk that
        // wasn't cancelled would show in the final place.
        Map.HostActorStartMoveToTargetPos(new(-1000, 0), () => arrivals++);
        Map.HostActorStartMove(Vector2.UnitX);
        RunMovement();
        Assert.Equal(0, arrivals);
        Assert.InRange(Vector2.Distance(start + new Vector2(70, 0), Hero.GetActorPos()), 0, 0.1f);

        // The same walk, now undisturbed, must arrive. This proves that the callback works, and so
        // that the 0 above means a cancelled walk.
        Map.HostActorStartMoveToTargetPos(new(-1000, 0), () => arrivals++);
        RunMovement();
        Settle();
        Assert.Equal(1, arrivals);
        // The server must have followed the walk to the very same place.
        OnServer(static player => Assert.Equal(Hero.GetActorPos(), player.Server.WorldMap.FindVisitor(player)!.Place));
    }

    [Fact]
    public void Other_players_appear_walk_and_disappear()
    {
        EnterMap();
        var other = new PracticeServer.Visitor(9999, Server.Bots[0], null) { Place = new(100, 100) };
        OnServer(player => player.Server.WorldMap.ShowToOthers(other));
        Until(() => Map.JiangHuActorMgr.GetAroundActor(other.Gid) is not null, "him to come");
        var seen = Map.JiangHuActorMgr.GetAroundActor(other.Gid)!;
        // The goal lies below the floor. He ends at (200, 0): y is held at the edge and x is kept.
        OnServer(player => player.Server.WorldMap.MoveVisitor(other, new(200, -50)));
        Until(() => seen.IsMoving, "him to set off");
        RunMovement();
        Assert.Equal(new(200, 0), seen.GetActorPos());
        Assert.Equal([Hero], Map.JiangHuActorMgr.GetShownActors(0, false));

        OnServer(player => player.Server.WorldMap.RemoveVisitor(other));
        Until(() => Map.JiangHuActorMgr.GetAroundActor(other.Gid) is null, "him to go");
    }

    [Fact]
    public void The_number_of_shown_players_is_limited_by_the_settings()
    {
        // Counts the hero too, who has the first place in the list.
        const int some = 9;
        EnterMap();
        OnServer(static player => Array.ForEach(Server.Bots, bot => player.Server.WorldMap.ShowToOthers(new((uint)bot.Base.RoleID, bot, null))));
        Settle();
        var actors = Map.JiangHuActorMgr;
        Assert.Equal((some, Hero), (actors.ShownActors.Count, actors.ShownActors[0]));
        // A place that falls free stays empty, leaving 8, until UpdateShownActors fills it with
        // somebody who wasn't shown before.
        actors.ExitOneActor(actors.ShownActors[^1].GetGuid());
        Assert.Equal(some - 1, actors.ShownActors.Count);
        actors.UpdateShownActors();
        Assert.Equal(some, actors.ShownActors.Count);
    }

    /// <summary>More townsfolk are about than are shown.</summary>
    [Fact]
    public void Another_player_is_shown_each_time_he_comes()
    {
        const int visits = 12;
        EnterMap();
        var other = new PracticeServer.Player(null!, Server);
        OnServer(_ => other.Enter(Server.Bots[0]));
        // Each round adds him, shows him and removes him again, so that he comes as a newcomer
        // every time and must find a place among the shown.
        for (var i = 0; i < visits; i++)
        {
            OnServer(_ => Server.WorldMap.ShowToOthers(Server.WorldMap.AddPlayer(other)));
            Assert.Contains(Map.JiangHuActorMgr.ShownActors, static actor => actor.GetActorData().RoleID == Server.Bots[0].Base.RoleID);
            OnServer(_ => Server.WorldMap.RemoveVisitor(Server.WorldMap.FindVisitor(other)!));
        }
    }

    [Fact]
    public void A_title_is_shown_over_the_hero_at_once()
    {
        const uint title = 2;
        EnterMap();
        // The title is granted first, so that the hero owns what he then asks to wear.
        OnServer(static player => player.Role.Get<PracticeServer.Looks>().Titles[title] = 1);
        Client.SendRequest<CSTitleWearReq, CSTitleWearRes>(static req => req.TitleID = title);
        Settle();
        Assert.Equal(title, Hero.GetActorData().Record.RoleData.TitleID);
    }

    [Fact]
    public void Two_thieves_can_be_chased_at_the_same_time()
    {
        EnterMap();
        OnServer(static player => player.GrowTo(20));
        // The log window only serves as an owner for the page, which is placed on the canvas.
        var page = Mgr.ShowWindow<LogUI>()!.CreateWidgetByType<JiangHuMapActorPage>(Mgr.CanvasTrans!);
        var buttons = page.gameObject.GetAllInChildren<Button>(true);
        // A thief's button is known by its parent node, which bears the name of the widget's
        // class.
        Button[] thieves = [.. buttons.Where(static button => button.Transform.Parent!.SceneObject.Name == nameof(JiangHuUIThiefWidget))];

        // The first and the fourth are pickpockets, who are never quick enough.
        thieves[0].Clicked.Raise();
        // Only half a second passes between the taps, so that the second chase starts during the
        // first.
        Step(0.5f);
        thieves[3].Clicked.Raise();
        Until(static () => JiangHuThiefDataMgr.Instance.GetPrisonList().Length == 2, "both to be caught");
    }

    [Fact]
    public void Tasks_must_be_done_in_order_and_are_rewarded_once()
    {
        const uint story = 27001, message = 27002;
        Enter();
        OnServer(static player => player.GrowTo(7));
        Settle();
        var (tasks, net, gold) = (JiangHuTaskDataMgr.Instance, JiangHuTaskNetMgr.Instance, Gold());
        // Neither request may work yet: the first wants the reward of a task that isn't done, the
        // second completes a task before its turn. The story task must stay current and open.
        net.OnDrawJiangHuTaskBootyReq(story);
        net.OnCompleteJiangHuTaskReq(message);
        Settle();
        Assert.Equal((story, false), (tasks.CurTask!.Id, tasks.CurTask.IsComplete));

        net.OnCompleteJiangHuTaskReq(story);
        // Drawn twice on purpose: gold must rise by 800 just once.
        net.OnDrawJiangHuTaskBootyReq(story);
        net.OnDrawJiangHuTaskBootyReq(story);
        Settle();
        Assert.Equal((message, gold + 800), (tasks.CurTask!.Id, Gold()));

        static uint Gold() => Center.m_curPlayerData!.GetMoney(ResDef.CurrencyType.CURRENCY_GOLD);
    }

    [Fact]
    public void The_shopping_task_is_done_in_the_shop_to_which_it_leads()
    {
        const uint story = 27001, shopping = 27004, goods = 28101;
        Enter();
        OnServer(static player =>
        {
            player.GrowTo(7);
            player.Give(Prize.Diamond(100));
            player.Give(ResDef.CurrencyType.CURRENCY_JIANGHU_SCORE, 100);
        });
        var (tasks, net) = (JiangHuTaskDataMgr.Instance, JiangHuTaskNetMgr.Instance);
        net.OnCompleteJiangHuTaskReq(story);
        // Goes through tasks 27001 to 27003. The first was completed above, the next two are
        // completed by the quick request, and drawing each reward leads on to the following task.
        // 27004 is then current and still open.
        for (var task = story; task < shopping; task++)
        {
            if (task > story)
                net.OnQuickCompleteJiangHuTaskReq(task);

            net.OnDrawJiangHuTaskBootyReq(task);
        }

        Settle();
        Assert.Equal((shopping, false), (tasks.CurTask!.Id, tasks.CurTask.IsComplete));
        // No request to complete the task is sent; the purchase alone must do it.
        ShopNetMsgMgr.Instance.ExchangeShopBuyReq(goods, ResDef.ExchangeShopType.EXCHANGE_SHOP_JIANGHU_REWARD, 1);
        Settle();
        Assert.True(tasks.CurTask.IsComplete);
    }

    public override void Dispose()
    {
        // The map is a single instance that outlives the test, so the hero leaves it before the
        // session is taken down.
        Map.OnRoleLogout();
        base.Dispose();
    }

    /// <summary>
    /// Moves the actors by 50 steps of 0.1 seconds, 5 seconds in all, without running frames or the
    /// server in between.
    /// </summary>
    private static void RunMovement()
    {
        for (var i = 0; i < 50; i++)
            Map.JiangHuActorMgr.OnUpdate(0.1f);
    }

    private void EnterMap()
    {
        // Heroes of earlier tests may still be there. They would take this one's place.
        Until(static () => Server.WorldMap.Visitors.Count == 0, "the map to be empty");
        Enter();
        Map.EnterJiangHuMapUI();
        // Right after entry the map is still the offline one. Tests act on the server's visitors,
        // so they must not go on before the switch to online.
        Assert.Equal(JiangHuNetMode.OFFLINE, Map.GetNetMode());
        Assert.NotNull(Hero);
        Until(static () => Map.GetNetMode() == JiangHuNetMode.ONLINE, "the server's map");
    }
}
