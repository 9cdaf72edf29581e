using net;

namespace Q9Game;

/// <summary>Rewards side by side. Lives on a <c>Row</c> or <c>Grid</c> of the template.</summary>
public sealed class FestivalSlots : UIWindowWidget
{
    private readonly List<FestivalSlot> m_slots = [];

    /// <inheritdoc cref="FestivalSlot.ShowAward"/>
    public void ShowAwards(IEnumerable<CSBootyAwardItem> awards, bool isTaken = false, bool isLocked = false, Action? claim = null) =>
        SetSlots(awards, (slot, award) => slot.ShowAward(award, isTaken, isLocked, claim));

    public void SetSlots<T>(IEnumerable<T> entries, Action<FestivalSlot, T> fill)
    {
        var shown = entries.ToList();
        AdjustIconNum(m_slots, shown.Count, transform);
        for (var i = 0; i < shown.Count; i++) fill(m_slots[i], shown[i]);
    }
}
