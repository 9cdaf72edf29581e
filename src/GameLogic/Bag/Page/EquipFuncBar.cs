/*
 * Shows the unlocked buttons and keeps the arrows in step with the scroll position. ShowFuncBtns
 * rebuilds the buttons; after that OnUpdate compares the position with m_first and calls
 * ShowArrows only when another button has become the first in view. The arrows scroll by a whole
 * view through a tween, whose movement is noticed in the same way.
 */
using Engine;

namespace Q9Game;

/// <summary>Scrollable bar with the buttons of all unlocked growth systems. Its arrows have a red dot if a hidden button has one.</summary>
public sealed class EquipFuncBar : UIWindowWidget
{
    private const int c_buttonsInView = 7;
    private const float c_scrollSeconds = 0.25f, c_buttonWidth = 92;

    private readonly List<EquipFuncBtnItem> m_funcBtns = [];
    private RectTransform m_rectBtns;
    private Button m_btnLeft, m_btnRight;
    private SceneObject m_imgLeftRed, m_imgRightRed;
    private Tween m_scroll;
    private int m_first;

    public bool IsEmpty => m_funcBtns.Count == 0;

    private int MaxFirstInView => Math.Max(0, m_funcBtns.Count - c_buttonsInView);

    /// <summary>
    /// The content moves to negative x as the bar scrolls right: at -184 with buttons 92 wide, two
    /// are hidden and the result is 2. The clamp covers positions dragged past either end.
    /// </summary>
    private int FirstInView => Math.Clamp((int)MathF.Round(-m_rectBtns.AnchoredPosition.X / c_buttonWidth), 0, MaxFirstInView);

    public void ShowFuncBtns()
    {
        var buttons = EquipFuncButtons.Opened.ToArray();
        AdjustIconNum(m_funcBtns, buttons.Length, m_rectBtns);
        for (var i = 0; i < buttons.Length; i++)
            m_funcBtns[i].Init(buttons[i]);

        ShowArrows();
    }

    protected override void BindMemberProperty()
    {
        m_btnLeft.Clicked.Add(() => ScrollBy(-c_buttonsInView));
        m_btnRight.Clicked.Add(() => ScrollBy(c_buttonsInView));
    }

    protected override void OnUpdate()
    {
        if (FirstInView != m_first)
            ShowArrows();
    }

    private void ScrollBy(int buttons)
    {
        // Stops a running scroll first, so that two tweens don't move the bar at once. With 10
        // buttons, a step right from 0 is limited to 3, which is x = -276.
        m_scroll.Cancel();
        m_scroll = Tweens.MoveAnchored(m_rectBtns, new(-Math.Clamp(m_first + buttons, 0, MaxFirstInView) * c_buttonWidth, 0), c_scrollSeconds);
    }

    private void ShowArrows()
    {
        m_first = FirstInView;
        m_btnLeft.SceneObject.SetActive(m_funcBtns.Count >= c_buttonsInView);
        m_btnRight.SceneObject.SetActive(m_funcBtns.Count >= c_buttonsInView);
        m_btnLeft.Interactable = m_first > 0;
        m_btnRight.Interactable = m_first < MaxFirstInView;
        // The first m_first buttons are hidden on the left, and those after the seven in view on
        // the right.
        m_imgLeftRed.SetActive(m_funcBtns.Take(m_first).Any(static button => button.IsRed));
        m_imgRightRed.SetActive(m_funcBtns.Skip(m_first + c_buttonsInView).Any(static button => button.IsRed));
    }
}
