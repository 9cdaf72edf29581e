/*
 * Checks what the home screen shows after levels are won: the marks on the level list, and the
 * windows for new chapters and functions. Win feeds level data to the client as a server message
 * would and raises the change event; Frames then drives UnlockUIController, which queues the
 * windows and opens them one by one. That controller and the function manager are singletons, so
 * tests that depend on their queue or list log out and initialise them first.
 */
using Engine;
using GameLogic.Tests.UI;
using net;
using Q9Game;
using ResDef;

namespace GameLogic.Tests.MainHall;

/// <summary>What the home screen tells a player who comes back from a level.</summary>
public sealed class HomeNewsTests : WindowTest
{
    private readonly PlayerData m_player = new() { Level = 1 };

    /// <summary>
    /// xUnit creates the class anew for each test case, so each starts with a fresh level 1 player
    /// in the shared data centre.
    /// </summary>
    public HomeNewsTests() => DataCenterSys.Instance.m_curPlayerData = m_player;

    [Fact]
    public void Marks_levels_as_won_next_and_closed()
    {
        Win(101);
        var page = Open<GameMainUI>().GetChildPage(GameMainButton.BtnChallenge)!.FindChild("TopLayer/sheet")!;
        GameEvent.Get<ILevelUI>().OnSelectChapter(101, LevelDifficultType.DifficultNormal, ChapterType.CHAPTER_TYPE_NORMAL);

        var content = page.Find("m_goSectionScrollView/Viewport/m_rectStages/m_tfSectionContent")!;
        var marks = content.Children.Where(static mark => mark.SceneObject.ActiveSelf).ToList();
        string[] looks = ["m_goOpen", "m_goClose", "m_goLock", "m_goSelect"];
        // With 101 won, the chapter shows three marks: the won level, the next one, which is also
        // selected, and one still locked.
        Assert.Equal(["m_goOpen", "m_goClose m_goSelect", "m_goClose m_goLock"], marks.Select(LookOf));
        Assert.Equal(G.R(TextDefine.ID_LABEL_LEVEL_OPEN, 1, 2), page.Find("m_textState")!.SceneObject.Get<ZorText>()!.Text);

        string LookOf(Transform mark) => string.Join(' ', looks.Where(look => mark.FindActive(look) is not null));
    }

    [Fact]
    public void Shows_a_chapter_and_functions_once_they_have_opened_while_playing()
    {
        UnlockUIController.Instance.OnRoleLogout();
        Assert.True(UnlockUIController.Instance.OnInit());
        FuncOpenMgr.Instance.OnRoleLogout();
        // An empty list sets the baseline; the pet function sent later can then be recognised as
        // newly opened.
        FuncOpenMgr.Instance.CheckOpenList(Functions());
        Win(101, 102);
        Open<GameMainUI>();
        Frames();
        Assert.Null(Mgr.GetWindow<UnlockNewChapterUI>());

        // The third win makes Win send a fourth level, which belongs to the next chapter, so that
        // chapter is news.
        Win(101, 102, 103);
        FuncOpenMgr.Instance.CheckOpenList(Functions(FuncType.FUNC_TYPE_PET));
        Frames();
        Assert.NotNull(Mgr.GetWindow<UnlockNewChapterUI>());
        // Both pieces of news are due, but the function has to wait until the chapter's window is
        // closed.
        Assert.Null(Mgr.GetWindow<FuncOpenUI>());

        Mgr.CloseWindow<UnlockNewChapterUI>();
        Frames();
        Assert.NotNull(Mgr.GetWindow<FuncOpenUI>());
    }

