using ZorGame;

namespace Q9Game;

/// <summary>Registers the rules for building bundles. The running game doesn't need them.</summary>
public static class AssetBundleConfig
{
    public static void InitConfig(bool runTime, bool useWebGL)
    {
        AssetBundleRuleMgr.Instance.Reset();
        var rule = new AssetBunldeEffectCommRule();
        rule.Init(runTime, useWebGL);
        AssetBundleRuleMgr.Instance.AddBundleRule(rule);
    }
}
