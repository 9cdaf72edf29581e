using ResDef;

namespace Q9Game;

/// <summary>A buff with its levels, by the stack that each begins at, and with all that it may look like.</summary>
public sealed class BuffConfigClient(BuffConfig buffConfig, List<BuffAttrConfig> listAttrConfig, List<BuffVisualConfig> listVisualConfig)
{
    public BuffConfig buffConfig { get; } = buffConfig;

    public List<BuffVisualConfig> listVisualConfig { get; } = listVisualConfig;

    /// <summary>The highest level that the stack has reached.</summary>
    public BuffAttrConfig FindAttr(int stackNum) => listAttrConfig.FindLast(attr => attr.StackNum <= stackNum) ?? listAttrConfig[0];
}
