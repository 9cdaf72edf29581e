namespace BattleCore;

/// <summary>Draws from tables with the battle's own chance, so that every machine draws the same.</summary>
public static class LevelBootyHelper
{
    private const int BootyPack = 2;

    /// <summary>A pack that holds itself would never end.</summary>
    private const int MaxPackDepth = 8;

    private enum BootyType
    {
        Independent = 1,
        PutBack = 2,
        NoPutBack = 3,
    }

    public static List<T> RandomItem<T>(BattleContext context, List<T> randomList, uint randomNum, Func<T, uint> GetWeight, Func<T, bool> isPutBackFunc)
    {
        List<T>? resultList = null;
        RandomItem(context, randomList, randomNum, GetWeight, isPutBackFunc, ref resultList);
        return resultList;
    }

    /// <summary>Appends the drawn rows. A draw may take nothing.</summary>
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

        // Each slot holds the weight of all rows up to its own; 0 once its row is out of the draw.
        uint[] sums = new uint[randomList.Count];
        uint sum = 0;
        for (int i = 0; i < sums.Length; i++)
            sums[i] = sum += GetWeight(randomList[i]);

        for (uint i = 0; i < randomNum; i++)
        {
            // With the last row out this rolls against 0, and the first row left is drawn.
            FP roll = context.random.Next(FP.Zero, sums[^1]);
            int row = Array.FindIndex(sums, slot => slot != 0 && slot > roll);
            if (row < 0)
                continue;
            resultList.Add(randomList[row]);
            if (!isPutBackFunc(randomList[row]))
                TakeOut(sums, row, GetWeight(randomList[row]));
        }
    }

    /// <summary>Rolls the rows of a booty for a player of a level.</summary>
    public static List<BootyConfig> RandomBooty(BattleContext context, int level, int bootyId)
    {
        if (BootyCfgMgr.Instance.GetBootyConfigByBootyID((uint)bootyId) is not { } rows)
            return [];

        var type = (BootyType)rows[0].BootyType;
        return type switch
        {
            BootyType.Independent => rows.FindAll(row => InLevel(row, level) && context.random.Next(FP.Zero, BootyCfgMgr.ProbabilityBase) < row.RandParam),
            BootyType.PutBack or BootyType.NoPutBack => RandomItem(
                context, rows, (uint)Math.Max(rows[0].AwardCnt, 0), row => InLevel(row, level) ? (uint)row.RandParam : 0, _ => type == BootyType.PutBack),
            _ => [],
        };
    }

    /// <summary>Replaces every booty pack in the list by what is rolled from it.</summary>
    /// <returns>The same list.</returns>
    public static List<BootyConfig>? CheckBootyItem(BattleContext context, int level, List<BootyConfig>? bootyList)
    {
        if (bootyList != null)
            OpenPacks(context, level, bootyList, 0);
        return bootyList;
    }

    private static void OpenPacks(BattleContext context, int level, List<BootyConfig> bootyList, int depth)
    {
        for (int i = bootyList.Count - 1; i >= 0; i--)
        {
            BootyConfig row = bootyList[i];
            if (ItemConfigMgr.Instance.GetGoodsConfig(row.ItemID)?.Func is not { FuncValue: BootyPack } pack)
                continue;
            for (int n = 0; n < row.ItemCnt && depth < MaxPackDepth; n++)
            {
                List<BootyConfig> content = RandomBooty(context, level, pack.ArrFuncParam[0]);
                OpenPacks(context, level, content, depth + 1);
                bootyList.AddRange(content);
            }

            bootyList.RemoveAt(i);
        }
    }

    private static void TakeOut(uint[] sums, int row, uint weight)
    {
        sums[row] = 0;
        for (int i = row + 1; i < sums.Length; i++)
        {
            if (sums[i] != 0)
                sums[i] -= weight;
        }
    }

    private static bool InLevel(BootyConfig row, int level) =>
        (row.MinLevel < 1 || level >= row.MinLevel) && (row.MaxLevel < 1 || row.MaxLevel >= level);
}
