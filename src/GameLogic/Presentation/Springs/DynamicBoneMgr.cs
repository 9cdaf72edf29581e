using Engine;

namespace Q9Game;

/// <summary>Swings hair and cloth of all figures, in steps of their own so that they swing alike at every frame rate.</summary>
public sealed class DynamicBoneMgr : Component
{
    private const int c_mostSteps = 3;

    private readonly List<SpringBone> m_listBone = [];
    private float m_Time;

    protected override void Awake() => SpringBone.LiveChanged += OnLiveChanged;

    protected override void OnDestroy() => SpringBone.LiveChanged -= OnLiveChanged;

    /// <summary>Lays them back, before they are animated.</summary>
    protected override void Update()
    {
        foreach (var bone in m_listBone) bone.ResetPose();
    }

    protected override void LateUpdate()
    {
        var steps = GetLoopTimes();
        foreach (var bone in m_listBone) bone.Simulate(steps);
    }

    private void OnLiveChanged(SpringBone bone, bool isLive)
    {
        m_listBone.Remove(bone);
        if (isLive) m_listBone.Add(bone);
    }

    /// <summary>After a long frame the rest is forgotten.</summary>
    private int GetLoopTimes()
    {
        var steps = 0;
        for (m_Time += Clock.DeltaTime; m_Time >= SpringBone.StepTime; m_Time -= SpringBone.StepTime)
        {
            if (++steps < c_mostSteps) continue;
            m_Time = 0;
            break;
        }

        return steps;
    }
}
