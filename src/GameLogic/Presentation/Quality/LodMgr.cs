/*
 * Holds the level of detail and, when it changes, makes the LodBehaviour and LodBehaviourEx
 * components under the scene roots update their parts.
 */
using Engine;

namespace Q9Game;

/// <summary>
/// LodBehaviourEx compares levels with &lt;= and &gt;=, so the values must rise with the detail.
/// </summary>
public enum LodLevel
{
    LowLevel = 0,
    MediumLevel = 1,
    HighLevel = 2,
}

/// <summary>Level of detail of all loaded scenes and effects; low as long as there is no instance.</summary>
public sealed class LodMgr : Component
{
    private static readonly PerRun<LodMgr> s_instance = new(static () => new SceneObject(nameof(LodMgr)).Add<LodMgr>());
    private LodLevel m_lodLevel = LodLevel.HighLevel;

    public static LodMgr Instance => s_instance.Value;

    internal static LodLevel Level { get; private set; }

    public LodLevel LodLevel
    {
        get => m_lodLevel;
        set
        {
            // Must come before the comparison: m_lodLevel starts as HighLevel, so the assignment
            // in Awake returns early, and this line alone raises the static Level from its
            // default, LowLevel.
            Level = value;
            if (m_lodLevel == value)
                return;

            m_lodLevel = value;
            foreach (var root in Scene.Roots)
            {
                foreach (var part in root.GetAllInChildren<LodBehaviour>())
                    part.OnLodLevelChg();

                foreach (var part in root.GetAllInChildren<LodBehaviourEx>())
                    part.OnLodLevelChg();
            }
        }
    }

    /// <summary>Number of effects that may be shown at once.</summary>
    public int MaxEffectNum => m_lodLevel switch
    {
        LodLevel.HighLevel => 16,
        LodLevel.MediumLevel => 10,
        _ => 6,
    };

    internal static void Show(Transform[] parts, bool isShown)
    {
        // Entries that are null or already destroyed are skipped.
        foreach (var part in parts)
            part.OrNull()?.SceneObject.SetActive(isShown);
    }

    protected override void Awake() => LodLevel = LodLevel.HighLevel;
}
