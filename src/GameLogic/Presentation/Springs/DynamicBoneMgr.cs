using Engine;

namespace Q9Game;

/// <summary>Simulates the hair and cloth of all models, in fixed steps so that they move alike at every frame rate.</summary>
public sealed class DynamicBoneMgr : Component
{
    /// <summary>Most steps of the simulation in a frame.</summary>
    private const int c_maxSteps = 3;

    private readonly List<SpringBone> m_listBone = [];
    private float m_Time;

    protected override void Awake() => SpringBone.LiveChanged += OnLiveChanged;

    protected override void OnDestroy() => SpringBone.LiveChanged -= OnLiveChanged;

    /// <summary>Resets the bones before the animation moves them.</summary>
    protected override void Update()
    {
        foreach (var bone in m_listBone)
            bone.ResetPose();
    }

    protected override void LateUpdate()
    {
        var steps = GetLoopTimes();
        foreach (var bone in m_listBone)
            bone.Simulate(steps);
    }

    private void OnLiveChanged(SpringBone bone, bool isLive)
    {
        m_listBone.Remove(bone);
        if (isLive)
            m_listBone.Add(bone);
    }

    /// <summary>Number of steps for this frame. After a long frame the remaining time is dropped.</summary>
    private int GetLoopTimes()
    {
        var steps = 0;
        m_Time += Clock.DeltaTime;
        while (m_Time >= SpringBone.StepTime)
        {
            steps++;
            m_Time = steps < c_maxSteps ? m_Time - SpringBone.StepTime : 0;
        }

        return steps;
    }
}
