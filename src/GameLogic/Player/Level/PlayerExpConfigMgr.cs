using ResDef;

namespace Q9Game;

/// <summary>Table of the hero's levels: experience, stamina and rewards.</summary>
public sealed class PlayerExpConfigMgr : Singleton<PlayerExpConfigMgr>
{
    /// <summary>Maximum stamina of levels that the table lacks.</summary>
    private const uint c_defaultStma = 20;

    private readonly ResDictionary<uint, PlayerExpConfig> m_levels = new(static cfg => cfg.Level);

    public PlayerExpConfig? GetPlayerExpConfig(uint level) => m_levels.TryGetValue(level, out var row) ? row : null;

    /// <summary>The row of the level, or of the highest one below it that the table has.</summary>
    public PlayerExpConfig? GetPlayerExpConfigSafely(uint level) =>
        GetPlayerExpConfig(level) ?? m_levels.RawList.Where(row => row.Level < level).MaxBy(static row => row.Level);

    /// <summary>Limit up to which stamina regenerates.</summary>
    public uint GetMaxStma(uint level) => (GetPlayerExpConfig(level) ?? GetPlayerExpConfig(level - 1))?.MaxStma ?? c_defaultStma;

    public bool IsHeroStmaMax() =>
        DataCenterSys.Instance.m_curPlayerData is { } player && (GetPlayerExpConfigSafely(player.Level) is not { } level || player.Stma >= level.MaxStma);
}
