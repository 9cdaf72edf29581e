namespace BattleCore;

/// <summary>A buff's table row with its stack levels from 1 on; there is at least one.</summary>
public sealed class BuffConfigClient(BuffConfig buffConfig, List<BuffAttrConfig> listAttrConfig)
{
    public BuffConfig buffConfig { get; } = buffConfig;

    public List<BuffAttrConfig> listAttrConfig { get; } = listAttrConfig;

    /// <summary>Returns the highest stack level that a stack count reaches.</summary>
    public BuffAttrConfig FindAttr(int stackNum) => listAttrConfig[Math.Clamp(stackNum, 1, listAttrConfig.Count) - 1];
}
