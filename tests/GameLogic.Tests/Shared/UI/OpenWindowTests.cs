using System.Numerics;
using System.Text.RegularExpressions;
using Engine;
using PracticeServer;
using Q9Game;
using ResDef;
using ServerBag = PracticeServer.Bag;

namespace GameLogic.Tests.UI;

/// <summary>
/// Clicks every button of every window for a hero who can pay. When something was claimed or bought, the open window must show the same texts, red dots
/// and grey buttons as when it is opened again.
/// </summary>
public partial class OpenWindowTests : SampleTest
{
    private const int c_questions = 3, c_mostWindows = 6;

    /// <summary>Frames until all animations have ended. Some windows have long ones.</summary>
    private const int c_frames = 8, c_longFrames = 200;

    /// <summary>Buttons that only close the window or log out.</summary>
    private static readonly string[] s_closeButtons = ["m_btnClose", "m_btnBack", "m_btnCloseScreen", "ModalSprite", "m_btnLogout"];

    private static readonly string[] s_confirmButtons = ["btn2", "btnOK", "m_btnSure", "m_btnBuy", "m_btnUse", "m_btnOK"];

    /// <summary>Nodes with random content: the scratch card's symbols and the firework's greeting.</summary>
    private static readonly string[] s_random = ["m_symbols", "m_textGreeting"];

    private static readonly Type[] s_exempt =
    [
        // Windows before the login and without a connection.
        typeof(MainLoginUI), typeof(ServerSelectorUI), typeof(InputRoleNameUI), typeof(Tip_NetDisconn),

        // Windows that start in another state each time they are opened.
        typeof(EndlessStartSkillUI), typeof(MenPaiNpcTalkUI), typeof(GodTreeMainUI),
    ];

    private readonly List<string> m_faults = [];
    private SampleGame m_game = null!;
    private string m_belongings = "";

    private static UIWindow? Top => Mgr.GetSortWindowList().LastOrDefault(static window => window is { IsBanner: false } and not WaitingUI);

    [Fact]
    public void An_open_window_shows_the_same_as_a_newly_opened_one()
    {
        m_game = StartGame("en");

        // Whoever stands below his power in the royal battle meets other opponents each time that he opens it.
        m_game.Session.OnServer(static player => player.Role.Get<RoyalBattleRecord>().Standing = 1);
        foreach (var type in Windows.Except(s_exempt).OrderBy(SampleSeasons.FindFestival))
        {
            string[] pages = ["", .. OpenTab(type, "") is { } window ? TabsOf(window).Select(NameOf) : []];
            foreach (var page in pages)
                ClickAllButtons(type, page);
        }

        // A callback that has failed may be the reason why an open window shows something else.
        Assert.True(m_faults.Count == 0, string.Join('\n', m_faults.Concat(Errors)));
    }

    private void ClickAllButtons(Type type, string page)
    {
        if (OpenTab(type, page) is not { } window)
            return;

        var fresh = ReadContent(window);
        foreach (var name in ButtonsOf(window).Select(NameOf).ToArray())
        {
            // Opens the window again if the last click has changed it without a gain.
            if (Mgr.GetUIWindowByType(type.Name) != window || !ReadContent(window).SequenceEqual(fresh))
            {
                if ((window = OpenTab(type, page)) is null)
                    return;

                fresh = ReadContent(window);
            }

            if (ButtonsOf(window).Find(button => NameOf(button) == name) is not { } button)
                continue;

            button.Clicked.Raise();
            Settle();
            ConfirmOrClose(window);
            if (HasGained() && Mgr.GetUIWindowByType(type.Name) == window)
                CompareWithReopened(window, page, name);
        }
    }

    private void CompareWithReopened(UIWindow window, string page, string button)
    {
        Engine.Clock.LongestDelta = float.PositiveInfinity; // Some button has started a battle, which would slow the animations down.
        for (var i = window is DrawUI or FaBaoNewMainUI or WelfareUI ? c_longFrames : c_frames; i > 0; i--)
        {
            Frame(1);
            ConfirmOrClose(window);
            if (Mgr.GetUIWindowByType(window.GetType().Name) != window)
                return;

            // Waits for replies, since the simulated time runs fast enough to cause timeouts.
            if (GameClient.Instance.IsAwaitingReply)
                m_game.Settle();
        }

        var (left, scrolled) = (ReadContent(window), ContentsOf(window).ConvertAll(static content => content.AnchoredPosition));
        if (OpenTab(window.GetType(), page) is not { } again)
            return;

        // A list may open at another row than the player has left it at.
        foreach (var (content, position) in ContentsOf(again).Zip(scrolled))
            content.AnchoredPosition = position;

        Frame();
        var anew = ReadContent(again);
        var (stale, missing) = (Subtract(left, anew), Subtract(anew, left));
        if (stale.Count + missing.Count == 0)
            return;

        m_faults.Add($"{window.GetType().Name} {page}, after {button}: still {string.Join(" | ", stale)}; not {string.Join(" | ", missing)}");
    }

