namespace Q9Game;

/// <summary>Lists the probabilities of the draw for treasures.</summary>
public sealed class FaBaoNewLotteryExplainUI : FaBaoListUI
{
    protected override void OnCreate() => ShowLines(FaBaoNewConfigMgr.Instance.ProbabilityConfigs.Select(static cfg => (cfg.Name, cfg.ProbabilityName)));
}
