/*
 * Gives each reward its own amount and keeps the total within the number of boxes by adjusting
 * every picker's maximum after a change.
 */
namespace Q9Game;

/// <summary>Opens boxes, with a number of them for each reward.</summary>
public sealed class ChooseMultiBoxUI : ChooseBoxBase
{
    /// <summary>Maximum number of different rewards in a request.</summary>
    private const int c_maxKinds = 15;

    private ZorText m_textTip;

    private uint Sum => (uint)m_boxItems.Sum(static item => item.Picker.Value);

    protected override void OfferChoice()
    {
        foreach (var item in m_boxItems)
        {
            item.Picker.Show(true);
            item.Picker.Init(0, Box.ItemNum, 0, RefreshChoose);
        }
    }

    protected override void OnClickOK()
    {
        // Sends pairs of item ID and amount, leaving out zeros: 3 of item 501 and 2 of item 502
        // become 501, 3, 502, 2, with 5 boxes.
        if (m_boxItems.TrueForAll(static item => item.Picker.CheckInput()))
            OpenBoxes(Sum, [.. m_boxItems.Where(static item => item.Picker.Value > 0).SelectMany(static item => (int[])[item.ItemId, (int)item.Picker.Value])]);
    }

    private void RefreshChoose()
    {
        // The minimum keeps the rest from falling below zero if the sum exceeds the boxes.
        var left = Box.ItemNum - Math.Min(Sum, Box.ItemNum);
        var hasRoom = m_boxItems.Count(static item => item.Picker.Value > 0) < c_maxKinds;
        foreach (var item in m_boxItems)
        {
            // With 10 boxes and amounts 3 and 2, 5 are left, so the maxima are 8 and 7. Once 15
            // rewards are chosen, the others are held at 0.
            item.Picker.Most = item.Picker.Value > 0 || hasRoom ? item.Picker.Value + left : 0;
            item.Picker.HasMinimumMessage = Sum == 0;
        }

        m_textTip.Text = G.R(TextDefine.ID_LABEL_CHOOSE_CHOSEN, left > 0 ? "#468841" : "#CC2626", Sum, Box.ItemNum);
    }
}
