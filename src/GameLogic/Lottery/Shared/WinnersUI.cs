/*
 * Shows text pairs in a window; the list is copied first, so its count can also decide whether the
 * object for an empty list appears.
 */
using Engine;

namespace Q9Game;

/// <summary>Lists the recent winners and their prizes.</summary>
public sealed class WinnersUI : UIWindow
{
    [Child] private TextPairList m_winners;
    private SceneObject m_goNobody;

    public static void Open(IEnumerable<TextPair> winners) => UISys.Mgr.ShowWindowAsync<WinnersUI>(window =>
    {
        var lines = winners.ToList();
        window.m_winners.ShowLines(lines);
        window.m_goNobody.SetActive(lines.Count == 0);
    });
}
