using System.Numerics;
using Engine;
using net;

namespace Q9Game;

/// <summary>The fruits on the board. The client decides which ones appear; the server only stores them.</summary>
public sealed partial class FruitsFeastDataMgr
{
    /// <summary>Normal kinds of fruits, numbered from 1, and how many fruits a charm turns into one of them.</summary>
    private const int c_plainKinds = 4, c_reshapedFruits = 4;

    private readonly OrderedDictionary<int, XianGuoFruitItemEntry> m_xianGuoFruitSceneData = [];
    private int m_nextGid = 1;

    /// <summary>The fruits on the board, in the order in which they fall onto it.</summary>
    public IReadOnlyList<XianGuoFruitItemEntry> Fruits => m_xianGuoFruitSceneData.Values;

    /// <summary>Creates the fruits of a new board, or those missing on the current one. A board with too many is cleared and filled anew.</summary>
    public void CreatNowAllXianGuoFruitData()
    {
        if (XianGuoPlayerData is null)
            return;

        if (Fruits.Count == 0)
        {
            StartCreatFruit();
            return;
        }

        var target = (int)GetParamConfig(FruitsFeastParam.FruitCount);
        if (Fruits.Count > target)
        {
            m_xianGuoFruitSceneData.Clear();
            FruitsFeastNetMgr.Instance.ReqXianGuoSaveScene(new());
        }

        for (var missing = target - Fruits.Count; missing > 0; missing--)
            ContinueCreatFruit();
    }

    public void RemoveXianGuoFruitData(IEnumerable<XianGuoFruitItemEntry> fruits)
    {
        foreach (var fruit in fruits)
            m_xianGuoFruitSceneData.Remove(fruit.Entry.FruitGID);
    }

    /// <summary>Stores the board at the server, so that it is the same at the next visit.</summary>
    public void SaveSceneData()
    {
        if (Fruits.Count > 0)
            FruitsFeastNetMgr.Instance.ReqXianGuoSaveScene(SceneOf(Fruits));
    }

    /// <summary>Applies an item to the board, after the server has accepted its use.</summary>
    public void UseFruitsFeastItem(uint itemId)
    {
        if (GetItemEntryCfg(itemId) is not { } item)
            return;

        var fruits = (XianGuoItemFuncType)item.FuncType switch
        {
            XianGuoItemFuncType.ITEM_FUNC_TYPE_CHANGE => ChangeFruits(item.FuncParam, XianGuoFruitItemEntry.LingDan),
            XianGuoItemFuncType.ITEM_FUNC_TYPE_SHUFFLE => YaoYaoLan(),
            XianGuoItemFuncType.ITEM_FUNC_TYPE_CHOP => WuLeiZhou(item.FuncParam),
            XianGuoItemFuncType.ITEM_FUNC_TYPE_RANDOM_CHANGE => ChangeFruits(c_reshapedFruits, GameRandom.Instance.Next(c_plainKinds) + 1),
            _ => [],
        };
        SaveSceneData();
        Events.UseFruitsFeastItem(itemId, fruits);
    }

    private static CSXianGuoFruitSceneData SceneOf(IReadOnlyList<XianGuoFruitItemEntry> fruits)
    {
        var scene = new CSXianGuoFruitSceneData();
        foreach (var fruit in fruits.Take(CSXianGuoFruitSceneData.FruitDataMax))
            scene.FruitData.Add(ProtoUtil.Copy(fruit.Entry)!);

        return scene;
    }

    /// <summary>Restores the board that the server has stored, unless there is one already.</summary>
    private void UpdateXianGuoSceneData()
    {
        if (Fruits.Count > 0 || XianGuoPlayerData is not { HaveFruitSceneData: not 0, FruitSceneData: var scene })
            return;

        foreach (var fruit in scene.FruitData)
        {
            m_xianGuoFruitSceneData.TryAdd(fruit.FruitGID, new(fruit));
            m_nextGid = Math.Max(m_nextGid, fruit.FruitGID + 1);
        }
    }

    /// <summary>Fills an empty board, with a set number of fruits of each kind.</summary>
    private void StartCreatFruit()
    {
        var kinds = m_fruitBaseConfigEntry.Values.SelectMany(static cfg => Enumerable.Repeat(cfg.FruitType, Math.Max(0, cfg.InitialGenNumber)));
        foreach (var kind in kinds.Shuffle())
            AddFruit(kind);
    }

    /// <summary>Adds a random fruit. The odds of a kind depend on how many of it are on the board.</summary>
    private void ContinueCreatFruit()
    {
        var rows = m_fruitBaseConfigEntry.Keys
            .Select(kind => GetFruitProbConfigData(kind, Fruits.Count(fruit => fruit.Kind == kind)))
            .OfType<CSFruitProbConfigEntry>()
            .ToList();
        var roll = GameRandom.Instance.Next(Math.Max(0, rows.Sum(static row => row.Weight)));
        foreach (var row in rows)
        {
            roll -= row.Weight;
            if (roll >= 0)
                continue;

            AddFruit(row.FruitType);
            return;
        }
    }

    private CSFruitProbConfigEntry? GetFruitProbConfigData(int kind, int count) =>
        m_XianGuoConfigData?.FruitProbConfigData.Data.Find(row => row.FruitType == kind && row.LowNumber <= count && count <= row.HighNumber);

    private void AddFruit(int kind, Vector2 position = default)
    {
        var gid = m_nextGid++;
        m_xianGuoFruitSceneData[gid] = new(new() { FruitGID = gid, FruitID = kind }) { Position = position };
    }

    private List<XianGuoFruitItemEntry> PickPlain(int count) => [.. Fruits.Where(static fruit => !fruit.IsCommFruitType).Shuffle().Take(count)];

    private List<XianGuoFruitItemEntry> ChangeFruits(int count, int kind)
    {
        var fruits = PickPlain(count);
        fruits.ForEach(fruit => fruit.Entry.FruitID = kind);
        return fruits;
    }

    /// <summary>Lets all fruits fall onto the board again.</summary>
    private List<XianGuoFruitItemEntry> YaoYaoLan()
    {
        foreach (var fruit in Fruits)
        {
            fruit.Position = default;
            fruit.State = FruitState.Unshown;
        }

        return [.. Fruits];
    }

    /// <summary>Removes random normal fruits. They give points like a chain, but cost no step.</summary>
    private List<XianGuoFruitItemEntry> WuLeiZhou(int count)
    {
        var fruits = PickPlain(count);
        SendXianGuoFinStep(fruits, FinStepType.FST_ITEM);
        if (UISys.Mgr.GetWindow<FruitsFeastUI>() is null)
            RemoveXianGuoFruitData(fruits);

        return fruits;
    }
}
