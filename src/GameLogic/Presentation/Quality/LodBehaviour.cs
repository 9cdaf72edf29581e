using Engine;

namespace Q9Game;

/// <summary>Shows parts of a scene or an effect only from a certain level of detail on.</summary>
public sealed class LodBehaviour : Component
{
    private EngineLodLevel m_currLodLevel;

    public Transform[] m_mediemObjects { get; set; } = [];

    /// <summary>Parts for screenshots, which are never shown while playing.</summary>
    public Transform[] m_highObjects { get; set; } = [];

    public void OnLodLevelChg()
    {
        m_currLodLevel = EngineLodMgr.Instance.m_lodLevel;
        LodMgr.Show(m_mediemObjects, m_currLodLevel > EngineLodLevel.LowLevel);
        LodMgr.Show(m_highObjects, false);
    }

    protected override void Awake() => OnLodLevelChg();

    protected override void OnEnable()
    {
        if (m_currLodLevel != EngineLodMgr.Instance.m_lodLevel)
            OnLodLevelChg();
    }
}
