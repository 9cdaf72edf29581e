using System.Numerics;
using net;

namespace Q9Game;

/// <summary>Checks which fruits can be linked, and which ones a chain removes.</summary>
public sealed partial class FruitsFeastDataMgr
{
    /// <summary>Radius of a fruit, and of the area that a great elixir clears around itself.</summary>
    private const float c_fruitRadius = 41, c_sweepRadius = 150;

    /// <summary>Value of GenType for fruits that a very long chain removes from the whole board.</summary>
    private const int c_clearedByLongChains = 1;

    /// <summary>Whether the player is drawing a chain.</summary>
    public bool IsLine { get; set; }

    /// <summary>The fruits that the last step removes.</summary>
    public List<XianGuoFruitItemEntry> EndLineData { get; private set; } = [];

    private IEnumerable<XianGuoFruitItemEntry> PlacedFruits => Fruits.Where(static fruit => fruit.IsPlaced);

    /// <summary>Whether the segment from p1 to p2 crosses the edge of the circle with centre c and radius r.</summary>
    public static bool Judge(Vector2 p1, Vector2 p2, Vector2 c, float r)
    {
        var isFirstIn = Vector2.DistanceSquared(p1, c) <= r * r;
        var isSecondIn = Vector2.DistanceSquared(p2, c) <= r * r;
        if (isFirstIn || isSecondIn)
            return isFirstIn != isSecondIn;

        double a = p1.Y - p2.Y, b = p2.X - p1.X, k = (p1.X * p2.Y) - (p1.Y * p2.X);
        if (Math.Pow((a * c.X) + (b * c.Y) + k, 2) > ((a * a) + (b * b)) * r * r)
            return false;

        return Vector2.Dot(p2 - p1, c - p1) > 0 && Vector2.Dot(p1 - p2, c - p2) > 0;
    }

    /// <summary>Whether the kinds match, and no other fruit lies between the two.</summary>
    public bool CanLink(XianGuoFruitItemEntry end, XianGuoFruitItemEntry next)
    {
        var length = Vector2.Distance(end.Position, next.Position);
        return end.TypeIsLine(next.Kind) && !PlacedFruits.Any(other =>
            other != end && Vector2.Distance(end.Position, other.Position) < length && Judge(end.Position, next.Position, other.Position, c_fruitRadius));
    }

    /// <summary>Whether the chain can be sent: it is long enough, of one kind, and a step is left. Tells the player if none is.</summary>
    public bool IsSuccessLineEnd(List<XianGuoFruitItemEntry> chain)
    {
        if (XianGuoPlayerData?.CurSteps <= 0)
        {
            UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_FEAST_NO_STEPS_LEFT);
            return false;
        }

        var kinds = chain.Where(static fruit => !fruit.IsCommFruitType && fruit.GetCfg() is not null).DistinctBy(static fruit => fruit.Kind).Count();
        return kinds < 2 && chain.Count >= (ScoreRows.MinBy(static row => row.LowNumber)?.LowNumber ?? 1);
    }

    /// <summary>Adds an elixir at the end of a long chain.</summary>
    /// <returns>The fruits to remove: the chain, and those that it clears besides.</returns>
    public List<XianGuoFruitItemEntry> CreatDanYaoData(List<XianGuoFruitItemEntry> chain)
    {
        var removed = chain.FindAll(static fruit => fruit.GetCfg() is not null);
        if (chain.Count >= (int)GetParamConfig(FruitsFeastParam.AllClearLength))
        {
            removed.AddRange(Fruits.Where(static fruit => fruit.GetCfg()?.GenType == c_clearedByLongChains));
            Events.TriggerAllDestroy();
        }
        else if (removed.Count > 0 && ElixirOf(chain.Count, removed.Count(static fruit => fruit.Kind == XianGuoFruitItemEntry.LingDan)) is { } kind)
        {
            AddFruit(kind, removed[^1].Position);
        }

        var sweepers = chain.Where(static fruit => fruit.Kind == XianGuoFruitItemEntry.ShenDan);
        var swept = sweepers.SelectMany(sweeper => PlacedFruits.Where(fruit => Vector2.Distance(fruit.Position, sweeper.Position) < c_sweepRadius));
        return [.. removed.Union(swept)];
    }

    public void SendXianGuoFinStep(List<XianGuoFruitItemEntry> fruits, FinStepType type)
    {
        EndLineData = fruits;
        FruitsFeastNetMgr.Instance.ReqXianGuoFinStep(SceneOf(fruits), type);
    }

    /// <summary>Removes the fruits of a step that the server has accepted, or lets the open window do so.</summary>
    public void EndLineUpdateData()
    {
        if (UISys.Mgr.GetWindow<FruitsFeastUI>() is { IsCreated: true })
        {
            Events.CSEndLine();
            return;
        }

        RemoveXianGuoFruitData(EndLineData);
        SaveSceneData();
    }

    /// <summary>Kind of the elixir that a chain earns; null for none. An elixir's Param1 is the length of the chain, Param2 the small elixirs in it.</summary>
    /// <param name="smallElixirs">Number of small elixirs in the chain.</param>
    private int? ElixirOf(int length, int smallElixirs)
    {
        var great = GetFruitBaseConfigEntryByType(XianGuoFruitItemEntry.ShenDan);
        if (length >= great?.Param1 && smallElixirs >= great.Param2)
            return great.FruitType;

        if (smallElixirs != 0)
            return null;

        var small = GetFruitBaseConfigEntryByType(XianGuoFruitItemEntry.LingDan);
        return length >= small?.Param1 ? small.FruitType : null;
    }
}
