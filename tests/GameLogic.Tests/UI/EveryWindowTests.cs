using Engine;
using Q9Game;

namespace GameLogic.Tests.UI;

/// <summary>
/// Every window there is opens on its template, shows, updates, lies higher, hides and closes without an error. What one
/// needs to be told when it opens stands in <see cref="WindowSamples"/>.
/// </summary>
public class EveryWindowTests : SampleTest
{
    private readonly List<string> m_faults = [];
    private SampleGame? m_game;

    [Fact]
    public void Opens_and_closes()
    {
        m_game = Begin();
        foreach (var type in Windows)
        {
            Live(type, static () => { });
            using var loading = new SlowLoading();
            Live(type, () =>
            {
                if (!Mgr.GetUIWindowByType(type.Name)!.IsInLoading) m_faults.Add($"{type.Name} doesn't wait for what it needs");
                Frame();
                loading.Finish();
                Frame();
            });
        }

        Assert.True(m_faults.Count == 0, string.Join('\n', m_faults));
    }

    private void Live(Type type, Action load)
    {
        Guard.Run(type, WindowSamples.Open);
        load();
        m_game!.Settle();
        if (Mgr.GetUIWindowByType(type.Name) is not { IsCreated: true } window)
        {
            m_faults.Add($"{type.Name} doesn't open");
            return;
        }

        Frame();
        window.SortingOrder += UIWindowStack.OrderStep;
        window.Show(false);
        Frame();
        window.Show(true);
        Frame(0.5f);
        window.Close();
        Frame();
        if (Mgr.GetUIWindowByType(type.Name) is not null) m_faults.Add($"{type.Name} stays");
        if (Mgr.CanvasTrans!.Children.ToArray().Any(child => child.SceneObject.Name == type.Name)) m_faults.Add($"{type.Name} leaves its objects");
        m_faults.AddRange(Errors.Select(error => $"{type.Name}: {error}"));
        Errors.Clear();
    }
}
