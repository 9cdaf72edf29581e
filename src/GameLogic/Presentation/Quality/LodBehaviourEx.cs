using Engine;

namespace Q9Game;

/// <summary>Shows one of three sets of parts, by the level of <see cref="LodMgr"/>.</summary>
public sealed class LodBehaviourEx : Component
{
    public Transform[] m_lowGameObjects { get; set; } = [];

    public Transform[] m_mediemObjects { get; set; } = [];

    public Transform[] m_highObjects { get; set; } = [];

    public void OnLodLevelChg()
    {
        var level = LodMgr.Level;
        LodMgr.Show(m_lowGameObjects, level <= LodLevel.LowLevel);
        LodMgr.Show(m_mediemObjects, level == LodLevel.MediumLevel);
        LodMgr.Show(m_highObjects, level >= LodLevel.HighLevel);
    }

    protected override void OnEnable() => OnLodLevelChg();
}
