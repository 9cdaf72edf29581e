/*
 * Checks which windows and marks the home screen shows after a level, and when taps begin to reach
 * it. SetWonLevels hands the client level data in the form of a server push, and RunFrames updates
 * UnlockUIController together with the scene so that queued pop-ups can open. Tests of the queue
 * first log the controller out and initialise it, since it is a singleton that keeps its state
 * between tests. MainUIShowed is the signal that the player is at home, and several tests raise it
 * by hand to choose that moment.
 */
using Engine;
using GameLogic.Tests.UI;
using net;
using Q9Game;
using ResDef;

namespace GameLogic.Tests.MainHall;

/// <summary>Tests what the home screen shows after a level: unlocked chapters and functions, and other pop-ups.</summary>
public sealed class HomePopUpTests : WindowTest
{
    private readonly PlayerData m_player = new() { Level = 1 };

    /// <summary>
    /// The data centre is shared, so the player is replaced before each test; the level data set
    /// later goes into this same object.
    /// </summary>
    public HomePopUpTests() => DataCenterSys.Instance.m_curPlayerData = m_player;

    [Fact]
    public void Levels_are_marked_as_won_next_or_locked()
    {
        SetWonLevels(101);
        // The page is searched from the challenge page's own sheet, and the paths below are
        // relative to it.
        var page = OpenWindow<GameMainUI>().GetChildPage(GameMainButton.BtnChallenge)!.FindChild("TopLayer/sheet/chapter")!;
        GameEvent.Get<ILevelUI>().OnSelectChapter(101, LevelDifficultType.DifficultNormal, ChapterType.CHAPTER_TYPE_NORMAL);

        var content = page.Find("m_goSectionScrollView/Viewport/m_rectStages/m_tfSectionContent")!;
        var marks = content.Children.Where(static mark => mark.SceneObject.ActiveSelf).ToList();
        string[] looks = ["m_goOpen", "m_goClose", "m_goLock", "m_goSelect"];
        // LookOf joins the active parts of a mark in the order of looks, which is why a selected
        // level reads \"m_goClose m_goSelect\" and not the reverse.
        Assert.Equal(["m_goOpen", "m_goClose m_goSelect", "m_goClose m_goLock"], marks.Select(LookOf));

        string LookOf(Transform mark) => string.Join(' ', looks.Where(look => mark.FindActive(look) is not null));
    }

    [Fact]
    public void Who_taps_on_the_loading_screen_clicks_nothing_at_home()
    {
        OpenWindow<GameMainUI>();
        RunFrames();
        // The position has to be taken while the home screen is open, because the button is needed
        // to compute it. The same pixel is then tapped on the loading screen and at home.
        var pixel = InputSimulator.PixelOf((RectTransform)Scene.Find("m_btnhomeChatMsg")!.Transform)!.Value;
        Mgr.CloseWindow<GameMainUI>();
        OpenWindow<LoadingUI>();
        Frame(1);
        Assert.Null(Click());
        OpenWindow<GameMainUI>();
        Mgr.CloseWindow<LoadingUI>();
        // A moment after the loading screen has closed, a tap still does nothing, so a finger that
        // was tapping there opens no window by accident. After one more second the same tap opens
        // the chat.
        Frame(0.2f);
        Assert.Null(Click());
        Frame(1);
        Assert.NotNull(Click());

        ChatUI? Click()
        {
            InputSimulator.Press(pixel);
            InputSimulator.Release(pixel);
            Frame();
            return Mgr.GetWindow<ChatUI>();
        }
    }

    [Fact]
    public void Chapters_and_functions_unlocked_during_play_are_announced()
    {
        UnlockUIController.Instance.OnRoleLogout();
        Assert.True(UnlockUIController.Instance.OnInit());
        FuncOpenMgr.Instance.OnRoleLogout();
        // Tells the manager that nothing is open yet; without this baseline the later list would
        // not count as a change during play.
        FuncOpenMgr.Instance.CheckOpenList(Functions());
        SetWonLevels(101, 102);
        OpenWindow<GameMainUI>();
        RunFrames();
        // Two wins open only the third level of the same chapter, so there is nothing to announce.
        Assert.Null(Mgr.GetWindow<UnlockNewChapterUI>());

        SetWonLevels(101, 102, 103);
        FuncOpenMgr.Instance.CheckOpenList(Functions(FuncType.FUNC_TYPE_PET));
        RunFrames();
        Assert.NotNull(Mgr.GetWindow<UnlockNewChapterUI>());
        // Pop-ups don't overlap: the function's window comes only after the chapter's has been
        // closed.
        Assert.Null(Mgr.GetWindow<FuncOpenUI>());

        Mgr.CloseWindow<UnlockNewChapterUI>();
        RunFrames();
        Assert.NotNull(Mgr.GetWindow<FuncOpenUI>());
    }

    [Fact]
    public void An_unlocked_chapter_is_announced_once_on_the_page_opened_after_the_battle()
    {
        UnlockUIController.Instance.OnRoleLogout();
        Assert.True(UnlockUIController.Instance.OnInit());
        SetWonLevels(101, 102);
        // The two calls differ by level 103, whose win adds the next chapter. As no home screen is
        // open, the announcement has to wait in the queue.
        SetWonLevels(101, 102, 103);
        RunFrames();

        // A reconnection or midnight sends the same data again.
        SetWonLevels(101, 102, 103);
        RunFrames();

        Mgr.ShowWindowAsync<GameMainUI>(static _ =>
        {
            GameEvent.Get<ICommUI>().MainUIShowed();
            GameMainUIController.GoToPage(GameMainButton.BtnChallenge);
        });
        RunFrames();
        Assert.NotNull(Mgr.GetWindow<UnlockNewChapterUI>());
    }

