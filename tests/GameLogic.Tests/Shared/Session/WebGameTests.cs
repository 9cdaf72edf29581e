/*
 * Checks that the story waits until the web game ends. A handler registered before the client's
 * own ones puts the page into the role login reply, and a fake web view records the page and the
 * callback that the client passes. The test then calls that callback itself, which ends the web
 * game.
 */
using net;
using Q9Game;

namespace GameLogic.Tests.Session;

/// <summary>Tests the web game that some channels show to new players. Its address is added to the practice server's login reply.</summary>
public sealed class WebGameTests() : SessionTest(onPrepared: AddPage)
{
    private const string c_page = "https://example.com/game";

    public override void Dispose()
    {
        // The registration is static and would otherwise outlast this test.
        DWebView.RegistImp(null!);
        base.Dispose();
    }

    [Fact]
    public void The_story_starts_after_the_web_game()
    {
        var view = new WebView();
        DWebView.RegistImp(view);
        Enter();
        Until(() => view.Page == c_page, "the page");
        Settle();
        // Settling first gives a story that starts too early the chance to appear.
        Assert.Null(Mgr.GetWindow<PlotUI>());

        view.End!("");
        Until(static () => Mgr.GetWindow<PlotUI>() is not null, "the story");
        Assert.Null(view.Page);
    }

    /// <summary>
    /// Relies on running before the client's handlers, which then see the changed reply.
    /// </summary>
    private static void AddPage() => GameClient.Instance.Listen<CSRoleLoginRes>(static res =>
    {
        res.RoleData.HaveH5GameData = 1;
        res.RoleData.H5GameData = new() { Url = c_page };
        PlotDataMgr.Instance.IsNewRoleNeedWatchPlot = true;
    });

    private sealed class WebView : IWebView
    {
        public string? Page { get; private set; }

        public Action<string>? End { get; private set; }

        public void OpenH5GameWebView(string url, Action<string> callback)
        {
            Page = url;
            End = callback;
        }

        public void CloseWebView() => Page = null;

        /// <summary>
        /// The test expects no call of this or the following methods, so they throw.
        /// </summary>
        public void OpenWebView(int x, int y, int width, int height, string url) => throw new NotSupportedException();

        public void OpenWebView(string url) => throw new NotSupportedException();

        public void HideWebView() => throw new NotSupportedException();

        public void ShowWebView() => throw new NotSupportedException();
    }
}
