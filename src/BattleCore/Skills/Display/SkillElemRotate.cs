using DEditorUIRuntime;

namespace BattleCore;

/// <summary>Element that rotates the caster.</summary>
public sealed class SkillElemRotate : SkillElemData
{
    public SkillElemRotateMode m_mode;
    public SkillRotateCurveData m_curveData = new();

    /// <summary>57.3 stands for one degree per second, because the value is converted to radians; below 0: immediately.</summary>
    public FP m_rotateAimSpeed = -1;
}

public sealed class SkillRotateCurveData : DDataPropertyBase
{
    public int m_cycleCount; // nothing reads it: the curve contains the number of turns

    /// <summary>Number of full turns over the elapsed fraction of <see cref="m_curveDurTime"/>: "0:0 1:2" turns twice.</summary>
    public string m_curve = "";
    public FP m_curveDurTime = FP.One; // seconds
}

public enum SkillElemRotateMode
{
    ModeAimTarget,
    ModeCurve,
}
