using System.Collections;
using System.Numerics;
using Engine;
using net;

namespace Q9Game;

/// <summary>Shows the board: drops the fruits in, follows the chain that the player draws, and removes its fruits.</summary>
public sealed class FruitBasket : UIWindowWidget
{
    private const float c_badgeLift = 65;

    /// <summary>Longest delay between two falling fruits, in hundredths of a second.</summary>
    private const int c_longestDelay = 20;

    private readonly List<FruitsItem> m_cells = [], m_chain = [];
    private readonly Queue<FruitsItem> m_pool = [];
    private SceneObject m_itemFruits;
    private RectTransform m_tfCells, m_tfcreatPos, m_goLink;
    private ZorText m_textLinkNum;
    private GameCoroutine? m_dropping;

    public IReadOnlyList<FruitsItem> Cells => m_cells;

    /// <summary>The guest to whom removed fruits fly.</summary>
    public FeastCompanion Guest { get; set; } = null!;

    private static FruitsFeastDataMgr Data => FruitsFeastDataMgr.Instance;

    /// <summary>Fills up the board, and shows the fruits that have no cell on the screen yet.</summary>
    public void AddCreat()
    {
        Data.CreatNowAllXianGuoFruitData();
        if (m_dropping is not null)
            StopCoroutine(m_dropping);

        m_dropping = StartCoroutine("CreatFruits", CreatFruits());
    }

    /// <summary>Drops the chain; its fruits stay on the board.</summary>
    public void EndLineFail()
    {
        m_chain.ForEach(static cell => cell.EndLine());
        m_chain.Clear();
        ShowLinkNum();
    }

    /// <summary>Saves the fruits with their positions when the window closes.</summary>
    public void SaveBoard()
    {
        UpdatePositions();
        foreach (var fruit in Data.Fruits)
            fruit.State = FruitState.Unshown;

        Data.IsLine = false;
        if (GameClient.Instance.IsEntered)
            Data.SaveSceneData();
    }

    protected override void RegisterEvent()
    {
        AddUIEvent<FruitsItem>(IFruitsFeastUI_Event.FruitsLineItem, FruitsLineItem);
        AddUIEvent(IFruitsFeastUI_Event.EndLine, EndLine);
        AddUIEvent(IFruitsFeastUI_Event.CSEndLine, EndLineResult);
        AddUIEvent<uint, List<XianGuoFruitItemEntry>>(IFruitsFeastUI_Event.UseFruitsFeastItem, UseFruitsFeastItem);
    }

    protected override void OnUpdate()
    {
        if (!Data.IsLine || !UISys.Mgr.GetMouseDownUiPos(out var pointer))
            return;

        foreach (var cell in m_chain)
            cell.SetLine(pointer);
    }

    private IEnumerator CreatFruits()
    {
        while (Data.Fruits.FirstOrDefault(static fruit => fruit.State == FruitState.Unshown) is { } fruit)
        {
            var cell = m_pool.TryDequeue(out var used) ? used : CreateWidgetByPrefab<FruitsItem>(m_itemFruits, m_tfCells);
            var isNew = !fruit.IsPlaced;
            cell.transform.LocalPosition = isNew ? PlaceOfRandomSource() : new(fruit.Position, 0);
            cell.Init(fruit);
            m_cells.Add(cell);
            if (isNew)
                yield return Wait.Seconds(GameRandom.Instance.Next(c_longestDelay + 1) / 100f);
        }
    }

    /// <summary>One of the places from which new fruits fall.</summary>
    private Vector3 PlaceOfRandomSource()
    {
        var sources = m_tfcreatPos.Children;
        return m_tfCells.WorldToLocal(sources[GameRandom.Instance.Next(sources.Count)].Position);
    }

    private void UpdatePositions() => m_cells.ForEach(static cell => cell.UpdatePos());

    /// <summary>Adds a fruit to the chain, or removes it if it is the chain's end.</summary>
    private void FruitsLineItem(FruitsItem cell)
    {
        UpdatePositions();
        if (cell.Entry.State == FruitState.Linked || (m_chain is [var only] && only == cell))
            return;

        if (m_chain is [.., var end])
        {
            if (end == cell)
            {
                m_chain.Remove(cell);
                cell.EndLine();
                ShowLinkNum();
                return;
            }

            if (!Data.CanLink(end.Entry, cell.Entry))
                return;

            cell.Entry.SetChangeType(end.Entry.ChangeFruitType);
            end.UpdateLineItem(cell);
        }

        m_chain.Add(cell);
        ShowLinkNum();
    }

    private void ShowLinkNum()
    {
        m_goLink.SceneObject.SetActive(m_chain.Count > 0);
        if (m_chain is not [.., var end])
            return;

        end.Entry.State = FruitState.ChainEnd;
        m_goLink.LocalPosition = transform.WorldToLocal(end.transform.Position) + new Vector3(0, c_badgeLift, 0);
        m_textLinkNum.Text = $"{m_chain.Count}";
    }

    /// <summary>Sends the chain to the server, or drops it if it is too short.</summary>
    private void EndLine()
    {
        var chain = m_chain.ConvertAll(static cell => cell.Entry);
        if (!Data.IsSuccessLineEnd(chain))
        {
            EndLineFail();
            return;
        }

        m_goLink.SceneObject.SetActive(false);
        GameEvent.Get<IFruitsFeastUI>().MaskShow(true);
        UpdatePositions();
        AudioSys.GameMgr.PlayUISoundEffect((SysEffectSoundID)(int)Data.GetParamConfig(FruitsFeastParam.ChainSound));
        Data.SendXianGuoFinStep(Data.CreatDanYaoData(chain), FinStepType.FST_NORMAL);
    }

    /// <summary>Removes the fruits of a step that the server has accepted, and fills up the board.</summary>
    private void EndLineResult()
    {
        GameEvent.Get<IFruitsFeastUI>().MaskShow(false);
        RemoveFruits(Data.EndLineData);
        Data.SaveSceneData();
        AddCreat();
    }

    private void UseFruitsFeastItem(uint itemId, List<XianGuoFruitItemEntry> fruits)
    {
        switch ((XianGuoItemFuncType?)Data.GetItemEntryCfg(itemId)?.FuncType)
        {
            case XianGuoItemFuncType.ITEM_FUNC_TYPE_SHUFFLE:
                Recycle(fruits, bursts: false);
                AddCreat();
                break;
            case XianGuoItemFuncType.ITEM_FUNC_TYPE_CHOP:
                RemoveFruits(fruits);
                AddCreat();
                break;
            default: // fruits of another kind
                UpdatePositions();
                foreach (var cell in m_cells.Where(cell => fruits.Contains(cell.Entry)))
                {
                    cell.Init(cell.Entry);
                    cell.PlayItemEffect();
                }

                break;
        }
    }

    private void RemoveFruits(List<XianGuoFruitItemEntry> fruits)
    {
        UpdatePositions();
        Recycle(fruits, bursts: true);
        Data.RemoveXianGuoFruitData(fruits);
    }

    /// <summary>Frees the cells of these fruits, which fly to the guest. He also eats those that are only shuffled.</summary>
    private void Recycle(List<XianGuoFruitItemEntry> fruits, bool bursts)
    {
        foreach (var cell in m_cells.FindAll(cell => fruits.Contains(cell.Entry)))
        {
            m_cells.Remove(cell);
            cell.PlayFlyEffect(Guest.Mouth, Guest.Eat);
            cell.Recycle(bursts, () => m_pool.Enqueue(cell));
        }
    }
}
