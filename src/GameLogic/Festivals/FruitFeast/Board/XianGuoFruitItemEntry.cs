using System.Numerics;
using net;

namespace Q9Game;

/// <summary>A fruit's part in the chain that the player draws.</summary>
public enum FruitState
{
    Idle,

    /// <summary>Without a cell on the screen.</summary>
    Unshown,
    Linked,
    ChainEnd,
}

/// <summary>A fruit on the board. The two elixirs are wildcards, which match any kind.</summary>
public sealed class XianGuoFruitItemEntry(CSXianGuoFruitEntry entry)
{
    public const int LingDan = (int)XianGuoFruitType.FRUIT_TYPE_LINGDAN, ShenDan = (int)XianGuoFruitType.FRUIT_TYPE_SHENDAN;

    private int? m_borrowedKind;

    public CSXianGuoFruitEntry Entry => entry;

    public int Kind => entry.FruitID;

    /// <summary>Whether it is an elixir, which matches any fruit.</summary>
    public bool IsCommFruitType => IsElixir(Kind);

    /// <summary>Position on the board; zero until the fruit has fallen.</summary>
    public Vector2 Position
    {
        get => new(entry.PosX, entry.PosY);
        set => (entry.PosX, entry.PosY) = (value.X, value.Y);
    }

    /// <summary>Whether it has a place on the board. New and shuffled fruits fall one after the other, and have none until then.</summary>
    public bool IsPlaced => Position != default;

    /// <summary>The fruit's part in the chain. An elixir that leaves the chain no longer counts as another kind.</summary>
    public FruitState State
    {
        get;
        set
        {
            field = value;
            if (value is not (FruitState.Linked or FruitState.ChainEnd))
                m_borrowedKind = null;
        }
    } = FruitState.Unshown;

    /// <summary>The kind that the next fruit of the chain must match. An elixir takes it from the fruit before.</summary>
    public int ChangeFruitType => m_borrowedKind ?? Kind;

    public CSFruitBaseConfigEntry? GetCfg() => FruitsFeastDataMgr.Instance.GetFruitBaseConfigEntryByType(Kind);

    /// <summary>Makes an elixir count as another kind. Other fruits keep theirs.</summary>
    public void SetChangeType(int kind) => m_borrowedKind = IsCommFruitType ? kind : null;

    /// <summary>Whether a fruit of this kind can follow in the chain.</summary>
    public bool TypeIsLine(int nextKind) => IsElixir(nextKind) || IsElixir(ChangeFruitType) || nextKind == ChangeFruitType;

    private static bool IsElixir(int kind) => kind is LingDan or ShenDan;
}
