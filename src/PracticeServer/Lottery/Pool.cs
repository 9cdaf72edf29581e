namespace PracticeServer;

/// <summary>A prize of a draw with its relative chance.</summary>
public readonly record struct Lot(Prize Prize, int Weight)
{
    public static Lot Goods(uint item, uint count, int weight) => new(Prize.Goods(item, count), weight);

    public static Lot Gold(uint count, int weight) => new(Prize.Gold(count), weight);

    public static Lot Diamond(uint count, int weight) => new(Prize.Diamond(count), weight);
}

/// <summary>The prizes of a draw. The client knows each by its position, counted from 1.</summary>
public sealed class Pool(params Lot[] lots)
{
    public IEnumerable<uint> Ids => Enumerable.Range(1, lots.Length).Select(static id => (uint)id);

    public Prize this[uint id] => lots[id - 1].Prize;

    /// <summary>A pool whose prizes are kept elsewhere.</summary>
    public static Pool OfWeights(params int[] weights) => new([.. weights.Select(static weight => new Lot(default, weight))]);

    public float Percent(uint id) => 100f * lots[id - 1].Weight / lots.Sum(static lot => lot.Weight);

    public string Rate(uint id) => FormattableString.Invariant($"{Percent(id):0.##}%");

    /// <summary>Draws a prize by weight and returns its id.</summary>
    /// <param name="isLeft">Whether a prize can still be drawn; null for all.</param>
    public uint Draw(Func<uint, bool>? isLeft = null)
    {
        var left = Ids.Where(id => isLeft?.Invoke(id) ?? true).ToList();
        var luck = ServerRandom.Instance.Next(left.Sum(id => lots[id - 1].Weight));
        return left.First(id => (luck -= lots[id - 1].Weight) < 0);
    }
}
