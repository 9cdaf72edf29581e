using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>A board of prizes, each of which is won once. A light runs over those that are left, and stops on the one that is drawn.</summary>
public sealed class IslandGiftUI() : WelfarePage(c_activity, TextDefine.ID_LABEL_WELFARE_RULE_CONTENT)
{
    private const ActivityType c_activity = ActivityType.ACTIVITY_TYPE_ISLAND_GIFT;
    private const int c_hops = 12;
    private const float c_firstHop = 0.05f, c_slowing = 0.012f, c_rest = 0.48f;

    private readonly Dictionary<uint, RewardTile> m_tiles = [];
    [Child] private RowList<IslandGiftUIItem> m_tiers;
    [Child] private PriceTag m_price;
    private ZorText m_textCount;
    private Button m_btnDraw;

    /// <summary>What the light is on its way to.</summary>
    private CSIslandGiftDrawRes? m_result;
    private uint[] m_openCells = [];
    private uint m_litCell;
    private int m_hop;
    private float m_wait;

    protected override int[] Events => [IWelfareUI_Event.UpdateIslandGiftData];

    public override void OnPageShowed(int oldShowType, int newShowType)
    {
        Refresh();
        ActivitySeen.Mark(c_activity);
        GameEvent.Get<IWelfareUI>().RefreshIslandGiftRed();
    }

    protected override void BindMemberProperty()
    {
        m_btnDraw.Clicked.Add(Draw);
        HoldRewards(ShowResult);
        AddUIEvent<CSIslandGiftDrawRes>(IWelfareUI_Event.SendTruningGiftData, result => (m_result, m_hop, m_wait) = (result, 0, 0));
    }

    protected override void Refresh()
    {
        if (m_result is not null) return;
        m_tiles.Clear();
        m_tiers.SetItems(Data.IslandGiftCells.GroupBy(static cell => cell.DangWei), (row, cells) => row.SetValue([.. cells], m_tiles));
        m_openCells = [.. m_tiles.Keys.Where(static cell => !Data.IsIslandGiftWon(cell))];
        m_textCount.Text = G.R(TextDefine.ID_LABEL_WELFARE_REAMIN_NUM, Data.IslandGiftTotalDrawCnt, WelfareDataMgr.IslandGiftDraws);
        UISpriteHelper.Instance.SetGray(m_btnDraw.SceneObject, Data.IslandGiftTotalDrawCnt >= WelfareDataMgr.IslandGiftDraws);
        if (Data.IslandGiftPrice is { } price) m_price.ShowPrice(Cost.Money(price.CurrencyType, price.CurrencyNum));
    }

    protected override void OnUpdate()
    {
        if (m_result is null || (m_wait -= Clock.DeltaTime) > 0) return;
        if (++m_hop > c_hops + 1)
        {
            ShowResult();
            Refresh();
            return;
        }

        var others = Array.FindAll(m_openCells, cell => cell != m_litCell);
        m_litCell = m_hop > c_hops || others.Length == 0 ? m_result.HitCellID : others[Chance.Dice.Next(others.Length)];
        m_wait = m_hop > c_hops ? c_rest : c_firstHop + (m_hop * c_slowing);
        foreach (var (cell, tile) in m_tiles) tile.IsLit = cell == m_litCell;
    }

    /// <summary>Who leaves while the light runs still learns what he has won.</summary>
    protected override void OnHidden() => ShowResult();

    private void ShowResult()
    {
        if (m_result is not { } result) return;
        m_result = null;
        OwedWindowsProgress.Show(() => GameClient.ShowRewards(result.BootyAwardList));
    }

    private void Draw()
    {
        if (m_result is not null || !Offers.Check(Data.IslandGiftTotalDrawCnt < WelfareDataMgr.IslandGiftDraws, TextDefine.ID_LABEL_WELFARE_MAX_CNT)) return;
        if (Data.IslandGiftPrice is { } price && Cost.Money(price.CurrencyType, price.CurrencyNum).Check() && Offers.CheckRoom()) Net.IslandGiftDrawReq();
    }
}
