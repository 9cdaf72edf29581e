using ResDef;

namespace Q9Game;

/// <summary>The tables of a lineup mode, converted to the martial hall's row types.</summary>
public sealed class LineupTables
{
    public required Func<uint, uint?> Param { private get; init; }

    public required Func<IEnumerable<WuGuanDefenceSlotConfig>> Slots { get; init; }

    public required Func<IEnumerable<WuGuanMainUIConfig>> Places { private get; init; }

    public required Func<IEnumerable<WuGuanBaseConfig>> Incomes { private get; init; }

    public required Func<IEnumerable<WuGuanSettlementConfig>> Podium { private get; init; }

    /// <summary>A parameter's value. Parameters that both modes have share their ids.</summary>
    public int this[WuGuanFuncID id] => (int)(Param((uint)id) ?? 0);

    public int this[RoyalBattleFuncID id] => (int)(Param((uint)id) ?? 0);

    /// <summary>Look and position of a rank on the board; the last row for players without a rank.</summary>
    public WuGuanMainUIConfig? GetPlace(int rank) =>
        rank == 0 ? Places().LastOrDefault() : Places().FirstOrDefault(row => row.RankMin <= rank && rank <= row.RankMax);

    /// <summary>Position and scale of the players on the podium of the last season.</summary>
    public WuGuanSettlementConfig? GetPodium(int place) => Podium().FirstOrDefault(row => row.RankMin <= place && place <= row.RankMax);

    /// <summary>Idle income of a rank; the last row for players without a rank.</summary>
    public (CurrencyType Currency, int PerHour) GetIncome(int rank)
    {
        var band = rank == 0 ? Incomes().LastOrDefault() : Incomes().FirstOrDefault(row => row.RankMin <= rank && rank <= row.RankMax);
        var cycle = this[WuGuanFuncID.HangBootyCycleTime];
        return band is null ? default : ((CurrencyType)band.HangCurrencyType, cycle == 0 ? 0 : TimeUtil.HourSeconds / cycle * band.HangCurrencyCnt);
    }
}
