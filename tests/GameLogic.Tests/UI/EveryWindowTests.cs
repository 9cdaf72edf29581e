using Engine;
using Q9Game;

namespace GameLogic.Tests.UI;

/// <summary>
/// Every window there is opens on its template, shows, updates, lies higher, hides and closes without an error. What one
/// needs to be told when it opens stands in <see cref="WindowSamples"/>.
/// </summary>
public class EveryWindowTests : WindowTest
{
    public static TheoryData<string> Windows => [.. typeof(UIWindow).Assembly.GetTypes().Where(t => t.IsSubclassOf(typeof(UIWindow)) && !t.IsAbstract).Select(t => t.Name).Order()];

    [Theory]
    [MemberData(nameof(Windows))]
    public void Opens_and_closes(string name)
    {
        Live(name, static () => { });
        using var loading = new SlowLoading();
        Live(name, () =>
        {
            Assert.True(Mgr.GetUIWindowByType(name)!.IsInLoading);
            Frame();
            loading.Finish();
            Frame();
        });
        Assert.Empty(Errors);
    }

    private void Live(string name, Action load)
    {
        Guard.Run(typeof(UIWindow).Assembly.GetType($"Q9Game.{name}", true)!, WindowSamples.Open);
        load();
        Assert.Empty(Errors);
        var window = Mgr.GetUIWindowByType(name);
        Assert.True(window is { IsCreated: true }, $"{name} didn't open");
        Frame();
        window.SortingOrder += UIWindowStack.OrderStep;
        window.Show(false);
        Frame();
        window.Show(true);
        Frame(0.5f);
        window.Close();
        Frame();
        Assert.Null(Mgr.GetUIWindowByType(name));
        Assert.DoesNotContain(name, Mgr.CanvasTrans!.Children.ToArray().Select(c => c.SceneObject.Name));
    }
}
