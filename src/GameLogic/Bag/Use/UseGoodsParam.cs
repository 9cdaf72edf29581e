namespace Q9Game;

/// <summary>What the player does with a number of goods.</summary>
public enum UseGoodsType
{
    BatchUse = 0,
    DecomposeGoods = 1,
    BatchCompound = 2,
}

/// <summary>The goods of <see cref="UseGoodsUI"/>, and what to do with them.</summary>
public sealed record UseGoodsParam(UseGoodsType m_UseGoodsType, GoodsInfo m_GoodsInfo);
