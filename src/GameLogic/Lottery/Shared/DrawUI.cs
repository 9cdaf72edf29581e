using System.Collections;
using System.Numerics;
using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>Controls that can be locked while a draw's animation plays. Another draw is always locked.</summary>
[Flags]
public enum DrawControls
{
    Close = 1,
    Skip = 2,
    RulesAndPurse = 4,
    All = Close | Skip | RulesAndPurse,
}

/// <summary>
/// Base of all draws: time left, currency, draw buttons, progress boxes, and the rewards after the animation. Its template begins with a
/// <c>DrawScreen</c>. While the animation plays, only the boxes are refreshed, as the rest would give the result away.
/// </summary>
public abstract class DrawUI(ActivityType activity) : UIWindow
{
    protected const float WinEffectTime = 0.8f;

    /// <summary>Heights: of the sheet at the bottom, with boxes and without; of a line about a winner, and of the room round all lines.</summary>
    private const float c_sheetWithBoxes = 390, c_plainSheet = 256, c_newsLineHeight = 25, c_newsPadding = 10;
    private const int c_newsInView = 2;

    private readonly List<DrawButton> m_buttons = [];
    private readonly List<DrawNewsLine> m_news = [];
    [Child] private TimeLeftLabel m_timeLeft;
    [Child] private CountBoxRow m_boxes;
    private RectTransform m_tfSheet, m_tfButtons, m_tfBurst, m_tfNews, m_tfNewsLines;
    private SceneObject m_itemButton, m_itemNews, m_goTime;
    [Child] private RectTransform? m_tfCells;
    [Child] private SceneObject? m_itemCell;
    private Button m_btnClose, m_btnRule, m_btnPurse;
    private Toggle m_toggleSkip;
    private Image m_imgPurse;
    private ZorText m_textPurse, m_textNote;
    private RichTextItem m_richTextNote;

    /// <summary>Rewards of a running draw, not shown yet.</summary>
    private CSBootyAwardList? m_won;

    /// <summary>The reward window that offers another draw, and the index of its draw button.</summary>
    private (GetRewardUI Window, int Index)? m_again;

    public override bool IsFullScreen => true;

    protected bool IsDrawing => m_won is not null;

    /// <summary>
    /// True from the request to its reply; the window isn't refreshed meanwhile. Needed where the server pushes the next state before the result,
    /// which would give the result away.
    /// </summary>
    protected bool AwaitsOutcome { get; set; }

    protected List<DrawCell> Cells { get; } = [];

    /// <summary>An offer for each draw button; empty until the server has sent the activity's data.</summary>
    protected abstract DrawOffer[] Offers { get; }

    /// <summary>Events that refresh the window, besides changes of bag, currency and schedule.</summary>
    protected abstract int[] Events { get; }

    protected virtual bool IsSkipping { get; set; }

    protected virtual bool CanSkip => true;

    /// <summary>The player's amount of the item or currency that pays for draws.</summary>
    protected virtual uint Held => Offers is [var first, ..] ? first.Cost.Have : 0;

    /// <summary>Lines about recent winners, the latest first.</summary>
    protected virtual IEnumerable<string> RecentWins => [];

    /// <summary>Server time of the event's end; null for that in the activity schedule.</summary>
    protected virtual long? EndTime => null;

    protected virtual DrawControls LockedWhileDrawing => DrawControls.Close;

    /// <summary>Whether the effect of falling coins plays at once, after the animation (if that isn't skipped), or not at all.</summary>
    protected virtual CurrencyEffectType GainEffect => CurrencyEffectType.Show;

    /// <summary>Shown when a locked control is touched; null for nothing.</summary>
    protected virtual TextDefine? BusyTip => TextDefine.ID_LABEL_LUCKWHELL_NO_END;

    protected virtual TextDefine OverTip => TextDefine.ID_LABEL_WELFARE_ACTIVE_TIME_END;

    protected CountBoxRow Boxes => m_boxes;

    protected string Note
    {
        set => m_textNote.Text = value;
    }

    /// <summary>A note with icons.</summary>
    protected string RichNote
    {
        set => m_richTextNote.UpdateLabel(value);
    }

    private bool IsOpen => ActivityDataMgr.Instance.IsActivtyOpen(activity);

    /// <summary>Shows prizes and state of the activity. Isn't called while the animation plays.</summary>
    protected abstract void ShowState();

    /// <summary>Shows the boxes, which can be claimed at any time.</summary>
    protected virtual void ShowClaims()
    {
    }

    protected abstract void Draw(uint count);

    protected abstract void OpenRules();

    /// <summary>Whether the player can make this draw. If not, he has been told why.</summary>
    protected virtual bool CanDraw(DrawOffer offer) => offer.IsFree || offer.Cost.Check();

    /// <summary>Shows the player how to get more of what pays for draws.</summary>
    protected virtual void OfferMore() => GameEvent.Get<IShopUI>().ShowQuickBuyUI();

    protected virtual string? IconOf(DrawOffer offer) => ItemConfigDataMgr.Instance.GetItemConfig(offer.Cost.ShownItemId)?.IconName;

