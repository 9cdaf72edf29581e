using Engine;
using Q9Game;

namespace GameLogic.Tests.UI;

/// <summary>Base class of tests that show windows in a <see cref="SampleGame"/>.</summary>
public abstract class SampleTest : UITest
{
    /// <summary>Windows that the game opens and closes itself.</summary>
    private static readonly Type[] s_excluded = [typeof(GameMainUI), typeof(WaitingUI)];

    private SampleGame? m_game;

    /// <summary>All windows by name, since the assembly's order depends on the folders.</summary>
    protected static IEnumerable<Type> Windows => typeof(UIWindow).Assembly.GetTypes()
        .Where(static type => type.IsSubclassOf(typeof(UIWindow)) && !type.IsAbstract && !s_excluded.Contains(type))
        .OrderBy(static type => type.Name, StringComparer.Ordinal);

    public override void Dispose()
    {
        m_game?.Dispose();
        base.Dispose();
    }

    /// <param name="language">A language code such as "en"; empty for Chinese.</param>
    protected SampleGame StartGame(string language = "") => m_game = new(language, Frame, Errors);

    protected static new void Frame(float seconds = 0.1f)
    {
        EngineLoop.Step(seconds);
        SampleGame.Update();
    }

    /// <summary>Whether the control is a tab that isn't selected.</summary>
    protected static bool IsTab(Selectable control) =>
        control is Toggle { IsOn: false, Group: not null }
        || (control is Button && control.Transform.Find("NoSelectNode") is { SceneObject.ActiveInHierarchy: true });

    protected static string NameOf(Transform node) =>
        $"{node.Parent!.SceneObject.Name}/{node.SceneObject.Name} {Array.IndexOf(node.Parent.Children.ToArray(), node)}";
}
