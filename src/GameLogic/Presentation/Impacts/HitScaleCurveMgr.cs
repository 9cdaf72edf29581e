using Engine;

namespace Q9Game;

/// <summary>Cache of the curves by which models are squashed when they are hit. Missing curves are remembered, too.</summary>
public sealed class HitScaleCurveMgr : Singleton<HitScaleCurveMgr>
{
    private readonly Dictionary<string, Curve?> m_cacheCurveData = [];

    public Curve? GerHitScaleCurveData(string path)
    {
        if (!m_cacheCurveData.TryGetValue(path, out var curve))
            m_cacheCurveData[path] = curve = DResources.LoadAnimationCurve(path);

        return curve;
    }
}
