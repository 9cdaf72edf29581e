using ResDef;

namespace Q9Game;

public enum JieMiBoxType
{
    NONE,
    ONEDIR,
    TWODIR_TURN,
    TWODIR_STRAIGHT,
    THREEDIR,
    FOURDIR,
}

/// <summary>Tiles with pieces of road, and how far the road leads from the start.</summary>
public sealed class JieMiBoard
{
    /// <summary>By type, a bit for each open side of a tile that isn't turned: up, right, down, left.</summary>
    private static readonly int[] s_openings = [0b0000, 0b0001, 0b0011, 0b0101, 0b0111, 0b1111];
    private static readonly (int Row, int Column)[] s_steps = [(-1, 0), (0, 1), (1, 0), (0, -1)];

    /// <summary>For each tile that the road reaches, the one before it.</summary>
    private readonly Dictionary<int, int> m_cameFrom = [];

    private JieMiBoard(JieMiConfig level)
    {
        Level = level;
        Types = [.. level.DataString.Take(level.Row * level.Col).Select(TypeOf)];
        Turns = [.. Types.Select((_, index) => level.RotateDataString.ElementAtOrDefault(index) is var digit && char.IsAsciiDigit(digit) ? digit - '0' : 0)];
        Search();
    }

    public JieMiConfig Level { get; }

    public JieMiBoxType[] Types { get; }

    /// <summary>Clockwise quarters.</summary>
    public int[] Turns { get; }

    public bool IsSolved => IsLinked(Level.EndIndex);

    /// <returns>None for a level that lacks tiles.</returns>
    public static JieMiBoard? Of(JieMiConfig level) =>
        level.DataString.Length >= level.Row * level.Col && (uint)level.StartIndex < level.Row * level.Col ? new(level) : null;

    public bool IsLinked(int index) => m_cameFrom.ContainsKey(index);

    public void Rotate(int index)
    {
        Turns[index]++;
        Search();
    }

    /// <summary>The shortest way of a board that is solved, without the start.</summary>
    public Stack<int> Road()
    {
        Stack<int> road = [];
        for (var tile = Level.EndIndex; tile != Level.StartIndex; tile = m_cameFrom[tile]) road.Push(tile);
        return road;
    }

    private static JieMiBoxType TypeOf(char digit) => digit is >= '0' and <= '5' ? (JieMiBoxType)(digit - '0') : JieMiBoxType.NONE;

    private bool Opens(int index, int side) => (s_openings[(int)Types[index]] & (1 << ((side - Turns[index]) & 3))) != 0;

    private void Search()
    {
        m_cameFrom.Clear();
        m_cameFrom[Level.StartIndex] = Level.StartIndex;
        for (Queue<int> open = new([Level.StartIndex]); open.TryDequeue(out var tile);)
        {
            foreach (var (side, step) in s_steps.Index())
            {
                var (row, column) = ((tile / Level.Col) + step.Row, (tile % Level.Col) + step.Column);
                var next = (row * Level.Col) + column;
                if ((uint)row >= Level.Row || (uint)column >= Level.Col || !Opens(tile, side) || !Opens(next, side + 2)) continue;
                if (m_cameFrom.TryAdd(next, tile) && next != Level.EndIndex) open.Enqueue(next);
            }
        }
    }
}
