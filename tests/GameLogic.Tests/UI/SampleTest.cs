/*
 * Base for tests that run windows in a SampleGame. A test calls Begin once, which ties the game to
 * this class's Frame and to the inherited Errors list. Dispose ends the game while the base still
 * listens to the log.
 */
using Engine;
using Q9Game;

namespace GameLogic.Tests.UI;

/// <summary>Shows windows in the <see cref="SampleGame"/>.</summary>
public abstract class SampleTest : UITest
{
    /// <summary>The game opens and closes them itself.</summary>
    private static readonly Type[] s_own = [typeof(GameMainUI), typeof(WaitingUI)];

    private SampleGame? m_game;

    protected static IEnumerable<Type> Windows =>
        typeof(UIWindow).Assembly.GetTypes().Where(static type => type.IsSubclassOf(typeof(UIWindow)) && !type.IsAbstract && !s_own.Contains(type));

    public override void Dispose()
    {
        m_game?.Dispose();
        base.Dispose();
    }

    /// <param name="language">"en" or another; empty is Chinese.</param>
    protected SampleGame Begin(string language = "") => m_game = new(language, Frame, Errors);

    /// <summary>
    /// Hides the base's Frame so that each step also updates the game, after the engine.
    /// </summary>
    protected static new void Frame(float seconds = 0.1f)
    {
        EngineLoop.Step(seconds);
        SampleGame.Update();
    }

    /// <summary>And not the chosen one.</summary>
    protected static bool IsTab(Selectable control) =>
        control is Toggle { IsOn: false, Group: not null }
        || (control is Button && control.Transform.Find("NoSelectNode") is { SceneObject.ActiveInHierarchy: true });

    /// <summary>
    /// The index among the siblings tells apart nodes of the same name; a node without a parent
    /// fails.
    /// </summary>
    protected static string NameOf(Transform node) =>
        $"{node.Parent!.SceneObject.Name}/{node.SceneObject.Name} {Array.IndexOf(node.Parent.Children.ToArray(), node)}";
}
