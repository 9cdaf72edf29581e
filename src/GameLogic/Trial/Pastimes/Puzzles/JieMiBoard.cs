using ResDef;

namespace Q9Game;

/// <summary>The piece of road on a tile, by the number of sides to which it leads.</summary>
public enum JieMiBoxType
{
    NONE,
    ONEDIR,
    TWODIR_TURN,
    TWODIR_STRAIGHT,
    THREEDIR,
    FOURDIR,
}

/// <summary>Board of the road puzzle: tiles with pieces of road, and which of them are connected with the start.</summary>
public sealed class JieMiBoard
{
    /// <summary>Open sides of an unturned tile by its type, a bit for each: up, right, down, left. Side 4 is side 0 again, hence "&amp; 3".</summary>
    private static readonly int[] s_openings = [0b0000, 0b0001, 0b0011, 0b0101, 0b0111, 0b1111];

    /// <summary>Way to the next tile on each side, in the same order.</summary>
    private static readonly (int Row, int Column)[] s_steps = [(-1, 0), (0, 1), (1, 0), (0, -1)];

    /// <summary>All tiles that a road from the start reaches.</summary>
    private readonly HashSet<int> m_linked = [];

    private JieMiBoard(JieMiConfig level)
    {
        Level = level;
        Types = [.. level.DataString.Take(level.Row * level.Col).Select(ParseType)];
        Turns = [.. Types.Select((_, index) => ParseTurns(level.RotateDataString.ElementAtOrDefault(index)))];
        UpdateLinkedTiles();
    }

    public JieMiConfig Level { get; }

    public JieMiBoxType[] Types { get; }

    /// <summary>Number of clockwise quarter turns of each tile.</summary>
    public int[] Turns { get; }

    public bool IsSolved => IsLinked(Level.EndIndex);

    /// <returns>Null if the level's row lacks tiles.</returns>
    public static JieMiBoard? Create(JieMiConfig level) =>
        level.DataString.Length >= level.Row * level.Col && (uint)level.StartIndex < level.Row * level.Col ? new(level) : null;

    public bool IsLinked(int index) => m_linked.Contains(index);

    public void Rotate(int index)
    {
        Turns[index]++;
        UpdateLinkedTiles();
    }

    /// <summary>The hero's path over a solved board, without the start. If there are several, it is the last one in the order of the tiles' exits.</summary>
    public Stack<int> FindRoad()
    {
        List<int> road = [Level.StartIndex];
        ExtendRoad(road, entry: null);
        return new(road.Skip(1).Reverse());
    }

    private static JieMiBoxType ParseType(char digit) => digit is >= '0' and <= '5' ? (JieMiBoxType)(digit - '0') : JieMiBoxType.NONE;

    private static int ParseTurns(char digit) => char.IsAsciiDigit(digit) ? digit - '0' : 0;

    private bool IsOpenTo(int index, int side) => (s_openings[(int)Types[index]] & (1 << ((side - Turns[index]) & 3))) != 0;

    /// <summary>Index of the tile that a road connects on the given side; null if none does.</summary>
    private int? GetConnectedTile(int tile, int side)
    {
        var row = (tile / Level.Col) + s_steps[side].Row;
        var column = (tile % Level.Col) + s_steps[side].Column;
        var next = (row * Level.Col) + column;
        return (uint)row < Level.Row && (uint)column < Level.Col && IsOpenTo(tile, side) && IsOpenTo(next, side + 2) ? next : null;
    }

    private void UpdateLinkedTiles()
    {
        m_linked.Clear();
        m_linked.Add(Level.StartIndex);
        var open = new Queue<int>([Level.StartIndex]);
        while (open.TryDequeue(out var tile))
        {
            for (var side = 0; side < s_steps.Length; side++)
            {
                // No road leads on from the end.
                if (GetConnectedTile(tile, side) is { } next && m_linked.Add(next) && next != Level.EndIndex)
                    open.Enqueue(next);
            }
        }
    }

    /// <summary>A crossing's exits are counted from the side on which the road enters, those of other tiles from their first opening.</summary>
    private IEnumerable<int> GetExits(int tile, int? entry)
    {
        var first = entry is { } side && Types[tile] == JieMiBoxType.FOURDIR ? side : Turns[tile];
        return Enumerable.Range(first, s_steps.Length).Select(static exit => exit & 3).Where(exit => exit != entry);
    }

    /// <summary>Continues the road to the end tile. False when no way leads there; the road is then as before.</summary>
    private bool ExtendRoad(List<int> road, int? entry)
    {
        foreach (var side in GetExits(road[^1], entry).Reverse())
        {
            if (GetConnectedTile(road[^1], side) is not { } next || road.Contains(next))
                continue;

            road.Add(next);
            if (next == Level.EndIndex || ExtendRoad(road, (side + 2) & 3))
                return true;

            road.RemoveAt(road.Count - 1);
        }

        return false;
    }
}
