/*
 * Draws the board from the welfare data, asks for a draw, and plays the light before the prize is
 * shown. The reply reaches StartLight, which stores it in m_result and fills m_steps. OnUpdate
 * takes the steps off one by one and, when none is left, shows the prize and redraws the board.
 * While m_result is set, Refresh and Draw do nothing, so the board and its tiles stay as they
 * were.
 */
using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>A board of prizes, each of which is won once. A light jumps over those that are left, and then flashes on the one that is drawn.</summary>
public sealed class IslandGiftUI() : WelfarePage(c_activity, TextDefine.ID_LABEL_WELFARE_RULE_CONTENT)
{
    private const ActivityType c_activity = ActivityType.ACTIVITY_TYPE_ISLAND_GIFT;
    /// <summary>
    /// With one open cell or none, just the last four waits of s_jumps are used, as there is
    /// nothing to jump between.
    /// </summary>
    private const int c_jumpsToLastCell = 4, c_flashes = 4;
    private const float c_flashGap = 0.12f;

    /// <summary>Seconds before each jump of the light.</summary>
    private static readonly float[] s_jumps = [0.01f, 0.01f, 0.01f, 0.01f, 0.01f, 0.01f, 0.01f, 0.005f, 0.01f];

    /// <summary>
    /// Each wait counts from the step before, because m_time starts at 0 again after every step.
    /// </summary>
    private readonly Queue<(uint Cell, float Wait)> m_steps = [];
    private readonly Dictionary<uint, RewardTile> m_tiles = [];
    [Child] private RowList<IslandGiftUIItem> m_tiers;
    [Child] private PriceTag m_price;
    private ZorText m_textCount;
    private Button m_btnDraw;

    /// <summary>What the light is on its way to.</summary>
    private CSIslandGiftDrawRes? m_result;
    /// <summary>
    /// The cells not yet won at the last refresh. It stays unchanged while the light runs, so the
    /// new prize still counts as open.
    /// </summary>
    private uint[] m_openCells = [];
    private float m_time;

    protected override int[] Events => [IWelfareUI_Event.UpdateIslandGiftData];

    public override void OnPageShowed(int oldShowType, int newShowType)
    {
        Refresh();
        Data.LookAtIslandGift();
    }

    protected override void BindMemberProperty()
    {
        m_btnDraw.Clicked.Add(Draw);
        HoldRewards(ShowResult);
        AddUIEvent<CSIslandGiftDrawRes>(IWelfareUI_Event.SendTruningGiftData, StartLight);
    }

    protected override void Refresh()
    {
        // New data that comes before the light stops would give the prize away.
        if (m_result is not null) return;
        m_tiles.Clear();
        m_tiers.SetItems(Data.IslandGiftCells.GroupBy(static cell => cell.DangWei), (row, cells) => row.SetValue([.. cells], m_tiles));
        // Reads the tiles that the rows have just entered in m_tiles, so it has to follow
        // SetItems.
        m_openCells = [.. m_tiles.Keys.Where(static cell => !Data.IsIslandGiftWon(cell))];
        m_textCount.Text = G.R(TextDefine.ID_LABEL_WELFARE_REAMIN_NUM, Data.IslandGiftTotalDrawCnt, WelfareDataMgr.IslandGiftDraws);
        UISpriteHelper.Instance.SetGray(m_btnDraw.SceneObject, Data.IslandGiftTotalDrawCnt >= WelfareDataMgr.IslandGiftDraws);
        if (Data.IslandGiftPrice is { } price) m_price.ShowPrice(Cost.Money(price.CurrencyType, price.CurrencyNum));
    }

    protected override void OnUpdate()
    {
        if (m_result is null) return;
        m_time += Clock.DeltaTime;
        if (!m_steps.TryPeek(out var step))
        {
            ShowResult();
            Refresh();
        }
        else if (m_time >= step.Wait)
        {
            // One step at most is taken in a frame, and time beyond the wait is dropped. At 0.05
            // seconds a frame, a jump takes one frame and a flash three.
            m_time = 0;
            m_steps.Dequeue();
            // A cell without a tile shows nothing, but its step still takes its time.
            m_tiles.GetValueOrDefault(step.Cell)?.Flash();
        }
    }

    /// <summary>Who leaves while the light runs still learns what he has won.</summary>
    protected override void OnHidden() => ShowResult();

    private void StartLight(CSIslandGiftDrawRes result)
    {
        m_result = result;
        m_time = 0;
        m_steps.Clear();
        var lit = 0u;
        foreach (var wait in m_openCells.Length > 1 ? s_jumps : s_jumps[^c_jumpsToLastCell..])
        {
            // Leaves out the cell just lit, so the light moves each time. If 7 is the only open
            // cell, the first jump goes to 7, and the next finds no other and takes HitCellID.
            var others = Array.FindAll(m_openCells, cell => cell != lit);
            lit = others.Length == 0 ? result.HitCellID : others[GameRandom.Instance.Next(others.Length)];
            m_steps.Enqueue((lit, wait));
        }

        // The jumps are random, so these flashes alone tell the prize. That makes 9 + 4 = 13
        // steps, or 4 + 4 = 8 without a choice of cells.
        for (var i = 0; i < c_flashes; i++) m_steps.Enqueue((result.HitCellID, c_flashGap));
    }

    private void ShowResult()
    {
        if (m_result is not { } result) return;
        // Cleared before the rewards are queued, so OnUpdate and OnHidden can both call this and
        // the prize is still shown once.
        m_result = null;
        OwedWindowsProgress.Show(() => GameClient.ShowRewards(result.BootyAwardList));
    }

    private void Draw()
    {
        if (m_result is not null || !Offers.Check(Data.IslandGiftTotalDrawCnt < WelfareDataMgr.IslandGiftDraws, TextDefine.ID_LABEL_WELFARE_MAX_CNT)) return;
        // Without a price from the data nothing is sent. The cost is checked before the room, and
        // the request goes out only if both pass.
        if (Data.IslandGiftPrice is { } price && Cost.Money(price.CurrencyType, price.CurrencyNum).Check() && Offers.CheckRoom()) Net.IslandGiftDrawReq();
    }
}
