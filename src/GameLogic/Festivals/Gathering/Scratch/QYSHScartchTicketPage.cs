using Engine;

namespace Q9Game;

/// <summary>Up to three scratch cards, their possible prizes, and the boxes for the number of tickets used.</summary>
public sealed class QYSHScartchTicketPage : ChildPageBase
{
    private const int c_cards = 3;
    /// <summary>How many tickets the progress bar reaches beyond the last box.</summary>
    private const uint c_ticketsBeyondBoxes = 20;

    /// <summary>Seconds after a draw in which a tap reveals the started cards, and for which revealed cards are shown before their rewards.</summary>
    private const float c_revealAreaSeconds = 3, c_lookSeconds = 1;

    private readonly List<QYSHScratchTicketItem> m_stItems = [];
    [Child] private RewardRow m_grandPrizes;
    [Child] private CountBoxRow m_boxes;
    private Transform m_tfSTContnetNode;
    private SceneObject m_itemST, m_goNullBG, m_tfRedNode;
    private ZorText m_textSTNum;
    private Button m_btnOneKey, m_btnGetST, m_btnTicket, m_btnSTCloseArea;
    private GameTimer? m_maskTime, m_awardShowTime;

    private static QYSHDataMgr Data => QYSHDataMgr.Instance;

    /// <summary>Whether a tap opens all cards that the player has begun to scratch, as it does shortly after a draw.</summary>
    public bool CanRevealStarted => m_btnSTCloseArea.SceneObject.ActiveSelf && m_stItems.Exists(static card => card.IsStarted);

    public void RevealStarted() => m_stItems.FindAll(static card => card.IsStarted).ForEach(static card => card.Reveal());

    protected override void BindMemberProperty()
    {
        AdjustIconNum(m_stItems, c_cards, m_tfSTContnetNode, m_itemST);
        foreach (var (index, card) in m_stItems.Index())
        {
            card.Page = this;
            card.Index = (uint)index;
        }

        m_boxes.Tail = c_ticketsBeyondBoxes;
        m_btnOneKey.AddSingleClick(OnClickOneKeyBtn);
        m_btnGetST.Clicked.Add(GameEvent.Get<IQYSHUI>().ShowCumulativeRechargeUI);
        m_btnTicket.Clicked.Add(static () => EquipItem.SimpleClickFunc(Data.TicketId, count: Data.Tickets));
        m_btnSTCloseArea.Clicked.Add(RevealStarted);
    }

    protected override void RegisterEvent()
    {
        AddUIEvent<uint, uint, bool>(IQYSHUI_Event.OnQYSHGuaGuaLeAwardDataChanged, OnDrawn);
        AddUIEvent(IQYSHUI_Event.OnQYSHGuaGuaLeCheckCurrIsAwardShow, RestartAwardTimer);
        // The next rewards wait until the window of the last ones is closed.
        AddUIEvent<string>(ICommUI_Event.DispatchDestroyUI, _ => RestartAwardTimer());
        WatchUIEvents(Refresh, IQYSHUI_Event.OnQYSHGuaGuaLeDataChanged, IActorLogicEvent_Event.OnMainPlayerEquipChange);
    }

    protected override void OnCreate() => Refresh();

    /// <summary>Shows the rewards of cards that were drawn but not scratched.</summary>
    protected override void OnDestroy()
    {
        if (Data.TakeHeldRewards() is { } rewards)
            HoldRewards(rewards);

        GameTimerMgr.Instance.DestroyTimer(ref m_maskTime);
        GameTimerMgr.Instance.DestroyTimer(ref m_awardShowTime);
    }

    private void Refresh()
    {
        var used = Data.Scratch.UsedScratchCardCnt;
        m_textSTNum.Text = $"{Data.Tickets}";
        m_tfRedNode.SetActive(Data.CheckGuaGuaLeCumulativeRechargeRedPoint());
        m_grandPrizes.ShowRewards(Data.GrandPrizes.SelectMany(AwardLists.Awards));
        m_boxes.ShowBoxes(G.R(TextDefine.ID_LABEL_QYSH_USED, used), used, Array.ConvertAll(Data.Boxes, box => new CountBox(
            (uint)box.Cnt,
            box.Icon,
            box.BootyList,
            IsReached: used >= box.Cnt,
            IsTaken: Data.ScratchCardUseAwardEntryIsGet(box.Cnt),
            Claim: () => QYSHNetMgr.Instance.ScratchCardCntAwardReq((uint)box.Cnt))));
        UpdateCardShow();
    }

    /// <summary>Shows the drawn cards, and as many new ones as the player has tickets.</summary>
    private void UpdateCardShow()
    {
        var idle = 0;
        foreach (var card in m_stItems)
            card.Show(card.IsHeld || ++idle <= Data.Tickets);

        m_goNullBG.SetActive(!m_stItems.Exists(static card => card.Visible));
    }

    /// <summary>Opens the cards that the player has begun, and draws all others.</summary>
    private void OnClickOneKeyBtn()
    {
        m_stItems.FindAll(static card => card.IsHeld).ForEach(static card => card.Reveal());
        uint[] slots = [.. m_stItems.Where(static card => card.Visible && !card.IsHeld).Select(static card => card.Index)];
        if (slots.Length > 0)
            QYSHNetMgr.Instance.UseScratchCardReq(slots, isOneKey: true);
        else if (Data.Tickets == 0)
            UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_GATHERING_NO_TICKETS);
    }

    private void OnDrawn(uint index, uint cardId, bool isOneKey)
    {
        ShowMask(true);
        UpdateCardShow();
        m_stItems[(int)index].UpdateAwardData(cardId, isOneKey);
        if (isOneKey)
            RestartAwardTimer();
    }

    private void ShowMask(bool show)
    {
        GameTimerMgr.Instance.DestroyTimer(ref m_maskTime);
        m_btnSTCloseArea.SceneObject.SetActive(show);
        if (show)
            m_maskTime = GameTimerMgr.Instance.CreateOnceTimer("QYSHScartchTicketPageMask", c_revealAreaSeconds, () => ShowMask(false));
    }

    private void RestartAwardTimer()
    {
        GameTimerMgr.Instance.DestroyTimer(ref m_awardShowTime);
        m_awardShowTime = GameTimerMgr.Instance.CreateOnceTimer("QYSHScartchTicketKeyOne", c_lookSeconds, ShowAward);
    }

    /// <summary>Shows the rewards of revealed cards. Cards drawn together share a reward window; the others open theirs one after the other.</summary>
    private void ShowAward()
    {
        var revealed = m_stItems.FindAll(static card => card.IsHeld && card.IsRevealed);
        if (revealed is not [var first, ..] || UISys.Mgr.GetWindow<GetRewardUI>() is not null)
            return;

        var shown = first.IsOneKey ? revealed.FindAll(static card => card.IsOneKey) : [first];
        var rewards = shown.SelectMany(static card => Data.CurrAward[card.Index].BootyList.Awards()).ToAwardList();
        GameEvent.Get<ICommUI>().ShowGetRewardUI(rewards, bShowExp: false, haveAdFun: false, default);
        foreach (var card in shown)
        {
            Data.CurrAward.Remove(card.Index);
            card.UpdateShow();
        }

        ShowMask(false);
        UpdateCardShow();
    }
}
