using System.Numerics;
using net;

namespace Q9Game;

public enum FruitState : uint
{
    Idle = 0,

    /// <summary>It has no cell on the screen.</summary>
    Unshown = 1,
    Linked = 4,
    ChainEnd = 5,
}

/// <summary>A fruit on the board. The two elixirs stand for whatever kind their chain is made of.</summary>
public sealed class XianGuoFruitItemEntry(CSXianGuoFruitEntry entry)
{
    public const int LingDan = (int)XianGuoFruitType.FRUIT_TYPE_LINGDAN, ShenDan = (int)XianGuoFruitType.FRUIT_TYPE_SHENDAN;

    private int? m_borrowedKind;

    public CSXianGuoFruitEntry Entry => entry;

    public int Kind => entry.FruitID;

    /// <summary>An elixir, which goes with every fruit.</summary>
    public bool IsCommFruitType => IsElixir(Kind);

    /// <summary>In the board's area. Zero until it has been dropped in.</summary>
    public Vector2 Position
    {
        get => new(entry.PosX, entry.PosY);
        set => (entry.PosX, entry.PosY) = (value.X, value.Y);
    }

    public FruitState State
    {
        get;
        set
        {
            field = value;
            if (value is not (FruitState.Linked or FruitState.ChainEnd)) m_borrowedKind = null;
        }
    } = FruitState.Unshown;

    /// <summary>The kind that it passes on to the next of its chain.</summary>
    public int ChangeFruitType => m_borrowedKind ?? Kind;

    public CSFruitBaseConfigEntry? GetCfg() => FruitsFeastDataMgr.Instance.GetFruitBaseConfigEntryByType(Kind);

    public void SetChangeType(int kind) => m_borrowedKind = IsCommFruitType ? kind : null;

    public bool TypeIsLine(int nextKind) => IsElixir(nextKind) || IsElixir(ChangeFruitType) || nextKind == ChangeFruitType;

    private static bool IsElixir(int kind) => kind is LingDan or ShenDan;
}
