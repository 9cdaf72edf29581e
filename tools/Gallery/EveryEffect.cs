/*
 * Awake makes a labelled specimen for each template whose path starts with Folder, and Update
 * restarts them all together every two seconds. Folder and IsOnGround are read only in Awake, so
 * they must be set before it runs.
 */
using System.Numerics;
using Engine;

namespace Gallery;

/// <summary>Plays all effects of a folder side by side, repeatedly.</summary>
public sealed class EveryEffect : Component
{
    private const float c_pause = 2;

    private readonly List<SceneObject> m_effects = [];
    private float m_next = c_pause;

    public string Folder { get; set; } = "";

    /// <summary>Shows the effects from above, as those of battles lie on the ground.</summary>
    public bool IsOnGround { get; set; }

    protected override void Awake()
    {
        foreach (var file in Assets.Library.Files.Where(f => f.StartsWith(Folder, StringComparison.Ordinal)).Order().ToArray())
        {
            // Files that don't load as a template are passed over, so the folder may hold other
            // things too.
            if (Assets.Load<Template>(Path.ChangeExtension(file, null)) is not { } effect)
                continue;

            var specimen = Assets.Load<Template>("EffectSpecimen")!.Make(Transform).Transform;
            specimen.Find("name")!.SceneObject.Get<Label>()!.Text = effect.Name;
            var place = specimen.Find("effect")!;
            if (IsOnGround)
            {
                place.LocalScale = new Vector3(100);
                place.LocalEuler = new Vector3(-90, 0, 0);
            }

            m_effects.Add(effect.Make(place));
        }
    }

    protected override void Update()
    {
        if (Clock.Time < m_next)
            return;

        m_next = Clock.Time + c_pause;
        foreach (var effect in m_effects)
        {
            // Switching off first is what makes the effect start over; activating an active object
            // would change nothing.
            effect.SetActive(false);
            effect.SetActive(true);
        }
    }
}
