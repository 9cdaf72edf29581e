using System.Collections;
using System.Globalization;
using System.Numerics;
using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>The river feast: prizes drift down a stream on lotus leaves. A draw speeds up the stream, and lifts the won prizes in bubbles.</summary>
public sealed class QuShuiLiuShangUI() : DrawUI(ActivityType.ACTIVITY_TYPE_QU_SHUI)
{
    /// <summary>Seconds in which a leaf drifts down the whole stream.</summary>
    private const float c_journeyTime = 46;

    /// <summary>Seconds for which a draw speeds up the stream, and its highest speed.</summary>
    private const float c_rushTime = 2, c_rushSpeed = 14;

    /// <summary>Seconds in which the won prizes are lifted, and for which they then stay in their bubbles.</summary>
    private const float c_liftTime = 0.3f, c_bubbleTime = 2;

    /// <summary>How far a won prize is lifted, and the height above which none rises.</summary>
    private const float c_lift = 148, c_ceiling = 280;

    /// <summary>Share of the stream, at each end, on which the leaves grow from nothing or shrink to it.</summary>
    private const float c_fade = 0.006f;

    private const float c_smallScale = 0.8f;

    /// <summary>Room that a leaf takes on the stream, for a small prize and for a great one. Only their ratio counts.</summary>
    private const float c_room = 0.8f, c_wideRoom = 1.6f;

    /// <summary>Distance from a won prize at which leaves begin to dive, and how much closer they must be to dive fully.</summary>
    private const float c_bubbleReach = 190, c_bubbleEdge = 60;

    /// <summary>Scale of a leaf at the source, and what it grows by on its way.</summary>
    private const float c_farScale = 0.84f, c_growth = 0.18f;

    /// <summary>Scale of a won prize in its bubble.</summary>
    private const float c_liftedScale = 1.1f;

    /// <summary>Speed and height at which the leaves bob.</summary>
    private const float c_bobSpeed = 1.7f, c_bobHeight = 3;

    /// <summary>Effects: the bubbles round won prizes, the view of the stream, and how a draw stirs it.</summary>
    private const uint c_bigBubble = 301, c_smallBubble = 302, c_scene = 303, c_stir = 305;

    private readonly Dictionary<DrawCell, UIActorWidget> m_figures = [];
    private readonly List<DrawCell> m_lifted = [];
    private RectTransform m_tfWater;

    /// <summary>Distance of each leaf from the first, as a share of the stream.</summary>
    private float[] m_distances = [];

    /// <summary>Share of the stream, from 0 to 1, that the first leaf has covered.</summary>
    private float m_drift;

    /// <summary>Speed of the stream; 1 is the usual one.</summary>
    private float m_speed = 1;

    /// <summary>Index of the leaf nearest to the source when the leaves were last sorted; -1 before that.</summary>
    private int m_uppermost = -1;

    /// <summary>How far the won prizes are lifted, from 0 to 1.</summary>
    private float m_height;

    protected override DrawOffer[] Offers =>
        Data.ExpendItemId == 0 ? [] : [new(1, Cost.Item(Data.ExpendItemId, Data.GetNextExpendItemCount())) { IsGrey = Data.IsGetAllBigCell() }];

    protected override int[] Events => [IQuShuiLiuShangUI_Event.UpdateData];

    protected override bool CanSkip => false;

    protected override DrawControls LockedWhileDrawing => DrawControls.All;

    protected override TextDefine? BusyTip => null;

    protected override uint Held => (uint)Data.PlayerHaveItemCnt;

    private static QuShuiLiuShangDataMgr Data => QuShuiLiuShangDataMgr.Instance;

    protected override void RegisterEvent()
    {
        base.RegisterEvent();
        AddUIEvent<CSQuShuiDrawPrizeRes>(
            IQuShuiLiuShangUI_Event.UpdateDrawPrizeData, res => RevealRewards(res.BootyList, PlayDraw([.. res.CellList])));
    }

    protected override void OnCreate()
    {
        PlayOnWater(c_scene);
        Data.SaveData();
        GameEvent.Get<IQuShuiLiuShangUI>().UpdateData(); // refreshes this window, and the red dot at home
    }

