/*
 * Lets the player mark one reward and set how many boxes to open for it.
 */
namespace Q9Game;

/// <summary>Opens boxes, all with the same chosen reward.</summary>
public sealed class ChooseBoxUI : ChooseBoxBase
{
    [Child] private NumPicker m_goBoxes;
    private ChooseBoxItem? m_chosen;

    protected override void OfferChoice()
    {
        m_boxItems.ForEach(item => item.BindClickEvent(RefreshChoose));
        m_goBoxes.Init(1, Box.ItemNum, 1);
        // Starts without a choice, so every check mark is cleared and OpenBoxes refuses until a
        // cell is clicked.
        RefreshChoose(null);
    }

    protected override void OnClickOK()
    {
        if (m_goBoxes.CheckInput())
            OpenBoxes(m_goBoxes.Value, m_chosen is null ? [] : [m_chosen.ItemId]);
    }

    private void RefreshChoose(ChooseBoxItem? chosen)
    {
        m_chosen = chosen;
        m_boxItems.ForEach(item => item.ShowCheck(item == chosen));
    }
}
