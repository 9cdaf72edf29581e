using net;
using ResDef;
using static net.MysticalGrottoGridState;
using static net.MysticalGrottoGridType;

namespace PracticeServer;

/// <summary>The cells of a tier with their contents, and whether they are dug up.</summary>
public sealed class GrottoBoard
{
    public uint Layout;
    public List<Cell> Cells = [];

    public sealed class Cell
    {
        public int X, Y;
        public uint Id;
        public MysticalGrottoGridState State;

        public MysticalGrottoCostConfig Content() => Tables<MysticalGrottoCostConfig>.Get(row => row.ID == Id);

        public bool Is(MysticalGrottoGridType type) => Content().Type == (uint)type;

        /// <summary>Whether the player sees what is in the cell: it was dug up, blasted or revealed.</summary>
        public bool IsShown() => State != MYSTICAL_GROTTO_GRID_STATE_CLOSE;

        /// <summary>Whether the cell was dug up or blasted, not only revealed.</summary>
        public bool IsOpen() => State > MYSTICAL_GROTTO_GRID_STATE_CLOSE;
    }

    public static GrottoBoard Make(MysticalGrottoBaseConfig tier)
    {
        var layout = Draw(Tables<MysticalGrottoGridWeightConfig>.Rows.FindAll(row => row.GridGroupID == tier.GridGroupID), static row => row.Weight).GridID;
        var cells = Tables<MysticalGrottoGridContentConfig>.Rows.Where(row => row.GridID == layout).Select(static row => new Cell
        {
            X = (int)row.GridXPos, Y = (int)row.GridYPos,
            Id = Draw(Tables<MysticalGrottoCostConfig>.Rows.FindAll(content => content.LibID == row.LibID), static content => content.Weight).ID,
            State = row.Type == (uint)MYSTICAL_GROTTO_GRID_TYPE_ENTRANCE ? MYSTICAL_GROTTO_GRID_STATE_COMMON_OPEN : MYSTICAL_GROTTO_GRID_STATE_CLOSE,
        });
        return new() { Layout = layout, Cells = [.. cells] };
    }

    public Cell? Boss() => Cells.Find(static cell => cell.Is(MYSTICAL_GROTTO_GRID_TYPE_LEVEL));

    /// <summary>Whether the cell is open or next to an open one. Rocks, even those that were dug up, don't count as open.</summary>
    public bool IsReachable(Cell target) =>
        Cells.Exists(cell => cell.IsOpen() && Math.Abs(cell.X - target.X) + Math.Abs(cell.Y - target.Y) <= 1 && !cell.Is(MYSTICAL_GROTTO_GRID_TYPE_OBSTACLE));

    /// <summary>The cells that a bomb destroys. An even size extends further to the right and down.</summary>
    public List<Cell> GetBlastArea(Cell bomb, int width, int height)
    {
        var (left, top) = (bomb.X - ((width + 1) / 2) + 1, bomb.Y - ((height + 1) / 2) + 1);
        return Cells.FindAll(cell => cell.X >= left && cell.X < left + width && cell.Y >= top && cell.Y < top + height);
    }

    private static T Draw<T>(List<T> rows, Func<T, uint> weight)
    {
        var left = ServerRandom.Instance.NextInt64(rows.Sum(row => weight(row)));
        return rows.First(row => (left -= weight(row)) < 0);
    }
}