    /// <summary>Price on the draw button. The reward window, which offers another draw, has the plain one.</summary>
    protected virtual string PriceOf(DrawOffer offer) => offer.Price;

    protected virtual string CaptionOf(DrawOffer offer) => G.R(TextDefine.ID_LABEL_LUCKWHELL_TURN_TIME, offer.Count);

    protected virtual bool IsRed(DrawOffer offer) => offer.IsFree;

    protected virtual void OpenRewards(Action<GetRewardUI> fill) => UISys.Mgr.ShowWindowAsync(fill);

    protected override void BindMemberProperty()
    {
        BindControl(m_btnClose, DrawControls.Close, Close);
        BindControl(m_btnRule, DrawControls.RulesAndPurse, OpenRules);
        BindControl(m_btnPurse, DrawControls.RulesAndPurse, OfferMore);
        m_toggleSkip.SetSilently(IsSkipping);
        m_toggleSkip.Changed.Add(isOn =>
        {
            if (CheckUnlocked(DrawControls.Skip))
                IsSkipping = isOn;
            else
                m_toggleSkip.SetSilently(IsSkipping);
        });
    }

    protected override void RegisterEvent()
    {
        WatchUIEvents(Refresh, [ICommUI_Event.OnActivityOpenChg, .. Events]);
        this.OnBelongingsChange(Refresh);
    }

    protected override void OnCreate() => Refresh();

    /// <summary>Shows the rewards when the animation is interrupted, by a full-screen window or because this one closes.</summary>
    protected override void OnHidden()
    {
        if (m_won is not { } won)
            return;

        m_won = null;
        Refresh();
        CurrencyDiplayBlockMgr.Instance.PlayAllCurrencyEffect();
        HoldRewards(won)();
    }

    /// <inheritdoc cref="OnHidden"/>
    protected override void OnDestroy()
    {
        if (m_won is { } won)
            HoldRewards(won); // they are shown once this has closed

        CurrencyDiplayBlockMgr.Instance.CurrencyEffectType = CurrencyEffectType.Show;
    }

    /// <summary>Binds a button that only works while no draw is running.</summary>
    protected void BindWhileIdle(Button button, Action action) => button.Clicked.Add(() =>
    {
        if (CheckIdle())
            action();
    });

    protected bool CheckIdle() => CheckIdle(BusyTip);

    protected void Refresh()
    {
        ShowClaims();
        if (IsDrawing || AwaitsOutcome)
            return;

        var offers = Offers;
        AdjustIconNum(m_buttons, offers.Length, m_tfButtons, m_itemButton);
        foreach (var (i, offer) in offers.Index())
            ShowOffer(i, IsOpen ? offer : offer with { FreeAt = null });

        m_btnPurse.SceneObject.SetActive(offers.Length > 0);
        m_toggleSkip.SceneObject.SetActive(CanSkip && offers.Length > 0);
        if (offers.Length > 0)
            UICommonCfg.SetSprite(m_imgPurse, IconOf(offers[0]));

        m_textPurse.Text = TextConfigMgr.Instance.GetThousandFormatStr(Held);
        ShowTime();
        ShowRecentWins();
        ShowState();
        if (m_again is { Window.IsCreated: true } again && again.Index < offers.Length)
            ShowDrawAgainButton(again.Window, again.Index);
    }

    protected void ShowBoxes(string title, uint progress, IReadOnlyList<CountBox> boxes)
    {
        m_tfSheet.Height = boxes.Count > 0 ? c_sheetWithBoxes : c_plainSheet;
        m_boxes.Show(boxes.Count > 0);
        m_boxes.ShowBoxes(title, progress, boxes);
    }

    /// <param name="place">Position of a cell, relative to the middle.</param>
    protected void PlaceCells(int count, Func<int, Vector2> place)
    {
        AdjustIconNum(Cells, count, m_tfCells!, m_itemCell);
        for (var i = 0; i < count; i++)
            Cells[i].transform.AnchoredPosition = place(i);
    }

    /// <summary>Position on a circle, clockwise from the top.</summary>
    protected static Vector2 OnCircle(int index, int count, float radius)
    {
        var (sin, cos) = MathF.SinCos(MathF.Tau * index / count);
        return new Vector2(sin, cos) * radius;
    }

    /// <summary>Plays the animation, unless the player skips it, and then shows the rewards.</summary>
    /// <param name="rewards">Not a received message itself but a copy, as messages are reused.</param>
    protected void RevealRewards(CSBootyAwardList rewards, IEnumerable animation)
    {
        m_won = rewards;
        if (IsSkipping || !Visible)
            ShowWonRewards();
        else
            StartCoroutine(nameof(PlayAnimation), PlayAnimation(animation));
    }

    /// <summary>Runs a light round the cells until it stops on the target. Does nothing for an index that has no cell.</summary>
    protected IEnumerable RunLight(RunningLight light, IReadOnlyList<DrawCell> cells, int target)
    {
        if (target < 0 || target >= cells.Count)
            yield break;

        var steps = light.PlanSteps(cells.Count, GameRandom.Instance.Next(cells.Count), target).ToList();
        foreach (var (i, step) in steps.Index())
        {
            yield return Wait.Seconds(step.waitTime);
            cells[step.index].Flash();
            if (i == steps.Count - 1 - RunningLight.LastFlashes)
                PlayBurst(cells[target]);
        }
    }

