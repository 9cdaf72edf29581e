/*
 * Shows the board and runs a find from the click to the reward. The click sends a request, its
 * reply reaches ShowFind, and RunLight then waits for the pushed data, moves the light and shows
 * the reward at the end. Stored data may be one find ahead of the board meanwhile, so m_revealed
 * holds back the new cell until the light has stopped.
 */
using System.Collections;
using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>The lost hoard: a board of treasures. With each find a light runs over it, and stops on one that is left.</summary>
public sealed class MysticalTreasureMainUI() : ActivityWindow(ActivityType.ACTIVITY_TYPE_JIANGHU_ACT)
{
    [Child] private RowList<TreasureItem> m_cells;
    [Child] private CostRow m_costs;
    private ZorText m_textTreasureScore, m_textTreasureNum, m_textFindNum, m_textCosts;
    private Image m_imgCompass;
    private Button m_btnInfo, m_btnExchange, m_btnAchieveScore, m_btnAchieveTreasure, m_btnFindTreasure;
    private SceneObject m_goTurning;

    /// <summary>Number of finds that the board shows. While the light runs, the server has sent one more.</summary>
    private int m_revealed;

    protected override int[] Events => [IMysticalTreasureUI_Event.OnTreasureDataChanged];

    private static MysticalTreasureDataMgr Board => MysticalTreasureDataMgr.Instance;

    public override ModalType GetModalType() => ModalType.NormalType;

    protected override void BindMemberProperty()
    {
        // Finds made before the window opened are shown at once, without a light.
        m_revealed = Board.FoundCells.Length;
        this.OnBelongingsChange(Refresh);
        m_btnAchieveTreasure.Clicked.Add(m_btnExchange.Clicked.Raise);
        m_btnInfo.Clicked.Add(static () => GameEvent.Get<IWelfareUI>().ShowMysticalTreasureRuleUI());
        m_btnAchieveScore.Clicked.Add(Offers.OpenTopUp);
        m_btnExchange.Clicked.Add(static () => GameEvent.Get<IActivityExchangeUI>().ShowActivityExchangeUI(ExchangeShopType.EXCHANGE_SHOP_JIANGHU_ACT));
        // This object is active from ShowFind until the light stops, and a click on it only asks
        // the player to wait.
        m_goTurning.Get<Button>()!.Clicked.Add(static () => UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_MYSTICAL_TREASURE_WAIT_TIPS));
        m_btnFindTreasure.AddSingleClick(() => MysticalTreasureNetMgr.Instance.HandleTreasureFindReq(ShowFind));
    }

    protected override void Refresh()
    {
        // FoundCells is in the order of the finds, so the first m_revealed entries are those
        // already shown. With finds 4, 9, 2 and m_revealed at 2, cells 4 and 9 are marked, and
        // cell 2 is not yet given away.
        var found = Board.FoundCells.Take(m_revealed).ToArray();
        m_banner.Line = G.R(TextDefine.ID_LABEL_MYSTICAL_TREASURE_EXCHANGE_INFO, Board.Config.ScoreToCompass, Board.Config.RmbToScore);
        // Row indexes start at 0 and cell numbers at 1, so row 3 is found when the list holds 4.
        m_cells.SetItems(Board.ConfigList.Index(), (item, cell) => item.SetValue(cell.Item, found.Contains((uint)cell.Index + 1)));
        m_textTreasureScore.Text = $"{Board.State.TreasureScore}";
        m_textTreasureNum.Text = $"{ActorHelper.GetItemNum(Board.State.TreasureCompass)}";
        UICommonCfg.SetSprite(m_imgCompass, ItemConfigDataMgr.Instance.GetItemConfig(Board.State.TreasureCompass)?.IconName);
        m_btnFindTreasure.Enable(Board.State.PurchasedCnt < Board.Config.CellCnt);
        m_textCosts.SetActive(m_btnFindTreasure.Interactable);
        m_costs.ShowCosts(Board.Costs);
        m_textFindNum.Text = G.R(m_btnFindTreasure.Interactable
            ? TextDefine.ID_LABEL_MYSTICAL_TREASURE_FIND_TIPS
            : TextDefine.ID_LABEL_MYSTICAL_TREASURE_FIND_FINISH);
    }

    /// <summary>
    /// Takes the reply to a find. It may come after the window was closed, and then no light is
    /// started.
    /// </summary>
    private void ShowFind(CSBootyAwardList reward)
    {
        var showReward = HoldRewards(reward);
        if (IsDestroyed)
            return;

        m_goTurning.SetActive(true);
        StartCoroutine(nameof(RunLight), RunLight(showReward));
    }

    private IEnumerator RunLight(Action showReward)
    {
        // The push with the found cell may come after the reply.
        while (Board.FoundCells.Length <= m_revealed)
            yield return null;

        // The newest find is the last entry; cell 7 becomes row 6.
        var found = (int)Board.FoundCells[^1] - 1;
        foreach (var step in RunningLight.Usual.PlanSteps(m_cells.Rows.Count, GameRandom.Instance.Next(m_cells.Rows.Count), found))
        {
            yield return Wait.Seconds(step.waitTime);
            m_cells.Rows[step.index].SetSelectAlpha();
        }

        m_goTurning.SetActive(false);
        // The count must rise before Refresh, or the new cell would stay unmarked when the reward
        // appears.
        m_revealed = Board.FoundCells.Length;
        Refresh();
        showReward();
    }
}
