using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>A draw in which each prize is won once. A light jumps over the prizes that are left, and then flashes on the drawn one.</summary>
public sealed class IslandGiftUI() : WelfarePage(c_activity, TextDefine.ID_LABEL_WELFARE_RULE_CONTENT)
{
    private const ActivityType c_activity = ActivityType.ACTIVITY_TYPE_ISLAND_GIFT;

    /// <summary>Jumps of the light when only one prize is left, and its flashes on the drawn one.</summary>
    private const int c_jumpsToLastCell = 4, c_flashes = 4;
    private const float c_flashGap = 0.12f;

    /// <summary>Seconds before each jump of the light.</summary>
    private static readonly float[] s_jumps = [0.01f, 0.01f, 0.01f, 0.01f, 0.01f, 0.01f, 0.01f, 0.005f, 0.01f];

    /// <summary>Draws whose rewards aren't shown yet. The light runs to the prize of the last one.</summary>
    private readonly List<CSIslandGiftDrawRes> m_results = [];

    private readonly Queue<(uint Cell, float Wait)> m_steps = [];
    private readonly Dictionary<uint, RewardTile> m_tiles = [];
    [Child] private RowList<IslandGiftUIItem> m_tiers;
    [Child] private PriceTag m_price;
    private ZorText m_textCount;
    private Button m_btnDraw;
    private float m_time;

    protected override int[] Events => [IWelfareUI_Event.UpdateIslandGiftData];

    public override void OnPageShowed(int oldShowType, int newShowType)
    {
        Refresh();
        Data.MarkIslandGiftSeen();
    }

    protected override void BindMemberProperty()
    {
        m_btnDraw.AddSingleClick(Draw);
        HoldRewards(ShowResult); // at the latest when this closes
        AddUIEvent<CSIslandGiftDrawRes>(IWelfareUI_Event.SendTruningGiftData, StartLight);
        AddUIEvent(IWelfareUI_Event.RefreshIslandGiftRed, ShowPrice);
    }

    protected override void Refresh()
    {
        if (m_results.Count > 0)
            return;

        m_tiles.Clear();
        m_tiers.SetItems(Data.IslandGiftCells.GroupBy(static cell => cell.DangWei), (row, cells) => row.SetValue([.. cells], m_tiles));
        m_textCount.Text = G.R(TextDefine.ID_LABEL_WELFARE_REAMIN_NUM, Data.IslandGiftTotalDrawCnt, WelfareDataMgr.IslandGiftDraws);
        UISpriteHelper.Instance.SetGray(m_btnDraw.SceneObject, Data.IslandGiftTotalDrawCnt >= WelfareDataMgr.IslandGiftDraws);
        ShowPrice();
    }

    protected override void OnUpdate()
    {
        if (m_results.Count == 0)
            return;

        m_time += Clock.DeltaTime;
        if (!m_steps.TryPeek(out var step))
        {
            ShowResult();
            Refresh();
        }
        else if (m_time >= step.Wait)
        {
            m_time = 0;
            m_steps.Dequeue();
            m_tiles.GetValueOrDefault(step.Cell)?.Flash();
        }
    }

    /// <summary>Shows the rewards at once if the page is left while the light runs.</summary>
    protected override void OnHidden() => ShowResult();

    /// <summary>Shows the price of the next draw, which rises with each and can be made while the light still runs.</summary>
    private void ShowPrice()
    {
        if (Data.IslandGiftPrice is { } price)
            m_price.ShowPrice(Cost.Money(price.CurrencyType, price.CurrencyNum));
    }

    /// <summary>Starts the light, or restarts it if it still runs.</summary>
    private void StartLight(CSIslandGiftDrawRes result)
    {
        m_results.Add(result);
        m_time = 0;
        m_steps.Clear();
        uint[] open = [.. m_tiles.Keys.Where(static cell => !Data.IsIslandGiftWon(cell))];
        var target = m_tiles.ContainsKey(result.HitCellID) ? result.HitCellID : m_tiles.Keys.FirstOrDefault();
        var lit = 0u;
        var jumps = open.Length > 1 ? s_jumps : s_jumps[^c_jumpsToLastCell..];
        foreach (var wait in jumps)
        {
            var others = Array.FindAll(open, cell => cell != lit);
            lit = others.Length == 0 ? target : others[GameRandom.Instance.Next(others.Length)];
            m_steps.Enqueue((lit, wait));
        }

        for (var i = 0; i < c_flashes; i++)
            m_steps.Enqueue((target, c_flashGap));
    }

    private void ShowResult()
    {
        if (m_results.Count == 0)
            return;

        var won = m_results.SelectMany(static result => result.BootyAwardList.Awards()).ToAwardList();
        m_results.Clear();
        UISys.Mgr.ShowNext(() => GameClient.ShowRewards(won));
    }

    private void Draw()
    {
        if (!Offers.Check(Data.IslandGiftTotalDrawCnt < WelfareDataMgr.IslandGiftDraws, TextDefine.ID_LABEL_WELFARE_MAX_CNT))
            return;

        if (Data.IslandGiftPrice is { } price && Cost.Money(price.CurrencyType, price.CurrencyNum).Check() && Offers.CheckRoom())
            Net.IslandGiftDrawReq();
    }
}
