using Engine;

namespace Q9Game;

/// <summary>A scratch card. The first touch costs a ticket; the reward is shown once enough of the cover is scratched off.</summary>
public sealed class QYSHScratchTicketItem : UIWindowWidget
{
    /// <summary>Value of <see cref="UIEraseMask.CheckEraseState"/> for a cover that is partly scratched off.</summary>
    private const int c_started = 2;

    private const float c_checkSeconds = 1;

    [Child] private RowList<RewardItemEx> m_symbols;
    private RectTransform m_rectTopSTBG;
    private UIEraseMask m_eraseMask = null!;
    private GameTimer? m_gameTimer;

    /// <summary>Whether the current touch reveals the started cards, instead of drawing this one.</summary>
    private bool m_revealsStarted;

    public QYSHScartchTicketPage Page { get; set; } = null!;

    public uint Index { get; set; }

    /// <summary>Whether it was drawn, and its reward hasn't been shown yet.</summary>
    public bool IsHeld => Data.CurrAward.ContainsKey(Index);

    /// <summary>Whether it was drawn together with others.</summary>
    public bool IsOneKey { get; private set; }

    public bool IsRevealed => !m_rectTopSTBG.SceneObject.ActiveSelf;

    /// <summary>Whether the player has begun to scratch it.</summary>
    public bool IsStarted => m_eraseMask.CheckEraseState() == c_started;

    private static QYSHDataMgr Data => QYSHDataMgr.Instance;

    public void UpdateAwardData(uint cardId, bool isOneKey)
    {
        IsOneKey = isOneKey;
        m_eraseMask.BrushSize = (int)Data.GetParam(QYSHDataMgr.ParamBrush);
        m_symbols.SetItems(Data.GetShowAward(cardId), static (icon, award) =>
        {
            icon.InitItem(award);
            icon.SetDefalutCB(award);
        });
        if (isOneKey)
            m_eraseMask.RefreshOver();
    }

    /// <summary>Covers the card again.</summary>
    public void UpdateShow()
    {
        m_eraseMask.BrushSize = 0; // nothing can be scratched off before the next draw
        m_eraseMask.RefreshShow();
    }

    public void Reveal()
    {
        m_eraseMask.RefreshOver();
        GameEvent.Get<IQYSHUI>().OnQYSHGuaGuaLeCheckCurrIsAwardShow();
    }

    protected override void OnCreate()
    {
        var (width, height) = ((int)m_rectTopSTBG.Width, (int)m_rectTopSTBG.Height);
        var donePercent = (int)(Data.GetParam(QYSHDataMgr.ParamDoneShare) * 100);
        var silver = Sprites.Find("qysh_silver") ?? Sprites.Missing;
        m_rectTopSTBG.Get<RawImage>()!.Part = silver.OuterUv;

        // Handled before the mask, as this touch may itself begin the card.
        var trigger = m_rectTopSTBG.SceneObject.GetOrAdd<EventTrigger>();
        trigger.Add(PointerKind.Down, e =>
        {
            // A double click that closes the last rewards doesn't begin the next card.
            m_revealsStarted = Page.CanRevealStarted;
            if (!IsHeld && !m_revealsStarted && e.ClickCount == 0)
                QYSHNetMgr.Instance.UseScratchCardReq([Index], isOneKey: false);
        });
        trigger.Add(PointerKind.Click, e =>
        {
            // A drag over a drawn card scratches it.
            if (m_revealsStarted && !(IsHeld && e.IsDragging))
                Page.RevealStarted();
        });
        m_eraseMask = new(m_rectTopSTBG.SceneObject, m_rectTopSTBG, UISys.Mgr.Camera, width, height, silver.Texture, 0, default, donePercent, Reveal);
        m_eraseMask.SetCleanRect([m_rectTopSTBG]);
        GameTimerMgr.Instance.CreateLoopTimer(ref m_gameTimer, "QYSHScratchTicketItemLoop", c_checkSeconds, () =>
        {
            if (IsHeld)
                m_eraseMask.CheckEraseProgress();
        });
    }

    protected override void OnDestroy() => GameTimerMgr.Instance.DestroyTimer(ref m_gameTimer);
}
