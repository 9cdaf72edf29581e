/*
 * Draws one tab button from its HomeTab: Init must come first, as the lock, red dot and removal
 * all read Tab, and GameMainUI then calls the refresh methods when something changes.
 */
using System.Numerics;
using Engine;

namespace Q9Game;

/// <summary>Button of a tab on the home screen. It is larger while its page is shown.</summary>
public sealed class HomeTabItem : UIEventItem<HomeTabItem>
{
    private const float c_unselectedScale = 0.67f, c_growTime = 0.2f;

    private static readonly Vector2 s_unselectedPlace = new(0, 10), s_selectedPlace = new(0, 26);

    private RectTransform m_tfIcon;
    private Image m_imgIcon;
    private ZorText m_textName;
    private SceneObject m_goLock, m_goRedPoint;

    public HomeTab Tab { get; private set; } = null!;

    public void Init(HomeTab tab)
    {
        Tab = tab;
        // BtnPlay has its own title; the other tabs take the function's name from the table, or
        // stay blank if it has no row.
        m_textName.Text = tab.Name is { } name ? G.R(name) : FuncOpenCfgMgr.Instance.GetFuncOpenCfg((uint)tab.Func)?.FuncName ?? "";
        m_tfIcon.LocalScale = new(c_unselectedScale);
        m_tfIcon.AnchoredPosition = s_unselectedPlace;
        FuncOpenMgr.Instance.AddTransform(tab.Func, transform);
        Show(!tab.IsHidden);
    }

    public void RefreshLock()
    {
        m_goLock.SetActive(!Tab.IsOpen);
        m_imgIcon.Color = m_textName.Color = UICommonCfg.ParseColor(Tab.IsOpen ? "fff8e6" : "8a857c");
    }

    public void RefreshRed() => m_goRedPoint.SetActive(Tab.IsOpen && HomeNotifications.Instance.IsRed(Tab.Type));

    public void SetChosen(bool isChosen)
    {
        // Stops a running animation first, or quick taps would leave two tweens pulling the icon
        // to different sizes and places.
        Tweens.CancelAll(m_tfIcon.SceneObject);
        Tweens.Scale(m_tfIcon, new(isChosen ? 1 : c_unselectedScale), c_growTime);
        Tweens.MoveAnchored(m_tfIcon, isChosen ? s_selectedPlace : s_unselectedPlace, c_growTime);
    }

    /// <summary>
    /// Undoes AddTransform from Init, so that FuncOpenMgr doesn't keep the transform of a destroyed
    /// button.
    /// </summary>
    protected override void OnDestroy() => FuncOpenMgr.Instance.RemoveTransform(Tab.Func);
}
