using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>
/// A row of rewards. A touch on one opens its item tips.
/// Template element: <c>RewardRow</c>, which scrolls if they don't fit, or any layout.
/// </summary>
public sealed class RewardRow : UIWindowWidget
{
    private readonly List<RewardSlot> m_slots = [];
    [Child] private RectTransform? m_tfSlots;
    [Child] private SceneObject? m_goMoreLeft, m_goMoreRight;
    private float m_fittedWidth;

    /// <summary>Whether counts are shown. Some previews hide them.</summary>
    public bool ShowsCounts { get; set; } = true;

    /// <inheritdoc cref="RewardItemNew.EnableDefaultAni"/>
    public bool PopsIn { get; set; } = true;

    /// <inheritdoc cref="RewardSlot.GlowsFrom"/>
    public ColorQuality GlowsFrom { get; set; } = ColorQuality.COLOR_CHEN;

    private ScrollView Scroll => gameObject.Get<ScrollView>()!;

    /// <param name="rewards">Must not change while the row is shown: pass a copy.</param>
    /// <param name="isReady">Marks the rewards as claimable, by a button beside them.</param>
    public void ShowRewards(CSBootyAwardList? rewards, bool isTaken = false, bool isLocked = false, bool isReady = false) =>
        SetSlots(rewards.Awards(), (slot, award) =>
    {
        slot.ShowAward(award, isTaken, isLocked);
        slot.IsReady = isReady;
    });

    /// <summary>Shows rewards that aren't in one list of the server, such as a selection or those of several lists.</summary>
    public void ShowRewards(IEnumerable<CSBootyAwardItem> awards) => SetSlots(awards, static (slot, award) => slot.ShowAward(award));

    public void SetSlots<T>(IEnumerable<T> entries, Action<RewardSlot, T> fill)
    {
        T[] shown = [.. entries];
        AdjustIconNum(m_slots, shown.Length, m_tfSlots ?? transform);
        foreach (var (slot, entry) in m_slots.Zip(shown))
        {
            slot.GlowsFrom = GlowsFrom;
            slot.EnableDefaultAni(PopsIn);
            fill(slot, entry);
            if (!ShowsCounts)
                slot.SetTextNumState(false);
        }

        if (m_tfSlots is not null)
            FitContent(m_tfSlots);
    }

    protected override void BindMemberProperty()
    {
        if (m_tfSlots is null)
            return;

        Scroll.Moved.Add(_ => ShowArrows());
        FitContent(m_tfSlots);
    }

    /// <summary>Scrolls only if the rewards don't fit. Otherwise drags, the wheel and touches between the rewards go to what is behind the row.</summary>
    private void FitContent(RectTransform content)
    {
        var row = content.Get<RowLayout>()!;
        var items = m_slots.Sum(slot => slot.transform.Width + row.Spacing) - row.Spacing;
        var room = transform.Width;
        var width = Math.Max(items, room) + content.ParentRect!.SizeDelta.X;
        if (width == m_fittedWidth)
            return;

        m_fittedWidth = width;
        content.Width = width;
        content.AnchoredPosition = default;
        var scrolls = items > room + 1;
        Scroll.Enabled = scrolls;
        gameObject.Get<Graphic>()!.CatchesPointer = scrolls;
        content.Parent!.Get<RectMask>()!.Enabled = scrolls;
        ShowArrows();
    }

    private void ShowArrows()
    {
        const float nearEnd = 0.02f;
        m_goMoreLeft!.SetActive(Scroll.Enabled && Scroll.HorizontalPosition > nearEnd);
        m_goMoreRight!.SetActive(Scroll.Enabled && Scroll.HorizontalPosition < 1 - nearEnd);
    }
}
