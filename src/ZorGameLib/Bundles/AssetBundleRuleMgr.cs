/*
 * Keeps one shared list of bundle building rules in the order they were added; duplicates stay,
 * and readers see later changes.
 */
namespace ZorGame;

/// <summary>A set of rules for building bundles.</summary>
public abstract class AssetBundleRule;

public sealed class AssetBundleRuleMgr : BSingleton<AssetBundleRuleMgr>
{
    private readonly List<AssetBundleRule> m_listRule = [];

    public IReadOnlyList<AssetBundleRule> Rules => m_listRule;

    public void Reset() => m_listRule.Clear();

    public void AddBundleRule(AssetBundleRule rule) => m_listRule.Add(rule);
}
