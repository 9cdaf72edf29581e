/*
 * Finds the hit point factors by tier and the fight factors by row ID, two separate key ranges;
 * both lookups return null if there is no such row.
 */
namespace BattleCore;

/// <summary>Tables of the factors on the grotto's monsters.</summary>
public sealed class MysticalGrottoCfgMgr : FSingleton<MysticalGrottoCfgMgr>
{
    private readonly ResDictionary<uint, MysticalGrottoTierHpRatioConfig> m_tiers = new(cfg => cfg.Tier);
    private readonly ResDictionary<uint, MysticalGrottoFightRatioConfig> m_fightRatios = new(cfg => cfg.ID);

    public MysticalGrottoTierHpRatioConfig? GetGrottoTierHpRatioCfg(uint tier) => m_tiers.Data.GetValueOrDefault(tier);

    public MysticalGrottoFightRatioConfig? GetGrottoFightRatioCfg(uint id) => m_fightRatios.Data.GetValueOrDefault(id);
}