    /// <summary>The server sends it again on each new day, whatever the player is doing.</summary>
    [Fact]
    public void The_special_sale_opens_when_it_arrives_and_on_later_days_when_the_player_comes_home()
    {
        UnlockUIController.Instance.OnRoleLogout();
        Assert.True(UnlockUIController.Instance.OnInit());
        FuncOpenMgr.Instance.OnRoleLogout();
        FuncOpenMgr.Instance.CheckOpenList(Functions(FuncType.FUNC_TYPE_RES_SPECIAL_SALE));
        ActivityDataMgr.Instance.OnActivityOpenConfig(new() { ActivityList = [new() { ActivityType = (int)ActivityType.ACTIVITY_TYPE_RES_SPECIAL_SALE }] });
        // Clears the time of the last automatic showing, so that an earlier test can't make the
        // sale look as if it had been shown today.
        ClientSaveData.Instance.GetSaveData<ActorSaveData>().LastDailyAutoShowTime = 0;
        WelfareDataMgr.Instance.OnRoleLogout();
        OpenWindow<GameMainUI>();
        ComeHome();
        // The function and the activity are open, but without the sale's own data coming home
        // shows nothing.
        Assert.Null(Mgr.GetWindow<SpecialSaleGiftUI>());

        BeginDay(1);
        // On the first day the data arrives while the player is already at home, and the window
        // opens without a new MainUIShowed.
        Assert.NotNull(Mgr.GetWindow<SpecialSaleGiftUI>());

        Mgr.CloseWindow<SpecialSaleGiftUI>();
        BeginDay(2);
        // On the second day the arrival alone opens nothing; the window waits until the player
        // comes home again.
        Assert.Null(Mgr.GetWindow<SpecialSaleGiftUI>());

        ComeHome();
        Assert.NotNull(Mgr.GetWindow<SpecialSaleGiftUI>());

        static void BeginDay(uint day)
        {
            // The clock moves first, so the data that follows is handled as belonging to the new
            // day.
            TimeUtil.SetServerTime(day * TimeUtil.DaySeconds, secsWest: 0);
            WelfareDataMgr.Instance.UpdateSpecialSaleData(new() { ActivitySubID = 1 });
            RunFrames();
        }

        static void ComeHome()
        {
            GameEvent.Get<ICommUI>().MainUIShowed();
            RunFrames();
        }
    }

    [Fact]
    public void Pop_ups_open_one_after_the_other_over_any_window()
    {
        var queue = UnlockUIController.Instance;
        queue.OnRoleLogout();
        Assert.True(queue.OnInit());
        UnlockProgress[] steps = [new Step<CommonRuleUI>(), new Step<AgeTipsUI>()];
        queue.Steps.AddRange(steps);
        Mgr.ShowWindowAsync<GameMainUI>(static _ =>
        {
            GameEvent.Get<ICommUI>().MainUIShowed();
            // Another window lies over the home screen, which must not hold the queue back.
            Mgr.ShowWindow<LanguageUI>();
        });
        RunFrames();
        Assert.Equal((true, false), (Mgr.GetWindow<CommonRuleUI>() is not null, Mgr.GetWindow<AgeTipsUI>() is not null));
        Mgr.CloseWindow<CommonRuleUI>();
        RunFrames();
        // Taken out of the shared queue before the final assert, so that they are gone even if it
        // fails.
        queue.Steps.RemoveAll(steps.Contains);
        Assert.NotNull(Mgr.GetWindow<AgeTipsUI>());
    }

    private static CSGuideFuncOpenedRes Functions(params uint[] types) => new() { FuncOpenedList = [.. types] };

    private static CSGuideFuncOpenedRes Functions(FuncType type) => Functions((uint)type);

    private static T OpenWindow<T>() where T : UIWindow, new()
    {
        Mgr.ShowWindowAsync<T>();
        RunFrames();
        return Mgr.GetWindow<T>()!;
    }

    private static void RunFrames()
    {
        for (var i = 0; i < 5; i++)
        {
            UnlockUIController.Instance.OnUpdate();
            Frame();
        }
    }

    /// <summary>Sets the won levels and unlocks the next one, as the server's push does.</summary>
    private void SetWonLevels(params uint[] won)
    {
        var levels = new[] { 1, 2 }.SelectMany(static id => LevelCfgMgr.Instance.GetLevelCfgs(id)!);
        // Takes the won levels and one more, then groups them by chapter. With three wins the
        // fourth level starts a second group, and this is how a new chapter gets unlocked.
        var open = levels.Take(won.Length + 1).GroupBy(static level => level.ChapterID).ToList();
        m_player.LevelData.InitData(new()
        {
            UnlockList = [.. open.Select(chapter => new CSUnLockChapterInfo
            {
                ChapterID = chapter.Key,
                UnlockLevelList = [.. chapter.Select(Entry)],
            })],
        });
        GameEvent.Get<IActorLogicEvent>().OnMainPlayerLevelDataChange();

        CSUnlockLevelEntry Entry(LevelBaseConfig level) =>
            new() { LevelID = (int)level.LevelID, FinLevelCnt = won.Contains(level.LevelID) ? 1 : 0 };
    }

    private sealed class Step<T> : UnlockProgress where T : UIWindow, new()
    {
        public override void StartProgress() => Mgr.ShowWindow<T>();
    }
}
