/*
 * Brings the client into a state where closing a window would lose something, then tries each way
 * of closing it. GoHome enters the game, OpenWithLoss prepares the loss and returns the window,
 * and TryClose performs one way. Each question is closed without an answer, so the same window can
 * serve for the next way.
 */
using Engine;
using GameLogic.Tests.Session;
using PracticeServer;
using Q9Game;
using ResDef;

namespace GameLogic.Tests.UI;

/// <summary>Tests windows that ask before they close, because the player would lose something.</summary>
public sealed class ClosingQuestionTests : SessionTest
{
    /// <summary>
    /// Escape is a key press; the others are names of nodes with a button.
    /// </summary>
    private static readonly string[] s_ways = ["Escape", "ModalSprite", "m_btnClose", "m_btnCloseScreen"];

    /// <summary>
    /// The second value is how many of the ways exist in that window. It is counted down to zero,
    /// so a missing button fails the test as well as an extra one.
    /// </summary>
    [Theory]
    [InlineData("lineup", 2)]
    [InlineData("search", 3)]
    [InlineData("team", 2)]
    public void Every_way_to_close_a_window_asks_before_something_is_lost(string loss, int ways)
    {
        GoHome();
        var window = OpenWithLoss(loss);
        Until(() => Mgr.GetSeenTopWindow() == window, "the window");
        foreach (var way in s_ways)
        {
            if (!TryClose(window, way))
                continue;

            ways--;
            var question = Mgr.GetSeenTopWindow();
            Assert.True(question is ButtonTipTitleConfirmUI or LineupUnitChangeUI, $"{loss} by {way}: {question}");
            // The window must still be alive beneath the question.
            Assert.True(window.IsCreated && !window.IsFreed);
            question.Close();
        }

        Assert.Equal(0, ways);
        Assert.Empty(Errors);
    }

    private void GoHome()
    {
        Enter();
        GameEvent.Get<ICommUI>().CloseLoadingUI();
        Mgr.ShowWindow<GameMainUI>();
        OnServer(static player => player.GrowTo(27));
    }

    /// <summary>
    /// Returns false if the window has no active or inactive button of that name, and such a way
    /// isn't counted. Otherwise a frame runs, so that the question can appear.
    /// </summary>
    private static bool TryClose(UIWindow window, string way)
    {
        if (way == "Escape")
            LoginSys.Instance.BackBtnOnClick();
        else if (window.gameObject.GetAllInChildren<Button>().FirstOrDefault(button => button.SceneObject.Name == way) is { } button)
            button.Clicked.Raise();
        else
            return false;

        Frame();
        return true;
    }

    private UIWindow OpenWithLoss(string loss)
    {
        switch (loss)
        {
            case "lineup":
                // The slots are changed only on the server. Saving the unchanged lineup makes the
                // client exchange data with it, and the wait ends once the fourth slot, index 3,
                // is unlocked in the client's copy.
                OnServer(static player => player.Role.Get<MartialHallRecord>().Slots.UnionWith([4, 5, 6]));
                WuGuanDataMgr.Mode.Roster.Save(WuGuanDataMgr.Mode.Roster.Current, static () => { });
                Until(static () => WuGuanDataMgr.Mode.Roster.Saved[3].IsUnLock, "the lineup with more slots");
                var lineup = Mgr.ShowWindow<WuGuanBattleUnitUI>()!;
                lineup.transform.FindActive("m_btnGoBattle")!.Get<Button>()!.Clicked.Raise();
                return lineup;
            case "search":
                BountyNetMgr.Instance.StartMatchReq(BountyDataMgr.Instance.OpenBounty!.LevelID);
                // A search must be running, because that is what closing would lose.
                Until(BountyDataMgr.Instance.IsMatching, "the search");
                return Mgr.ShowWindow<BountyMainUI>()!;
            default:
                var window = Mgr.ShowWindow<ExperienceHellUI>()!;
                var chapter = LevelCfgMgr.Instance.GetChaptersByType((int)ChapterType.CHAPTER_TYPE_TEAM_BOSS)[0];
                var level = LevelCfgMgr.Instance.GetLevelBaseCfgByChapterID(chapter.ChapterID)!.LevelID;
                // The window is opened before the invitation, and it is returned only once the
                // client is in a team with the invited bot.
                TeamNetMsgMgr.Instance.OneInviteAllFriendBattleReq([(Bots.FirstId + 19, (uint)Center.DirMgr.LoginWorldId)], level, 1);
                Until(TeamSys.Instance.IsInTeam, "a mate");
                return window;
        }
    }
}
