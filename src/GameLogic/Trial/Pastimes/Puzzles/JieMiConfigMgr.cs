using ResDef;

namespace Q9Game;

/// <summary>Tables of the road puzzle.</summary>
public sealed class JieMiConfigMgr : Singleton<JieMiConfigMgr>
{
    private const uint c_petModelArg = 1;

    private readonly ResDictionary<uint, JieMiConfig> m_dictConfig = new(static cfg => cfg.ID);
    private readonly ResDictionary<uint, JieMiCommonConfig> m_dictCommonConfig = new(static cfg => cfg.ID);

    /// <summary>Model of the figure that waits at the road's end; 0 for none.</summary>
    public uint PetModelID => (uint)(m_dictCommonConfig.Data.GetValueOrDefault(c_petModelArg)?.Arg ?? 0);

    public JieMiConfig? GetJieMiConfig(uint id) => m_dictConfig.Data.GetValueOrDefault(id);
}
