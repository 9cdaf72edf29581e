using Engine;

namespace Q9Game;

/// <summary>A window and its red dots.</summary>
/// <param name="m_redNoteType">The window's class.</param>
/// <param name="m_param">The number of red dots that it shows.</param>
public sealed record RedNoteStateData(string m_redNoteType, ulong m_param, bool m_state);

/// <summary>Lists the open windows with their numbers of red dots, for the <see cref="DebugInspector"/>.</summary>
public sealed class RedNoteDebugBehaviour : Component
{
    public List<RedNoteStateData> listRedNoteData { get; } = [];

    public void Refresh()
    {
        listRedNoteData.Clear();
        foreach (var window in UISys.Mgr.GetAllWindowList().Where(static window => window.IsCreated))
        {
            var count = CountDots(window.gameObject);
            listRedNoteData.Add(new(window.GetType().Name, (ulong)count, count > 0));
        }
    }

    private static int CountDots(SceneObject node) =>
        !node.ActiveInHierarchy ? 0
        : node.Get<Image>()?.Sprite?.Name == "red_dot" ? 1
        : node.Transform.Children.ToArray().Sum(static child => CountDots(child.SceneObject));
}
