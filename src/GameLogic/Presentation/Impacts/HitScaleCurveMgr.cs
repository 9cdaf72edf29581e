using Engine;

namespace Q9Game;

/// <summary>The curves by which figures are squashed when they are hit. Each is asked for once, also one that isn't there.</summary>
public sealed class HitScaleCurveMgr : Singleton<HitScaleCurveMgr>
{
    private readonly Dictionary<string, Curve?> m_cacheCurveData = [];

    public Curve? GerHitScaleCurveData(string path)
    {
        if (!m_cacheCurveData.TryGetValue(path, out var curve)) m_cacheCurveData[path] = curve = DResources.LoadAnimationCurve(path);
        return curve;
    }
}