    private bool HasGained()
    {
        var before = m_belongings;
        m_belongings = ListBelongings();
        return m_belongings != before;
    }

    private static List<string> Subtract(List<string> some, List<string> others)
    {
        var left = some.ToList();
        foreach (var other in others)
            left.Remove(other);

        return left;
    }

    /// <summary>Confirms questions and closes other windows that have opened.</summary>
    private void ConfirmOrClose(UIWindow window)
    {
        for (var i = 0; i < c_mostWindows && Top is { } top && top != window && top.SortingOrder >= window.SortingOrder; i++)
        {
            if (i < c_questions && ButtonsOf(top).Find(static button => s_confirmButtons.Contains(button.SceneObject.Name)) is { } yes)
                yes.Clicked.Raise();
            else
                top.Close();

            Settle();
        }
    }

    private UIWindow? OpenTab(Type type, string page)
    {
        LeaveBattle();
        m_game.Show(type);
        RunOpening();
        if (Mgr.GetUIWindowByType(type.Name) is not { IsCreated: true } window)
            return null;

        if (page.Length == 0)
            return window;

        switch (TabsOf(window).Find(tab => NameOf(tab) == page))
        {
            case Toggle toggle: toggle.IsOn = true; break;
            case Button button: button.Clicked.Raise(); break;
        }

        Settle();
        return Mgr.GetUIWindowByType(type.Name);
    }

    /// <summary>Leaves the battle that some button has started. Other windows would open in it, and each frame would take long.</summary>
    private void LeaveBattle()
    {
        if (!BattleSys.Instance.IsInBattle())
            return;

        BattleSys.Instance.LeaveBattle(jumpMain: false);
        m_game.Session.OnServer(static player => player.GiveUpBattle());
    }

    private void Settle()
    {
        Frame();
        m_game.Settle();
        RunOpening();
    }

    /// <summary>Runs frames until opened windows are shown.</summary>
    private static void RunOpening()
    {
        Frame(1);
        Frame();
    }

    private string ListBelongings() => m_game.Session.ReadFromServer(static player => string.Join(
        ' ',
        Enum.GetValues<CurrencyType>().Select(currency => player.Role.Money(currency)).Append((uint)player.Role.Get<ServerBag>().Pieces.Count)
            .Concat(player.Role.Get<ServerBag>().Stacks.Select(static stack => stack.Count))));

    private static string NameOf(Selectable control) => NameOf(control.Transform);

    /// <summary>What the player can scroll.</summary>
    private static List<RectTransform> ContentsOf(UIWindow window) =>
        [.. window.gameObject.GetAllInChildren<ScrollView>().Select(static view => view.Content).OfType<RectTransform>()];

    private static List<Selectable> TabsOf(UIWindow window) => window.gameObject.GetAllInChildren<Selectable>().FindAll(IsTab);

    private static List<Button> ButtonsOf(UIWindow window) =>
    [
        .. window.gameObject.GetAllInChildren<Button>()
            .Where(static button => button.Interactable && !IsTab(button) && !s_closeButtons.Contains(button.SceneObject.Name))
            .GroupBy(static button => button.SceneObject.Name)
            .Select(static alike => alike.MaxBy(static button => ReadContent(button.SceneObject).Any(static line => line.Contains("Red")))!),
    ];

    [GeneratedRegex(@"[\dd ]*\d+ ?: ?\d\d( ?: ?\d\d)?|(\d+[hms]\b ?)+")]
    private static partial Regex Clock();

    /// <summary>Lists keep some rows beyond their view. How many depends on where they were scrolled before.</summary>
    private static bool IsRowBeyondView(SceneObject node) => node.Get<LoopListItem>() is { } row
        && node.GetInParents<ScrollView>() is { Viewport: { } view }
        && !view.Rect.Contains(view.WorldToLocal(row.Rect.Position).AsVector2());

    private static List<string> ReadContent(UIWindow window) => [.. ReadContent(window.gameObject).Order()];

    private static IEnumerable<string> ReadContent(SceneObject node)
    {
        if (!node.ActiveInHierarchy || s_random.Contains(node.Name) || IsRowBeyondView(node))
            yield break;

        var isGrey = node.Get<UIImageEffect>() is { Enabled: true, IsGray: true } || node.Get<Selectable>() is { Interactable: false };
        if (node.Get<Label>() is { Text.Length: > 0 } label)
            yield return $"{node.Name} '{Clock().Replace(label.Text, "")}'";
        else if (isGrey)
            yield return $"{node.Name} grey";
        else if (node.Name.Contains("Red"))
            yield return node.Name;

        foreach (var child in node.Transform.Children.ToArray())
        {
            foreach (var line in ReadContent(child.SceneObject))
                yield return line;
        }
    }
}
