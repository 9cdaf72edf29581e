namespace BattleCore;

/// <summary>Random draws from tables, with the battle's own random numbers, so that every machine gets the same result.</summary>
public static class LevelBootyHelper
{
    private const int c_bootyPack = 2; // item function of a pack, which is replaced by its content

    /// <summary>Limits nested packs, because a pack may contain itself.</summary>
    private const int c_maxPackDepth = 8;

    /// <summary>How a booty id gives its rows: each by its own probability, or a number of them by weight, with or without repetition.</summary>
    private enum BootyType
    {
        Independent = 1,
        PutBack = 2,
        NoPutBack = 3,
    }

    /// <param name="isPutBackFunc">Whether a row can be drawn several times.</param>
    public static List<T> RandomItem<T>(BattleContext context, List<T> randomList, uint randomNum, Func<T, uint> GetWeight, Func<T, bool> isPutBackFunc)
    {
        List<T>? resultList = null;
        RandomItem(context, randomList, randomNum, GetWeight, isPutBackFunc, ref resultList);
        return resultList;
    }

    /// <summary>Draws rows and appends them to the list. There may be none.</summary>
    public static void RandomItem<T>(
        BattleContext context,
        List<T> randomList,
        uint randomNum,
        Func<T, uint> GetWeight,
        Func<T, bool> isPutBackFunc,
        [System.Diagnostics.CodeAnalysis.NotNull] ref List<T>? resultList)
    {
        resultList ??= [];
        if (randomList.Count == 0)
            return;

        // Each entry is the cumulated weight up to its row; 0 once the row is out of the draw.
        var sums = new uint[randomList.Count];
        uint sum = 0;
        for (var i = 0; i < sums.Length; i++)
            sums[i] = sum += GetWeight(randomList[i]);

        for (uint i = 0; i < randomNum; i++)
        {
            // If the last row is out, this draws against 0, and the first remaining row is chosen.
            var roll = context.random.Next(FP.Zero, sums[^1]);
            var row = Array.FindIndex(sums, slot => slot != 0 && slot > roll);
            if (row < 0)
                continue;

            resultList.Add(randomList[row]);
            if (!isPutBackFunc(randomList[row]))
                RemoveFromDraw(sums, row, GetWeight(randomList[row]));
        }
    }

    /// <summary>Draws the loot of a booty id for a player's level.</summary>
    public static List<BootyConfig> RandomBooty(BattleContext context, int level, int bootyId)
    {
        if (BootyCfgMgr.Instance.GetBootyConfigByBootyID((uint)bootyId) is not { } rows)
            return [];

        var type = (BootyType)rows[0].BootyType;
        return type switch
        {
            BootyType.Independent => rows.FindAll(row => IsForLevel(row, level) && context.random.Next(FP.Zero, BootyCfgMgr.ProbabilityBase) < row.RandParam),
            BootyType.PutBack or BootyType.NoPutBack => RandomItem(
                context, rows, (uint)Math.Max(rows[0].AwardCnt, 0), row => IsForLevel(row, level) ? (uint)row.RandParam : 0, _ => type == BootyType.PutBack),
            _ => [],
        };
    }

    /// <summary>Replaces every booty pack in the list by its drawn contents.</summary>
    /// <returns>The same list.</returns>
    public static List<BootyConfig>? CheckBootyItem(BattleContext context, int level, List<BootyConfig>? bootyList)
    {
        if (bootyList is not null)
            OpenPacks(context, level, bootyList, depth: 0);

        return bootyList;
    }

    private static void OpenPacks(BattleContext context, int level, List<BootyConfig> bootyList, int depth)
    {
        for (var i = bootyList.Count - 1; i >= 0; i--)
        {
            var row = bootyList[i];
            if (ItemConfigMgr.Instance.GetGoodsConfig(row.ItemID)?.Func is not { FuncValue: c_bootyPack } pack)
                continue;

            for (var n = 0; n < row.ItemCnt && depth < c_maxPackDepth; n++)
            {
                var content = RandomBooty(context, level, pack.ArrFuncParam[0]);
                OpenPacks(context, level, content, depth + 1);
                bootyList.AddRange(content);
            }

            bootyList.RemoveAt(i);
        }
    }

    private static void RemoveFromDraw(uint[] sums, int row, uint weight)
    {
        sums[row] = 0;
        for (var i = row + 1; i < sums.Length; i++)
        {
            if (sums[i] != 0)
                sums[i] -= weight;
        }
    }

    private static bool IsForLevel(BootyConfig row, int level) =>
        (row.MinLevel < 1 || level >= row.MinLevel) && (row.MaxLevel < 1 || row.MaxLevel >= level);
}
