namespace Q9Game;

public enum UseGoodsType
{
    BatchUse = 0,
    DecomposeGoods = 1,
    BatchCompound = 2,
}

/// <summary>What the player is asked a number of, and what for.</summary>
public sealed record UseGoodsParam(UseGoodsType m_UseGoodsType, GoodsInfo m_GoodsInfo);