    protected override void OnUpdate()
    {
        m_drift = (m_drift + (Clock.DeltaTime * m_speed / c_journeyTime)) % 1;
        for (var i = 0; i < Cells.Count; i++)
            MoveLeaf(i);

        if (m_lifted.Count == 0)
            SortLeaves();
    }

    protected override void ShowState()
    {
        PlaceCells(Data.CellList.Length, static _ => default);
        m_distances = MeasureDistances();
        foreach (var (i, cell) in Data.CellList.Index())
        {
            Cells[i].ShowPrize(cell.Prizes, cell.IsBig ? G.R(TextDefine.ID_LABEL_LUCKWHELL_AWARD_BIG_PRIZE) : "", Data.IsGet(cell));
            Cells[i].ShowFrame(FrameOf);
            Cells[i].Prize.SetIconGray(Data.IsGet(cell));
            Cells[i].Prize.ShowNum($"x{Cells[i].Prize.ShowData?.Num}", isActive: true);
            if (cell.ShowType != QuShuiLiuShangShowType.Normal)
                ShowFigure(Cells[i], cell);

            MoveLeaf(i);
        }

        if (Data.Cfg is not { } cfg)
            return;

        var costIcon = ItemConfigDataMgr.Instance.GetItemConfig(Data.ExpendItemId) is { } item ? $"[icon_{item.IconName}]" : "";
        RichNote = $"{G.R(TextDefine.ID_LABEL_WATER_REDEMPTION_RULE_LEFT, cfg.OnceGetItemMoney)} {costIcon}"
            + G.R(TextDefine.ID_LABEL_WATER_REDEMPTION_RULE_RIGHT, cfg.OnceGetItemCnt);
    }

    protected override string CaptionOf(DrawOffer offer) => G.R(Data.IsGetAllBigCell() ? TextDefine.ID_DRAW_RIVER_DONE : TextDefine.ID_DRAW_RIVER_FISH);

    protected override bool IsRed(DrawOffer offer) => Data.IsCanDraw();

    protected override bool CanDraw(DrawOffer offer)
    {
        if (Data.IsCanDraw())
            return true;

        if (!Data.IsGetAllBigCell())
            OfferMore();

        UISys.Mgr.ShowTipMsg(Data.IsGetAllBigCell() ? TextDefine.ID_DRAW_RIVER_ALL_WON : TextDefine.ID_DRAW_RIVER_LACK);
        return false;
    }

    protected override void Draw(uint count) => QuShuiLiuShangNetMgr.Instance.QuShuiDrawPrizeReq();

    protected override void OpenRules() => ChanceUI.Open(G.R(TextDefine.ID_LABEL_WATER_PARTY_RULE, Data.Cfg?.MaxBootyItemCnt ?? 0),
        Data.CellList.Select(static cell => cell.Prizes.WithChance($"{cell.Chance.ToString("0.00", CultureInfo.InvariantCulture)}%")));

    private static string FrameOf(ColorQuality quality) => quality switch
    {
        ColorQuality.COLOR_CHEN => "qsls_board_quality_02_orange",
        ColorQuality.COLOR_HONG => "qsls_board_quality_03_red",
        ColorQuality.COLOR_GOLD => "qsls_board_quality_04_cai",
        _ => "qsls_board_quality_01_purple",
    };

    /// <summary>The distance of each leaf from the first. Great prizes, with a figure above and a ribbon below, have more room around them.</summary>
    private static float[] MeasureDistances()
    {
        var widths = Array.ConvertAll(Data.CellList, static cell => cell.IsBig ? c_wideRoom : c_room);
        return [.. widths.Select((width, i) => (widths[..i].Sum() + ((width - widths[0]) / 2)) / widths.Sum())];
    }

    private static void DimIfWon(UIActorWidget figure, bool isWon)
    {
        figure.SetGray(isWon);
        figure.SetEffectActive(!isWon);
    }

    /// <summary>Shows a model in the cell's frame, instead of the icon.</summary>
    private void ShowFigure(DrawCell leaf, QuShuiLiuShangCellInfo cell)
    {
        if (!m_figures.TryGetValue(leaf, out var figure))
        {
            m_figures[leaf] = figure = CreateWidget<UIActorWidget>(leaf.transform.FindDeep("figure")!.SceneObject);
            figure.SetModelModelShowCallBack(_ => DimIfWon(figure, Data.IsGet(cell)));
            figure.ShowPrize(cell);
        }

        DimIfWon(figure, Data.IsGet(cell));
        leaf.Prize.EnableIcon(false);
        leaf.Prize.SetShowHadGetState(Data.IsGet(cell), alphaColor: 0); // the shade would lie on the water
    }

