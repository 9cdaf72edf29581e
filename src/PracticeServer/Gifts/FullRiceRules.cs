using net;
using ResDef;
using static PracticeServer.Gifts;

namespace PracticeServer;

/// <summary>
/// Harvest (Gifts/Harvest). Rewards spent notes with a grid of 3 × 3 cells. Its columns are the first day of a season, the second, and the rest; its rows
/// are amounts to spend. Each full row or column gives a box, and the full grid the main prize.
/// </summary>
public sealed class FullRiceRules : Festival
{
    /// <summary>Length of a row of cells, and the number of the row and the column behind them, where the boxes are.</summary>
    private const uint c_side = 3, c_edge = c_side + 1;

    /// <summary>Notes spent in the season that earn the main prize without the full grid.</summary>
    private const uint c_bigNeed = 328;

    private static readonly uint[] s_needs = [6, 30, 68], s_places = [1, 2, 3];
    private static readonly Prize[][] s_columns =
        [[Gold(10000), Iron(40), GoldenKeys(1)], [Pills(2), Sand(20), Tokens(2)], [BronzeKeys(2), Treats(20), Caskets(3)]];
    private static readonly Prize[] s_big = [Prize.Goods(22304), GoldenKeys(5)];

    public FullRiceRules() : base(FuncType.FUNC_TYPE_RICE_FULL_ACT, Deed.Recharge)
    {
        OnClaim<CSRiceFullActCellReq, CSRiceFullActCellRes>((player, req) => TakeReward(player.Role, req.CellID));
        OnClaim<CSRiceFullActCumuBoxReq, CSRiceFullActCumuBoxRes>((player, req) => TakeReward(player.Role, req.NOID));
    }

    public override ActivityType[] Festivals => [ActivityType.ACTIVITY_TYPE_RICE_FULL_ACT];

    public override string SavedAs => "HarvestRules";

    private static IEnumerable<Place> Cells => s_places.SelectMany(static column => s_places.Select(row => new Place(column, row)));

    private static IEnumerable<Place> Boxes => s_places.SelectMany(static place => new Place[] { new(place, c_edge), new(c_edge, place) });

    private static Place Corner => new(c_edge, c_edge);

    private static IEnumerable<Place> Places => Cells.Concat(Boxes).Append(Corner);

    public override IEnumerable<Prize> TakeUnclaimed(Player player) => ThisSeason(player.Role).TakeRest(
        from place in Places where IsFull(player.Role, place) select ((long)place.Id, PrizesOf(place)));

    protected override void PushConfig(Player player) => player.Push<CSNotifyRiceFullActCfg>(static push =>
    {
        foreach (var place in Cells.Append(Corner))
        {
            var cell = push.BaseCfgList.AddNew();
            cell.CellID = place.Id;
            cell.ColPos = place.Column;
            cell.RowPos = place.Row;
            cell.Day = place == Corner ? 0 : place.Column;
            cell.NeedCharge = place == Corner ? c_bigNeed : s_needs[place.Row - 1];
            cell.BootyList.AddPrizes(PrizesOf(place));
        }

        foreach (var place in Boxes)
        {
            var box = push.CumuCellCfgList.AddNew();
            box.NOID = place.Id;
            box.ColPos = place.Column;
            box.RowPos = place.Row;
            box.BoxIcon = "welfare_rice";
            box.BootyList.AddPrizes(PrizesOf(place));
        }
    });

    protected override void PushProgress(Player player) => player.Push<CSNotifyRiceFullActData>(push =>
    {
        var role = player.Role;
        var taken = ThisSeason(player.Role);
        push.Day = Math.Min(c_side, (uint)Season.Of(role).Day);
        push.TotalCharge = (uint)DailyNotes.Of(role).Sum();
        push.TotalFinCell = Filled(role, Corner);
        push.IsGetBigAward = Flag(taken.Has(Corner.Id));
        foreach (var box in Boxes)
            push.CumuBoxDataList.Add(new() { NOID = box.Id, Progress = Filled(role, box), IsReward = Flag(taken.Has(box.Id)) });

        foreach (var column in s_places)
        {
            var day = push.DayDataList.AddNew();
            day.DayID = column;
            day.DayCharge = NotesSpent(role, column);
            foreach (var cell in Cells.Where(cell => cell.Column == column && taken.Has(cell.Id)))
                day.RewardList.Add(cell.Id);
        }
    });

    private static uint NotesSpent(Role role, uint column)
    {
        var days = DailyNotes.Of(role);
        return (uint)(column < c_side ? days[column - 1] : days.Skip((int)column - 1).Sum());
    }

    /// <summary>Number of filled cells that count for a place: itself, its row or column, or all.</summary>
    private static uint Filled(Role role, Place place) =>
        (uint)Cells.Count(cell => place.Covers(cell) && NotesSpent(role, cell.Column) >= s_needs[cell.Row - 1]);

    private static Prize[] PrizesOf(Place place) => place switch
    {
        (c_edge, c_edge) => s_big,
        (c_edge, var row) => [Jade(60 * row), MovePages(3 * row)],
        (_, c_edge) => [Jade(100), Brocade(10)],
        _ => [s_columns[place.Column - 1][place.Row - 1]],
    };

    private Prize[] TakeReward(Role role, uint id)
    {
        var place = Places.FirstOrDefault(place => place.Id == id) ?? throw new Refusal(RefusalReason.NoSuchThing);
        return ThisSeason(role).Take(id, PrizesOf(place), IsFull(role, place));
    }

    /// <summary>Whether the reward is earned. A box in the edge row or column needs all cells of its column or row.</summary>
    private static bool IsFull(Role role, Place place) =>
        Filled(role, place) == (place.Column == c_edge ? c_side : 1) * (place.Row == c_edge ? c_side : 1)
        || (place == Corner && DailyNotes.Of(role).Sum() >= c_bigNeed);

    private sealed record Place(uint Column, uint Row)
    {
        /// <summary>Id in messages and saves: the digits of column and row.</summary>
        public uint Id => (Column * 10) + Row;

        public bool Covers(Place cell) => (Column == c_edge || Column == cell.Column) && (Row == c_edge || Row == cell.Row);
    }
}