    [Fact]
    public void Keeps_the_news_for_who_is_led_back_to_a_page_after_his_battle()
    {
        UnlockUIController.Instance.OnRoleLogout();
        Assert.True(UnlockUIController.Instance.OnInit());
        Win(101, 102);
        // The chapter opens while no home screen exists. The news must survive these frames and
        // the repeated data below until the home screen reports that it is shown.
        Win(101, 102, 103);
        Frames();

        // A line that breaks on the way, or midnight, tells it once more.
        Win(101, 102, 103);
        Frames();

        Mgr.ShowWindowAsync<GameMainUI>(static _ =>
        {
            GameEvent.Get<ICommUI>().MainUIShowed();
            // Jumping to a page at once, in the same callback, must not swallow the news.
            GameMainUIController.GoToPage(GameMainButton.BtnChallenge);
        });
        Frames();
        Assert.NotNull(Mgr.GetWindow<UnlockNewChapterUI>());
    }

    [Fact]
    public void Opens_all_that_is_due_one_after_another_wherever_the_player_is()
    {
        var queue = UnlockUIController.Instance;
        queue.OnRoleLogout();
        Assert.True(queue.OnInit());
        UnlockProgress[] steps = [new Step<CommonRuleUI>(), new Step<AgeTipsUI>()];
        queue.Steps.AddRange(steps);
        Mgr.ShowWindowAsync<GameMainUI>(static _ =>
        {
            GameEvent.Get<ICommUI>().MainUIShowed();
            Mgr.ShowWindow<LanguageUI>();
        });
        Frames();
        Assert.Equal((true, false), (Mgr.GetWindow<CommonRuleUI>() is not null, Mgr.GetWindow<AgeTipsUI>() is not null));
        Mgr.CloseWindow<CommonRuleUI>();
        Frames();
        // Removed before the last assert, so that a failure there doesn't leave these steps in the
        // shared queue.
        queue.Steps.RemoveAll(steps.Contains);
        Assert.NotNull(Mgr.GetWindow<AgeTipsUI>());
    }

    private static CSGuideFuncOpenedRes Functions(params uint[] types) => new() { FuncOpenedCnt = types.Length, FuncOpenedList = types };

    private static CSGuideFuncOpenedRes Functions(FuncType type) => Functions((uint)type);

    private static T Open<T>() where T : UIWindow, new()
    {
        Mgr.ShowWindowAsync<T>();
        Frames();
        return Mgr.GetWindow<T>()!;
    }

    /// <summary>
    /// The controller is updated by hand before each frame. Five rounds give windows that load
    /// asynchronously, and the steps queued behind them, time to appear.
    /// </summary>
    private static void Frames()
    {
        for (var i = 0; i < 5; i++)
        {
            UnlockUIController.Instance.OnUpdate();
            Frame();
        }
    }

    /// <summary>As the server tells it: what is won, and the level after it.</summary>
    private void Win(params uint[] won)
    {
        var levels = new[] { 1, 2 }.SelectMany(static id => LevelCfgMgr.Instance.GetLevelCfgs(id)!);
        // Only the number of wins decides what is open, so the won IDs should be the first ones in
        // table order. Win(101, 102) sends three levels, the last with a count of 0.
        var open = levels.Take(won.Length + 1).GroupBy(static level => level.ChapterID).ToList();
        m_player.LevelData.InitData(new()
        {
            UnlockCount = open.Count,
            UnlockList = [.. open.Select(chapter => new CSUnLockChapterInfo
            {
                ChapterID = chapter.Key,
                UnlockLevelCnt = chapter.Count(),
                UnlockLevelList = [.. chapter.Select(Entry)],
            })],
        });
        GameEvent.Get<IActorLogicEvent>().OnMainPlayerLevelDataChange();

        CSUnlockLevelEntry Entry(LevelBaseConfig level) =>
            new() { LevelID = (int)level.LevelID, FinLevelCnt = won.Contains(level.LevelID) ? 1 : 0 };
    }

    private sealed class Step<T> : UnlockProgress where T : UIWindow, new()
    {
        /// <summary>
        /// Does no more than open its window; closing that window is what lets the queue go on.
        /// </summary>
        public override void StartProgress() => Mgr.ShowWindow<T>();
    }
}
