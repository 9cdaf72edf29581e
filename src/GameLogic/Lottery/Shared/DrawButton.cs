using Engine;

namespace Q9Game;

/// <summary>A button that draws once or several times, with the price below and the time until the next free draw above.</summary>
public sealed class DrawButton : UIWindowWidget
{
    [Child] private TimeLeftLabel m_freeIn;
    private Button m_btnDraw, m_btnCost;
    private Image m_imgCost;
    private ZorText m_textCaption, m_textCost;
    private SceneObject m_goRedDot;
    private Action? m_onPress;
    private uint m_costItem, m_held;

    /// <param name="held">How much the player has of what a draw costs. It may not be in his bag.</param>
    /// <param name="onFree">Runs when the wait for the free draw is over.</param>
    public void ShowOffer(DrawOffer offer, uint held, string caption, string? icon, bool isRed, Action onPress, Action onFree)
    {
        m_textCaption.Text = caption;
        m_onPress = onPress;
        m_costItem = offer.Cost.ShownItemId;
        m_held = held;
        UISpriteHelper.Instance.SetGray(m_btnDraw.SceneObject, offer.IsGrey);
        m_textCost.Text = offer.IsFree ? offer.FreeText : offer.Price;
        m_btnCost.SceneObject.SetActive(!offer.IsFree);
        UICommonCfg.SetSprite(m_imgCost, icon);
        m_goRedDot.SetActive(isRed);
        if (offer is { IsFree: false, FreeAt: { } time })
            m_freeIn.CountTo(time, FormatWait, onFree);
        else
            m_freeIn.Stop();
    }

    protected override void BindMemberProperty()
    {
        m_btnDraw.AddSingleClick(() => m_onPress?.Invoke());
        m_btnCost.Clicked.Add(() =>
        {
            if (m_costItem != 0)
                EquipItem.SimpleClickFunc(m_costItem, count: m_held);
        });
    }

    private static string FormatWait(int left) =>
        G.R(TextDefine.ID_LABEL_SHOP_TIME_TO_FREE, TimeUtil.GetFormatTime(left, FormatTimeType.DayToHourMinSecType, " : "));
}
