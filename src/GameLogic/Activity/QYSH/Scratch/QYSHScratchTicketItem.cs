using Engine;

namespace Q9Game;

/// <summary>One scratch card. The first touch spends a ticket; its reward shows once enough of its cover is off.</summary>
public sealed class QYSHScratchTicketItem : UIWindowWidget
{
    private const int c_begun = 2;
    private const float c_checkSeconds = 0.5f;

    private static Texture? s_silver;

    [Child] private RowList<RewardItemEx> m_symbols;
    private RectTransform m_rectTopSTBG;
    private UIEraseMask m_eraseMask = null!;
    private GameTimer? m_gameTimer;

    public uint Index { get; set; }

    public bool IsHeld => Data.CurrAward.ContainsKey(Index);

    public bool IsRevealed => !m_rectTopSTBG.SceneObject.ActiveSelf;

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

    public void UpdateShow()
    {
        m_eraseMask.BrushSize = 0;
        m_eraseMask.RefreshShow();
    }

    /// <summary>Takes the rest off a cover that the player has begun to rub.</summary>
    public void Finish()
    {
        if (m_eraseMask.CheckEraseState() == c_begun) Reveal();
    }

    protected override void OnCreate()
    {
        var (width, height) = ((int)m_rectTopSTBG.Width, (int)m_rectTopSTBG.Height);
        var donePercent = (int)(Data.GetParam(QYSHDataMgr.ParamDoneShare) * 100);
        s_silver = s_silver.OrNull() ?? PaintSilver(width, height);
        m_eraseMask = new(m_rectTopSTBG.SceneObject, m_rectTopSTBG, UISys.Mgr.Camera, width, height, s_silver, 0, default, donePercent, Reveal);
        m_eraseMask.SetCleanRect([m_rectTopSTBG]);
        m_rectTopSTBG.SceneObject.Get<EventTrigger>()!.Add(PointerKind.Down, _ =>
        {
            if (!IsHeld) QYSHNetMgr.Instance.UseScratchCardReq([Index], isOneKey: false);
        });
        GameTimerMgr.Instance.CreateLoopTimer(ref m_gameTimer, "QYSHScratchTicketItemLoop", c_checkSeconds, () =>
        {
            if (IsHeld) m_eraseMask.CheckEraseProgress();
        });
    }

    protected override void OnDestroy() => GameTimerMgr.Instance.DestroyTimer(ref m_gameTimer);

    /// <summary>Silver leaf, laid on with a wide brush that sways a little; the light runs over it aslant.</summary>
    private static Texture PaintSilver(int width, int height)
    {
        const int sway = 8, shades = 10, sheen = 22;
        var bristles = new int[height + (2 * sway)];
        for (var i = 1; i < bristles.Length; i++) bristles[i] = Math.Clamp(bristles[i - 1] + Chance.Dice.Next(-4, 5), -shades, shades);
        return new(width, height, [.. Enumerable.Range(0, width * height).Select(PixelAt)]);

        Color32 PixelAt(int i)
        {
            var bristle = (i / width) + sway + (int)(sway * MathF.Sin(i % width / 30f));
            var light = sheen * MathF.Sin(((i % width) + (i / width * 0.6f)) / 42f);
            var shade = (byte)(198 + bristles[bristle] + light + Chance.Dice.Next(7));
            return new(shade, shade, (byte)(shade - 5), byte.MaxValue);
        }
    }

    private void Reveal()
    {
        m_eraseMask.RefreshOver();
        GameEvent.Get<IQYSHUI>().OnQYSHGuaGuaLeCheckCurrIsAwardShow();
    }
}