    /// <summary>Plays the win effect on a cell. It lasts <see cref="WinEffectTime"/>.</summary>
    protected void PlayWinEffect(DrawCell cell)
    {
        cell.Pulse(WinEffectTime);
        PlayBurst(cell);
    }

    protected void PlayBurst(DrawCell cell)
    {
        m_tfBurst.SceneObject.SetActive(false);
        m_tfBurst.Position = cell.transform.Position;
        m_tfBurst.SceneObject.SetActive(true);
        AudioSys.GameMgr.PlayUISoundEffect(SysEffectSoundID.SysSoundLevelUp2);
    }

    private IEnumerator PlayAnimation(IEnumerable animation)
    {
        var steps = animation.GetEnumerator();
        using var end = steps as IDisposable;
        while (TryMoveNext(steps))
            yield return steps.Current;

        ShowWonRewards();
    }

    /// <summary>Moves to the next step. An exception ends the animation, so that the rewards are still shown.</summary>
    private static bool TryMoveNext(IEnumerator steps)
    {
        var goesOn = false;
        Guard.Run(() => goesOn = steps.MoveNext());
        return goesOn;
    }

    private void BindControl(Button button, DrawControls control, Action action) => button.Clicked.Add(() =>
    {
        if (CheckUnlocked(control))
            action();
    });

    /// <summary>
    /// Returns whether the control can be used now, and otherwise says that a draw is running. A close button that is the only locked control says nothing.
    /// </summary>
    private bool CheckUnlocked(DrawControls control) =>
        !LockedWhileDrawing.HasFlag(control) || CheckIdle(LockedWhileDrawing == DrawControls.Close ? null : BusyTip);

    /// <summary>Returns whether no draw is running, and otherwise shows the message if there is one.</summary>
    private bool CheckIdle(TextDefine? busyTip)
    {
        if (IsDrawing && busyTip is { } tip)
            UISys.Mgr.ShowTipMsg(tip);

        return !IsDrawing;
    }

    private void ShowOffer(int index, DrawOffer offer) => m_buttons[index].ShowOffer(
        offer with { Price = PriceOf(offer) }, Held, CaptionOf(offer), IconOf(offer), IsOpen && IsRed(offer), () => TryDraw(index), Refresh);

    private void TryDraw(int index)
    {
        var offers = Offers;
        // While a draw runs, only the first button has the activity's own message.
        if (!CheckIdle(index == 0 || BusyTip is null ? BusyTip : TextDefine.ID_LABEL_LUCKWHELL_NO_END) || index >= offers.Length)
            return;

        if (!IsOpen)
        {
            UISys.Mgr.ShowTipMsg(OverTip);
            return;
        }

        if (!CanDraw(offers[index]))
            return;

        CurrencyDiplayBlockMgr.Instance.CurrencyEffectType = IsSkipping && GainEffect == CurrencyEffectType.delay ? CurrencyEffectType.Show : GainEffect;
        Draw(offers[index].RequestedCount);
    }

    private void ShowWonRewards()
    {
        if (m_won is not { } won)
            return;

        m_won = null;
        Refresh();
        CurrencyDiplayBlockMgr.Instance.PlayAllCurrencyEffect();

        // After several rewards, the multiple draw is offered again.
        OpenRewards(window =>
        {
            window.Init(won);
            if (IsCreated && Offers is { Length: > 1 } offers)
                ShowDrawAgainButton(window, won.AwardItemCnt > 1 ? offers.Length - 1 : 0);
        });
    }

    private void ShowDrawAgainButton(GetRewardUI window, int index)
    {
        m_again = (window, index);
        var offer = Offers[index];
        var tip = G.R(TextDefine.ID_LABEL_LUCKWHELL_TURN_TIME_AGAIN, offer.Count);
        window.SetCostBtn(offer.Cost.ShownItemId, offer.Price, Again, tip, offer.Cost.ShownItemId != 0);

        void Again()
        {
            if (!IsSkipping)
                window.Close();

            if (IsCreated)
                TryDraw(index);
        }
    }

    private void ShowTime()
    {
        var schedule = ActivityDataMgr.Instance;
        m_goTime.SetActive(EndTime is not null || !IsOpen || schedule.GetActivityEntry(activity) is not null);
        m_timeLeft.CountTo(EndTime ?? schedule.GetActivityEntry(activity)?.EndTime ?? 0, Refresh);
    }

    private void ShowRecentWins()
    {
        var lines = RecentWins.ToList();
        m_tfNews.SceneObject.SetActive(lines.Count > 0);
        m_tfNews.Height = (Math.Min(lines.Count, c_newsInView) * c_newsLineHeight) + c_newsPadding;
        AdjustIconNum(m_news, lines.Count, m_tfNewsLines, m_itemNews);
        foreach (var (item, line) in m_news.Zip(lines))
            item.ShowLine(line);
    }
}
