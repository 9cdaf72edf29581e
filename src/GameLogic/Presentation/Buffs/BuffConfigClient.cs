using ResDef;

namespace Q9Game;

/// <summary>Config of a buff: its levels, each from a certain stack size on, and all its visuals.</summary>
public sealed class BuffConfigClient(BuffConfig buffConfig, List<BuffAttrConfig> listAttrConfig, List<BuffVisualConfig> listVisualConfig)
{
    public BuffConfig buffConfig { get; } = buffConfig;

    public List<BuffVisualConfig> listVisualConfig { get; } = listVisualConfig;

    /// <summary>The highest level that a stack of this size reaches.</summary>
    public BuffAttrConfig FindAttr(int stackNum) => listAttrConfig.FindLast(attr => attr.StackNum <= stackNum) ?? listAttrConfig[0];
}
