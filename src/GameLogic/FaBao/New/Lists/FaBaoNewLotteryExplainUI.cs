/*
 * Lists each probability row's name beside its chance, taken as text from the tables when the
 * window is created.
 */
namespace Q9Game;

/// <summary>The chances of the hunt.</summary>
public sealed class FaBaoNewLotteryExplainUI : FaBaoListUI
{
    protected override void OnCreate() => ShowLines(FaBaoNewConfigMgr.Instance.ProbabilityConfigs.Select(static cfg => (cfg.Name, cfg.ProbabilityName)));
}
