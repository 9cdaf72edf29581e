using Engine;

namespace Q9Game;

/// <summary>One scratch card. The first touch spends a ticket; its reward shows once enough of its cover is off.</summary>
public sealed class QYSHScratchTicketItem : UIWindowWidget
{
    /// <summary>From this share on the player has begun to rub.</summary>
    private const float c_begun = 0.01f;

    [Child] private RowList<RewardItemEx> m_symbols;
    private UIEraseMask m_eraseMask;

    public uint Index { get; set; }

    public bool IsHeld => Data.CurrAward.ContainsKey(Index);

    public bool IsRevealed => !m_eraseMask.SceneObject.ActiveSelf;

    private static QYSHDataMgr Data => QYSHDataMgr.Instance;

    public void UpdateAwardData(uint cardId, bool isOneKey)
    {
        m_eraseMask.BrushSize = (int)Data.GetParam(QYSHDataMgr.ParamBrush);
        m_symbols.SetItems(Data.GetShowAward(cardId), static (icon, award) =>
        {
            icon.InitItem(award);
            icon.SetDefalutCB(award);
        });
        if (isOneKey) m_eraseMask.RefreshOver();
    }

    public void UpdateShow() => m_eraseMask.RefreshShow();

    /// <summary>Takes the rest off a cover that the player has begun to rub.</summary>
    public void Finish()
    {
        if (m_eraseMask.ClearedShare >= c_begun) Reveal();
    }

    protected override void OnCreate()
    {
        UpdateShow();
        m_eraseMask.Pressed = () =>
        {
            if (!IsHeld) QYSHNetMgr.Instance.UseScratchCardReq([Index], isOneKey: false);
        };
    }

    protected override void OnUpdate()
    {
        if (!IsRevealed && IsHeld && m_eraseMask.ClearedShare > Data.GetParam(QYSHDataMgr.ParamDoneShare)) Reveal();
    }

    private void Reveal()
    {
        m_eraseMask.RefreshOver();
        GameEvent.Get<IQYSHUI>().OnQYSHGuaGuaLeCheckCurrIsAwardShow();
    }
}