    /// <summary>Share of the stream that a leaf has covered.</summary>
    private float GetProgress(int leaf) => (m_drift + m_distances[leaf]) % 1;

    /// <summary>Moves a leaf along the stream. It grows at the upper end and shrinks at the lower one.</summary>
    private void MoveLeaf(int index)
    {
        var leaf = Cells[index];
        var way = GetProgress(index);
        var place = QuShuiLiuShangStream.GetPoint(way);
        var ownScale = Data.CellList.ElementAtOrDefault(index)?.IsBig == true ? 1 : c_smallScale;
        var size = ownScale * (c_farScale + (c_growth * way)) * Math.Min(1, Math.Min(way, 1 - way) / c_fade);
        var lift = m_lifted.Contains(leaf) ? m_height : 0;
        var bob = MathF.Sin((Clock.Time * c_bobSpeed) + index) * c_bobHeight;
        var height = lift * Math.Min(c_lift, c_ceiling - place.Y);
        leaf.transform.AnchoredPosition = place + new Vector2(0, bob + height);
        leaf.transform.LocalScale = new Vector3(float.Lerp(size * (1 - GetCover(leaf)), c_liftedScale, lift));
    }

    /// <summary>How far a leaf lies under the won prizes, from 0 to 1. It dives as far, so that none shows through a bubble.</summary>
    private float GetCover(DrawCell leaf)
    {
        if (m_lifted.Count == 0 || m_lifted.Contains(leaf))
            return 0;

        var distance = m_lifted.Min(prize => Vector2.Distance(prize.transform.AnchoredPosition, leaf.transform.AnchoredPosition));
        return Math.Clamp((c_bubbleReach - distance) / c_bubbleEdge, 0, 1) * Math.Min(m_height, 1);
    }

    /// <summary>Draws leaves that are farther down the stream, and so nearer, over the others.</summary>
    private void SortLeaves()
    {
        var uppermost = 0;
        for (var i = 1; i < Cells.Count; i++)
            uppermost = GetProgress(i) < GetProgress(uppermost) ? i : uppermost;

        if (uppermost == m_uppermost)
            return;

        m_uppermost = uppermost;
        for (var i = 0; i < Cells.Count; i++)
            Cells[(uppermost + i) % Cells.Count].transform.SetLast();
    }

    private IEnumerable PlayDraw(uint[] ids)
    {
        Tweens.Value(transform, 0, MathF.PI, c_rushTime, phase => m_speed = MathF.Sin(phase) * c_rushSpeed);
        var effects = new List<UIEffectGo?> { PlayOnWater(c_stir) };
        try
        {
            yield return Wait.Seconds(c_rushTime);
            DestroyUIEffect(effects[0]);
            m_lifted.AddRange(Cells.Where((_, i) => ids.Contains(Data.CellList[i].Id)));
            effects.AddRange(m_lifted.ConvertAll(ShowBubble));
            Tweens.Value(transform, 0, 1, c_liftTime, height => m_height = height).Eased(Ease.OutBack);
            yield return Wait.Seconds(c_liftTime);
            m_lifted.ForEach(PlayWinEffect);
            yield return Wait.Seconds(c_bubbleTime);
        }
        finally
        {
            Tweens.CancelAll(gameObject);
            effects.ForEach(DestroyUIEffect);
            m_lifted.Clear();
            m_speed = 1;
            m_height = 0;
            m_uppermost = -1;
        }
    }

    private UIEffectGo? PlayOnWater(uint effectId) => CreateUIEffect(effectId, m_tfWater, m_tfWater.Get<UIEffectSortingLayer>());

    private UIEffectGo? ShowBubble(DrawCell leaf)
    {
        leaf.transform.SetLast();
        return CreateUIEffect(Data.CellList[Cells.IndexOf(leaf)].IsBig ? c_bigBubble : c_smallBubble, leaf.transform);
    }
}
