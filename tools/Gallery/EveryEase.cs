/*
 * Awake makes one labelled specimen for each curve and keeps its bead; Update then moves all beads
 * by the same clock, so the curves can be compared.
 */
using System.Numerics;
using Engine;

namespace Gallery;

/// <summary>Shows every easing curve as a moving dot.</summary>
public sealed class EveryEase : Component
{
    private const float c_seconds = 1.5f;

    private readonly List<(Ease Ease, RectTransform Bead)> m_dots = [];

    protected override void Awake()
    {
        foreach (var ease in Enum.GetValues<Ease>())
        {
            var specimen = Assets.Load<Template>("EaseSpecimen")!.Make(Transform).Transform;
            specimen.Find("name")!.SceneObject.Get<Label>()!.Text = ease.ToString();
            m_dots.Add((ease, (RectTransform)specimen.Find("way/bead")!));
        }
    }

    protected override void Update()
    {
        var turns = Clock.Time / c_seconds;
        var part = turns % 1;
        foreach (var (ease, bead) in m_dots)
        {
            // Odd turns run backwards: at 2.25 turns the curve gets 0.25, at 3.25 it gets 0.75, so
            // the bead never jumps between ends.
            var x = ease.At((int)turns % 2 == 0 ? part : 1 - part);
            bead.AnchorMin = new Vector2(x, 0.5f);
            bead.AnchorMax = new Vector2(x, 0.5f);
        }
    }
}
