using DEditorUIRuntime;

namespace BattleCore;

/// <summary>Turns the caster while it runs.</summary>
public sealed class SkillElemRotate : SkillElemData
{
    public SkillElemRotateMode m_mode;
    public SkillRotateCurveData m_curveData = new();

    /// <summary>Degrees a second; below 0 he turns at once.</summary>
    public FP m_rotateAimSpeed = -1;
}

public sealed class SkillRotateCurveData : DDataPropertyBase
{
    public int m_cycleCount;

    /// <summary>Full turns over the share of <see cref="m_curveDurTime"/> that has passed: "0:0 1:2" turns twice.</summary>
    public string m_curve = "";
    public FP m_curveDurTime = FP.One; // seconds
}

public enum SkillElemRotateMode
{
    ModeAimTarget,
    ModeCurve,
}
