using ResDef;

namespace Q9Game;

/// <summary>What the player's levels ask for and bring.</summary>
public sealed class PlayerExpConfigMgr : Singleton<PlayerExpConfigMgr>
{
    /// <summary>Where the table doesn't know the level.</summary>
    private const uint c_defaultStma = 20;

    private readonly ResDictionary<uint, PlayerExpConfig> m_levels = new(static cfg => cfg.Level);

    public PlayerExpConfig? GetPlayerExpConfig(uint level) => m_levels.TryGetValue(level, out var row) ? row : null;

    /// <summary>Of the highest level up to this one that the table knows.</summary>
    public PlayerExpConfig? GetPlayerExpConfigSafely(uint level) =>
        GetPlayerExpConfig(level) ?? m_levels.RawList.Where(row => row.Level < level).MaxBy(static row => row.Level);

    /// <summary>The most stamina that comes back by itself.</summary>
    public uint GetMaxStma(uint level) => (GetPlayerExpConfig(level) ?? GetPlayerExpConfig(level - 1))?.MaxStma ?? c_defaultStma;

    public bool IsHeroStmaMax() =>
        DataCenterSys.Instance.m_curPlayerData is { } player && (GetPlayerExpConfigSafely(player.Level) is not { } level || player.Stma >= level.MaxStma);
}
