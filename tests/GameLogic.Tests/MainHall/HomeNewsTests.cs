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
        FuncOpenMgr.Instance.CheckOpenList(Functions());
        Win(101, 102);
        Open<GameMainUI>();
        Frames();
        Assert.Null(Mgr.GetWindow<UnlockNewChapterUI>());

        Win(101, 102, 103);
        FuncOpenMgr.Instance.CheckOpenList(Functions(FuncType.FUNC_TYPE_PET));
        Frames();
        Assert.NotNull(Mgr.GetWindow<UnlockNewChapterUI>());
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
        Win(101, 102, 103);
        Frames();

        // A line that breaks on the way, or midnight, tells it once more.
        Win(101, 102, 103);
        Frames();

        Mgr.ShowWindowAsync<GameMainUI>(static _ =>
        {
            GameEvent.Get<ICommUI>().MainUIShowed();
            GameMainUIController.GoToPage(GameMainButton.BtnChallenge);
        });
        Frames();
        Assert.NotNull(Mgr.GetWindow<UnlockNewChapterUI>());
    }

    /// <summary>The loading screen still covers the home when the hero arrives there.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Offers_something_to_who_looks_at_nothing_else(bool isFree)
    {
        var (queue, offer) = (UnlockUIController.Instance, new Step<CommonRuleUI>(isOffer: true));
        queue.OnRoleLogout();
        Assert.True(queue.OnInit());
        queue.Steps.Add(offer);
        Mgr.ShowWindow<LoadingUI>();
        Mgr.ShowWindowAsync<GameMainUI>(_ =>
        {
            GameEvent.Get<ICommUI>().MainUIShowed();
            if (!isFree) Mgr.ShowWindow<LanguageUI>();
        });
        Frames();
        queue.Steps.Remove(offer);
        Assert.Equal(isFree, Mgr.GetWindow<CommonRuleUI>() is not null);
    }

    [Fact]
    public void Makes_one_offer_and_still_tells_its_news()
    {
        var queue = UnlockUIController.Instance;
        queue.OnRoleLogout();
        Assert.True(queue.OnInit());
        UnlockProgress[] steps = [new Step<CommonRuleUI>(isOffer: true), new Step<LanguageUI>(isOffer: true), new Step<UnlockNewChapterUI>(isOffer: false)];
        queue.Steps.AddRange(steps);
        Mgr.ShowWindowAsync<GameMainUI>(static _ => GameEvent.Get<ICommUI>().MainUIShowed());
        Frames();
        Mgr.CloseWindow<CommonRuleUI>();
        Frames();
        queue.Steps.RemoveAll(steps.Contains);
        Assert.Equal((false, true), (Mgr.GetWindow<LanguageUI>() is not null, Mgr.GetWindow<UnlockNewChapterUI>() is not null));
    }

    private static CSGuideFuncOpenedRes Functions(params uint[] types) => new() { FuncOpenedCnt = types.Length, FuncOpenedList = types };

    private static CSGuideFuncOpenedRes Functions(FuncType type) => Functions((uint)type);

    private static T Open<T>() where T : UIWindow, new()
    {
        Mgr.ShowWindowAsync<T>();
        Frames();
        return Mgr.GetWindow<T>()!;
    }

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

    private sealed class Step<T>(bool isOffer) : UnlockProgress where T : UIWindow, new()
    {
        public override bool IsOffer => isOffer;

        public override bool IsPatient => true;

        public override void StartProgress() => Mgr.ShowWindow<T>();
    }
}
